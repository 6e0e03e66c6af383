/*
 * Carries one text message from a client's socket to a hub method and back. The call is logged
 * first, then a planned fault may delay or replace it, and only after that does the method run.
 * The log entry is settled before the socket gets its reply or is cut.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { WebSocket } from 'ws';
import { takeFault, type Fault } from '../faults';
import { Refusal } from '../refusal';
import { masked, note, settle } from '../requests';
import type { Connection } from './Connection';

interface Call {
  M: string;
  A: unknown[];
  I: number | string;
}

/** Leads a client's call through log, faults and method, and answers it. Fails if it is none. */
export async function answerCall(connection: Connection, socket: WebSocket, text: string) {
  // Parsing stands outside the `try`, so text that is no JSON rejects the promise, and the caller
  // ends the socket instead of answering.
  const { M, A, I } = JSON.parse(text) as Call;
  const { hub, sandbox } = connection;
  const answer = (outcome: { R?: unknown } | { E: string }) =>
    socket.send(JSON.stringify({ I: String(I), ...outcome }));

  // Case is ignored, but log and faults get the hub's own spelling: `sendchat` counts as
  // `SendChat`.
  const name = Object.keys(hub.methods).find((one) => one.toLowerCase() === M.toLowerCase());
  const entry = note(sandbox.requests, 'hub');
  entry.method = `${hub.name}.${name ?? M}`;
  entry.args = masked(A[0]);
  const fault = takeFault(sandbox.faults, entry.method, A[0]);
  if (fault?.delay) await wait(fault.delay);
  // `answerLost` passes by here because its method must really run; afterwards the socket is cut
  // in place of the reply.
  if (fault?.kind && fault.kind !== 'answerLost') {
    settle(entry, 'fault', fault.kind);
    return fail(fault, socket, (E) => answer({ E }));
  }
  try {
    if (!name) throw new Refusal(`没有 ${entry.method} 方法`);
    const R = await hub.methods[name]!(connection, A[0] as never);
    settle(entry, fault?.kind ? 'fault' : 'answered', fault?.kind);
    if (fault?.kind) socket.terminate();
    else answer({ R });
  } catch (error) {
    const isRefusal = error instanceof Refusal;
    settle(entry, isRefusal ? 'refused' : 'error', isRefusal ? error.Msg : String(error));
    if (!isRefusal) console.error(`${entry.method}:`, error);
    answer({ E: isRefusal ? error.Msg : '服务器内部错误' });
  }
}

/**
 * A kind without a branch here sends nothing, so the caller is left waiting.
 */
function fail({ kind, Msg }: Fault, socket: WebSocket, refuse: (Msg: string) => void) {
  if (kind === 'refuse') refuse(Msg ?? '操作失败，请稍后再试');
  if (kind === 'status500') refuse(Msg ?? '服务器内部错误');
  if (kind === 'unreadable') socket.send('<html><body><h1>502 Bad Gateway</h1></body></html>');
  if (kind === 'drop') socket.terminate();
}

import { setTimeout as wait } from 'node:timers/promises';
import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';
import { takeFault, type Fault } from '../faults';
import { Refusal } from '../refusal';
import { masked, note, settle } from '../requests';
import type { Sandbox } from '../sandbox';

export type Env = { Bindings: HttpBindings; Variables: { sandbox: Sandbox } };
export type Request = Context<Env>;

export interface Call {
  method: string;
  args: unknown;
  /** Who asks, where several applications share a gateway. */
  application?: string;
}

/** What sets one gateway apart from the others. */
export interface Gateway {
  name: string;
  /** Checks and deciphers a request. Sets the method's name as soon as it is known, for the log. */
  read: (request: Request, call: Call) => Promise<unknown>;
  run: (call: Call, sandbox: Sandbox, request: Request) => unknown;
  accept: (result: unknown, request: Request) => Response;
  refuse: (refusal: Refusal, status: 200 | 500, request: Request) => Response;
  /** What comes of a method that has crashed, where it lacks the gateway's own form. */
  crash?: (request: Request) => Response;
}

/** The framework of the JSON gateways speaks then, not the agency. */
export const frameworkError = (request: Request) =>
  request.json({ Message: 'An error has occurred.' }, 500);

/** Leads a request of any gateway through log, faults, method and answer. */
export const serve = (gateway: Gateway) => async (request: Request) => {
  const sandbox = request.get('sandbox');
  const entry = note(sandbox.requests, gateway.name);
  const call: Call = { method: '', args: undefined };
  try {
    await gateway.read(request, call).finally(() => {
      entry.method = call.method;
      entry.args = masked(call.args);
    });
    const fault = takeFault(sandbox.faults, call.method, call.args);
    if (fault?.delay) await wait(fault.delay);
    const isDone = !fault?.kind || fault.kind === 'answerLost';
    const result = isDone && (await gateway.run(call, sandbox, request));
    if (fault?.kind) {
      settle(entry, 'fault', fault.kind);
      return await fail(fault, gateway, request);
    }
    settle(entry, 'answered');
    return gateway.accept(result, request);
  } catch (error) {
    if (error instanceof Refusal) {
      settle(entry, 'refused', error.Msg);
      return gateway.refuse(error, 200, request);
    }
    settle(entry, 'error', String(error));
    console.error(`${gateway.name} ${call.method}:`, error);
    return gateway.refuse(new Refusal('服务器内部错误'), 500, request);
  }
};

function fail(fault: Fault, gateway: Gateway, request: Request): Response | Promise<Response> {
  switch (fault.kind) {
    case 'refuse':
      return gateway.refuse(new Refusal(fault.Msg ?? '操作失败，请稍后再试'), 200, request);
    case 'status500':
      if (fault.Msg === undefined && gateway.crash) return gateway.crash(request);
      return gateway.refuse(new Refusal(fault.Msg ?? '服务器内部错误'), 500, request);
    case 'unreadable':
      return request.html('<html><body><h1>502 Bad Gateway</h1></body></html>');
    case 'drop':
    case 'answerLost':
      // Browsers and phones send a request again when a kept connection ends without a byte, and
      // look for an answer only once they have sent all of it.
      request.env.incoming.resume();
      request.env.incoming.socket.end('lost\r\n\r\n');
    // falls through: whoever lost the connection gets no answer either
    default:
      return new Promise(() => {});
  }
}

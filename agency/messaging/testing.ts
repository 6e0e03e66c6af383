/*
 * Plays a messaging client against a running test agency. signIn fetches a token, and both
 * functions it returns use it: ask posts to the proxy, while connect performs the handshake and
 * then matches answers to calls by their number. Calls from the server gather in heard, in order
 * of arrival.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { startTestAgency } from '../testing';

type Agency = Awaited<ReturnType<typeof startTestAgency>>;

/** A frame of the hub protocol, as far as tests read it. */
interface Frame {
  I?: string;
  R?: unknown;
  E?: string;
  M?: { M: string; A: unknown[] }[];
}

/** Somebody with a token, who asks the proxy, calls the hub and writes down what he hears. */
export async function signIn(agency: Agency, UserCode: string, Platform = 'MobileDevice') {
  const request = { UserCode, Platform, Source: 'Test' };
  const { Token } = (await agency.service('IM.GetToken', request)) as { Token: string };

  // Another token can be passed in place of the one from signing in.
  const ask = async (action: string, body: object = {}, token = Token) => {
    const response = await agency.post(`/actions/IM/Proxy/${action}`, JSON.stringify(body), {
      headers: { ...agency.control.headers, token },
    });
    // The status is returned, not thrown, so a test can examine refusals as well.
    return { status: response.status, answer: (await response.json()) as never };
  };

  /** Opens a connection as the protocol wants it: three requests, one of them the socket's. */
  const connect = async () => {
    const query = new URLSearchParams({
      clientProtocol: '1.5',
      token: Token,
      connectionData: '[{"name":"chat"}]',
    });
    // Reads the query when called, so start also carries the transport and connection token that
    // are set after negotiate.
    const step = (name: string) =>
      fetch(`${agency.url}/signalr/${name}?${query.toString()}`, agency.control);
    const { ConnectionToken } = (await (await step('negotiate')).json()) as Record<string, string>;
    query.set('transport', 'webSockets');
    query.set('connectionToken', ConnectionToken!);
    // Only the first match is replaced, so https becomes wss.
    const address = agency.url.replace('http', 'ws');
    const socket = new WebSocket(`${address}/signalr/connect?${query.toString()}`);
    const heard: [string, unknown][] = [];
    const answers = new Map<string, (frame: Frame) => void>();
    socket.on('message', (data) => {
      const frame = JSON.parse((data as Buffer).toString()) as Frame;
      if (frame.I) answers.get(frame.I)?.(frame);
      // Keeps just the first argument of each call.
      for (const { M, A } of frame.M ?? []) heard.push([M, A[0]]);
    });
    // The first message shows that the socket is ready; start follows only then.
    await once(socket, 'message');
    await step('start');

    let calls = 0;
    const call = async (method: string, argument?: object): Promise<unknown> => {
      const I = String(calls++);
      // The resolver is registered before sending, so the answer cannot arrive unawaited.
      const answer = new Promise<Frame>((resolve) => answers.set(I, resolve));
      socket.send(JSON.stringify({ H: 'chat', M: method, A: argument ? [argument] : [], I }));
      const { E, R } = await answer;
      if (E) throw new Error(E);
      return R;
    };
    return { call, heard, close: () => socket.close() };
  };
  return { ask, connect };
}

/*
 * Gives the simulated phone its requests through `fetch` and its sockets through `ws`. Requests
 * are counted so that `whenStill` can wait for their answers; sockets are kept by the app's own
 * number and don't count.
 */
import { WebSocket } from 'ws';

/**
 * `event` is the end of a name: 'Open' reaches the app as `websocketOpen`.
 */
type Tell = (event: string, data: object) => void;

/** The phone's network. Every request carries these headers, and `isIdle` while none is under way. */
export function openNetwork(ownHeaders: Record<string, string>) {
  const sockets = new Map<number, WebSocket>();
  let underWay = 0;
  return {
    get isIdle() {
      return underWay === 0;
    },
    async ask(address: string, { method, headers = [] }: RequestInit, body?: Uint8Array) {
      underWay++;
      try {
        // `fetch` refuses a GET with a body, so the body is dropped for it.
        const answer = await fetch(address, {
          method,
          headers: [...(headers as [string, string][]), ...Object.entries(ownHeaders)],
          body: body && method !== 'GET' ? Buffer.from(body) : undefined,
        });
        const content = Buffer.from(await answer.arrayBuffer());
        return { status: answer.status, headers: [...answer.headers], content };
      } finally {
        // Counts down after a failure too, or `isIdle` would stay false and `whenStill` would run
        // into its time limit.
        underWay--;
      }
    },
    connect(address: string, id: number, tell: Tell) {
      const socket = new WebSocket(address, { headers: ownHeaders });
      sockets.set(id, socket);
      socket.on('open', () => tell('Open', { protocol: '' }));
      socket.on('message', (data: Buffer) =>
        tell('Message', { type: 'text', data: data.toString() }),
      );
      socket.on('close', (code) => tell('Closed', { code, reason: '' }));
      socket.on('error', ({ message }) => tell('Failed', { message }));
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (id: number) => sockets.get(id)?.close(),
  };
}

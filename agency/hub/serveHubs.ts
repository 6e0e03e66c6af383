import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono } from 'hono';
import { WebSocketServer } from 'ws';
import { takeFault } from '../faults';
import { serve, type Env, type Request } from '../gateways/serve';
import { refuse } from '../refusal';
import { note, settle } from '../requests';
import type { Sandbox } from '../sandbox';
import { answerCall } from './calls';
import { Connection, findConnection, isCutOff } from './Connection';
import type { Hub } from './types';

type Query = Record<string, string | undefined>;

/** In seconds, as the protocol gives them. */
const usualTimes = { KeepAliveTimeout: 20, DisconnectTimeout: 30, TransportConnectTimeout: 5 };
export type HubTimes = typeof usualTimes;

/** What the log may show of a query: no token. */
const shown = ({ connectionData, messageId }: Query) => ({ connectionData, messageId });

/** The connection that a request speaks of, if it may. */
function connectionOf({ connectionToken, token }: Query) {
  const connection = findConnection(connectionToken);
  if (!connection || connection.accessToken !== token) return refuse('连接不存在或已结束');
  return isCutOff(connection) ? refuse('网络已断开') : connection;
}

/** One of the protocol's plain requests. */
const step = (run: (query: Query, sandbox: Sandbox) => object) => (request: Request) =>
  serve({
    name: 'hub',
    async read(_, call) {
      call.method = request.req.path;
      call.args = shown(request.req.query());
    },
    run: (_, sandbox) => run(request.req.query(), sandbox),
    accept: (result) => request.json(result as object),
    refuse: ({ Msg }, status) => request.json({ Msg }, status === 200 ? 403 : status),
  })(request);

function findHub(hubs: Hub[], connectionData = '[]') {
  const names = (JSON.parse(connectionData) as { name: string }[]).map(({ name }) => name);
  const hub = hubs.find((one) => one.name.toLowerCase() === names[0]?.toLowerCase());
  return hub && names.length === 1 ? hub : refuse(`没有 ${names.join('、')} 这个通讯服务`);
}

const routes = (hubs: Hub[], times: HubTimes) =>
  new Hono<Env>()
    .get(
      '/signalr/negotiate',
      step(({ token = '', connectionData }, sandbox) => {
        const hub = findHub(hubs, connectionData);
        // As long as a client may try: its silence and then its attempts to come back.
        const patienceMs = (times.KeepAliveTimeout + times.DisconnectTimeout) * 1000;
        const connection = new Connection(hub, token, sandbox, patienceMs);
        if (isCutOff(connection)) refuse('网络已断开');
        return {
          Url: '/signalr',
          ConnectionToken: connection.token,
          ConnectionId: connection.id,
          ...times,
          TryWebSockets: true,
          ProtocolVersion: '1.5',
        };
      }),
    )
    .get(
      '/signalr/start',
      step((query) => {
        connectionOf(query).start();
        return { Response: 'started' };
      }),
    )
    .get(
      '/signalr/ping',
      step(({ connectionToken }) => {
        const connection = findConnection(connectionToken);
        return connection && isCutOff(connection) ? refuse('网络已断开') : { Response: 'pong' };
      }),
    )
    .post(
      '/signalr/abort',
      step((query) => {
        connectionOf(query).close();
        return {};
      }),
    );

/** Opens the hubs to clients of the classic hub protocol, version 1.5, over web sockets. */
export function serveHubs(server: Server, hubs: Hub[], times: HubTimes = usualTimes) {
  const sockets = new WebSocketServer({ noServer: true });
  const streams = new Set<Duplex>();
  server.on('upgrade', (request: IncomingMessage, stream: Duplex, head: Buffer) => {
    streams.add(stream);
    stream.on('close', () => streams.delete(stream));
    stream.on('error', () => {}); // it may be lost before it is a web socket
    admit(sockets, request, stream, head).catch(() => {
      stream.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n');
    });
  });
  // At least twice within the time after which a client takes the connection for lost.
  const keepAlive = setInterval(() => {
    for (const socket of sockets.clients) socket.send('{}');
  }, times.KeepAliveTimeout * 500);
  return {
    routes: routes(hubs, times),
    close() {
      clearInterval(keepAlive);
      for (const stream of streams) stream.destroy();
    },
  };
}

/** Makes a web socket of the request and gives it to its connection; fails if it may not. */
async function admit(
  sockets: WebSocketServer,
  request: IncomingMessage,
  stream: Duplex,
  head: Buffer,
) {
  const { pathname, searchParams } = new URL(request.url ?? '', 'http://hub');
  const query: Query = Object.fromEntries(searchParams);
  const connection = connectionOf(query);
  const isReturn = pathname === '/signalr/reconnect';
  const { requests, faults } = connection.sandbox;
  const entry = note(requests, 'hub');
  entry.method = pathname;
  entry.args = shown(query);
  const fault = takeFault(faults, pathname, entry.args);
  if (fault?.delay) await wait(fault.delay);
  if (fault?.kind) {
    settle(entry, 'fault', fault.kind);
    if (fault.kind !== 'silence') stream.destroy();
    return;
  }
  // A real server would take it back without its groups.
  if (isReturn && query.groupsToken !== connection.groupsToken) refuse('groupsToken 不正确');
  sockets.handleUpgrade(request, stream, head, (socket) => {
    settle(entry, 'answered');
    socket.on('error', () => {}); // its end follows
    socket.on('message', (data) => {
      answerCall(connection, socket, (data as Buffer).toString()).catch(() => socket.terminate());
    });
    connection.attach(socket, isReturn ? query.messageId : undefined);
  });
}

import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import type { Sandbox } from '../sandbox';
import type { Hub, HubConnection } from './types';

const KEPT_CALLS = 1000;

/** A connection outlives its sockets: a client that comes back in time gets what it missed. */
export class Connection implements HubConnection {
  readonly id = randomUUID();
  /** Names the connection and its sandbox, where a browser's socket cannot send a header. */
  readonly token = randomUUID();
  readonly groupsToken = randomUUID();
  readonly user: string;
  readonly platform: string;
  private isStarted = false;
  private isOver = false;
  private socket?: WebSocket;
  private farewell?: NodeJS.Timeout;
  /** The newest calls of the client, as they were written. */
  private kept: string[] = [];
  private count = 0;

  constructor(
    readonly hub: Hub,
    readonly accessToken: string,
    readonly sandbox: Sandbox,
    private patienceMs: number,
  ) {
    const { user, platform } = hub.authenticate(accessToken, sandbox);
    this.user = user;
    this.platform = platform;
    open.set(this.token, this);
    this.waitForSocket();
  }

  /** Takes the client's socket in place of an older one, and repeats what came after the cursor. */
  attach(socket: WebSocket, cursor?: string) {
    clearTimeout(this.farewell);
    this.socket?.terminate();
    this.socket = socket;
    socket.on('close', () => {
      if (socket === this.socket) this.waitForSocket();
    });
    if (cursor === undefined) {
      const first = { C: String(this.count), G: this.groupsToken, S: 1, M: [] };
      socket.send(JSON.stringify(first));
    } else {
      const missed = Math.min(this.count - Number(cursor), this.kept.length);
      if (missed > 0) this.write(this.kept.slice(-missed));
    }
  }

  start() {
    if (this.isStarted || this.isOver) return;
    this.isStarted = true;
    this.hub.connected?.(this);
  }

  send(method: string, ...args: unknown[]) {
    const call = JSON.stringify({ H: this.hub.name, M: method, A: args });
    this.count++;
    this.kept.push(call);
    if (this.kept.length > KEPT_CALLS) this.kept.shift();
    this.write([call]);
  }

  /** Ends the socket as a lost network does. */
  cut() {
    this.socket?.terminate();
  }

  close() {
    if (this.isOver) return;
    this.isOver = true;
    clearTimeout(this.farewell);
    open.delete(this.token);
    this.socket?.close();
    if (this.isStarted) this.hub.disconnected?.(this);
  }

  private write(calls: string[]) {
    this.socket?.send(`{"C":"${this.count}","M":[${calls.join()}]}`);
  }

  private waitForSocket() {
    if (this.isOver) return;
    this.farewell = setTimeout(() => this.close(), this.patienceMs).unref();
  }
}

/** By their tokens. */
const open = new Map<string, Connection>();
export const findConnection = (token = '') => open.get(token);

const connectionsOf = (sandbox: Sandbox, user: string) =>
  [...open.values()].filter((one) => one.sandbox === sandbox && one.user === user);

const cutOff = new WeakMap<Sandbox, Map<string, number>>();

/** A lost network: the user's sockets end, and nothing of the hub is in reach for so long. */
export function cutUser(sandbox: Sandbox, user: string, milliseconds: number) {
  const ends = cutOff.get(sandbox) ?? new Map<string, number>();
  cutOff.set(sandbox, ends.set(user, Date.now() + milliseconds));
  for (const connection of connectionsOf(sandbox, user)) connection.cut();
}

export const isCutOff = ({ sandbox, user }: Connection) =>
  Date.now() < (cutOff.get(sandbox)?.get(user) ?? 0);

/** Ends the user's connections for good: none of them can come back, but a new one can be made. */
export function closeUser(sandbox: Sandbox, user: string) {
  for (const connection of connectionsOf(sandbox, user)) connection.close();
}

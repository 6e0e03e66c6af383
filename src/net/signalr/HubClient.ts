import { log } from '@/platform/log';
import { openSocket, type Socket } from './socket';
import {
  HubRefusal,
  type HubConnectionClient,
  type HubEvents,
  type HubProxy,
  type HubState,
} from './types';
import { readFrame, withQuery, type Frame, type Query, type ServerCall, type Terms } from './wire';

const CONNECTING = 0;
const CONNECTED = 1;
const RECONNECTING = 2;
const DISCONNECTED = 4;

type Handler = Parameters<HubProxy['on']>[1];

interface Call {
  resolve: (result: unknown) => void;
  reject: (reason: Error) => void;
}

/** Nobody waits longer for the server to hear that the connection has ended. */
const GOODBYE_MS = 1000;

interface Times {
  /** How long the whole start may take. */
  startMs?: number;
  /** From one attempt to come back to the next. */
  retryMs?: number;
}

/**
 * Speaks the classic hub protocol, version 1.5, over a web socket. After a loss it comes back by
 * itself, and the server repeats what was missed. The query holds the user's token: its addresses
 * must not get into a log.
 */
export class HubClient implements HubConnectionClient {
  state: HubState = DISCONNECTED;
  private handlers = new Map<string, Map<string, Handler>>();
  private calls = new Map<string, Call>();
  private callCount = 0;
  private terms?: Terms;
  private socket?: Socket;
  private cursor?: string;
  private groupsToken?: string;
  /** Calls of the server that came before the start was complete. */
  private early: Frame[] = [];
  private heardAt = 0;
  private triedAt = -Infinity;
  /** The server has answered just before the latest attempt to come back. */
  private wasInReach = false;
  private watch?: ReturnType<typeof setInterval>;
  /** Limits a start or an attempt to come back, or waits for the next one. */
  private timer?: ReturnType<typeof setTimeout>;
  private requests = new AbortController();
  private onReady?: () => void;
  private onStartFailed?: (reason: Error) => void;
  private goodbye?: Promise<unknown>;
  /** Why it is over. */
  private reason?: Error;

  constructor(
    private url: string,
    private query: Query,
    private events: HubEvents = {},
    private times: Times = {},
  ) {}

  proxy(hubName: string): HubProxy {
    const hub = hubName.toLowerCase();
    const handlers = this.handlers.get(hub) ?? new Map<string, Handler>();
    this.handlers.set(hub, handlers);
    return {
      on: (method, handler) => void handlers.set(method.toLowerCase(), handler),
      invoke: <Result>(method: string, ...args: unknown[]) =>
        this.invoke(hub, method, args) as Promise<Result>,
    };
  }

  async start() {
    if (this.reason) throw this.reason;
    if (this.state !== DISCONNECTED) throw new Error('The connection was started before');
    this.change(CONNECTING);
    const { startMs = 15_000 } = this.times;
    this.timer = setTimeout(() => this.end(new Error('The server took too long')), startMs);
    await new Promise<void>((resolve, reject) => {
      this.onStartFailed = reject;
      this.open().then(resolve, (error: Error) => this.end(error));
    });
  }

  async stop() {
    this.end(new Error('The connection was stopped'));
    await this.goodbye;
  }

  private async open() {
    this.terms = await this.request<Terms>('negotiate');
    if (this.reason) return;
    if (!this.terms.TryWebSockets) throw new Error('The server takes no web sockets');
    await new Promise<void>((resolve) => {
      this.onReady = resolve;
      this.join('connect');
    });
    const { Response } = await this.request<{ Response: string }>('start');
    if (this.reason) return;
    if (Response !== 'started') throw new Error('The server did not start the connection');
    this.watch = setInterval(this.check, this.terms.KeepAliveTimeout * 100);
    this.resume();
    for (const frame of this.early) this.take(frame);
  }

  private async request<Answer>(step: string) {
    const response = await fetch(this.address(step), { signal: this.requests.signal });
    if (!response.ok) throw new Error(`The server refused to ${step}: ${response.status}`);
    return (await response.json()) as Answer;
  }

  private address(step: string, more: Query = {}) {
    return withQuery(`${this.url}/${step}`, {
      ...this.query,
      clientProtocol: '1.5',
      transport: this.terms && 'webSockets',
      connectionToken: this.terms?.ConnectionToken,
      connectionData: JSON.stringify([...this.handlers.keys()].map((name) => ({ name }))),
      ...more,
    });
  }

  private join(step: 'connect' | 'reconnect', onOpen?: () => void) {
    const tid = String(Math.floor(Math.random() * 11)); // keeps caches off
    const { cursor: messageId, groupsToken } = this;
    const address = this.address(step, { tid, messageId, groupsToken }).replace(/^http/, 'ws');
    this.socket = openSocket(address, { onOpen, onText: this.receive, onEnd: this.lose });
  }

  private resume() {
    clearTimeout(this.timer);
    this.heardAt = Date.now();
    this.wasInReach = false;
    this.change(CONNECTED);
  }

  private lose = () => {
    this.socket?.close();
    if (this.state === CONNECTING) this.end(new Error('The connection broke while it started'));
    if (this.state === RECONNECTING) void this.endIfRefused();
    if (this.state === CONNECTED) {
      this.failCalls(new Error('The connection was lost before the answer'));
      this.change(RECONNECTING);
    }
    if (this.state !== RECONNECTING) return;
    clearTimeout(this.timer);
    const { retryMs = 2000 } = this.times;
    const waitMs = Math.max(0, this.triedAt + retryMs - performance.now());
    this.timer = setTimeout(this.reconnect, waitMs);
  };

  private reconnect = () => {
    this.triedAt = performance.now();
    this.timer = setTimeout(this.lose, this.terms!.TransportConnectTimeout * 1000);
    this.join('reconnect', () => {
      this.resume();
      this.events.onReconnected?.();
    });
  };

  /**
   * Nobody learns why a socket did not open. When the server answers before and after an attempt, it has
   * started afresh and knows nothing of this connection. One answer may only tell that the network is back.
   */
  private async endIfRefused() {
    const { triedAt, wasInReach } = this;
    const isInReach = await this.request('ping').then(
      () => true,
      () => false,
    );
    const isLatest = triedAt === this.triedAt;
    if (this.state !== RECONNECTING || !isLatest) return;
    if (isInReach && wasInReach)
      return this.end(new Error('The server does not take the connection back'));
    this.wasInReach = isInReach;
    if (!isInReach) return;
    clearTimeout(this.timer);
    this.reconnect();
  }

  /**
   * A phone that sleeps stops timers and sockets alike, so after a long silence a socket that looks
   * open is not trusted. `Date.now`, unlike other clocks, goes on meanwhile.
   */
  private check = () => {
    const { KeepAliveTimeout, DisconnectTimeout } = this.terms!;
    const silence = (Date.now() - this.heardAt) / 1000;
    if (silence > KeepAliveTimeout + DisconnectTimeout) {
      this.end(new Error('The server was out of reach for too long'));
    } else if (silence > KeepAliveTimeout && this.state === CONNECTED) {
      this.lose();
    }
  };

  private receive = (text: string) => {
    const isStarting = this.state === CONNECTING;
    if (!isStarting) this.check();
    if (!isStarting && this.state !== CONNECTED) return;
    this.heardAt = Date.now();
    const frame = readFrame(text);
    if (!frame) return this.lose();
    if (frame.S) this.onReady?.();
    if (isStarting) this.early.push(frame);
    else this.take(frame);
  };

  private take({ C, G, M = [], I, R, E }: Frame) {
    this.cursor = C ?? this.cursor;
    this.groupsToken = G ?? this.groupsToken;
    for (const call of M) this.deliver(call);
    const waiting = I === undefined ? undefined : this.calls.get(I);
    if (!waiting) return;
    this.calls.delete(I!);
    if (E === undefined) waiting.resolve(R);
    else waiting.reject(new HubRefusal(E));
  }

  private deliver({ H, M, A }: ServerCall) {
    if (this.reason) return; // an earlier call of the same frame ended the connection
    try {
      this.handlers.get(H.toLowerCase())?.get(M.toLowerCase())?.(...(A as never[]));
    } catch (error) {
      log.debug(`${H}.${M}`, error);
    }
  }

  private async invoke(hub: string, method: string, args: unknown[]) {
    if (this.state !== CONNECTED) throw new Error('There is no connection');
    const number = this.callCount++;
    this.socket!.send(JSON.stringify({ H: hub, M: method, A: args, I: number }));
    return new Promise((resolve, reject) => this.calls.set(String(number), { resolve, reject }));
  }

  private failCalls(reason: Error) {
    for (const { reject } of this.calls.values()) reject(reason);
    this.calls.clear();
  }

  private end(reason: Error) {
    if (this.reason) return;
    this.reason = reason;
    clearInterval(this.watch);
    clearTimeout(this.timer);
    this.requests.abort();
    this.socket?.close();
    this.failCalls(reason);
    this.onStartFailed?.(reason);
    if (this.terms) this.goodbye = this.sayGoodbye();
    this.change(DISCONNECTED);
  }

  /** Without it the server would wait for the connection to come back. */
  private sayGoodbye() {
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), GOODBYE_MS);
    return fetch(this.address('abort'), { method: 'POST', signal: limit.signal })
      .catch(() => {})
      .finally(() => clearTimeout(timer));
  }

  private change(state: HubState) {
    if (state === this.state) return;
    this.state = state;
    this.events.onStateChanged?.(state);
  }
}

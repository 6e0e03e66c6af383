import { Refused } from '../answers';

/**
 * Connecting, connected, reconnecting, disconnected: the protocol's own numbers; there is no 3. A 4
 * without a `stop` means that the server was out of reach, or the phone asleep, for too long to
 * come back (50 s), or that it was started afresh: only a new client helps, and right away it may.
 */
export type HubState = 0 | 1 | 2 | 4;

/** The server's own no to a call. */
export class HubRefusal extends Refused {}

export interface HubProxy {
  /** Takes calls from the server. Register before the start; names compare without case. */
  on: (method: string, handler: (...args: never[]) => void) => void;
  /** Calls the server: answers its result, or fails with its error or when the connection is lost. */
  invoke: <Result = unknown>(method: string, ...args: unknown[]) => Promise<Result>;
}

export interface HubEvents {
  onStateChanged?: (state: HubState) => void;
  /** A cut connection is back; what came meanwhile may be missing. */
  onReconnected?: () => void;
}

/** `new HubClient('…/signalr', { token }, events)`: one connection, used once. */
export interface HubConnectionClient {
  readonly state: HubState;
  /** The proxy of a hub. Ask for all of them before the start. */
  proxy: (hubName: string) => HubProxy;
  /** Fails when the server cannot be reached or refuses. */
  start: () => Promise<void>;
  /** Ends the connection, also one that is still starting. */
  stop: () => Promise<void>;
}

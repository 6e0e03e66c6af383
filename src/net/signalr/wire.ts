import { parseJson } from '../json';

/** What the server lays down for a connection. Times are in seconds. */
export interface Terms {
  ConnectionToken: string;
  /** The server sends something at least twice in this time. */
  KeepAliveTimeout: number;
  /** How long after a loss the server still takes the connection back. */
  DisconnectTimeout: number;
  /** How long a socket may take to open. */
  TransportConnectTimeout: number;
  TryWebSockets: boolean;
}

/** A call from the server: hub, method, arguments. */
export interface ServerCall {
  H: string;
  M: string;
  A: unknown[];
}

/** What arrives on the socket: calls from the server, the answer to a call, or a bare sign of life. */
export interface Frame {
  /** How far the calls have come: a reconnection goes on from there. */
  C?: string;
  /** Set once, as soon as the socket takes part in the connection. */
  S?: number;
  /** The groups that the connection is in, sealed by the server. */
  G?: string;
  M?: ServerCall[];
  /** The number of the call that this answers, with its result or its error. */
  I?: string;
  R?: unknown;
  E?: string;
}

export const readFrame = (text: string) => parseJson(text) as Frame | undefined;

export type Query = Record<string, string | undefined>;

export const withQuery = (address: string, query: Query) => {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined ? [] : [`${name}=${encodeURIComponent(value)}`],
  );
  return `${address}?${pairs.join('&')}`;
};

import type { Sandbox } from '../sandbox';

/** One open connection to a hub. */
export interface HubConnection {
  id: string;
  /** Who `authenticate` said it is. */
  user: string;
  /** Where the user sits: a second connection of the same user and platform takes the first's place. */
  platform: string;
  sandbox: Sandbox;
  /** Calls a method of the client. */
  send: (method: string, ...args: unknown[]) => void;
  /** Ends it for good, as a server does that goes away. */
  close: () => void;
}

/**
 * A hub: what clients may call, and who may connect. Knows nothing of how it is reached. It is entered
 * in `index.ts`. `cutUser` and `closeUser` (`Connection.ts`) take the connection from a user; each
 * method can be given a fault under the name `Chat.SendChat`, each request of the protocol under its
 * path, `/signalr/negotiate`.
 */
export interface Hub {
  name: string;
  /** Answers who holds the token; refuses (`refuse`) an unknown one. */
  authenticate: (token: string, sandbox: Sandbox) => { user: string; platform: string };
  /** What a method answers goes to the caller; a refusal becomes the call's failure. */
  methods: Record<string, (connection: HubConnection, argument: never) => unknown>;
  connected?: (connection: HubConnection) => void;
  disconnected?: (connection: HubConnection) => void;
}

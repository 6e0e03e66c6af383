import type { HubConnection } from '../hub/types';
import type { Sandbox } from '../sandbox';
import { messageFor, readersOf, type Chat, type ConversationType } from './chats';
import type { ChatMessage } from './content';

const open = new WeakMap<Sandbox, Set<HubConnection>>();

const connectionsIn = (sandbox: Sandbox) => {
  const connections = open.get(sandbox) ?? new Set<HubConnection>();
  open.set(sandbox, connections);
  return connections;
};

/** Sends a user's connections away: all, or those of one platform. */
export function kickOff(sandbox: Sandbox, user: string, platform?: string) {
  const connections = connectionsIn(sandbox);
  for (const connection of connections) {
    if (connection.user === user && (!platform || connection.platform === platform)) {
      // It stays open, so that a phone that is out of reach still hears of it.
      connection.send('OnKickOff');
      connections.delete(connection);
    }
  }
}

/** Takes a connection in. An older one of the same user and platform has to go. */
export function arrive(connection: HubConnection) {
  const { sandbox, user, platform } = connection;
  kickOff(sandbox, user, platform);
  connectionsIn(sandbox).add(connection);
}

export const leave = (connection: HubConnection) =>
  connectionsIn(connection.sandbox).delete(connection);

export const isPresent = (connection: HubConnection) =>
  connectionsIn(connection.sandbox).has(connection);

export const isConnected = (sandbox: Sandbox, user: string) =>
  [...connectionsIn(sandbox)].some((connection) => connection.user === user);

/** Tells everybody concerned, on each of their devices. */
export function tell(sandbox: Sandbox, users: string[], method: string, notice: object) {
  for (const connection of connectionsIn(sandbox)) {
    if (users.includes(connection.user)) connection.send(method, notice);
  }
}

interface Written {
  sender: string;
  type: ConversationType;
  peer: string;
  content: ChatMessage;
  source?: string;
  /** The connection that it came by: the only one that does not need to hear of it. */
  by?: HubConnection;
}

/** Keeps a chat and brings it to all who take part in the conversation. */
export function write(sandbox: Sandbox, written: Written): Chat {
  const { sender, type, peer, content, source = '', by } = written;
  const readers = readersOf(sandbox.data, type, sender, peer);
  const chat = sandbox.data.messaging.chats.add(
    {
      Sender: sender,
      ConversationType: type,
      To: peer,
      CreateTime: new Date().toISOString(),
      Source: source,
      ChatMessage: content,
    },
    readers,
  );
  for (const connection of connectionsIn(sandbox)) {
    const { user } = connection;
    if (connection !== by && (user === sender || readers.includes(user))) {
      connection.send('OnChat', messageFor(user, chat));
    }
  }
  return chat;
}

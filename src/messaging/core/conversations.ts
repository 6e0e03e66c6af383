import { runInAction } from 'mobx';
import {
  findOrPrepareGroup,
  findOrPrepareGroups,
  findOrPrepareUser,
  findOrPrepareUsers,
} from './contacts';
import { noFlags, readFlags, saveFlags, type ConversationsConfig, type Flags } from './flags';
import type { IMClient } from './IMClient';
import { IMConversation } from './IMConversation';
import { forgetChats } from './keptChats';
import { identify, isGroup } from './names';
import {
  ConversationsLoadState,
  nrOf,
  type ChatMessage,
  type IMConversationSummary,
  type IMConversationType,
  type IMNr,
} from './records';
import { withinStart } from './starts';
import { timeOf } from './times';

const keyOf = (type: IMConversationType, peer: IMNr) => `${type}_${nrOf(peer)}`;
const ownKeyOf = ({ conversationType, peer }: IMConversation) => keyOf(conversationType, peer);

export function findConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
): IMConversation | undefined {
  return client._conversationsMap.get(keyOf(type, peer));
}

export const newConversation = (client: IMClient, type: IMConversationType, peer: IMNr) =>
  new IMConversation(type, nrOf(peer), nrOf(client.currentUser.IMNr));

/** Sees to it that a conversation is on the list; answers the one that is, should there be two. */
export function listed(client: IMClient, conversation: IMConversation) {
  const key = ownKeyOf(conversation);
  const known = client._conversationsMap.get(key);
  if (known) return known;
  client._conversationsMap.set(key, conversation);
  client.conversationList.push(conversation);
  return conversation;
}

/** The last chat, where a conversation is found or made for one. */
export interface LastChat {
  time: string;
  message: ChatMessage;
}

/** Fails when the other side cannot be looked up or the server does not know it. */
export async function findOrCreateConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
  last?: LastChat,
): Promise<IMConversation> {
  const change = withinStart(client);
  if (!findConversation(client, type, peer)) {
    const target = await (isGroup(type) ? findOrPrepareGroup : findOrPrepareUser)(client, peer);
    if (!target) throw new Error('The server does not know the other side');
  }
  const found = change(() => {
    // A chat may have brought the conversation meanwhile.
    const known = findConversation(client, type, peer);
    const conversation = known ?? listed(client, newConversation(client, type, peer));
    identify(client, conversation);
    if (last) {
      conversation.lastTime = last.time;
      conversation.chatMessage = last.message;
    }
    return conversation;
  });
  if (!found) throw new Error('Messaging was stopped');
  return found;
}

/** Takes it off the list, its unread chats off the total. */
export function removeConversation(client: IMClient, type: IMConversationType, peer: IMNr): void {
  const conversation = findConversation(client, type, peer);
  if (!conversation) return;
  runInAction(() => {
    setUnread(client, conversation, 0);
    client._conversationsMap.delete(ownKeyOf(conversation));
    client.conversationList = client.conversationList.filter((other) => other !== conversation);
  });
}

/** Nothing of it is to come back. */
export function deleteConversation(client: IMClient, type: IMConversationType, peer: IMNr): void {
  const conversation = findConversation(client, type, peer);
  if (conversation) void forgetChats(conversation);
  removeConversation(client, type, peer);
}

export function setUnread(client: IMClient, conversation: IMConversation, count: number) {
  client.unreadMessageCount += count - conversation.unreadMessageCount;
  conversation.unreadMessageCount = count;
}

/** A chat that shows, and one that holds what could not be sent, stay in any case. */
const isNeeded = (client: IMClient, conversation: IMConversation) =>
  conversation === client.currentConversation ||
  conversation.chatList.some(({ sendState }) => !!sendState);

/** Takes over the server's list. Conversations that are there already keep their object. */
export async function loadConversations(client: IMClient, summaries: IMConversationSummary[]) {
  const peers = (wanted: boolean) =>
    summaries
      .filter(({ ConversationType }) => isGroup(ConversationType) === wanted)
      .map(({ Peer }) => Peer);
  const { _connection } = client;
  const [config] = await Promise.all([
    readFlags(),
    findOrPrepareUsers(client, peers(false)),
    findOrPrepareGroups(client, peers(true)),
  ]);
  // A newer start has newer ones.
  if (client._connection === _connection)
    runInAction(() => takeConversations(client, summaries, config));
}

function takeConversations(
  client: IMClient,
  summaries: IMConversationSummary[],
  config: ConversationsConfig,
) {
  const list = new Map<string, IMConversation>();
  for (const summary of summaries) {
    const {
      ConversationType,
      Peer,
      LastTime = '',
      ChatMessage = {},
      UserUnreadCount = 0,
    } = summary;
    const key = keyOf(ConversationType, Peer);
    const conversation =
      client._conversationsMap.get(key) ?? newConversation(client, ConversationType, Peer);
    identify(client, conversation);
    conversation.noteLast(LastTime, ChatMessage);
    conversation.takeCount(UserUnreadCount, timeOf(LastTime));
    Object.assign(conversation, { ...noFlags, ...config[key] });
    list.set(key, conversation);
  }
  for (const [key, conversation] of client._conversationsMap)
    if (!list.has(key) && isNeeded(client, conversation)) list.set(key, conversation);
  client._conversationsMap = list;
  client.conversationList = [...list.values()];
  client.conversationsLoaded = ConversationsLoadState.loaded;
  client.unreadMessageCount = client.conversationList.reduce(
    (sum, { unreadMessageCount }) => sum + unreadMessageCount,
    0,
  );
  client._maxTime = Math.max(0, ...summaries.map(({ LastTime }) => timeOf(LastTime)));
}

/** At once for the eye; the store follows. */
export function changeFlags(conversation: IMConversation, flags: Flags) {
  runInAction(() => Object.assign(conversation, flags));
  return saveFlags(ownKeyOf(conversation), flags);
}

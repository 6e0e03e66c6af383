import { randomUUID } from 'node:crypto';
import type { Data } from '../data';
import { refuse } from '../refusal';
import type { ChatMessage } from './content';
import { findGroup } from './groups';
import { findUser } from './users';

export type ConversationType = 'C2C' | 'Group';

export interface Chat {
  MessageId: string;
  Sender: string;
  ConversationType: ConversationType;
  /** The user or the group that it was written to. */
  To: string;
  CreateTime: string;
  Source: string;
  ChatMessage: ChatMessage;
}

/** The same for both sides of a conversation. */
const threadOf = (type: ConversationType, one: string, other: string) =>
  type === 'Group' ? `Group_${other}` : [one, other].sort().join('_');

/** What was written, by conversation, and what of it who has not read yet, by message. */
export class ChatBook {
  readonly threads = new Map<string, Chat[]>();
  readonly unread = new Map<string, Map<string, Chat>>();

  thread(type: ConversationType, user: string, peer: string) {
    return this.threads.get(threadOf(type, user, peer)) ?? [];
  }

  unreadOf(user: string) {
    const unread = this.unread.get(user) ?? new Map<string, Chat>();
    this.unread.set(user, unread);
    return unread;
  }

  readAll(type: ConversationType, user: string, peer: string) {
    const key = threadOf(type, user, peer);
    const unread = this.unreadOf(user);
    for (const [id, { ConversationType, Sender, To }] of unread) {
      if (threadOf(ConversationType, Sender, To) === key) unread.delete(id);
    }
  }

  /** No other chat ever has its number, also after the agency has started afresh. */
  add(written: Omit<Chat, 'MessageId'>, readers: string[], MessageId: string = randomUUID()): Chat {
    const chat = { MessageId, ...written };
    const key = threadOf(chat.ConversationType, chat.Sender, chat.To);
    const thread = this.threads.get(key);
    if (thread) thread.push(chat);
    else this.threads.set(key, [chat]);
    for (const reader of readers) this.unreadOf(reader).set(chat.MessageId, chat);
    return chat;
  }
}

/** The other side of a conversation as one of its users sees it. */
const peerOf = ({ ConversationType, Sender, To }: Chat, user: string) =>
  ConversationType === 'Group' || Sender === user ? To : Sender;

/** A chat in the form in which a user gets it. */
export const messageFor = (user: string, chat: Chat) => {
  const { To: _to, ...message } = chat;
  return { ...message, Peer: peerOf(chat, user) };
};

/** The other people who get what is written to this peer. Refuses who may not write there. */
export function readersOf(data: Data, type: ConversationType, user: string, peer: string) {
  if (type === 'C2C') return [findUser(data, peer).IMNr].filter((one) => one !== user);
  const { members } = findGroup(data, peer);
  if (!members.includes(user)) refuse('您不是该群成员');
  return members.filter((one) => one !== user);
}

/** A user's conversations, the one that spoke last first. */
export function conversationsOf({ messaging }: Data, user: string) {
  const counts = new Map<string, number>();
  for (const chat of messaging.chats.unreadOf(user).values()) {
    const key = `${chat.ConversationType}_${peerOf(chat, user)}`;
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const isMine = ({ ConversationType, Sender, To }: Chat) =>
    ConversationType === 'Group'
      ? messaging.groups.get(To)?.members.includes(user)
      : Sender === user || To === user;
  return [...messaging.chats.threads.values()]
    .map((thread) => thread.at(-1)!)
    .filter(isMine)
    .map((last) => ({
      ConversationType: last.ConversationType,
      Peer: peerOf(last, user),
      LastTime: last.CreateTime,
      ChatMessage: last.ChatMessage,
      UserUnreadCount: counts.get(`${last.ConversationType}_${peerOf(last, user)}`) ?? 0,
    }))
    .sort((a, b) => b.LastTime.localeCompare(a.LastTime));
}

/** What a user has not read since then, oldest first. */
export const unreadSince = ({ messaging }: Data, user: string, time = '') =>
  [...messaging.chats.unreadOf(user).values()]
    .filter(({ CreateTime }) => CreateTime >= time)
    .sort((a, b) => a.CreateTime.localeCompare(b.CreateTime))
    .map((chat) => messageFor(user, chat));

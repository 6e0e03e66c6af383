import { runInAction } from 'mobx';
import { storage } from '@/globals';
import { listOrNone, text } from '@/net/shapes';
import { HubRefusal } from '@/net/signalr/types';
import { setUnread } from './conversations';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { nrOf, type IMNr } from './records';
import { timeOf } from './times';

/** Each user has his own. */
const keyOf = (owner: IMNr) => `ReadChats_${owner}`;

const readKept = async (key: string) =>
  listOrNone(text)(await storage.load({ key }).catch(() => undefined));

let last: Promise<unknown> = Promise.resolve();

/**
 * Keeps the numbers of chats that were read here while the server did not hear of it. One change
 * after the other.
 */
function change(owner: IMNr, edit: (ids: string[]) => string[]) {
  last = last.then(async () => {
    const key = keyOf(owner);
    const ids = edit(await readKept(key));
    void (ids.length ? storage.save({ key, data: ids }) : storage.remove({ key }));
  });
}

/** Nobody waits for a read mark. One that is lost goes out again with the next connection. */
function tell(client: IMClient, owner: IMNr, ids: string[], method: string, argument: object) {
  client
    .invoke(method, argument)
    .catch(() => ids.length && change(owner, (kept) => [...new Set([...kept, ...ids])]));
}

export const tellOneRead = (client: IMClient, { owner }: IMConversation, MessageId: string) =>
  tell(client, owner, MessageId ? [MessageId] : [], 'SetUserReadMessage', { MessageId });

/** `ids` are the new ones among them, as far as they are known here. */
export function markAllRead(
  client: IMClient,
  conversation: IMConversation,
  ids: string[] = [],
  isInDoubt = false,
) {
  const { conversationType: ConversationType, peer: Peer, owner } = conversation;
  const isNews = conversation.unreadMessageCount > 0 || ids.length > 0;
  conversation._readSince = 'all';
  runInAction(() => setUnread(client, conversation, 0));
  if (isNews || isInDoubt)
    tell(client, owner, ids, 'SetUserReadBatchMessage', { ConversationType, Peer });
}

/**
 * What shows of a conversation has been read. `isInDoubt`: the server is told in any case, since
 * it may have missed an earlier mark.
 */
export function markRead(client: IMClient, conversation: IMConversation, isInDoubt?: boolean) {
  const { chatList, isUpToDate, unreadMessageCount: count, _readUntil } = conversation;
  const unread = chatList.filter(
    ({ isRead, isSelf, messageId, chatTime }) =>
      !isRead && !isSelf && messageId && timeOf(chatTime) > _readUntil,
  );
  for (const chat of unread) chat.isRead = true;
  const ids = unread.map(({ messageId }) => messageId!);
  if (isUpToDate) return markAllRead(client, conversation, ids, isInDoubt);
  if (ids.length) conversation._readSince ??= 'some';
  // Nobody has seen those that are still missing here.
  runInAction(() => setUnread(client, conversation, Math.max(0, count - ids.length)));
  for (const id of ids) tellOneRead(client, conversation, id);
}

/** Tells the server what it has not heard; answers whether there was anything. */
export async function tellKept(client: IMClient) {
  const owner = nrOf(client.currentUser.IMNr);
  await last;
  const ids = await readKept(keyOf(owner));
  const outcomes = await Promise.allSettled(
    ids.map((MessageId) => client.invoke('SetUserReadMessage', { MessageId })),
  );
  const isHeard = (outcome: PromiseSettledResult<unknown>) =>
    outcome.status === 'fulfilled' || outcome.reason instanceof HubRefusal;
  const heard = new Set(ids.filter((_, place) => isHeard(outcomes[place]!)));
  if (heard.size) change(owner, (kept) => kept.filter((id) => !heard.has(id)));
  return heard.size > 0;
}

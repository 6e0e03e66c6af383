/*
 * Hides deleted conversations from the older list by a time kept for each, in state and in
 * storage. Deleting also marks the conversation read, which matters because one with unread chats
 * doesn't count as removed.
 */
import { useEffect, useState } from 'react';
import { storage } from '@/globals';
import { mapOf, number } from '@/net/shapes';
import { imClient, type IMConversation } from '../core';
import { markAllRead } from '../core/readMarks';
import { timeOf } from '../core/times';
import { Storage } from './Storage';

const key = 'RemovedConversations';

/**
 * The owner is part of the key, so accounts on one device don't hide each other's conversations.
 */
const keyOf = ({ owner, conversationType, peer }: IMConversation) =>
  [owner, conversationType, peer].join('_');

/**
 * Which conversations were deleted, and when. The server and the present chat still have them: here
 * they come back with the next chat.
 */
export function useRemovedConversations() {
  const [times, setTimes] = useState<Record<string, number>>();
  useEffect(() => {
    const take = (stored?: unknown) => setTimes(mapOf(number)(stored) ?? {});
    storage.load({ key }).then(take, () => take());
  }, []);

  // Removed at 1000, a conversation last written to at 1000 stays hidden and returns with a chat
  // at 1001. Without an entry, -1 lets even time 0 count as later.
  const isRemoved = (conversation: IMConversation) =>
    !conversation.unreadMessageCount &&
    timeOf(conversation.lastTime) <= (times?.[keyOf(conversation)] ?? -1);

  const removeConversations = (conversation: IMConversation) => {
    // Takes the later time: were the last chat dated ahead of this device's clock, the present
    // time alone would leave it visible.
    const time = Math.max(Date.now(), timeOf(conversation.lastTime));
    const removed = { ...times, [keyOf(conversation)]: time };
    setTimes(removed);
    void storage.save({ key, data: removed });
    markAllRead(imClient, conversation);
    void Storage.removeMessage(conversation);
  };
  return { isLoaded: !!times, isRemoved, removeConversations };
}

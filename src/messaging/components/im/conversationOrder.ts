import type { IMConversation } from '../../core';
import { timeOf } from '../../core/times';

interface Known {
  text: string;
  time: number;
}

/** Reading a date takes longer than comparing it, and few of them change. */
const known = new WeakMap<IMConversation, Known>();

function lastTimeOf(conversation: IMConversation) {
  const { lastTime } = conversation;
  let entry = known.get(conversation);
  if (entry?.text !== lastTime) {
    entry = { text: lastTime, time: timeOf(lastTime) };
    known.set(conversation, entry);
  }
  return entry.time;
}

/** Those that were put on top come first, the last one topmost; then the newest. */
export function inOrder(conversations: readonly IMConversation[]): IMConversation[] {
  return conversations
    .map((conversation) => ({
      conversation,
      stickyTime: conversation.stickyTime,
      lastTime: lastTimeOf(conversation),
    }))
    .sort((a, b) => b.stickyTime - a.stickyTime || b.lastTime - a.lastTime)
    .map(({ conversation }) => conversation);
}

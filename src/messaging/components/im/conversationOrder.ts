import { compareShallow, computed, untracked } from 'mobx';
import { imClient, IMConversation } from '../../core';
import { timeOf } from '../../core/times';

/** The date library takes its time for thousands of texts; the system reads this kind as well. */
const lastTimeOf = ({ lastTime }: IMConversation) =>
  lastTime.endsWith('Z') ? Date.parse(lastTime) || 0 : timeOf(lastTime);

/** Those that were put on top come first, the last one topmost; then the newest. */
export const inOrder = (conversations: readonly IMConversation[]) =>
  conversations
    .map((conversation) => ({
      conversation,
      stickyTime: conversation.stickyTime,
      lastTime: lastTimeOf(conversation),
    }))
    .sort((a, b) => b.stickyTime - a.stickyTime || b.lastTime - a.lastTime)
    .map(({ conversation }) => conversation);

/**
 * The conversations as the list shows them. Chats that arrive together change them together, so a
 * burst puts them in order a few times a second; whoever watches hears only of another order.
 */
export const orderedConversations = computed(
  () => {
    const conversations = imClient.conversationList.slice();
    IMConversation.anyChange.reportObserved();
    return untracked(() => inOrder(conversations));
  },
  { equals: compareShallow },
);

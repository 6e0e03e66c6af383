import { runInAction } from 'mobx';
import type { IMConversation } from '../core';
import { loadOnce, loadUnderWay } from '../core/starts';
import { openOwnTable } from './keepMessages';
import { Storage } from './Storage';
import { chatOf } from './StoredChatMessage';

const PAGE_SIZE = 15;

/** Adds the next older page from the table to what a conversation shows, once for all callers. */
export const loadEarlier = (conversation: IMConversation) =>
  loadOnce(conversation, 'earlier', async () => {
    await openOwnTable();
    const messages = await Storage.selectMessage(conversation, PAGE_SIZE);
    // A history that comes in takes what joins meanwhile for new.
    let history: Promise<void> | undefined;
    while ((history = loadUnderWay(conversation, 'history'))) await history.catch(() => {});
    const shown = new Set(conversation.chatList.map(({ messageId }) => messageId));
    const earlier = messages.filter(({ MessageId }) => !shown.has(MessageId)).map(chatOf);
    if (earlier.length)
      runInAction(() => conversation.arrange([...earlier, ...conversation.chatList]));
  });

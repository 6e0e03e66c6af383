import { runInAction } from 'mobx';
import { storage } from '../../globals';
import { text } from '../../net/shapes';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { keyOf, readChats } from './keptChats';
import { loadOnce } from './starts';

/** Texts that the server has not confirmed. */
const textsOnTheWay = ({ chatList }: IMConversation) =>
  chatList.flatMap(({ sendState, chatMessage }) =>
    sendState ? (chatMessage.TextContent?.Content ?? []) : [],
  );

/** Keeps what was typed and has not arrived: a phone may end the app at any moment. */
export function keepUnsent(conversation: IMConversation) {
  // Nobody could write yet, and what the last run of the app has left is still to be read.
  if (conversation.draft === undefined) return;
  const key = keyOf(conversation);
  const data = [...textsOnTheWay(conversation), conversation.draft].filter(Boolean).join('\n');
  void (data ? storage.save({ key, data }) : storage.remove({ key }));
}

/** Once in each run of the app: the texts stand in the input again, and all else as failed. */
export async function readUnsent(client: IMClient, conversation: IMConversation) {
  if (conversation.draft !== undefined) return;
  await loadOnce(conversation, 'unsent', async () => {
    const stored = await storage.load({ key: keyOf(conversation) }).catch(() => undefined);
    const chats = await readChats(client, conversation);
    runInAction(() => {
      conversation.draft ??= text(stored) ?? '';
      for (const chat of chats) conversation.append(chat);
    });
  });
}

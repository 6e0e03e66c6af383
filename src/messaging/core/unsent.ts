import { runInAction } from 'mobx';
import { storage } from '@/globals';
import { listOrNone, or, record, text } from '@/net/shapes';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { KeptChat, keptFrom, keyOf, readChats, revive } from './keptChats';
import { loadOnce } from './starts';
import { timeOf } from './times';

const Unsent = record({ draft: or(text, ''), texts: listOrNone(KeptChat) });

/** Texts that the server has not confirmed. */
const textsOnTheWay = ({ chatList }: IMConversation) =>
  chatList
    .filter(({ sendState, chatMessage }) => sendState && chatMessage.TextContent)
    .map(keptFrom);

/** Keeps what was typed and has not arrived: a phone may end the app at any moment. */
export function keepUnsent(conversation: IMConversation) {
  const { draft } = conversation;
  // Nobody could write yet, and what the last run of the app has left is still to be read.
  if (draft === undefined) return;
  const key = keyOf(conversation);
  const texts = textsOnTheWay(conversation);
  void (draft || texts.length
    ? storage.save({ key, data: { draft, texts } })
    : storage.remove({ key }));
}

/** Once in each run of the app: what was typed stands in the input again, and chats as failed. */
export async function readUnsent(client: IMClient, conversation: IMConversation) {
  if (conversation.draft !== undefined) return;
  await loadOnce(conversation, 'unsent', async () => {
    const stored = await storage.load({ key: keyOf(conversation) }).catch(() => undefined);
    const { draft = '', texts = [] } = Unsent(stored) ?? {};
    const others = await readChats(client, conversation);
    const chats = [...texts.map((one) => revive(client, conversation, one)), ...others];
    runInAction(() => {
      conversation.draft ??= draft;
      for (const chat of chats.sort((a, b) => timeOf(a.chatTime) - timeOf(b.chatTime)))
        conversation.append(chat);
    });
  });
}

import { storage } from '../../globals';
import { text } from '../../net/shapes';
import type { IMConversation } from './IMConversation';

const keyOf = ({ owner, conversationType, peer }: IMConversation) =>
  ['Unsent', owner, conversationType, peer].join('_');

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

/** Once in each run of the app; then all of it stands in the input again. */
export async function readUnsent(conversation: IMConversation) {
  if (conversation.draft !== undefined) return;
  const stored = await storage.load({ key: keyOf(conversation) }).catch(() => undefined);
  conversation.draft ??= text(stored) ?? '';
}

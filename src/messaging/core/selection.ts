/*
 * Opens the conversation that a view asks for and takes it away again when the view closes.
 * Opening waits for the conversation, its unsent texts and its history in turn, and makes it the
 * client's current one in a single step at the end. The view's abort signal has two uses: it stops
 * the opening, and in `openers` it tells whose conversation shows. Closing also drops a
 * conversation in which nothing was written.
 */
import { runInAction } from 'mobx';
import { findOrCreateConversation, listed, removeConversation } from './conversations';
import { renewPeer } from './faces';
import { loadHistory, updateHistory } from './history';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { markRead } from './readMarks';
import { HistoryLoadState, type IMConversationType, type IMNr } from './records';
import { withinStart } from './starts';
import { readUnsent } from './unsent';
import { welcome } from './welcome';

/** Which view has opened the conversation that shows. */
const openers = new WeakMap<IMClient, AbortSignal | undefined>();

export async function selectConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
  closing?: AbortSignal,
): Promise<IMConversation | undefined> {
  try {
    return await openConversation(client, type, peer, closing);
  } catch (error) {
    // What fails after the view has closed concerns nobody: the caller gets undefined, as after
    // any closing.
    if (closing?.aborted) return undefined;
    throw error;
  }
}

async function openConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
  closing?: AbortSignal,
) {
  // Taken before the first await, so that it holds the start of now. Taken later, it could belong
  // to the next user.
  const change = withinStart(client);
  const conversation = await findOrCreateConversation(client, type, peer);
  const close = () => {
    // Another view may show the same conversation by now.
    if (openers.get(client) === closing) unselectConversation(client, conversation);
    else removeUnused(client, conversation);
  };
  // A signal that has already aborted sends no further event, so `close` must be called directly.
  if (closing?.aborted) close();
  else closing?.addEventListener('abort', close, { once: true });
  await readUnsent(client, conversation);
  // After a cut the chats that are there show at once, and the missing ones join them.
  if (!closing?.aborted && conversation.historyLoadState !== HistoryLoadState.loaded)
    await loadHistory(client, conversation);
  // `close` has run by now. A conversation made current after it would have no view left to
  // unselect it.
  if (closing?.aborted) return undefined;
  return change(() => {
    const opened = listed(client, conversation);
    client.currentConversation = opened;
    openers.set(client, closing);
    markRead(client, opened);
    void updateHistory(client, opened);
    void renewPeer(client, opened);
    welcome(client, opened);
    return opened;
  });
}

export function unselectConversation(
  client: IMClient,
  conversation = client.currentConversation,
): void {
  if (!conversation) return;
  runInAction(() => {
    if (client.currentConversation === conversation) client.currentConversation = undefined;
    // Comes after the current one is cleared, since `removeUnused` spares the current
    // conversation.
    removeUnused(client, conversation);
  });
}

/** Nothing was written: looking at somebody leaves no conversation behind. */
function removeUnused(client: IMClient, conversation: IMConversation) {
  const { chatList, chatMessage, conversationType, peer } = conversation;
  if (conversation === client.currentConversation || chatList.length || chatMessage.MessageType)
    return;
  // Removal goes by type and peer. Without this comparison it could hit another object that has
  // taken the place since.
  if (client.findConversation(conversationType, peer) === conversation)
    removeConversation(client, conversationType, peer);
}

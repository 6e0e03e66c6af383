import { within } from '@/net/answers';
import { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import { placeOf, type IMConversation } from './IMConversation';
import { forgetChat } from './keptChats';
import { sign, lookUp } from './names';
import { isUnderWay, showState } from './ownChat';
import { markRead } from './readMarks';
import { ChatMessage, ChatSendState, HistoryLoadState, nrOf, type IMMessage } from './records';
import { loadOnce, servingOf, withinStart } from './starts';
import { keepUnsent } from './unsent';
import { persist } from './waiting';

/** How many chats a history holds at most. */
const HISTORY_LENGTH = 50;
/** A request that went out over a network that is gone may never fail by itself. */
const PATIENCE_MS = 10_000;

export function chatFrom(client: IMClient, message: IMMessage) {
  const { MessageId, Sender } = message;
  const chat = new IMChat({
    messageId: MessageId || undefined,
    chatMessage: message.ChatMessage,
    chatTime: message.CreateTime,
    peer: Sender,
    source: message.Source ?? '',
    isSelf: Sender === nrOf(client.currentUser.IMNr),
  });
  sign(client, chat);
  return chat;
}

/** Loads the latest chats once, and again after a cut; answers when they are there. */
export async function loadHistory(client: IMClient, conversation: IMConversation) {
  while (!conversation.isUpToDate)
    await loadOnce(conversation, 'history', () => fetchHistory(client, conversation));
}

async function fetchHistory(client: IMClient, conversation: IMConversation) {
  const { conversationType, peer, historyLoadState, _knownUntil: knownUntil, _cuts } = conversation;
  const change = withinStart(client);
  // Before the first history only unsent chats are there: they stand behind it.
  const isFirst = historyLoadState === HistoryLoadState.ready;
  const earlier = new Set(isFirst ? [] : conversation.chatList);
  const doubtful = conversation.chatList.filter(({ isDoubtful }) => isDoubtful);
  const showState = (state: HistoryLoadState) =>
    change(() => {
      if (isFirst) conversation.historyLoadState = state;
    });
  showState(HistoryLoadState.loading);
  try {
    const owner = nrOf(client.currentUser.IMNr);
    const answer = servingOf(client).getHistoryMessages(owner, conversationType, peer);
    const history = await within(PATIENCE_MS, answer);
    await lookUp(client, new Set(history.map(({ Sender }) => Sender)));
    const isDone = change(() => {
      const chats = history.map((message) => chatFrom(client, message));
      recognise(conversation, doubtful, chats);
      takeHistory(conversation, chats, earlier, knownUntil);
      // A cut while they load makes them incomplete.
      conversation._knownUntil = _cuts === conversation._cuts ? undefined : newestOf(conversation);
      if (client.currentConversation === conversation) markRead(client, conversation);
      return true;
    });
    if (!isDone) throw new Error('Messaging was stopped');
  } catch (error) {
    showState(HistoryLoadState.ready);
    throw error;
  }
}

function takeHistory(
  conversation: IMConversation,
  chats: IMChat[],
  earlier: ReadonlySet<IMChat>,
  knownUntil?: string,
) {
  const ids = new Set(chats.map(({ messageId }) => messageId));
  const isGap = knownUntil !== undefined && ids.size >= HISTORY_LENGTH && !ids.has(knownUntil);
  const last = chats.at(-1);
  if (last) conversation.noteLast(last.chatTime, last.chatMessage);
  conversation.arrange(mergeHistory(conversation.chatList, chats, earlier, isGap));
  conversation.historyLoadState = HistoryLoadState.loaded;
  // It may hold what seemed to have failed.
  keepUnsent(conversation);
}

/**
 * Brings the server's history and what shows already into one order. Rows that show keep their
 * object. `earlier` are the chats that showed before the history was asked for; `isGap` tells that
 * others are missing between those and the history.
 */
export function mergeHistory(
  shown: readonly IMChat[],
  history: IMChat[],
  earlier: ReadonlySet<IMChat>,
  isGap = false,
): IMChat[] {
  const places = new Map(history.map(({ messageId }, place) => [messageId, place]));
  const merged = [...history];
  /** What the server does not tell of stays behind the chat that it followed. */
  const followers: IMChat[][] = [[]];
  const newest: IMChat[] = [];
  let last = 0;
  for (const chat of shown) {
    const place = chat.messageId === undefined ? undefined : places.get(chat.messageId);
    if (place !== undefined) {
      // An own chat carried this device's clock.
      chat.chatTime = history[place]!.chatTime;
      merged[place] = chat;
      if (earlier.has(chat)) last = Math.max(last, place + 1);
    } else if (!earlier.has(chat)) {
      newest.push(chat);
    } else if (!isGap || chat.messageId === undefined) {
      (followers[last] ??= []).push(chat);
    }
  }
  const inOrder = merged.flatMap((chat, place) => [chat, ...(followers[place + 1] ?? [])]);
  const all = [...followers[0]!, ...inOrder];
  for (const chat of newest) all.splice(placeOf(chat, all), 0, chat);
  return all;
}

/**
 * Finds own chats without an answer among those that the server has: no others need to go. What
 * only shows, since the hub or an earlier history has brought it, may be one of them.
 */
function recognise(conversation: IMConversation, doubtful: IMChat[], history: IMChat[]) {
  const { chatList } = conversation;
  const known = new Set(
    chatList.map(({ sendState, messageId }) => sendState !== undefined && messageId),
  );
  for (const chat of [...doubtful, ...chatList.filter(isUnderWay)]) {
    // Whoever sends a failed one again asks once more: the server may be slow.
    if (chat.isWaiting) chat.isDoubtful = false;
    const content = JSON.stringify(ChatMessage(chat.chatMessage));
    const newer = history.slice(1 + history.findIndex(({ messageId }) => messageId === chat.after));
    const arrived = newer.find(
      ({ isSelf, messageId, chatMessage }) =>
        isSelf && !known.has(messageId) && JSON.stringify(chatMessage) === content,
    );
    if (!arrived) continue;
    known.add(arrived.messageId);
    chat.isWaiting = false;
    chat.isDoubtful = false;
    conversation.identify(chat, arrived.messageId!);
    showState(chat, ChatSendState.complete);
    forgetChat(chat);
  }
}

const newestOf = ({ newestId = '' }: IMConversation) => newestId;

/** Chats may be missing: whoever needs the history next asks for it again. */
export function outdate(conversation: IMConversation) {
  if (conversation.historyLoadState === HistoryLoadState.ready) return;
  conversation._cuts++;
  conversation._knownUntil ??= newestOf(conversation);
}

/** After a cut: what was read or sent on another device meanwhile is missing in every history. */
export function outdateHistories(client: IMClient) {
  client.conversationList.forEach(outdate);
  if (client.currentConversation) void updateHistory(client, client.currentConversation, true);
}

/**
 * Completes the history of a chat that shows, however often that fails. `isInDoubt`: the server may
 * have missed that it was read.
 */
export async function updateHistory(
  client: IMClient,
  conversation: IMConversation,
  isInDoubt = false,
) {
  const isShown = () => client.currentConversation === conversation;
  const isWanted = () => isShown() && !conversation.isUpToDate;
  await persist(isWanted, () => loadHistory(client, conversation));
  if (isShown()) markRead(client, conversation, isInDoubt);
}

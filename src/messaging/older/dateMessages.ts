import { IMChat } from '../core';
import { timeOf } from '../core/times';

const MINUTE_MS = 60_000;
/** Whole minutes that two chats may lie apart without a time between them. */
const QUIET_MINUTES = 3;

const isLater = (before: IMChat, chat: IMChat) =>
  Math.trunc((timeOf(chat.chatTime) - timeOf(before.chatTime)) / MINUTE_MS) > QUIET_MINUTES;

/** The chats with a row for the time wherever a pause lies between two of them. */
export const insertDateMessages = (chats: readonly IMChat[]) =>
  chats.flatMap((chat, place) => {
    const before = chats[place - 1];
    return before && isLater(before, chat) ? [IMChat.createTimeline(chat.chatTime), chat] : [chat];
  });

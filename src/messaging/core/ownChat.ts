import { runInAction } from 'mobx';
import { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { ChatSendState, nrOf, type ChatMessage } from './records';

/** What the user writes now in a conversation. */
export function ownChat(
  { currentUser, _source }: IMClient,
  { newestId }: IMConversation,
  chatMessage: ChatMessage,
) {
  const chat = new IMChat({
    chatMessage,
    chatTime: new Date().toISOString(),
    faceUrlPath: currentUser.FaceUrlPath ?? '',
    name: currentUser.Name ?? '',
    peer: nrOf(currentUser.IMNr),
    source: _source,
    isSelf: true,
    sendState: ChatSendState.sending,
  });
  chat.after = newestId;
  return chat;
}

/** The hub was asked to take it, and has not answered yet. */
export const isUnderWay = ({ sendState, isWaiting, messageId }: IMChat) =>
  sendState === ChatSendState.sending && !isWaiting && messageId === undefined;

export const showState = (chat: IMChat, sendState: ChatSendState) =>
  runInAction(() => {
    chat.sendState = sendState;
    chat.sendError = sendState === ChatSendState.error ? '发送失败' : undefined;
  });

/** The user can send it again. */
export const fail = (chat: IMChat) => showState(chat, ChatSendState.error);

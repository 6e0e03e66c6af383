import type { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import type { ShareContent } from './records';

export function sendTextChat(
  client: IMClient,
  conversation: IMConversation,
  text: string,
): Promise<void> {
  throw new Error('sendTextChat is not written yet');
}
export function sendShareChat(
  client: IMClient,
  conversation: IMConversation,
  share: ShareContent,
): Promise<void> {
  throw new Error('sendShareChat is not written yet');
}
export function sendEmojiChat(
  client: IMClient,
  conversation: IMConversation,
  url: string,
): Promise<void> {
  throw new Error('sendEmojiChat is not written yet');
}
export function sendImageChat(
  client: IMClient,
  conversation: IMConversation,
  base64: string,
): Promise<void> {
  throw new Error('sendImageChat is not written yet');
}
export function resendChat(
  client: IMClient,
  conversation: IMConversation,
  chat: IMChat,
): Promise<void> {
  throw new Error('resendChat is not written yet');
}

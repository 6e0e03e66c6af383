import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import type { ChatMessage, IMConversationType, IMNr } from './records';

export function findConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
): IMConversation | undefined {
  throw new Error('findConversation is not written yet');
}
/** The last chat, where a conversation is found or made for one. */
export interface LastChat {
  time: string;
  message: ChatMessage;
}

/** Fails when the other side cannot be looked up or the server does not know it. */
export function findOrCreateConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
  last?: LastChat,
): Promise<IMConversation> {
  throw new Error('findOrCreateConversation is not written yet');
}
/** Takes it off the list, its unread chats off the total. */
export function removeConversation(client: IMClient, type: IMConversationType, peer: IMNr): void {
  throw new Error('removeConversation is not written yet');
}
export function selectConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
  closing?: AbortSignal,
): Promise<IMConversation | undefined> {
  throw new Error('selectConversation is not written yet');
}
export function unselectConversation(client: IMClient, conversation?: IMConversation): void {
  throw new Error('unselectConversation is not written yet');
}
export function updateConversationIsSticky(
  client: IMClient,
  conversation: IMConversation,
  flag: boolean,
): Promise<void> {
  throw new Error('updateConversationIsSticky is not written yet');
}
export function updateConversationIsBlock(
  client: IMClient,
  conversation: IMConversation,
  flag: boolean,
): Promise<void> {
  throw new Error('updateConversationIsBlock is not written yet');
}

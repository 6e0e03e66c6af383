import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import type { IMConversationType, IMNr } from './records';

export function findConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
): IMConversation | undefined {
  throw new Error('findConversation is not written yet');
}
export function selectConversation(
  client: IMClient,
  type: IMConversationType,
  peer: IMNr,
): Promise<IMConversation> {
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

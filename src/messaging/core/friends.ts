import type { IMClient } from './IMClient';
import type { IMFutureFriend } from './IMFutureFriend';
import type { IMNr, IMSNSNotice } from './records';

export function addFriend(client: IMClient, nr: IMNr, wording: string): Promise<void> {
  throw new Error('addFriend is not written yet');
}
export function deleteFriend(client: IMClient, nr: IMNr): Promise<void> {
  throw new Error('deleteFriend is not written yet');
}
export function friendResponse(
  client: IMClient,
  request: IMFutureFriend,
  responseType: string,
): Promise<void> {
  throw new Error('friendResponse is not written yet');
}
export function handleSNSNotice(client: IMClient, notice: IMSNSNotice): Promise<void> {
  throw new Error('handleSNSNotice is not written yet');
}

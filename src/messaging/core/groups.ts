import type { IMClient } from './IMClient';
import type { IMNr, IMUser, IMGroup, IMGroupNotice } from './records';

export function createGroup(
  client: IMClient,
  memberNrs: IMNr[],
  name?: string,
  intro?: string,
  faceUrlPath?: string,
): Promise<IMGroup> {
  throw new Error('createGroup is not written yet');
}
export function modifyGroupInfo(
  client: IMClient,
  groupNr: IMNr,
  name: string,
  intro: string,
  faceUrlPath?: string,
): Promise<void> {
  throw new Error('modifyGroupInfo is not written yet');
}
export function addGroupMember(client: IMClient, groupNr: IMNr, users: IMUser[]): Promise<void> {
  throw new Error('addGroupMember is not written yet');
}
export function removeGroupMember(
  client: IMClient,
  groupNr: IMNr,
  users: { IMNr: IMNr }[],
): Promise<void> {
  throw new Error('removeGroupMember is not written yet');
}
export function exitGroup(client: IMClient, groupNr: IMNr): Promise<void> {
  throw new Error('exitGroup is not written yet');
}
export function dismissGroup(client: IMClient, groupNr: IMNr): Promise<void> {
  throw new Error('dismissGroup is not written yet');
}
export function handleGroupNotice(client: IMClient, notice: IMGroupNotice): Promise<void> {
  throw new Error('handleGroupNotice is not written yet');
}

import type { IMClient } from './IMClient';
import type { IMNr, IMUser, IMGroup } from './records';

export function findOrPrepareUser(client: IMClient, nr: IMNr): Promise<IMUser | undefined> {
  throw new Error('findOrPrepareUser is not written yet');
}
export function findOrPrepareUsers(client: IMClient, nrs: IMNr[]): Promise<IMUser[]> {
  throw new Error('findOrPrepareUsers is not written yet');
}
export function findUsers(client: IMClient, nrs: IMNr[]): IMUser[] {
  throw new Error('findUsers is not written yet');
}
export function findOrPrepareGroup(client: IMClient, nr: IMNr): Promise<IMGroup | undefined> {
  throw new Error('findOrPrepareGroup is not written yet');
}
export function findOrPrepareGroups(client: IMClient, nrs: IMNr[]): Promise<IMGroup[]> {
  throw new Error('findOrPrepareGroups is not written yet');
}
export function prepareGuestGroup(client: IMClient, force: boolean): Promise<void> {
  throw new Error('prepareGuestGroup is not written yet');
}
export function canTalk(client: IMClient, user: IMUser): boolean {
  throw new Error('canTalk is not written yet');
}
export function isBuildin(nr: IMNr): boolean {
  throw new Error('isBuildin is not written yet');
}
export function isTravelConsultant(nr: IMNr): boolean {
  throw new Error('isTravelConsultant is not written yet');
}
export function loadContacts(client: IMClient): Promise<void> {
  throw new Error('loadContacts is not written yet');
}
export function loadFutureFriends(client: IMClient): Promise<void> {
  throw new Error('loadFutureFriends is not written yet');
}

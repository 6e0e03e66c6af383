import { imDisplayFormat, IMUtils } from '@/messaging/core';
import { nrOf, type IMGroup, type IMUser } from '@/messaging/core/records';
import { matchUser, nameOf } from './contactGroups';
import type { ContactItemProps } from './ContactItem';

/** Somebody to write to: what `ContactItem` shows, and where his chat is. */
export interface ContactRow extends Pick<
  ContactItemProps,
  'faceUrlPath' | 'groupFaceUrlPaths' | 'title'
> {
  conversationType: 'C2C' | 'Group';
  peer: string;
}

export const rowOfUser = (user: IMUser): ContactRow => ({
  conversationType: 'C2C',
  peer: nrOf(user.IMNr),
  title: nameOf(user),
  faceUrlPath: user.FaceUrlPath,
});

const rowOfGroup = (group: IMGroup): ContactRow => ({
  conversationType: 'Group',
  peer: nrOf(group.IMNr),
  title: imDisplayFormat.getGroupName(group),
  groupFaceUrlPaths: group.Members?.map(({ FaceUrlPath = '' }) => FaceUrlPath),
});

const titleOf = ({ title }: ContactRow) => title;

/** Groups in the order of the names under which they show. */
export const rowsOfGroups = (groups: readonly IMGroup[]) =>
  groups.map(rowOfGroup).sort(IMUtils.createCompare(titleOf));

const under = (line: string, rows: ContactRow[]) => (rows.length ? [line, ...rows] : []);

/** Whom a search finds; the users are given in their order. */
export function search(users: readonly IMUser[], groups: readonly IMGroup[], filter: string) {
  const wanted = filter.toLowerCase();
  const found = rowsOfGroups(groups).filter(({ title }) => title?.toLowerCase().includes(wanted));
  return [
    ...under('联系人', users.filter((user) => matchUser(user, filter)).map(rowOfUser)),
    ...under('群组', found),
  ];
}

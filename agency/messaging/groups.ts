import type { Data } from '../data';
import { refuse } from '../refusal';
import { usersOf } from './users';

export interface Group {
  IMNr: string;
  Name: string;
  Intro: string;
  FaceUrlPath: string;
  Owner: string;
  /** Numbers of people, the owner's among them. */
  members: string[];
}

export const findGroup = ({ messaging }: Data, IMNr: string) =>
  messaging.groups.get(IMNr) ?? refuse('该群组不存在或已解散');

export const membersOf = (data: Data, numbers: string[]) =>
  usersOf(data, numbers).map(({ IMNr, Name, FaceUrlPath }) => ({ IMNr, Name, FaceUrlPath }));

/** A group as its members get it. */
export function groupOf(data: Data, { members, ...group }: Group) {
  const Members = membersOf(data, members);
  return { ...group, Members, MemberCount: Members.length };
}

/** The known ones of these numbers. */
export const knownGroups = (data: Data, numbers: string[]) =>
  numbers.flatMap((IMNr) => {
    const group = data.messaging.groups.get(IMNr);
    return group ? groupOf(data, group) : [];
  });

/** Those that a user belongs to. */
export const groupsOf = (data: Data, user: string) =>
  [...data.messaging.groups.values()]
    .filter(({ members }) => members.includes(user))
    .map((group) => groupOf(data, group));

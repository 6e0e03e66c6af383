/*
 * Lists, adds, changes and deletes users' tags, working directly on the one array in the sandbox's
 * data that holds the tags of all owners. Members are stored as bare numbers and looked up as
 * users only when tagsOf reads them.
 */
import type { Data } from '../data';
import { newId } from '../ids';
import { refuse } from '../refusal';
import { findUser, usersOf } from './users';

/** People whom a user has put together under a name. */
export interface Tag {
  ID: number;
  owner: string;
  Name: string;
  members: string[];
}

export const ADD = 1;
export const CHANGE = 2;
export const DELETE = 3;

export const tagsOf = (data: Data, user: string) =>
  data.messaging.tags
    .filter(({ owner }) => owner === user)
    .map(({ ID, Name, members }) => ({ ID, Name, Members: usersOf(data, members) }));

interface Change {
  Action: 1 | 2 | 3;
  ID?: number;
  Name?: string;
  UserTagMembers?: { Action: 1 | 3; IMNr: string }[];
}

export function saveTag(data: Data, owner: string, { Action, ID, Name, UserTagMembers }: Change) {
  const { tags } = data.messaging;
  // The owner is compared too, so another user's tag counts as missing.
  const known = tags.find((tag) => tag.owner === owner && tag.ID === ID);
  if (Action !== ADD && !known) refuse('该标签不存在');
  if (Action === DELETE) {
    tags.splice(tags.indexOf(known!), 1);
    return { TagID: ID };
  }
  if (!Name?.trim()) return refuse('请输入标签名字');
  // Starts empty for a new tag; a set keeps a member added twice from appearing twice.
  const members = new Set(known?.members);
  for (const { Action, IMNr } of UserTagMembers ?? []) {
    if (Action === DELETE) members.delete(IMNr);
    else members.add(findUser(data, IMNr).IMNr);
  }
  const tag = { ID: known?.ID ?? newId(), owner, Name, members: [...members] };
  // Overwrites the stored object in place, so the tag keeps its position and ID.
  if (known) Object.assign(known, tag);
  else tags.push(tag);
  return { TagID: tag.ID };
}

/*
 * The hub methods for groups, which hub.ts adds to its own. `method` checks the fields and the
 * connection first; then each one looks up the group, changes the stored object in place and tells
 * those concerned. Whether the telling comes before or after the change of `members` decides who
 * hears what, so that order matters throughout.
 */
import type { Data } from '../data';
import { list, optional, text } from '../fields';
import { newId } from '../ids';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';
import { tell, write } from './connections';
import { notice } from './content';
import { findGroup, groupOf, membersOf, type Group } from './groups';
import { method } from './hubMethod';
import { findUser } from './users';

const group = { GroupIMNr: text };
const info = { Name: optional(text), Intro: optional(text), FaceUrlPath: optional(text) };

/**
 * The type names the field as well: "GroupAdd" gives a notice with `GroupAddContent`.
 */
const tellGroup = (sandbox: Sandbox, users: string[], type: string, content: object) =>
  tell(sandbox, users, 'OnGroupNotify', { NotifyType: type, [`${type}Content`]: content });

/**
 * An unknown group is refused before the question of ownership comes up.
 */
function findOwnGroup(data: Data, IMNr: string, user: string) {
  const found = findGroup(data, IMNr);
  return found.Owner === user ? found : refuse('只有群主可以进行此操作');
}

/** Those of the numbers that are not in the group yet. Refuses unknown ones. */
const newcomers = (data: Data, { members }: Group, numbers: string[]) =>
  [...new Set(numbers)]
    .map((IMNr) => findUser(data, IMNr).IMNr)
    .filter((IMNr) => !members.includes(IMNr));

function welcome(data: Data, host: string, guests: string[]) {
  // Somebody without a name appears with his number.
  const names = membersOf(data, guests).map(({ Name, IMNr }) => Name || IMNr);
  return notice(`${findUser(data, host).Name}邀请${names.join('、')}加入了群聊`);
}

/** Takes people out, and from them what they have not read there. */
function remove(sandbox: Sandbox, { IMNr, members }: Group, leaving: string[], OpUserIMNr: string) {
  // Numbers that are not members are passed over in the list. Their unread chats go too, so that
  // no count remains for a group that they have left.
  for (const user of leaving) {
    if (members.includes(user)) members.splice(members.indexOf(user), 1);
    sandbox.data.messaging.chats.readAll('Group', user, IMNr);
  }
  tellGroup(sandbox, leaving, 'GroupDelete', { GroupIMNr: IMNr, OpUserIMNr });
}

/** Only its owner changes a group. */
export const groupMethods = {
  CreateGroup: method(
    { MemberNrs: list(text), ...info },
    ({ MemberNrs, Name = '', Intro = '', FaceUrlPath = '' }, Owner, sandbox, by) => {
      const { data } = sandbox;
      // The owner is a member from the start, so `newcomers` drops him if he names himself.
      const created = { IMNr: String(newId()), Name, Intro, FaceUrlPath, Owner, members: [Owner] };
      const guests = newcomers(data, created, MemberNrs);
      // Checked before the group is stored, so a refusal leaves no group behind.
      if (!guests.length) refuse('请选择群成员');
      created.members.push(...guests);
      data.messaging.groups.set(created.IMNr, created);
      const Group = groupOf(data, created);
      // The members learn of the group before its first chat is written.
      tellGroup(sandbox, created.members, 'GroupAdd', { Group });
      const content = welcome(data, Owner, guests);
      write(sandbox, { sender: Owner, type: 'Group', peer: created.IMNr, content, by });
      return Group;
    },
  ),

  ModifyGroupInfo: method({ ...group, ...info }, ({ GroupIMNr, ...changes }, user, sandbox) => {
    const found = findOwnGroup(sandbox.data, GroupIMNr, user);
    // A field left out keeps its old value, while an empty string counts as given and clears it.
    const given = Object.entries(changes).filter(([, value]) => value !== undefined);
    Object.assign(found, Object.fromEntries(given));
    const Group = groupOf(sandbox.data, found);
    tellGroup(sandbox, found.members, 'GroupUpdate', { Group });
  }),

  AddGroupMember: method(
    { ...group, UserIMNrs: list(text) },
    ({ GroupIMNr, UserIMNrs }, user, sandbox) => {
      const { data } = sandbox;
      const found = findOwnGroup(data, GroupIMNr, user);
      const guests = newcomers(data, found, UserIMNrs);
      // Inviting only people who already belong is no error and tells nobody, unlike in
      // `CreateGroup`.
      if (!guests.length) return;
      const Members = membersOf(data, guests);
      // Sent before the list grows: the old members hear who joins, and the guests get the whole
      // group instead, with themselves in it.
      tellGroup(sandbox, found.members, 'MemberJoin', { GroupIMNr, Members });
      found.members.push(...guests);
      tellGroup(sandbox, guests, 'GroupAdd', { Group: groupOf(data, found) });
      const content = welcome(data, user, guests);
      write(sandbox, { sender: user, type: 'Group', peer: GroupIMNr, content });
    },
  ),

  RemoveGroupMember: method(
    { ...group, UserIMNrs: list(text) },
    ({ GroupIMNr, UserIMNrs }, user, sandbox) => {
      const found = findOwnGroup(sandbox.data, GroupIMNr, user);
      // Comes before any change, because the owner has to stay among the members.
      if (UserIMNrs.includes(user)) refuse('群主不能移除自己');
      remove(sandbox, found, UserIMNrs, user);
      // By now the list holds only those who stay; the others have got their `GroupDelete` from
      // `remove`.
      tellGroup(sandbox, found.members, 'MemberQuit', { GroupIMNr, UserIMNrs });
    },
  ),

  ExitGroup: method(group, ({ GroupIMNr }, user, sandbox) => {
    const found = findGroup(sandbox.data, GroupIMNr);
    if (!found.members.includes(user)) refuse('您不是该群成员');
    // Without this the group would be left with an owner who is no member.
    if (found.Owner === user) refuse('群主不能退出，请解散该群');
    remove(sandbox, found, [user], user);
    tellGroup(sandbox, found.members, 'MemberQuit', { GroupIMNr, UserIMNrs: [user] });
  }),

  DismissGroup: method(group, ({ GroupIMNr }, user, sandbox) => {
    const found = findOwnGroup(sandbox.data, GroupIMNr, user);
    // The copy is needed because `remove` splices `members` while it walks through the leaving.
    // With the same list of A, B and C it would take out A, skip B and go on to C.
    remove(sandbox, found, [...found.members], user);
    sandbox.data.messaging.groups.delete(GroupIMNr);
  }),
};

/*
 * Keeps the user's groups, their members and their conversations in step with the server. The
 * user's own calls ask the server first and change the records only after it has agreed; notices
 * of the hub tell of what has happened and apply at once. As both may report one change, adding
 * and removing are written so that doing them twice has the same result as once. Numbers are
 * compared through `nrOf` throughout.
 */
import { runInAction } from 'mobx';
import { joined } from '@/components/load/Change';
import { findOrPrepareGroup, keepGroup } from './contacts';
import { deleteConversation } from './conversations';
import type { IMClient } from './IMClient';
import {
  nrOf,
  type IMGroup,
  type IMGroupMember,
  type IMGroupNotice,
  type IMNr,
  type IMUser,
} from './records';
import { withinStart } from './starts';

/** One of the user's own groups. */
const ownGroup = (client: IMClient, nr: IMNr) =>
  client.contantGroups.find((group) => nrOf(group.IMNr) === nrOf(nr));

/** For a chat that stays open while its group comes or goes. */
function markOver(client: IMClient, nr: IMNr, isOver: boolean) {
  const conversation = client.findConversation('Group', nr);
  if (conversation) conversation.isOver = isOver;
}

/** The hub may announce a group that its maker has added already. */
export function addGroup(client: IMClient, group: IMGroup) {
  // From here on the kept record counts, not the argument: it is the one that goes into the list
  // and back to the caller.
  const record = keepGroup(client._groupsMap, group);
  // A group that comes back reopens a chat that had been marked as over.
  markOver(client, group.IMNr, false);
  if (!ownGroup(client, group.IMNr)) client.contantGroups.push(record);
  return record;
}

/**
 * Leaves the conversation in place, marked as over. Callers that want it gone delete it
 * themselves.
 */
function removeGroup(client: IMClient, nr: IMNr) {
  client.contantGroups = client.contantGroups.filter((group) => nrOf(group.IMNr) !== nrOf(nr));
  markOver(client, nr, true);
}

/**
 * Members and their count change only together, so that they cannot drift apart.
 */
function setMembers(group: IMGroup, members: IMGroupMember[]) {
  group.Members = members;
  group.MemberCount = members.length;
}

/** Who is a member already takes the newer record. */
function addMembers(group: IMGroup, joined: IMGroupMember[]) {
  const members = [...(group.Members ?? []), ...joined];
  // A Map keeps the place of the first entry and the value of the last: members 1 and 2, joined by
  // a newer 2 and 3, become 1, the newer 2 and 3.
  setMembers(group, [...new Map(members.map((member) => [nrOf(member.IMNr), member])).values()]);
}

/**
 * Numbers that are not in the group have no effect, so a notice may repeat what a call here has
 * done.
 */
function removeMembers(group: IMGroup, nrs: IMNr[]) {
  const gone = new Set(nrs.map(nrOf));
  setMembers(
    group,
    (group.Members ?? []).filter((member) => !gone.has(nrOf(member.IMNr))),
  );
}

const refreshConversation = (client: IMClient, groupNr: IMNr) =>
  client.findConversation('Group', groupNr)?.refresh();

/** Has the server change a group, and then changes it here. One that nobody knows is left alone. */
async function changeGroup(
  client: IMClient,
  nr: IMNr,
  method: string,
  request: object,
  apply: (group: IMGroup) => void,
) {
  // Taken before the first wait, so that the change belongs to the start in which the call was
  // made.
  const change = withinStart(client);
  const group = await findOrPrepareGroup(client, nr);
  if (!group) return;
  // A refusal rejects here, before `apply` has touched the group.
  await client.invoke(method, { GroupIMNr: nr, ...request });
  change(() => {
    apply(group);
    refreshConversation(client, nr);
  });
}

export function modifyGroupInfo(
  client: IMClient,
  groupNr: IMNr,
  Name: string,
  Intro: string,
  FaceUrlPath?: string,
): Promise<void> {
  const request = { Name, Intro, FaceUrlPath };
  return changeGroup(client, groupNr, 'ModifyGroupInfo', request, (group) => {
    Object.assign(group, { Name, Intro });
  });
}

export function addGroupMember(client: IMClient, groupNr: IMNr, users: IMUser[]): Promise<void> {
  const request = { UserIMNrs: users.map((user) => user.IMNr) };
  return changeGroup(client, groupNr, 'AddGroupMember', request, (group) =>
    addMembers(group, users),
  );
}

export function removeGroupMember(
  client: IMClient,
  groupNr: IMNr,
  users: { IMNr: IMNr }[],
): Promise<void> {
  const UserIMNrs = users.map((user) => user.IMNr);
  return changeGroup(client, groupNr, 'RemoveGroupMember', { UserIMNrs }, (group) =>
    removeMembers(group, UserIMNrs),
  );
}

/** A group that is gone already only leaves its conversation behind. */
async function leaveGroup(client: IMClient, method: string, nr: IMNr) {
  // Taken before the server is asked, as in `changeGroup`.
  const change = withinStart(client);
  const leave = async () => {
    // Looked up when the request is due: a group that somebody else has deleted is no longer in
    // the list, and the server is not asked.
    if (ownGroup(client, nr)) await client.invoke(method, { GroupIMNr: nr });
  };
  // The key is made of user, method and group, such as "1 ExitGroup 70", which keeps different
  // departures apart.
  await joined(`${client.currentUser.IMNr} ${method} ${nr}`, leave);
  // Reached only when the server has agreed or did not need to be asked. Otherwise group and chat
  // both stay, and the caller gets the error.
  change(() => {
    removeGroup(client, nr);
    deleteConversation(client, 'Group', nr);
  });
}

export function exitGroup(client: IMClient, groupNr: IMNr): Promise<void> {
  return leaveGroup(client, 'ExitGroup', groupNr);
}

export function dismissGroup(client: IMClient, groupNr: IMNr): Promise<void> {
  return leaveGroup(client, 'DismissGroup', groupNr);
}

/** What others did to the user's groups, and he himself on another device. */
export async function handleGroupNotice(client: IMClient, notice: IMGroupNotice): Promise<void> {
  // The whole notice is applied before this returns its promise, so notices take effect in the
  // order in which they are handed over. Within the action observers see only the final state, and
  // an error becomes a rejection.
  runInAction(() => applyNotice(client, notice));
}

function applyNotice(client: IMClient, notice: IMGroupNotice) {
  // Unlike `changeGroup` this looks nobody up: a notice about a group that is not in the user's
  // list is passed over.
  const change = (nr: IMNr, apply: (group: IMGroup) => void) => {
    const group = ownGroup(client, nr);
    if (group) apply(group);
  };
  switch (notice.NotifyType) {
    case 'GroupAdd':
      addGroup(client, notice.GroupAddContent.Group);
      break;
    case 'GroupDelete': {
      const { GroupIMNr, OpUserIMNr } = notice.GroupDeleteContent;
      // Comes first for every deletion, so a chat that stays is marked as over.
      removeGroup(client, GroupIMNr);
      // What somebody else deleted stays readable.
      if (nrOf(OpUserIMNr) === nrOf(client.currentUser.IMNr))
        deleteConversation(client, 'Group', GroupIMNr);
      break;
    }
    case 'GroupUpdate': {
      const { IMNr, Name, Intro, FaceUrlPath } = notice.GroupUpdateContent.Group;
      change(IMNr, (group) => {
        // Writes into the existing record, which keeps its members and their count; whoever holds
        // the group sees the new values.
        Object.assign(group, { Name, Intro, FaceUrlPath });
        refreshConversation(client, IMNr);
      });
      break;
    }
    case 'MemberQuit': {
      const { GroupIMNr, UserIMNrs } = notice.MemberQuitContent;
      // After the user's own removal the hub may name the same members again, which then changes
      // nothing.
      change(GroupIMNr, (group) => removeMembers(group, UserIMNrs));
      break;
    }
    case 'MemberJoin': {
      const { GroupIMNr, Members } = notice.MemberJoinContent;
      change(GroupIMNr, (group) => addMembers(group, Members));
      break;
    }
  }
}

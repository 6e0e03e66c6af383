import type { SelectAction } from '@/messaging/core/pagePaths';
import {
  nrOf,
  type IMConversationType,
  type IMGroup,
  type IMNr,
  type IMUser,
} from '@/messaging/core/records';

type Group = Partial<IMGroup> | undefined;

export const membersOf = (group: Group): readonly IMUser[] => group?.Members ?? [];

/** Those of the first list who are not in the second. */
export function without(users: readonly IMUser[], others: readonly { IMNr?: IMNr }[]): IMUser[] {
  const gone = new Set(others.map(({ IMNr }) => nrOf(IMNr)));
  return users.filter(({ IMNr }) => !gone.has(nrOf(IMNr)));
}

interface Request {
  action: SelectAction;
  conversationType: IMConversationType;
  peer: IMNr;
}

/** Whom the user can choose from, and who counts as chosen already though he is not listed. */
export function optionsFor(
  { action, conversationType, peer }: Request,
  group: Group,
  contacts: readonly IMUser[],
): { listed: readonly IMUser[]; chosenBefore: readonly IMUser[] } {
  const isAdding = action === 'add';
  if (conversationType === 'C2C')
    return { listed: isAdding ? without(contacts, [{ IMNr: peer }]) : [], chosenBefore: [] };
  const members = membersOf(group);
  if (isAdding) return { listed: without(contacts, members), chosenBefore: members };
  const listed = action === 'remove' ? without(members, [{ IMNr: group?.Owner }]) : members;
  return { listed, chosenBefore: [] };
}

const titles: Partial<Record<string, string>> = {
  'Group view': '群成员',
  'Group add': '添加成员',
  'Group remove': '删除成员',
  'C2C add': '发起群聊',
};

/** What the page is called on which somebody chooses. */
export const selectTitle = (action = '', conversationType = '') =>
  titles[`${conversationType} ${action}`] ?? '选择联系人';

import { IMUtils } from '../../../core';
import type { IMUser } from '../../../core/records';

/** Where names stand that nobody has written in Latin letters. */
const REST = '#';

export const nameOf = ({ Name, IMNr }: IMUser) => Name || String(IMNr);

const byName = IMUtils.createCompare(nameOf);

export const inNameOrder = (users: readonly IMUser[]) => [...users].sort(byName);

export interface ContactGroup {
  letter: string;
  users: IMUser[];
}

const letterOf = ({ Pinyin }: IMUser) =>
  Pinyin ? String.fromCodePoint(Pinyin.codePointAt(0)!) : REST;

const compareLetters = (a: string, b: string) =>
  Number(a === REST) - Number(b === REST) || IMUtils.compareFn(a, b);

/** By the first letter, just as it is written: digits, signs and other scripts have groups too. */
export function groupByLetter(users: readonly IMUser[]): ContactGroup[] {
  const groups = new Map<string, IMUser[]>();
  for (const user of users) {
    const letter = letterOf(user);
    const group = groups.get(letter);
    if (group) group.push(user);
    else groups.set(letter, [user]);
  }
  return [...groups]
    .sort(([a], [b]) => compareLetters(a, b))
    .map(([letter, members]) => ({ letter, users: members.sort(byName) }));
}

/** Whether a search finds somebody, by name or by its Latin letters. */
export function matchUser({ Name, Pinyin }: IMUser, filter: string) {
  const wanted = filter.toLowerCase();
  return !!Pinyin?.toLowerCase().includes(wanted) || !!Name?.toLowerCase().includes(wanted);
}

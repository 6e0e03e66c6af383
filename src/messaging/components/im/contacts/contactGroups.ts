import { IMUtils } from '@/messaging/core/IMUtils';
import type { IMUser } from '@/messaging/core/records';

/** Where those stand whose names nobody has written in Latin letters. */
const REST = '#';

export const nameOf = ({ Name, IMNr }: IMUser) => Name || String(IMNr);

export const inNameOrder = <User extends IMUser>(users: readonly User[]) =>
  [...users].sort(IMUtils.createCompare(nameOf));

const letterOf = ({ Pinyin }: IMUser) =>
  Pinyin ? String.fromCodePoint(Pinyin.codePointAt(0)!) : REST;

const compareLetters = (a: string, b: string) =>
  Number(a === REST) - Number(b === REST) || IMUtils.compareFn(a, b);

/**
 * Each letter, followed by the users whose names begin with it, in the order in which they were
 * given. A letter is taken as it is written: digits, signs and other scripts have groups too.
 */
export function withLetters<User extends IMUser>(users: readonly User[]): (string | User)[] {
  const groups = new Map<string, User[]>();
  for (const user of users) {
    const letter = letterOf(user);
    const group = groups.get(letter);
    if (group) group.push(user);
    else groups.set(letter, [user]);
  }
  return [...groups].sort(([a], [b]) => compareLetters(a, b)).flat(2);
}

/** Whether a search finds somebody, by name or by its Latin letters. */
export function matchUser({ Name, Pinyin }: IMUser, filter: string) {
  const wanted = filter.toLowerCase();
  return !!Pinyin?.toLowerCase().includes(wanted) || !!Name?.toLowerCase().includes(wanted);
}

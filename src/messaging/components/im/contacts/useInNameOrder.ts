import { useState } from 'react';
import type { IMUser } from '@/messaging/core/records';
import { inNameOrder } from './contactGroups';

const isSame = (a: readonly IMUser[], b: readonly IMUser[]) =>
  a.length === b.length && a.every((user, index) => user === b[index]);

/**
 * The users in the order of their names: the same list as long as the same users are given, though
 * in a new list each time. To put thousands in order at each drawing would take too long.
 */
export function useInNameOrder<User extends IMUser>(data: readonly User[]) {
  const order = () => ({ given: data.slice(), users: inNameOrder(data) });
  const [known, setKnown] = useState(order);
  if (isSame(known.given, data)) return known.users;
  const next = order();
  setKnown(next);
  return next.users;
}

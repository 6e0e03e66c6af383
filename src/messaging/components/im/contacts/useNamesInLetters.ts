import { useEffect, useState } from 'react';
import { imClient } from '@/messaging/core';
import type { IMUser } from '@/messaging/core/records';

const known = (user: IMUser): IMUser => {
  const [record] = imClient.findUsers([user.IMNr]);
  return { ...user, Pinyin: user.Pinyin || record?.Pinyin };
};

/**
 * The members of a group come without the letters of their names, by which lists are ordered and
 * searched: these are looked up. `isWanted` is false for people who have them.
 */
export function useNamesInLetters(users: readonly IMUser[], isWanted: boolean) {
  const [complete, setComplete] = useState(() => (isWanted ? users.map(known) : users));
  useEffect(() => {
    if (!isWanted) return;
    const show = () => setComplete(users.map(known));
    // Without them people are still found by their names.
    imClient.findOrPrepareUsers(users.map(({ IMNr }) => IMNr)).then(show, () => undefined);
  }, [users, isWanted]);
  return complete;
}

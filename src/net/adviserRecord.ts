import { storage } from '@/globals';

/** Where `AccountInfo` keeps the adviser's account. */
export const ADVISER = 'BIZACCOUNTINFO';

/** Tells whether it is worth loading what can read it. */
export const isAdviserStored = () =>
  storage.load({ key: ADVISER }).then(
    () => true,
    () => false,
  );

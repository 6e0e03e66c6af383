import { storage } from '../../globals';

export interface Flags {
  isSticky?: boolean;
  /** Milliseconds since 1970. */
  stickyTime?: number;
  isBlock?: boolean;
}

export const noFlags: Required<Flags> = { isSticky: false, stickyTime: 0, isBlock: false };

/** By conversation; one record for everybody who signs in on this device. */
export type ConversationsConfig = Record<string, Flags>;

const key = 'ConversationsConfig';

export const readFlags = () =>
  storage.load<ConversationsConfig>({ key }).catch((): ConversationsConfig => ({}));

let last: Promise<void> = Promise.resolve();

/** One change after the other: each begins with what the one before has left. */
export function saveFlags(conversationKey: string, flags: Flags) {
  last = last.then(async () => {
    const config = await readFlags();
    config[conversationKey] = { ...config[conversationKey], ...flags };
    void storage.save({ key, data: config });
  });
  return last;
}

import { storage } from '@/globals';
import { flag, mapOf, number, record, type Shaped } from '@/net/shapes';

const Flags = record({}, { isSticky: flag, stickyTime: number, isBlock: flag });
/** `stickyTime` in milliseconds since 1970. */
export type Flags = Shaped<typeof Flags>;

export const noFlags: Required<Flags> = { isSticky: false, stickyTime: 0, isBlock: false };

/** By conversation; one record for everybody who signs in on this device. */
export type ConversationsConfig = Record<string, Flags>;

const key = 'ConversationsConfig';

export async function readFlags(): Promise<ConversationsConfig> {
  const stored = await storage.load({ key }).catch(() => undefined);
  return mapOf(Flags)(stored) ?? {};
}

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

import { storage } from '@/globals';
import type { KeyValueStore } from '@/platform/KeyValueStore';
import { session } from './session';

export const HOUR_MS = 60 * 60 * 1000;
export const DAY_MS = 24 * HOUR_MS;

interface CacheOptions<Reply> {
  key: string;
  /** Left out: the store's own lifetime. */
  lifetimeMs?: number;
  /** Which answers are kept; left out: all that tell of no failure. */
  worthSaving?: (reply: Reply) => unknown;
  /** Asks the server even when there is a record, which a failure leaves as it was. */
  refresh?: boolean;
  store?: Pick<KeyValueStore, 'load' | 'save'>;
}

/** Answers what the store has under the key, or else asks the server and keeps its answer. */
export async function cachedCall<Reply>(
  ask: () => Promise<Reply>,
  { key, lifetimeMs, worthSaving = isSuccess, refresh, store = storage }: CacheOptions<Reply>,
): Promise<Reply> {
  const askedIn = session.number;
  if (!refresh) {
    try {
      return await store.load<Reply>({ key });
    } catch {
      // There is none, its time is over, or it cannot be read.
    }
  }
  const reply = await ask();
  // Whoever signs out may want nothing of him to be kept.
  if (reply && session.number === askedIn && worthSaving(reply))
    void store.save({ key, data: reply, expires: lifetimeMs });
  return reply;
}

/** A refusal may come without a code: it is then an answer that holds nothing but its reason. */
function isSuccess(reply: unknown) {
  const { Code, Msg, ...content } = reply as { Code?: unknown; Msg?: unknown };
  return (!Code || Code === '0') && (!Msg || Object.keys(content).length > 0);
}

import type { Secrets } from './secrets';

const memory = new Map<string, string>();

/** A browser has no store that scripts of others cannot read: it forgets with the page. */
export const secrets: Secrets = {
  load: (key) => Promise.resolve(memory.get(key) ?? null),
  save: async (key, text) => void memory.set(key, text),
  remove: async (key) => void memory.delete(key),
};

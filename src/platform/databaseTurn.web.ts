import type { ownDatabases as OwnDatabases } from './databaseTurn';

/** A page that is being reloaded gives them back within a moment. */
const PATIENCE_MS = 3000;

let turn: Promise<void> | undefined;

/**
 * One tab at a time has the databases. SQLite that starts without them fails until the page is loaded
 * again, so that it waits for its turn; who gets none may try again later.
 */
export const ownDatabases: typeof OwnDatabases = () =>
  (turn ??= new Promise<void>((resolve, reject) => {
    const signal = AbortSignal.timeout(PATIENCE_MS);
    // Kept until the page closes.
    const keep = () => new Promise<never>(() => resolve());
    navigator.locks.request('databases', { signal }, keep).catch((error: Error) => {
      turn = undefined;
      reject(error);
    });
  }));

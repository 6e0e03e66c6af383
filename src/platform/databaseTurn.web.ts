import type { ownDatabases as OwnDatabases } from './databaseTurn';

/** A page that is being reloaded gives them back within a moment. */
const PATIENCE_MS = 3000;
const RETRY_MS = 50;

/** Where SQLite has its files. */
const FOLDER = 'expo-sqlite';

let turn: Promise<void> | undefined;

/** Fails while SQLite has a file open. */
async function touchFiles() {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle(FOLDER, { create: true });
  for await (const file of folder.values())
    if (file instanceof FileSystemFileHandle) await (await file.createWritable()).abort();
}

/** What an earlier page was writing is completed after that page has gone. */
async function filesClosed(signal: AbortSignal) {
  while (
    await touchFiles().then(
      () => false,
      ({ name }: Error) => name === 'NoModificationAllowedError',
    )
  ) {
    signal.throwIfAborted();
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  }
}

/**
 * One tab at a time has the databases. SQLite that starts without them fails until the page is loaded
 * again, so that it waits for its turn; who gets none may try again later.
 */
export const ownDatabases: typeof OwnDatabases = () =>
  (turn ??= new Promise<void>((resolve, reject) => {
    const signal = AbortSignal.timeout(PATIENCE_MS);
    const keep = async () => {
      await filesClosed(signal);
      resolve();
      // Kept until the page closes.
      return new Promise<never>(() => {});
    };
    navigator.locks.request('databases', { signal }, keep).catch((error: Error) => {
      turn = undefined;
      reject(error);
    });
  }));

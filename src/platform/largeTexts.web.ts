import type { largeTexts as LargeTexts } from './largeTexts';

const STORE = 'texts';

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser keeps nothing'));
  });

/** Some browsers never answer: whoever reads a chat or a draft goes on without what is kept. */
const LIMIT_MS = 3000;

function open() {
  const request = indexedDB.open('largeTexts', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  const opened = resultOf(request);
  const expiry = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The browser does not open its store')), LIMIT_MS);
  });
  expiry.catch(() => {});
  const forget = () => {
    database = undefined;
  };
  opened.then((store) => (store.onclose = forget), forget);
  return { opened, expiry };
}

let database: ReturnType<typeof open> | undefined;

async function ask<Result>(
  mode: IDBTransactionMode,
  request: (store: IDBObjectStore) => IDBRequest<Result>,
) {
  database ??= open();
  // Nobody waits once the limit is over, but a store that opens late serves from then on.
  const store = await Promise.race([database.opened, database.expiry]);
  return resultOf(request(store.transaction(STORE, mode).objectStore(STORE)));
}

export const largeTexts: typeof LargeTexts = {
  names: () => ask('readonly', (store) => store.getAllKeys() as IDBRequest<string[]>),
  read: (name) => ask('readonly', (store) => store.get(name) as IDBRequest<string>),
  write: (name, text) => ask('readwrite', (store) => store.put(text, name)).then(() => undefined),
  remove: (name) => ask('readwrite', (store) => store.delete(name)),
};

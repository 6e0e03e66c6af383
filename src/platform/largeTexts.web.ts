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
  const expiry = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error('The browser does not open its store')), LIMIT_MS);
  });
  return Promise.race([resultOf(request), expiry]);
}

let database: Promise<IDBDatabase> | undefined;

async function ask<Result>(
  mode: IDBTransactionMode,
  request: (store: IDBObjectStore) => IDBRequest<Result>,
) {
  database ??= open();
  const transaction = (await database).transaction(STORE, mode);
  return resultOf(request(transaction.objectStore(STORE)));
}

export const largeTexts: typeof LargeTexts = {
  names: () => ask('readonly', (store) => store.getAllKeys() as IDBRequest<string[]>),
  read: (name) => ask('readonly', (store) => store.get(name) as IDBRequest<string>),
  write: (name, text) => ask('readwrite', (store) => store.put(text, name)).then(() => undefined),
  remove: (name) => ask('readwrite', (store) => store.delete(name)),
};

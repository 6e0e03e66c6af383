import type { largeTexts as LargeTexts } from './largeTexts';

const STORE = 'texts';

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser keeps nothing'));
  });

function open() {
  const request = indexedDB.open('largeTexts', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return resultOf(request);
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

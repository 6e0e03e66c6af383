import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SQLiteDatabase } from 'expo-sqlite';
import { ownDatabases } from './databaseTurn';
import { turns } from './inTurn';

/** Names those that may be there: whoever has none never loads SQLite to find that out. */
const LIST = 'databases';

const opened = new Map<string, SQLiteDatabase>();
const inTurn = turns();

const readNames = async () => JSON.parse((await AsyncStorage.getItem(LIST)) ?? '[]') as string[];

async function open(name: string) {
  const known = opened.get(name);
  if (known) return known;
  const [{ openDatabaseAsync }] = await Promise.all([import('expo-sqlite'), ownDatabases()]);
  const database = await openDatabaseAsync(name);
  // Before anything stands in it.
  const names = new Set(await readNames()).add(name);
  await AsyncStorage.setItem(LIST, JSON.stringify([...names]));
  opened.set(name, database);
  return database;
}

/** An SQLite database that outlives restarts; it is made when there is none of this name. */
export const openDatabase = (name: string) => inTurn(() => open(name));

/** Removes them all, also those of earlier users; fails when one may still be there. */
export const deleteDatabases = () =>
  inTurn(async () => {
    for (const name of await readNames()) {
      // Only what exists can be deleted, and only what is closed.
      await (await open(name)).closeAsync();
      opened.delete(name);
      await (await import('expo-sqlite')).deleteDatabaseAsync(name);
    }
    await AsyncStorage.removeItem(LIST);
  });

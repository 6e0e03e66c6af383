import { plainSettings } from '@/globals';
import { deleteDatabases } from '@/platform/database';
import { KeyValueStore } from '@/platform/KeyValueStore';
import { largeTexts } from '@/platform/largeTexts';

/** Removes what the device keeps, but for plain settings: everything else may tell of somebody. */
export async function forgetPeople() {
  const texts = await largeTexts.names();
  await Promise.all([
    ...KeyValueStore.all.map((store) => store.clear(plainSettings)),
    ...texts.map(largeTexts.remove),
    deleteDatabases(),
  ]);
}

import { largeTexts } from './largeTexts.web';

/** A browser's store that opens when the test says so, and holds one text. */
const opening: { onsuccess?: () => void; result?: object } = {};
const kept = {
  result: 'kept',
  // Answers as soon as a handler is set, so a read needs no further event.
  set onsuccess(tell: () => void) {
    tell();
  },
};
const database = { transaction: () => ({ objectStore: () => ({ get: () => kept }) }) };
const open = jest.fn(() => opening);
Object.assign(globalThis, { indexedDB: { open } });

test('nobody waits for long, and a store that opens late serves from then on', async () => {
  jest.useFakeTimers();
  const first = expect(largeTexts.read('a')).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(3000);
  await first;
  // The limit has passed already, so this one fails without the clock moving.
  await expect(largeTexts.read('a')).rejects.toThrow();
  opening.result = database;
  opening.onsuccess!();
  expect(await largeTexts.read('a')).toBe('kept');
  expect(open).toHaveBeenCalledTimes(1);
});

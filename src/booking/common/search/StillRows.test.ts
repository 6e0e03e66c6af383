/*
 * Checks `StillRows` on fake timers, first against a list with fixed row heights, whose offsets
 * can be reckoned exactly, then with no list attached, where only the waiting counts.
 */
import type { LongListHandle } from '@/platform/LongList';
import { StillRows } from './StillRows';

jest.mock('@/platform/whenDrawn', () => ({
  // Later than the list's own shift at 0 ms: were `putBack` to run before it, the shift would undo
  // the correction.
  whenDrawn: () => new Promise((resolve) => setTimeout(resolve, 16)),
}));

const ROW = 100;

/** A list that follows its first row when others come above it, and learns of that a moment late. */
function openList(rows: string[]) {
  let offset = 200;
  const list = {
    getLayout: (index: number) => (index < 0 ? undefined : { y: index * ROW, height: ROW }),
    getFirstItemOffset: () => 0,
    getAbsoluteLastScrollOffset: () => offset,
    getWindowSize: () => ({ height: 500 }),
    scrollToIndex: jest.fn(({ index, viewOffset }: { index: number; viewOffset: number }) => {
      offset = index * ROW + viewOffset;
    }),
  };
  const still = new StillRows(rows, String, () => setTimeout(() => (offset += ROW)));
  still.attach(list as unknown as LongListHandle<string>);
  return { still, heightOf: (index: number) => index * ROW - offset };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an opened row stays in its place when the others only change their order', async () => {
  const { still, heightOf } = openList(['a', 'b', 'c', 'd', 'e']);
  still.take(['a', 'b', 'd', 'c', 'e'], 'd');
  expect(heightOf(3)).toBe(100);
  // The shift takes the offset to 300, so `d`, now at 200, is out of sight; `putBack` scrolls to
  // 200 - 100 = 100.
  await jest.advanceTimersByTimeAsync(100);
  expect(heightOf(2)).toBe(100);
});

test('nothing comes in below a finger, nor before the list has come to rest', async () => {
  const shown = jest.fn();
  const still = new StillRows<string>([], String, shown);
  still.touch();
  still.take(['a']);
  await jest.advanceTimersByTimeAsync(1000);
  still.leave();
  await jest.advanceTimersByTimeAsync(200);
  // Starts the 250 ms of rest over: 200 ms later they are not yet up, though 400 have passed since
  // `leave`.
  still.move();
  await jest.advanceTimersByTimeAsync(200);
  expect(shown).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(shown).toHaveBeenCalledWith(['a']);
});

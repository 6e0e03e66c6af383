/*
 * Plays finger tracks to a PreviewMotion and checks which picture shows, where it lies and whether
 * a tap was reported. The helpers from `open` share one clock and call `touch` for each step, then
 * `release`. Fake pictures note the last place they were moved to, and `place` reads that back.
 */
import type { Place } from '@/platform/MovableView';
import { PreviewMotion } from './PreviewMotion';
import type { Point } from './zoom';

const WINDOW = { width: 400, height: 800 };

function open({ index = 1, count = 3, picture = { width: 400, height: 400 } } = {}) {
  const onTap = jest.fn();
  const motion = new PreviewMotion(WINDOW, count, index, { onTurn: jest.fn(), onTap });
  const places: Record<number, Place> = {};
  for (let place = 0; place < count; place++) {
    motion.pictures.set(place, { move: (to) => (places[place] = to) });
    motion.sizes.set(place, picture);
  }
  let now = 0;
  /** Fingers go along these places, 20 ms for each. */
  const drag = (...steps: Point[][]) => {
    for (const fingers of steps) motion.touch(fingers, (now += 20));
  };
  return {
    motion,
    onTap,
    drag,
    swipe(...xs: number[]) {
      drag(...xs.map((x) => [{ x, y: 0 }]));
      motion.release(now);
    },
    rest: (ms: number) => (now += ms),
    tap(x = 0, y = 0) {
      drag([{ x, y }]);
      motion.release((now += 20));
    },
    pinch(from: number, to: number, y = 0) {
      drag(...[from, to].map((half) => [-half, half].map((x) => ({ x, y }))));
      motion.release(now);
    },
    place() {
      // A picture has an entry only once it was moved, so this fails right after a turn to an
      // untouched one.
      const { x, y, scale } = places[motion.index]!;
      return { x: x + 0, y: y + 0, scale }; // 0 may have a sign
    },
  };
}

beforeEach(() => jest.useFakeTimers());

// A shift beyond 120 points (0.3 of 400) turns the row unless the finger is going back: the fourth
// case ends at -140, but came from -220 within the last 80 ms, 1 point per ms the other way.
test.each([
  ['a long way', [100, 0, -100, -100, -100, -100, -100], 2],
  ['a short way, quickly', [0, -20, -60], 2],
  ['a short way, slowly', [0, -10, -20, -20, -20, -20, -20], 1],
  ['a long way and quickly back', [0, -100, -200, -220, -200, -180, -160, -140], 1],
  ['to the right', [0, 200], 0],
])('a finger that goes %s shows picture %#', (_, way, index) => {
  const { motion, swipe } = open();
  swipe(...way);
  expect(motion.index).toBe(index);
});

test('the row ends with its pictures', () => {
  const { motion, swipe } = open({ index: 2 });
  swipe(100, -100, -200);
  expect(motion.index).toBe(2);
});

test('two fingers enlarge what is between them and never leave a gap at an edge', () => {
  const { pinch, place, swipe, motion } = open();
  pinch(50, 100, 100);
  // Scaling around y = 100 puts the picture at -100; being 800 points tall now, it just fills the
  // window, so the release brings it back to 0.
  expect(place()).toEqual({ scale: 2, x: 0, y: 0 });
  pinch(50, 1000);
  expect(place().scale).toBe(4);
  swipe(0, 100, 100, 100, 100, 100, 100);
  expect(place().x).toBe(100);
  expect(motion.index).toBe(1);
  pinch(100, 10);
  expect(place()).toEqual({ scale: 1, x: 0, y: 0 });
});

test('a double tap enlarges a long picture to the width of the window, there where it was tapped', () => {
  const { tap, place, onTap } = open({ picture: { width: 400, height: 3200 } });
  tap(0, 50);
  tap(0, 50);
  // The whole picture shows 100 points wide, so 400 / 100 = 4 fills the width, and y becomes 50 -
  // 50 * 4.
  expect(place()).toEqual({ scale: 4, x: 0, y: -150 });
  tap();
  tap();
  expect(place().scale).toBe(1);
  jest.runAllTimers();
  expect(onTap).not.toHaveBeenCalled();
});

test('a single tap closes, but not when a pull follows it', () => {
  const { tap, swipe, onTap } = open();
  tap();
  // The first touch stops the timer of the tap before, and the release forgets that tap.
  swipe(0, -100, -200);
  jest.runAllTimers();
  expect(onTap).not.toHaveBeenCalled();
  tap();
  jest.runAllTimers();
  expect(onTap).toHaveBeenCalledTimes(1);
});

/*
 * Checks where a released wheel settles, how long that takes and how a finger's trail becomes a
 * speed.
 */
import { landing, ROW, speedOf } from './landing';

// The second case: 80 + 1.5 * 350 = 605 points, or 15.1 rows, so row 15.
test.each([
  ['let go between two rows, it settles on the nearer one', 2.4 * ROW, 0, 2],
  ['a push carries it on over several rows', 2 * ROW, 1.5, 15],
  ['a push back at the top stays on the first row', ROW, -5, 0],
  ['a strong push ends on the last row', 90 * ROW, 8, 99],
])('%s', (_, position, speed, row) => {
  const found = landing(position, speed, 100);
  expect(found.row).toBe(row);
  expect(found.duration).toBeGreaterThanOrEqual(250);
  expect(found.duration).toBeLessThanOrEqual(1200);
});

test('the speed is that of the last moment, and none after a rest', () => {
  const trail = [
    { y: 500, time: 0 },
    { y: 400, time: 900 },
    { y: 370, time: 920 },
    { y: 340, time: 940 },
  ];
  // Only the last 80 ms count: 60 points in 40 ms.
  expect(speedOf(trail, 940)).toBeCloseTo(1.5);
  expect(speedOf(trail, 1200)).toBe(0);
});

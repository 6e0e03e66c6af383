/*
 * Checks with faked time that the countdown follows the clock and not the number of its ticks.
 */
import { countDown } from './countDown';

test('a countdown is right after the phone has slept, and ends at 0', () => {
  jest.useFakeTimers();
  const told: number[] = [];
  countDown(3600, (left) => told.push(left));
  jest.advanceTimersByTime(2000);
  // No timer runs meanwhile.
  jest.setSystemTime(Date.now() + 1800_000);
  jest.advanceTimersByTime(1000);
  jest.setSystemTime(Date.now() + 7200_000);
  jest.advanceTimersByTime(5000);
  // After the first jump 1803 seconds have gone, so 1797 are left; after the second the end is
  // past, and 0 comes once though five more seconds run.
  expect(told).toEqual([3599, 3598, 1797, 0]);
});

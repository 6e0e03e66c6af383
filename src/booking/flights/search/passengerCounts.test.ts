/*
 * Tries the four possible steps from several counts and checks which of them changedCount allows.
 */
import { changedCount } from './passengerCounts';

const steps = [
  ['adults', -1],
  ['adults', 1],
  ['children', -1],
  ['children', 1],
] as const;

// The last column follows the order of `steps`. From 2 adults and 3 children, a third adult is
// allowed.
test.each([
  ['one adult', 1, 0, [false, true, false, true]],
  ['one adult with two children', 1, 2, [false, true, true, false]],
  ['two of each', 2, 2, [true, true, true, true]],
  ['a child too many for one adult', 2, 3, [false, true, true, true]],
  ['nine people', 6, 3, [true, false, true, false]],
])('%s', (_, adults, children, allowed) => {
  const counts = { adults, children };
  expect(steps.map(([kind, step]) => !!changedCount(counts, kind, step))).toEqual(allowed);
});

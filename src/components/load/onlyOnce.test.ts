/*
 * Checks that a repeated row is dropped after its first place.
 */
import { onlyOnce } from './onlyOnce';

test('a row that came with two pages shows once, at its first place', () => {
  expect(onlyOnce(['a', 'b', 'b', 'c'], (row) => row)).toEqual(['a', 'b', 'c']);
});

/*
 * Checks that searches for cities, airports and plain texts treat both Chinese scripts alike.
 */
import { findAirports, findCities } from './findCities';
import { finder } from './search';

test('what is typed in Traditional characters is found like the same in Simplified ones', () => {
  for (const find of [findCities, (typed: string) => findAirports(typed).map(({ city }) => city)])
    expect(find('東京')[0]).toMatchObject({ Name: '东京' });
  // The leading space must not count.
  const isMeant = finder(' 悅行商務');
  expect(['悦行商务酒店', '悅行商務酒店', '东京酒店', null].map(isMeant)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  // Nothing typed matches everything, even a missing text.
  expect(finder(undefined)(null)).toBe(true);
});

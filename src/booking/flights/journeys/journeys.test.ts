/*
 * Checks how leg records from one or more answers are joined into whole journeys, then offered leg
 * by leg and priced. Each journey is written as a string with one flight key per leg, and results
 * are read back as key and price together, so an expectation shows which journey a price came
 * from. Where answers are merged, the result of one takeJourneys call goes into the next as its
 * starting point.
 */
import { CAN, fare, LHR, option, segment } from '../dev/records';
import type { LegRecord } from '../shopping/readReply';
import { getAirSummaries, takeJourneys, waysToFly, type FoundJourneys } from './journeys';

const way: Omit<LegRecord, 'Key' | 'HashCode' | 'No' | 'Price' | 'TotalPrice'> = option(
  [segment('CZ303', [CAN, '', '2027-03-01 14:35:00'], [LHR, '', '2027-03-01 20:05:00'])],
  '13h30m',
  [fare(1)],
);

/** "A R" at 5000: out with A, back with R. */
const journey = (keys: string, Price: number, HashCode = keys): LegRecord[] =>
  keys.split(' ').map((Key, No) => ({ ...way, Key, No, HashCode, Price, TotalPrice: Price + 100 }));

/**
 * Splitting an empty string would give one empty key, which no flight matches, so no keys has to
 * mean an empty list: the first leg is still open.
 */
const chosen = (keys: string) => (keys ? keys.split(' ').map((Key) => ({ Key })) : []);

const ways = ({ rows }: FoundJourneys, keys = '') =>
  waysToFly(rows, chosen(keys)).map(({ Key, Price }) => `${Key} ${Price}`);
const prices = ({ rows }: FoundJourneys, keys: string) =>
  getAirSummaries(rows, chosen(keys)).map(({ key, source }) => [
    key,
    ...source.map(({ Key, Price }) => `${Key} ${Price}`),
  ]);

test('two ways out that share one back keep their own prices', () => {
  const found = takeJourneys(
    [
      ...journey('A R', 5000),
      ...journey('B R', 4000),
      ...journey('A S', 6000),
      ...journey('A R', 4500, 'A R with another brand'),
    ],
    2,
  );
  // A is in journeys at 5000, 6000 and 4500 and shows the lowest; R after A costs 4500, though B
  // sells the same R for 4000.
  expect(ways(found)).toEqual(['A 4500', 'B 4000']);
  expect(ways(found, 'A')).toEqual(['R 4500', 'S 6000']);
  expect(ways(found, 'B')).toEqual(['R 4000']);
  expect(prices(found, 'A R')).toEqual([
    ['A R with another brand', 'A 4500', 'R 4500'],
    ['A R', 'A 5000', 'R 5000'],
  ]);
});

test('the third leg has only flights of journeys with both that are chosen', () => {
  const all = ['A R X', 'A S Y', 'B R Z'].flatMap((keys, more) => journey(keys, 5000 + more));
  // Reversed, the last legs come first, so the legs stand in order only because they are sorted by
  // No.
  const found = takeJourneys(all.reverse(), 3);
  expect(ways(found, 'A R')).toEqual(['X 5000']);
  expect(prices(found, 'A R X')).toEqual([['A R X', 'A 5000', 'R 5000', 'X 5000']]);
  expect(prices(found, 'A R Z')).toEqual([]);
});

test('a journey that comes again takes the place of the other where it is cheaper, as a whole', () => {
  const first = takeJourneys(journey('A R', 5000), 2);
  const dearer = takeJourneys(journey('A R', 5100), 2, first);
  // The very same object stays, not a copy with equal values.
  expect(dearer.rows[0]).toBe(first.rows[0]);
  const cheaper = takeJourneys(journey('A R', 4800), 2, dearer);
  expect(ways(cheaper)).toEqual(['A 4800']);
  expect(prices(cheaper, 'A R')).toEqual([['A R', 'A 4800', 'R 4800']]);
});

test('a journey shows once all of its legs are known, whichever answer brings them', () => {
  const [out, back] = journey('A R', 5000);
  const half = takeJourneys([out!], 2);
  expect(ways(half)).toEqual([]);
  expect(ways(takeJourneys([back!], 2, half), 'A')).toEqual(['R 5000']);
});

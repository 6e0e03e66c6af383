/*
 * Checks how typed text is marked in a name, how picked places are kept, and how answers to a
 * search are matched to the text that asked. The history test opens a new `UserHistory` on the
 * same storage for each stage, so what it reads there has to have been stored by the stage before.
 * The search test runs on fake timers and answers by hand, so it can let an old answer arrive
 * late.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { KeyValueStore } from '@/platform/KeyValueStore';
import { UserHistory } from '../UserHistory';
import { cutAtMatches } from './matches';
import { PlaceSearch } from './PlaceSearch';

// A match at the very start leaves an empty piece before it, which keeps matches at odd places.
// Signs such as ".*" count as plain characters, not as a pattern.
test.each([
  ['(YVR) 温哥华', '(', ['', '(', 'YVR) 温哥华']],
  ['A&B#C', '&b#', ['A', '&B#', 'C']],
  ['Van Nuys, VANCOUVER', 'van', ['', 'Van', ' Nuys, ', 'VAN', 'COUVER']],
  ['温哥华', '.*', ['温哥华']],
  ['温哥华', '', ['温哥华']],
])('%s, looked through for "%s"', (text, typed, pieces) => {
  expect(cutAtMatches(text, typed)).toEqual(pieces);
});

/** A store as it is after the next start of the app. */
const openHistory = () =>
  new UserHistory<string>({
    store: new KeyValueStore({
      backend: AsyncStorage,
      name: 'test',
      capacity: 10,
      lifetimeMs: null,
    }),
    key: 'history',
    length: 3,
    isSame: (one, other) => one === other,
  });

test('a place that is picked before the stored ones have come joins them', async () => {
  const first = openHistory();
  for (const place of ['北京', '上海', '广州', '北京', '深圳', '广州']) await first.add(place);
  // A place that is still in the list keeps its position: the second 北京 changes nothing, 深圳 then
  // pushes 北京 out as the oldest of three, and the second 广州 stays behind 深圳.
  expect(first.records).toEqual(['深圳', '广州', '上海']);

  const second = openHistory();
  const adding = second.add('杭州');
  // Nothing shows until the stored places are read. 杭州 then goes in front of them and 上海 drops off
  // the end.
  expect(second.records).toEqual([]);
  await adding;
  await second.remove('广州');
  expect(second.records).toEqual(['杭州', '深圳']);

  const third = openHistory();
  await third.load();
  expect(third.records).toEqual(['杭州', '深圳']);
  await third.clear();
  const fourth = openHistory();
  await fourth.load();
  expect(fourth.records).toEqual([]);
});

test('shows only what was found for the text that stands there now', async () => {
  jest.useFakeTimers();
  // Holds the resolver of each pending search by its text, so that answers can come in any order.
  const answers: Record<string, (places: string[]) => void> = {};
  const find = jest.fn((typed: string) => {
    if (typed === '断网') return Promise.reject(new Error('offline'));
    return new Promise<string[]>((answer) => (answers[typed] = answer));
  });
  const search = new PlaceSearch(find, 300);
  const type = async (typed: string) => {
    search.type(typed);
    await jest.advanceTimersByTimeAsync(300);
  };
  const answer = async (typed: string) => {
    answers[typed]!([`${typed}站`]);
    // Advancing by 0 ms lets the promise callbacks run before the result is read.
    await jest.advanceTimersByTimeAsync(0);
    return search.found.result;
  };

  // 北 is replaced before its 300 ms are over, so only 北京 is searched for.
  search.type('北');
  await type('北京');
  expect(find).toHaveBeenCalledTimes(1);
  await type('上海');
  expect(await answer('北京')).toBeUndefined();
  expect(await answer('上海')).toEqual(['上海站']);
  await type('断网');
  expect(search.found).toMatchObject({ result: undefined, status: 'failed' });
  await type('广州');
  // The search for 广州 is already under way here; emptying the text must still discard its answer.
  search.type('');
  expect(await answer('广州')).toBeUndefined();
  jest.useRealTimers();
});

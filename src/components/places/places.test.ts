import AsyncStorage from '@react-native-async-storage/async-storage';
import { KeyValueStore } from '../../platform/KeyValueStore';
import { cutAtMatches } from './matches';
import { PlaceHistory } from './PlaceHistory';

jest.mock('../../settings', () => ({ settings: {} }));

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
  new PlaceHistory<string>({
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
  expect(first.places).toEqual(['深圳', '广州', '上海']);

  const second = openHistory();
  const adding = second.add('杭州');
  expect(second.places).toEqual([]);
  await adding;
  await second.remove('广州');
  expect(second.places).toEqual(['杭州', '深圳']);

  const third = openHistory();
  await third.load();
  expect(third.places).toEqual(['杭州', '深圳']);
  await third.clear();
  const fourth = openHistory();
  await fourth.load();
  expect(fourth.places).toEqual([]);
});

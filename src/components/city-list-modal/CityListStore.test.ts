/*
 * Checks how the Chinese and English flight lists are merged and when the outcome is kept. The
 * replaced fetch looks up the scheme of the address in lists, and a scheme that is missing there
 * fails as if offline. The steps build on each other, because the cache outlives the store that
 * names makes for each call.
 */
import { CityListStore } from './CityListStore';

jest.mock('@/settings', () => ({
  settings: {
    destinationUrl: 'http://127.0.0.1/',
    destinationSchemes: { schemeFlightDomestic: 'zh', schemeFlightDomesticEn: 'en' },
  },
}));
jest.mock('@/net/session', () => ({ session: {} }));

const lists: Record<string, object | undefined> = {
  zh: [{ value: [place('SHA', '上海'), place('KHG', '喀什')] }],
};
function place(value: string, text: string) {
  return { value, text };
}

const server = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
  const list = lists[new URL(address as string).searchParams.get('scheme')!];
  if (!list) throw new Error('offline');
  return new Response(JSON.stringify(list));
});

async function names() {
  const { domestic } = new CityListStore('flight');
  await domestic.reload();
  return domestic.result?.map(({ cityName, cityNameEn }) => [cityName, cityNameEn]);
}

test('places without an English name keep their Chinese one, until the English list comes', async () => {
  const chinese = [
    ['上海', '上海'],
    ['喀什', '喀什'],
  ];
  expect(await names()).toEqual(chinese);
  // The first outcome lacked the English list and was not saved, so the lists are asked for again.
  lists.en = [{ value: [place('SHA', 'SHANGHAI')] }];
  const both = [['上海', 'SHANGHAI'], chinese[1]];
  expect(await names()).toEqual(both);
  server.mockClear();
  expect(await names()).toEqual(both);
  expect(server).not.toHaveBeenCalled();
});

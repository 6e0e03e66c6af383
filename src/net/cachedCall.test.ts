/*
 * Checks through real services what `cachedCall` keeps, for how long and under which key. Replies
 * are queued on a mocked `fetch`, the services are asked, and then either the number of requests
 * or the keys left in `AsyncStorage` show whether a record was used. Store, clock, language and
 * session are shared by all tests, so they are put back around each one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from '@/globals';
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { DestInfo } from './services/DestInfo';
import { IM } from './services/IM';
import { NationalityInfo } from './services/NationalityInfo';
import { session } from './session';

jest.mock('@/settings', () => ({
  settings: { bodyKey: '0123456789abcdef', areaUrl: 'http://127.0.0.1' },
}));

const HOUR_MS = 60 * 60 * 1000;
const server = jest.spyOn(globalThis, 'fetch');
jest.spyOn(console, 'debug').mockImplementation(() => {});

/** Answers requests with these texts in turn; null loses the connection. */
function answer(...texts: (string | null)[]) {
  // Drops replies that an earlier test queued but did not use, and sets the count of requests back
  // to zero.
  server.mockReset();
  for (const text of texts) {
    if (text === null) server.mockRejectedValueOnce(new TypeError('fetch failed'));
    else server.mockResolvedValueOnce(new Response(text));
  }
}

/**
 * The store puts a prefix with a colon before its keys. Cutting at the first colon leaves those
 * inside the JSON part of a key alone.
 */
const keys = async () =>
  (await AsyncStorage.getAllKeys()).map((address) => address.slice(address.indexOf(':') + 1));

beforeEach(async () => {
  for (const key of await keys()) await storage.remove({ key });
});
afterEach(() => {
  jest.useRealTimers();
  setLocale(zh_CN);
});

const nationalities = '{"NationalityList":[{"Code":"CN"}]}';

it('asks again when the time of a record is over', async () => {
  jest.useFakeTimers({ now: 0 });
  answer(nationalities, nationalities);
  await NationalityInfo.getList();
  // The record dates from time 0 and lasts eight hours: at exactly that age it is still used, one
  // millisecond later it is not.
  jest.setSystemTime(8 * HOUR_MS);
  expect(await NationalityInfo.getList()).toEqual(JSON.parse(nationalities));
  expect(server).toHaveBeenCalledTimes(1);
  jest.setSystemTime(8 * HOUR_MS + 1);
  await NationalityInfo.getList();
  expect(server).toHaveBeenCalledTimes(2);
});

it('keeps a record for each language and for each form of a request', async () => {
  const cities = '{"HotCityList":[]}';
  answer(nationalities, nationalities, cities, cities);
  await NationalityInfo.getList();
  setLocale(en_US);
  await NationalityInfo.getList();
  await DestInfo.getHotCityByCountryCode({ PageSize: 6, PageCount: 1 });
  // The key holds the request as JSON text, so the same fields in another order make a record of
  // their own and cost another request.
  await DestInfo.getHotCityByCountryCode({ PageCount: 1, PageSize: 6 });
  expect((await keys()).sort()).toEqual([
    'HotCityByCountryCodeEN{"PageCount":1,"PageSize":6}',
    'HotCityByCountryCodeEN{"PageSize":6,"PageCount":1}',
    'NationalityEN',
    'NationalityZH',
  ]);
});

const hotDistricts = () => DestInfo.getHotDistrictByTopCount({ TopCount: 5 });
const surroundings = () => DestInfo.getSurroundingLocation({ TopN: 6 });

// The last column tells whether the second of two equal questions is answered from the store. A
// `Msg` alone is a refusal, but beside content it does no harm; a code other than 0 spoils even an
// answer with content. The last row has code 0 and no list, which the general rule would keep, so
// the nationalities must be judged more strictly.
it.each([
  [hotDistricts, '{"Code":0,"Msg":"","Result":{}}', true],
  [hotDistricts, '{"Code":1,"Msg":"busy","Result":null}', false],
  [surroundings, '{"SurroundingLocations":[]}', true],
  [surroundings, '{"SurroundingLocations":[],"Msg":"ok"}', true],
  [surroundings, '{"Msg":"busy"}', false],
  [surroundings, '{"Code":-1,"Msg":"busy","SurroundingLocations":[]}', false],
  [surroundings, null, false],
  [NationalityInfo.getList, '{"Code":0}', false],
])('%p, answered %s: kept %p', async (ask, text, isKept) => {
  answer(text, text);
  const reply = text && JSON.parse(text);
  expect([await ask(), await ask()]).toEqual([reply, reply]);
  expect(server).toHaveBeenCalledTimes(isKept ? 1 : 2);
});

it('refreshes a record only with an answer, and hands out copies', async () => {
  const request = { UserNrs: ['1001'] };
  const users = (Name: string) => ({ Users: [{ IMNr: '1001', Name }] });
  answer(JSON.stringify(users('old')), null, JSON.stringify(users('new')));
  const first = await IM.getUserOrGroups(request);
  // Spoils the caller's own copy; the record must still read 'old' below, also after the refresh
  // that got no answer.
  first!.Users!.length = 0;
  expect(await IM.getUserOrGroups(request, true)).toBeNull();
  expect(await IM.getUserOrGroups(request)).toEqual(users('old'));
  expect(await IM.getUserOrGroups(request, true)).toEqual(users('new'));
  expect(await IM.getUserOrGroups(request)).toEqual(users('new'));
  // Plain and refreshing calls share one key, so a refresh replaces the record instead of adding a
  // second.
  expect(await keys()).toEqual(['2cafb47bc7b44921b7b4393abededcd3']);
});

describe('the list of areas', () => {
  it('is read without its byte-order marks and kept', async () => {
    // Only one reply is queued, so the second list has to come from the record, already without
    // its marks.
    answer('\uFEFF[{"label":"\uFEFF广东省"}]');
    const list = [{ label: '广东省' }];
    expect(await DestInfo.getDeliveryAreaList()).toEqual(list);
    expect(await DestInfo.getDeliveryAreaList()).toEqual(list);
  });

  it('is not kept from an error status, and fails when it cannot be read', async () => {
    server
      .mockReset()
      .mockResolvedValueOnce(new Response('{"error":"busy"}', { status: 503 }))
      .mockResolvedValueOnce(new Response('<html></html>'));
    expect(await DestInfo.getDeliveryAreaList()).toEqual({ error: 'busy' });
    // Had the error reply been kept, this call would return it instead of meeting the page.
    await expect(DestInfo.getDeliveryAreaList()).rejects.toThrow(SyntaxError);
  });
});

it('keeps nothing that arrives after its user has signed out', async () => {
  session.start('A');
  answer(nationalities);
  const asked = NationalityInfo.getList();
  // Ends the session while the request is under way: its number then differs from the one noted
  // before asking, and the reply is not saved.
  session.end();
  await asked;
  expect(await keys()).toEqual([]);
});

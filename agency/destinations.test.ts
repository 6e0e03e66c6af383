/*
 * Asks the agency for its lists and suggestions over HTTP, as a client would, and compares the
 * JSON that comes back. The scheme ids are taken from the demo settings, which the service reads
 * too. One agency serves all the tests, so a fault set in one of them has to be used up there.
 */
import { demoSettings } from './settings';
import { testAgency } from './testing';

const schemes = demoSettings().destinationSchemes;
const agency = testAgency();

const get = async (path: string, query: Record<string, string>) => {
  // URLSearchParams encodes what was typed; otherwise "&", "#" and "%" would break the query
  // instead of reaching the search.
  const url = `${agency.url}${path}?${new URLSearchParams(query).toString()}`;
  // The status is not looked at: a refusal comes back as its body, an object with Msg.
  return (await (await fetch(url, { headers: agency.control.headers })).json()) as unknown;
};
const flights = (keywords: string) =>
  get('/service/suggest', { scheme: schemes.schemeFlightSuggest, 'extras[site]': '53', keywords });
/**
 * Path and parameter are in capitals here and in small letters for flights; the service has to
 * take both.
 */
const others = (scheme: string, Keywords: string) => get('/Service/Suggest', { scheme, Keywords });

const vancouver = {
  cCity: 'YVR',
  nCity: '温哥华',
  neCity: 'Vancouver',
  isAirport: true,
  isDomestic: false,
  cAirport: 'YVR',
  nAirport: '温哥华国际机场',
  neAirport: 'Vancouver International Airport',
  cCountry: 'CA',
  nCountry: '加拿大',
};

test.each(['温哥华', 'WENGEHUA', 'vancouver', 'yvr', '(YVR)', ' wen ge hua '])(
  'finds a city to fly to by "%s"',
  async (typed) => {
    // The whole list is compared, so a second suggestion would fail the test as well.
    expect(await flights(typed)).toEqual([vancouver]);
  },
);

test('offers a city with several airports as a whole, then each of them', async () => {
  // The length of the list counts too. The first row stands for the whole city, and Pudong keeps
  // the city code SHA beside its own PVG.
  expect(await flights('shanghai')).toMatchObject([
    { cCity: 'SHA', isAirport: false },
    { cCity: 'SHA', isAirport: true, cAirport: 'SHA' },
    { cCity: 'SHA', isAirport: true, cAirport: 'PVG' },
  ]);
  expect(await flights('浦东')).toMatchObject([{ cCity: 'SHA', cAirport: 'PVG' }]);
});

test.each([
  ['上海虹桥', 'SHA'],
  ['北京首都机场', 'PEK'],
  ['虹桥机场', 'SHA'],
  ['tokyo narita', 'NRT'],
  ['London Heathrow', 'LHR'],
])('"%s" is one airport, by the name in its row', async (typed, cAirport) => {
  // Neither the city as a whole nor its other airports may come along once the name of one airport
  // is typed.
  expect(await flights(typed)).toEqual([expect.objectContaining({ cAirport })]);
});

test.each([
  ['da nang', '岘港'],
  ['danang', '岘港'],
  ['Zürich', '苏黎世'],
  ['西贡', '胡志明市'],
  ['Lhasa', '拉萨'],
  ['京都', '大阪'],
  ['德里', '新德里'],
  ['japan', '东京'],
  ['taiguo', '曼谷'],
])('whoever types "%s" is offered %s first', async (typed, city) => {
  // Only the first place is fixed; more suggestions may follow it.
  const [first] = (await flights(typed)) as { nCity: string }[];
  expect(first).toMatchObject({ nCity: city });
});

// As a pattern, ".*" would match every city, and a lone blank must not count as an empty search
// that finds all.
test.each(['(', '&', '#', '%', '.*', ' '])('takes "%s" as text', async (typed) => {
  expect(await flights(typed)).toEqual([]);
});

test('finds cities for hotels and trains', async () => {
  // Kyoto is a place of its own for hotels, whereas the flight search above offers 大阪 for it.
  const [kyoto] = (await others(schemes.schemeHotelSuggest, 'kyoto')) as object[];
  expect(kyoto).toMatchObject({ n: '京都', cn: '日本' });
  expect(await others(schemes.schemeHotelSuggest, 'bali')).toContainEqual({
    c: 'IDDPS',
    n: '巴厘岛',
    ne: 'Bali',
    cne: 'ID',
    cn: '印度尼西亚',
  });
  // Both cities are spelt suzhou in pinyin, so the order matters: 苏州 comes first.
  expect(await others(schemes.schemeTrainStations, 'suzhou')).toMatchObject([
    { n: '苏州', py: 'suzhou', cne: 'CN', cn: '中国' },
    { n: '宿州' },
  ]);
});

test.each([
  ['schemeFlightDomestic', { value: 'BJS', text: '北京' }],
  ['schemeFlightDomesticEn', { value: 'BJS', text: 'BEIJING' }],
  ['schemeFlightIntl', { value: 'LON', text: '伦敦' }],
  ['schemeHotelDomestic', { value: 'CNBJS', text: '北京' }],
  ['schemeHotelIntl', { value: 'GBLOND', text: '伦敦' }],
] as const)('%s lists well-known places', async (name, place) => {
  const list = await get('/service/fastDataSource', { scheme: schemes[name] });
  expect(list).toEqual([{ value: expect.arrayContaining([place]) as unknown }]);
});

test('refuses an unknown source, and fails on request', async () => {
  expect(await get('/service/fastDataSource', { scheme: 'nothing' })).toEqual({
    Msg: '没有这个数据源',
  });
  // The fault holds for one request: the next search is refused, and the one after it answers as
  // usual.
  await agency.control.fault('/service/suggest', { kind: 'refuse', Msg: '稍后再试', times: 1 });
  expect(await flights('yvr')).toEqual({ Msg: '稍后再试' });
  expect(await flights('yvr')).toEqual([vancouver]);
});

test('tells what travellers to a city have to know now, if there is anything', async () => {
  // Bangkok has two urgent situations. With a page of one, only the first may come, and it alone
  // names 曼谷.
  const newest = { categorys: '["A"]', pageSize: '1', pageNo: '0' };
  const situations = (cityCode: string) => get('/destn/SituationList', { cityCode, ...newest });
  const Info_Content = expect.stringContaining('曼谷') as string;
  expect(await situations('BKK')).toMatchObject({ result: { Situations: [{ Info_Content }] } });
  expect(await situations('TYO')).toEqual({ result: { Situations: [] } });
});

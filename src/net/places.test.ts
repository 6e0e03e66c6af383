/*
 * Runs the place lookups against a mocked fetch and fixed settings, comparing the places built
 * from a reply and the address asked for. Every test shares one spy, so it has to queue its reply
 * with `answer` before it calls a lookup.
 */
import { placesOf, suggestPlaces, type PlaceKind } from './places';

jest.mock('@/settings', () => ({
  settings: {
    destinationUrl: 'http://127.0.0.1/',
    destinationSchemes: {
      schemeFlightSuggest: 'f1',
      schemeHotelSuggest: 'h1',
      schemeTrainStations: 't1',
      schemeFlightDomestic: 'd1',
    },
  },
}));

const server = jest.spyOn(globalThis, 'fetch');
/**
 * The reset drops earlier calls, so `asked` sees this test's own first request. A Response body
 * can be read only once, hence a new one each time.
 */
const answer = (reply: unknown) =>
  server.mockReset().mockResolvedValueOnce(new Response(JSON.stringify(reply)));
const asked = () => server.mock.calls[0]![0];

const shanghai = { cCity: 'SHA', nCity: '上海', neCity: 'SHANGHAI', isDomestic: true };
const china = { cCountry: 'CN', nCountry: '中国' };
const pudong = { cAirport: 'PVG', nAirport: '浦东机场', neAirport: 'Pudong' };

test.each<[string, PlaceKind, object, object, string]>([
  [
    'an airport',
    'flight',
    { ...shanghai, ...china, ...pudong, isAirport: true },
    {
      cityCode: 'SHA',
      isDomestic: true,
      airportCode: 'PVG',
      row1: '(SHA) 浦东机场,上海,中国',
      row2: 'Pudong SHANGHAI,SHA,CN',
    },
    '/service/suggest?scheme=f1&extras%5Bsite%5D=53&keywords=%26%20%23(',
  ],
  [
    'all airports of a city',
    'flight',
    { ...shanghai, ...china, isAirport: false },
    {
      airportCode: null,
      row1: '(SHA) 所有机场,上海,中国',
      row2: 'ALL AIRPORT SHANGHAI,SHA,CN',
    },
    '/service/suggest?scheme=f1&extras%5Bsite%5D=53&keywords=%26%20%23(',
  ],
  [
    'a city to sleep in',
    'hotel',
    { c: 'IDDPS', n: '巴厘岛', ne: 'Bali', cne: 'ID', cn: '印度尼西亚' },
    { cityCode: 'IDDPS', row1: '(IDDPS) 巴厘岛,印度尼西亚', row2: 'Bali,IDDPS,ID' },
    '/Service/Suggest?scheme=h1&Keywords=%26%20%23(',
  ],
  [
    'a station',
    'train',
    { c: 'SUZ', n: '苏州', py: 'suzhou', cne: 'CN', cn: '中国' },
    { cityNameEn: 'suzhou', countryName: '中国', row1: '(SUZ) 苏州', row2: 'suzhou,SUZ' },
    '/Service/Suggest?scheme=t1&Keywords=%26%20%23(',
  ],
])('suggests %s', async (_, kind, found, place, address) => {
  answer([found]);
  expect(await suggestPlaces(kind, '& #(')).toEqual([expect.objectContaining(place)]);
  // `&`, the space and `#` would break the query unescaped; encodeURIComponent leaves `(` as it
  // is.
  expect(asked()).toBe(`http://127.0.0.1${address}`);
});

const beijing = { value: 'BJS', text: '北京' };
// In a list, the first entry with a `value` counts, so null and {} are skipped; in a record the
// first field counts, whatever its name.
test.each([
  ['a list', [null, {}, { value: [beijing] }]],
  ['a record', { domestic: [beijing] }],
])('reads the places in %s', async (_, reply) => {
  answer(reply);
  expect(await placesOf('schemeFlightDomestic', true)).toEqual([
    { cityCode: 'BJS', cityName: '北京', cityNameEn: '北京', isDomestic: true },
  ]);
  expect(asked()).toBe('http://127.0.0.1/service/fastDataSource?scheme=d1');
});

// Null stops as no answer. The empty list and record hold no list to read, and the text under
// `Msg` is no array, so it cannot pass for places.
test.each([[[]], [{}], [null], [{ Msg: '稍后再试' }]])('%j has no places', async (reply) => {
  answer(reply);
  await expect(placesOf('schemeFlightDomestic', true)).rejects.toThrow();
});

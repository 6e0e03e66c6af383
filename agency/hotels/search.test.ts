/*
 * Tests the search for hotels through the agency's service, and the catalogue behind it directly.
 * begin starts a search and gets its AsyncId and summary, ask fetches one page of it, and find
 * repeats ask until the search is complete. Unless a test overrides fields, all searches use the
 * same stay in Beijing.
 */
import { cities, findCity } from '../data/cities';
import { day } from '../dates';
import { testAgency } from '../testing';
import { findHotel, findHotels, hotelAt, hotelsOf } from './catalogue';

const agency = testAgency();

/**
 * It begins ten days ahead and lasts two nights, so it stays valid whenever the tests run.
 */
const stay = {
  DistrictCode: 'CNBJS',
  CheckInDate: day(10),
  CheckOutDate: day(12),
  OfficeID: '21',
  Adult: 2,
  Children: 0,
  ChildrenAge: [],
  RoomCount: 1,
};

interface Listed {
  HotelID: string;
  HotelName: string;
  Star: number;
  Price: number;
  IsPolicyViolated: boolean;
}
interface Page {
  IsCompleted: boolean;
  TotalResults: number;
  HotelList: Listed[];
}
interface Summary {
  Businesses: { Code: string }[];
  Brands: { ID: number }[];
}

async function begin(more: object = {}) {
  const { Result } = await agency.service('ASHotel.HotelSummaryGetID', { ...stay, ...more });
  return Result as { AsyncId: string; Data: Summary };
}

/**
 * Pages are counted from 0.
 */
async function ask(AsyncId: string, more: object = {}) {
  const args = { AsyncId, PageNo: 0, PageSize: 20, ...more };
  const { Result } = await agency.service('ASHotel.HotelSummaryGetResult', args);
  return Result as Page;
}

/** All that a search finds. */
async function find(more: object = {}, query: object = {}) {
  const { AsyncId } = await begin(more);
  // A search is complete at the third answer, so five turns are enough; one that never ends fails
  // the test instead of hanging or passing with half a list.
  for (let turn = 0; turn < 5; turn++) {
    const page = await ask(AsyncId, { PageSize: 100, ...query });
    if (page.IsCompleted) return page.HotelList;
  }
  throw new Error('The search has no end');
}

test('hotels come in step by step, and then page by page', async () => {
  const { AsyncId } = await begin();
  expect(await ask(AsyncId)).toMatchObject({ IsCompleted: false, HotelList: [], TotalResults: 0 });
  const some = await ask(AsyncId);
  const all = await ask(AsyncId);
  expect([some.IsCompleted, all.IsCompleted]).toEqual([false, true]);
  expect(some.TotalResults).toBeLessThan(all.TotalResults);
  expect(all.TotalResults).toBeGreaterThan(40);
  // The third answer is already page 0, so only two more are fetched. Three pages of 20 hold up to
  // 60 hotels.
  const pages = [all, await ask(AsyncId, { PageNo: 1 }), await ask(AsyncId, { PageNo: 2 })];
  const ids = pages.flatMap(({ HotelList }) => HotelList.map(({ HotelID }) => HotelID));
  // As many different numbers as results: no hotel is missing from the pages.
  expect(new Set(ids).size).toBe(all.TotalResults);
});

test('the server sorts, and filters by everything that its summary names', async () => {
  const prices = (await find({}, { Sorter: { Sortord: 'Price' } })).map(({ Price }) => Price);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  const stars = await find({}, { Sorter: { Sortord: 'Star', Ascending: false } });
  expect([stars[0]?.Star, stars.at(-1)?.Star]).toEqual([5, 2]);

  const { Data } = await begin();
  const all = await find();
  const count = async (Filter: object) => (await find({}, { Filter })).length;
  // A hotel lies in one district only, so the counts of all districts must add up to the whole
  // list.
  let inDistricts = 0;
  for (const { Code } of Data.Businesses)
    inDistricts += await count({ Location: { Locations: [Code] } });
  expect(inDistricts).toBe(all.length);
  // Hotels without a brand drop out as soon as brands are chosen, so all brands together still
  // find fewer.
  const chains = await count({ Brand: { Brands: Data.Brands.map(({ ID }) => ID) } });
  expect(chains).toBeLessThan(all.length);

  // Both words must match, one in Chinese and one in Latin letters. Five stars are allowed too,
  // but what is found in this range of prices has four.
  const Filter = {
    Keywords: { HotelName: '北京 YUEXING' },
    Star: { Stars: [4, 5] },
    Price: { Ranges: [{ MinPrice: 400, MaxPrice: 599 }] },
  };
  for (const one of await find({}, { Filter })) {
    expect(one).toMatchObject({ Star: 4, HotelName: expect.stringContaining('悦行') as unknown });
    // Prices from 400 to 599 all give 2 here.
    expect(Math.floor(one.Price / 200)).toBe(2);
  }
});

test('a place in a city has the nearest hotels first', async () => {
  const Location = { Latitude: 39.916, Longitude: 116.397 };
  const [first] = await find({ DistrictCode: 'CNBJSL7', CityCode: null, Location });
  expect(findHotel(first!.HotelID).house.district.Name).toBe('故宫');
});

test('tells employees what their policy does not allow', async () => {
  // The staff code is what brings a policy into the search.
  const hotels = await find({ StaffCode: '620001' });
  const dear = hotels.filter(({ IsPolicyViolated }) => IsPolicyViolated);
  expect(dear.length).toBeGreaterThan(0);
  expect(dear.length).toBeLessThan(hotels.length);
});

// Each row spoils one thing in a valid stay. The date that is over lies three days back, because
// stayOf still accepts yesterday for the sake of other time zones.
test.each([
  ['no night', { CheckOutDate: day(10) }, '离店日期应晚于入住日期'],
  ['days that are over', { CheckInDate: day(-3) }, '入住日期已过，请重新选择'],
  ['a child without its age', { Children: 1 }, '请选择每位儿童的年龄'],
  ['no place', { DistrictCode: null }, '请选择目的地'],
])('refuses %s', async (_, more, Msg) => {
  const answer = await agency.service('ASHotel.HotelSummaryGetID', { ...stay, ...more });
  expect(answer).toMatchObject({ Code: -1, Msg });
});

test('every city has hotels, large ones more than a screen full, and neighbours look different', () => {
  // Collects the cities that fail, so that a failing test names them.
  const problems = cities.filter((city, rank) => {
    const hotels = hotelsOf(city);
    const looksLikeNeighbour = hotels.some(
      ({ LogoFilename }, index) => LogoFilename === hotels[index - 1]?.LogoFilename,
    );
    // The first 160 cities in the list count as large and need more than 40 hotels, the others
    // more than 6.
    return hotels.length <= (rank < 160 ? 40 : 6) || looksLikeNeighbour;
  });
  expect(problems).toEqual([]);
});

test('a hotel is found by its name and by its number', () => {
  const [first] = findHotels((names) => names.includes('广州云庭'));
  const { HotelID } = hotelAt(first!);
  expect(findHotel(HotelID)).toMatchObject({ HotelName: '广州云庭大酒店', DistrictCode: 'CNCAN' });
  const last = hotelsOf(findCity('TYO')!).at(-1)!;
  // The very same object is expected, not an equal copy.
  expect(findHotel(last.HotelID)).toBe(last);
});

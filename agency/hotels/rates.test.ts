/*
 * Tests the rates of hotels, mostly through the agency's XML service and once directly on offersOf
 * and lowestPrice. A search is started with HotelPriceAsync and then asked for by its AsyncId;
 * answers collects three such results, and ratesOf keeps the last. Dates are counted from the next
 * Monday, so that the dearer weekend nights don't depend on the day the tests run.
 */
import { cities, findCity } from '../data/cities';
import { chinaTime, day } from '../dates';
import { testAgency } from '../testing';
import { hotelsOf } from './catalogue';
import { lowestPrice, offersOf } from './rates';
import { stayOf } from './stays';

const agency = testAgency();

/** The next Monday that is not today. */
const monday = 8 - (chinaTime().day() || 7);

/**
 * Two nights, Monday and Tuesday, and two rooms, which is why totals below are four times the
 * average price. On a Sunday monday is 1, on a Monday it is 7.
 */
const request = {
  DistrictCode: 'CNBJS',
  CheckInDate: day(monday),
  CheckOutDate: day(monday + 2),
  OfficeID: '21',
  Adult: 2,
  Children: 0,
  ChildrenAge: [],
  RoomCount: 2,
};
/**
 * The name of the city stands before the name given here, so only the end is compared.
 */
const hotel = (code: string, name: string) =>
  hotelsOf(findCity(code)!).find(({ HotelName }) => HotelName.endsWith(name))!;

interface Rate {
  Vendor: string;
  VendorCityID: string;
  VendorHotelID: string;
  VendorRateCode: string;
  VendorCurrency: string;
  RoomName: string;
  AveragePrice: number;
  TotalAmount: number;
  VendorTotalAmount: number;
  VendorTotalAmountExchange: number;
  VendorTaxExchange: number;
}

const serve = async <Answer>(name: string, args: object) =>
  (await agency.xml(`HotelService.MainService.Serving.${name}`, args)) as Answer;

async function answers(HotelID: string, more: object = {}) {
  const given = { ...request, HotelID, ...more };
  const { AsyncId } = await serve<{ AsyncId: string }>('HotelPriceAsync', given);
  const ask = () =>
    serve<{ IsCompleted: boolean; RateList: Rate[] }>('HotelPriceAsyncResult', { AsyncId });
  // The calls in the array run one after another, and the order matters, as each answer is further
  // on than the one before.
  return [await ask(), await ask(), await ask()];
}
const ratesOf = async (HotelID: string, more?: object) =>
  (await answers(HotelID, more)).at(-1)!.RateList;

test('rates come in step by step, and each answer holds all of them', async () => {
  const [none, some, all] = await answers(hotel('BJS', '云庭大酒店').HotelID);
  expect(none).toEqual({ IsCompleted: false, RateList: [] });
  expect(some!.IsCompleted).toBe(false);
  expect(some!.RateList.length).toBeGreaterThan(5);
  expect(all!.IsCompleted).toBe(true);
  expect(all!.RateList).toEqual(expect.arrayContaining(some!.RateList));
  // As many as there are suppliers: once the search is complete, each of them has sold something.
  expect(new Set(all!.RateList.map(({ Vendor }) => Vendor)).size).toBe(4);
});

test('what rooms and nights cost adds up, in the currency of the supplier too', async () => {
  // A city abroad, where suppliers count in their own currencies; in China all amounts would be in
  // yuan.
  for (const rate of await ratesOf(hotel('PAR', '云庭大酒店').HotelID)) {
    expect(rate.TotalAmount).toBe(rate.AveragePrice * 2 * 2);
    expect(rate.VendorTotalAmountExchange).toBeLessThan(rate.TotalAmount);
    // Taxes are 8% of the supplier's amount, so a fifth is a generous limit that rounding can't
    // reach.
    expect(rate.VendorTaxExchange).toBeLessThan(rate.VendorTotalAmountExchange / 5);
    if (rate.VendorCurrency !== 'CNY')
      expect(rate.VendorTotalAmount).not.toBe(rate.VendorTotalAmountExchange);
  }
  // From Friday to Sunday, so both nights cost 1.2 times as much: 980 becomes 1176.
  const weekend = { CheckInDate: day(monday + 4), CheckOutDate: day(monday + 6) };
  const { HotelID } = hotel('BJS', '云庭大酒店');
  const [[usual], [dear]] = [await ratesOf(HotelID), await ratesOf(HotelID, weekend)];
  expect([usual!.AveragePrice, dear!.AveragePrice]).toEqual([980, 1176]);
});

test('the list names the price of the cheapest room that is large enough', () => {
  // Children up to five need no bed of their own, so these guests count as 2, 2, 3 and 5 people.
  const guests = [
    [2, []],
    [2, [5]],
    [2, [9]],
    [3, [7, 12]],
  ] as const;
  for (const [Adult, ages] of guests) {
    const ChildrenAge = [...ages];
    const stay = stayOf({ ...request, Adult, Children: ages.length, ChildrenAge });
    for (const one of hotelsOf(cities[0]!)) {
      const prices = offersOf(one, stay).map(({ price }) => price);
      // A full hotel has no offers, yet lowestPrice still names a price for it, so there is
      // nothing to compare.
      if (prices.length) expect(lowestPrice(one, stay)).toBe(Math.min(...prices));
    }
  }
});

test('a hotel may be full, a room gone or dearer when somebody wants it', async () => {
  expect(await ratesOf(hotel('SHA', '望舒酒店').HotelID)).toEqual([]);

  const { HotelID } = hotel('SHA', '悦行商务酒店');
  const rates = await ratesOf(HotelID);
  const find = (name: string) => rates.find(({ RoomName }) => RoomName === name)!;
  const check = (name: string) => {
    const { Vendor, VendorCityID, VendorHotelID, VendorRateCode } = find(name);
    const chosen = { HotelID, Vendor, VendorCityID, VendorHotelID, VendorRateCode };
    return serve<{ Rate: Rate | null }>('VerifyRoom', { ...request, ...chosen });
  };
  // The three rooms stand for the three outcomes: the first is gone, the second keeps its price,
  // and the third costs 30 more a night, which two nights and two rooms make 120 in the total.
  expect(await check('豪华双床房')).toMatchObject({ Code: 1, Rate: null });
  expect((await check('高级大床房')).Rate?.AveragePrice).toBe(find('高级大床房').AveragePrice);
  expect((await check('豪华大床房')).Rate).toMatchObject({
    AveragePrice: find('豪华大床房').AveragePrice + 30,
    TotalAmount: (find('豪华大床房').AveragePrice + 30) * 4,
  });
});

test('tells of a hotel whatever is known only by its number', async () => {
  const { HotelID } = hotel('CAN', '听雨轩庭院酒店');
  const args = { HotelID, OfficeID: '49', CheckInDate: day(1), CheckOutDate: day(2) };
  expect(await serve('HotelDetail', args)).toMatchObject({
    Hotel: { HotelName: '广州听雨轩庭院酒店', Intro: expect.stringContaining('<p>') as unknown },
  });
  expect(await serve('HotelDetail', { ...args, HotelID: '9' })).toContain('没有找到这家酒店');
});

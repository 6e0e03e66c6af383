/*
 * Finds the hotels of a city for a stay, prices them, and narrows and orders the list. hotelsFor
 * comes first, as its priced hotels are what summaryOf, filtered and sorted work on. Filtering and
 * sorting leave the given array as it is, so one list can serve many queries.
 */
import { distance, type City } from '../data/cities';
import { finder } from '../data/search';
import { breachesOf, type hotelPolicy } from './breaches';
import { hotelsOf, type Hotel } from './catalogue';
import { lowestPrice } from './rates';
import type { Stay } from './stays';

export interface Search {
  city: City;
  /** The place that somebody wants to sleep near. */
  near?: { Latitude: number; Longitude: number };
  stay: Stay;
  policy: ReturnType<typeof hotelPolicy>;
  /** More than the city has, for measuring. */
  count?: number;
}

const KILOMETRES = 8;
/** So many show whatever their distance. */
const NEAREST = 6;

/**
 * Distances are measured once for each hotel, before sorting. With hotels at 1, 3, 9, 10, 12, 15
 * and 20, the first six stay and the last one goes, being neither among the nearest nor within 8.
 */
function around(hotels: Hotel[], near: Search['near']) {
  if (!near) return hotels;
  const away = new Map(hotels.map((hotel) => [hotel, distance(near, hotel)]));
  return hotels
    .toSorted((a, b) => away.get(a)! - away.get(b)!)
    .filter((hotel, place) => place < NEAREST || away.get(hotel)! <= KILOMETRES);
}

/** Those with a room for the guests; each with the price of the cheapest one. */
export const hotelsFor = ({ city, near, stay, policy, count }: Search) =>
  around(hotelsOf(city, count), near).flatMap((hotel) => {
    // Undefined when no room is large enough, and the hotel is left out. Full hotels do have a
    // price and stay in the list.
    const price = lowestPrice(hotel, stay);
    // The price goes into a copy, because lowestPrice works from the hotel's own Price, and
    // overwriting that would change the next search.
    return price ? [{ ...hotel, Price: price, ...breachesOf(policy, hotel, price) }] : [];
  });
export type PricedHotel = ReturnType<typeof hotelsFor>[number];

const limits = [0, 200, 400, 600, 1000];
const DEAREST = 999_999;

/** Both ends belong to a range. */
const priceRanges = limits.map((MinPrice, index) => {
  // A range ends one yuan below the next, as in 200 to 399, which leaves no gap because prices are
  // whole yuan. The last range has no next limit and ends at DEAREST.
  const next = limits[index + 1];
  const MaxPrice = next ? next - 1 : DEAREST;
  const Label = !next ? `¥${MinPrice}以上` : MinPrice ? `¥${MinPrice}-${MaxPrice}` : `¥${next}以下`;
  return { Label, MinPrice, MaxPrice };
});
type Range = Pick<(typeof priceRanges)[number], 'MinPrice' | 'MaxPrice'>;

/**
 * The hotel comes first, so that the result can be used as a test on ranges, both in the summary
 * and in the filter.
 */
export const isIn =
  ({ Price }: { Price: number }) =>
  ({ MinPrice, MaxPrice }: Range) =>
    Price >= MinPrice && Price <= MaxPrice;

const starLabels = [
  { Label: '二星/经济', Star: [0, 1, 2] },
  { Label: '三星/舒适', Star: 3 },
  { Label: '四星/高档', Star: 4 },
  { Label: '五星/豪华', Star: 5 },
];

/**
 * For values with the same key the last one wins, at the place of the first.
 */
const distinct = <Value>(values: Value[], key: (value: Value) => unknown) => [
  ...new Map(values.map((value) => [key(value), value])).values(),
];

/** What hotels can be filtered by. */
export const summaryOf = (hotels: PricedHotel[]) => ({
  Businesses: distinct(
    hotels.map(({ house }) => house.district),
    ({ Code }) => Code,
  ).map(({ Code, Name }) => ({ Code, Name })),
  Prices: priceRanges.filter((range) => hotels.some((hotel) => isIn(hotel)(range))),
  Stars: starLabels.filter((one) => hotels.some(({ Star }) => [one.Star].flat().includes(Star))),
  Brands: distinct(
    hotels.flatMap(({ house }) => house.brand ?? []),
    ({ ID }) => ID,
  ),
});

/**
 * A hotel must pass every list, but within a list other than words one match is enough.
 */
export interface Filter {
  words: string[];
  ranges: Range[];
  stars: number[];
  districts: string[];
  brands: number[];
}

/** An empty list lets everything through. */
const allows = <Value>(list: Value[], fits: (value: Value) => boolean) =>
  !list.length || list.some(fits);

const textOf = ({ HotelName, HotelEName, Address, house }: PricedHotel) =>
  [HotelName, HotelEName, Address, house.district.Name].join(' ');

export function filtered(hotels: PricedHotel[], filter: Filter) {
  // Each word is prepared once here and not again for every hotel.
  const words = filter.words.map(finder);
  return hotels.filter(
    (hotel) =>
      words.every((has) => has(textOf(hotel))) &&
      allows(filter.ranges, isIn(hotel)) &&
      allows(filter.stars, (star) => star === hotel.Star) &&
      allows(filter.districts, (code) => code === hotel.house.district.Code) &&
      allows(filter.brands, (id) => id === hotel.house.brand?.ID),
  );
}

export interface Sorter {
  Sortord: 'Default' | 'Price' | 'Star';
  Ascending?: boolean;
}

/**
 * Hotels that are equal keep their order in both directions, so after a search near a place the
 * closer one still comes first.
 */
export function sorted(hotels: PricedHotel[], { Sortord, Ascending = true }: Sorter) {
  if (Sortord === 'Default') return hotels;
  const way = Ascending ? 1 : -1;
  return hotels.toSorted((a, b) => (a[Sortord] - b[Sortord]) * way);
}

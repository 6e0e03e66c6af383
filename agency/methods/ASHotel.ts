/*
 * Searches hotels in two steps. HotelSummaryGetID settles city, stay and policy, keeps the hotels
 * found in the sandbox and hands out an AsyncId; HotelSummaryGetResult needs that id and is asked
 * repeatedly, as each request moves the search on by one turn. Filtering, sorting and paging
 * happen afresh on each request and leave the kept hotels' search as it was.
 */
import { cities, distance, findCity } from '../data/cities';
import { findEmployee } from '../data/employees';
import { flag, id, list, number, oneOf, optional, record, text, whole, type Args } from '../fields';
import { hotelPolicy } from '../hotels/breaches';
import { hotelRecord } from '../hotels/catalogue';
import { filtered, hotelsFor, sorted, summaryOf } from '../hotels/search';
import { stayOf } from '../hotels/stays';
import { foundBy } from '../hotels/steps';
import { keepSearch } from '../hotels/keptSearches';
import { service, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';
import { hotelRequest } from './hotelRequest';

/** Places have their city's code, an L and a number. */
function cityOf({ CityCode, DistrictCode = '', Location }: Args<typeof hotelRequest>) {
  // A district such as ABC12L34 yields the city code ABC12. An empty CityCode falls through to the
  // district as well.
  const city = findCity(CityCode || DistrictCode.replace(/L\d+$/, ''));
  if (city) return city;
  if (!Location) return refuse('请选择目的地');
  // Without a known code the nearest city wins; at equal distance the earlier one in the list
  // stays.
  return cities.reduce((nearest, one) =>
    distance(Location, one) < distance(Location, nearest) ? one : nearest,
  );
}

const Filter = record({
  Keywords: optional(record({ HotelName: optional(text) })),
  Price: optional(record({ Ranges: list(record({ MinPrice: number, MaxPrice: number })) })),
  Star: optional(record({ Stars: list(whole) })),
  Location: optional(record({ Locations: list(text) })),
  Brand: optional(record({ Brands: list(id) })),
});

/**
 * Splits at any white space and drops empty pieces: " a  b " gives a and b, and a missing name
 * gives no words.
 */
const wordsIn = (typed = '') => typed.split(/\s+/).filter(Boolean);

export const ASHotel: Methods = {
  /** Begins a search, and tells what its hotels can be filtered by. */
  HotelSummaryGetID: service(hotelRequest, (given, { data }) => {
    // Without a StaffCode there is no employee, and hotelPolicy is asked with undefined.
    const employee = given.StaffCode ? findEmployee(data.employees, given.StaffCode) : undefined;
    const hotels = hotelsFor({
      city: cityOf(given),
      near: given.CityCode ? undefined : given.Location,
      stay: stayOf(given),
      policy: hotelPolicy(employee?.PolicyID),
      count: data.hotelSearches.size.hotels,
    });
    const AsyncId = keepSearch(data.hotelSearches.hotels, { items: hotels });
    return { Code: 0, Msg: '', Result: { AsyncId, Data: summaryOf(hotels) } };
  }),

  /** A page of what has come in so far, counted from 0. */
  HotelSummaryGetResult: service(
    {
      AsyncId: text,
      PageNo: whole,
      PageSize: whole,
      Filter: optional(Filter),
      Sorter: optional(
        record({ Sortord: oneOf('Default', 'Price', 'Star'), Ascending: optional(flag) }),
      ),
      ShowSummaryData: optional(flag),
    },
    ({ AsyncId, PageNo, PageSize, Filter, Sorter, ShowSummaryData = true }, { data }) => {
      const { hotels, size } = data.hotelSearches;
      const job = hotels.get(AsyncId) ?? refuse('查询已过期');
      // Passes the current turn and then raises the stored one, so the same request sent again may
      // find more.
      const { found, isCompleted } = foundBy(job.turn++, job.items, size.answers);
      // A filter left out becomes an empty list. The unfiltered hotels stay in found, because the
      // price summary is taken from them, while TotalResults counts the fitting ones.
      const fitting = filtered(found, {
        words: wordsIn(Filter?.Keywords?.HotelName),
        ranges: Filter?.Price?.Ranges ?? [],
        stars: Filter?.Star?.Stars ?? [],
        districts: Filter?.Location?.Locations ?? [],
        brands: Filter?.Brand?.Brands ?? [],
      });
      // Callers count pages from 0 and page counts from 1, so PageNo 0 asks for page 1. Sorting
      // must come before the cut, or only the rows within a page would be in order.
      const rows = page(sorted(fitting, Sorter ?? { Sortord: 'Default' }), PageSize, PageNo + 1);
      return {
        Code: 0,
        Msg: '',
        Result: {
          IsCompleted: isCompleted,
          Summary: ShowSummaryData ? { Prices: summaryOf(found).Prices } : null,
          HotelList: rows.map(hotelRecord),
          TotalResults: fitting.length,
        },
      };
    },
  ),
};

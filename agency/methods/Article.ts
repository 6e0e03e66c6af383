/*
 * Looks up hotels, cities or places by the words typed and answers one page of what it finds. The
 * kind asked for decides which catalogue is searched and under which name the list comes back.
 */
import { findCities } from '../data/findCities';
import { findLocations } from '../data/locations';
import { finder } from '../data/search';
import { oneOf, text, whole } from '../fields';
import { findHotels, hotelAt } from '../hotels/catalogue';
import { service, type Methods } from '../method';
import { page } from '../paging';

export const Article: Methods = {
  /** Finds hotels, cities or places whose names hold all the words. */
  SearchFullTextDestn: service(
    {
      Keywords: text,
      SearchType: oneOf('Hotel', 'City', 'Location'),
      PageIndex: whole,
      PageSize: whole,
    },
    ({ Keywords, SearchType, PageIndex, PageSize }) => {
      const words = Keywords.split(/\s+/).filter(Boolean).map(finder);
      // The length test is needed because `every` is true of an empty list: blank keywords would
      // otherwise fit every name.
      const fits = (name: string) => words.length > 0 && words.every((has) => has(name));
      // Callers count pages from 0 but `page` counts from 1, so a `PageIndex` of 0 asks for page
      // 1.
      const paged = <Row>(rows: Row[]) => page(rows, PageSize, PageIndex + 1);
      switch (SearchType) {
        case 'Hotel':
          return { HotelList: paged(findHotels(fits)).map(hotelAt) };
        case 'City':
          return { DistrictList: paged(findCities(Keywords)) };
        case 'Location':
          return {
            LocationList: paged(findLocations(fits)).map(({ city, ...place }) => ({
              ...place,
              CountryName: city.CountryName,
              CountryCode: city.CountryCode,
              CityCode: city.Code,
              CityName: city.Name,
              ProviceName: city.ProviceName,
            })),
          };
      }
    },
  ),
};

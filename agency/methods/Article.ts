import { cities } from '../data/cities';
import { hotels } from '../data/hotels';
import { locations } from '../data/locations';
import { oneOf, text, whole } from '../fields';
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
      const words = Keywords.toLowerCase().split(/\s+/).filter(Boolean);
      const search = <Row>(rows: Row[], names: (row: Row) => string) => {
        const fits = (row: Row) => words.every((word) => names(row).toLowerCase().includes(word));
        return words.length ? page(rows.filter(fits), PageSize, PageIndex + 1) : [];
      };
      switch (SearchType) {
        case 'Hotel':
          return { HotelList: search(hotels, (one) => `${one.HotelName} ${one.HotelEName}`) };
        case 'City':
          return {
            DistrictList: search(cities, (one) => `${one.Name} ${one.EName} ${one.IATACode}`),
          };
        case 'Location':
          return {
            LocationList: search(locations, ({ city, Name }) => `${city.Name} ${Name}`).map(
              ({ city, ...place }) => ({
                ...place,
                CountryName: city.CountryName,
                CountryCode: city.CountryCode,
                CityCode: city.Code,
                CityName: city.Name,
                ProviceName: city.ProviceName,
              }),
            ),
          };
      }
    },
  ),
};

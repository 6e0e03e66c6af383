import { cities, distance } from '../data/cities';
import { locations } from '../data/locations';
import { nationalities } from '../data/nationalities';
import { anything, flag, number, optional, text, whole } from '../fields';
import { service, type Methods } from '../method';
import { page } from '../paging';

const KILOMETRES_PER_MILE = 1.609;

const position = { Latitude: number, Longitude: number };
type Position = { Latitude: number; Longitude: number };

const nearest = <Place extends Position>(places: Place[], from: Position) =>
  places.toSorted((a, b) => distance(from, a) - distance(from, b));

export const BaseDest: Methods = {
  GetNationality: service({}, () => ({ NationalityList: nationalities })),

  HotCityByCountryCode: service(
    {
      CountryCode: optional(text),
      IsInternal: optional(flag),
      PageSize: optional(whole),
      PageCount: optional(whole),
    },
    ({ CountryCode, IsInternal, PageSize, PageCount }) => {
      const fitting = cities.filter(
        (city) =>
          (!CountryCode || city.CountryCode === CountryCode) &&
          (IsInternal === undefined || city.IsInternal === IsInternal),
      );
      return {
        RowCount: fitting.length,
        HotCityList: page(fitting, PageSize, PageCount).map((city) => ({
          ...city,
          ImageFileName: `/${city.Code}.jpg`,
        })),
      };
    },
  ),

  /** The cities where a kind of product is sold; all of them have hotels. */
  DistrictByGoodType: service(
    { ProductCategoryCode: text, MinHeatCount: optional(number) },
    () => ({
      CityList: cities.map(({ Code, Name, EName, ...city }) => ({
        ...city,
        CityCode: Code,
        CityName: Name,
        CityNameEn: EName,
      })),
    }),
  ),

  GeoDistrictLocationGet: service(position, (from) => {
    const [city] = nearest(cities, from);
    const [place] = nearest(
      locations.filter((one) => one.city === city),
      from,
    );
    return {
      Location: {
        LocationID: place!.ID,
        Address: `${city!.Name}${place!.Name}附近`,
        CityCode: city!.Code,
        CityIATACode: city!.IATACode,
        CityName: city!.Name,
        CountryName: city!.CountryName,
        CountryCode: city!.CountryCode,
      },
    };
  }),

  GetSurroundingLocation: service(
    {
      ...position,
      TopN: whole,
      DistanceMile: number,
      LocationCode: optional(text),
      LocationTypeID: optional(anything),
    },
    ({ TopN, DistanceMile, LocationCode, ...from }) => ({
      SurroundingLocations: nearest(locations, from)
        .filter(
          (place) =>
            place.Code !== LocationCode &&
            distance(from, place) <= DistanceMile * KILOMETRES_PER_MILE,
        )
        .slice(0, TopN)
        .map(({ city: _city, ID, Code, Name, ...place }) => ({
          ...place,
          LocationID: ID,
          LocationCode: Code,
          LocationName: Name,
        })),
    }),
  ),

  DistrictAreaCodeGet: service({}, () => ({
    DistrictList: cities.map(({ Code, Name, EName }) => ({ Code, Name, EName })),
  })),
};

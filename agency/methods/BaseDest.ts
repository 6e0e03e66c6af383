/*
 * Answers questions about places from fixed lists of cities, locations and nationalities. Some
 * methods filter or page the cities, whose order in the list also serves as their ranking. The
 * others start from a position and sort cities or their locations by distance from it.
 */
import { cities, distance } from '../data/cities';
import { locationsOf } from '../data/locations';
import { nationalities } from '../data/nationalities';
import { anything, flag, number, oneOf, optional, text, whole } from '../fields';
import { hotLabels } from '../films/catalogue';
import { service, type Methods } from '../method';
import { page } from '../paging';

const KILOMETRES_PER_MILE = 1.609;

const position = { Latitude: number, Longitude: number };
type Position = { Latitude: number; Longitude: number };

/**
 * Measures each distance once, before sorting. `map` makes a new array, so the shared list passed
 * in keeps its order, on which the ranking of cities depends.
 */
const nearest = <Place extends Position>(places: Place[], from: Position) =>
  places
    .map((place) => ({ place, kilometres: distance(from, place) }))
    .sort((a, b) => a.kilometres - b.kilometres)
    .map(({ place }) => place);

/** So far from its centre a city may have places, in kilometres. */
const REACH = 60;

/** How much a place is asked for; the cities stand in this order. */
const heat = (rank: number) => 1_000_000 / (rank + 1);

/**
 * `DistrictByGoodType` derives heat from the position in the list: 1,000,000 for the first city,
 * 500,000 for the second, about 333,333 for the third. A `MinHeatCount` of 400,000 therefore keeps
 * two cities.
 */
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
      // `IsInternal` is compared with undefined because false is a filter of its own.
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
    ({ MinHeatCount = 0 }) => ({
      CityList: cities
        .filter((_, rank) => heat(rank) >= MinHeatCount)
        .map((city) => ({
          CityCode: city.Code,
          CityName: city.Name,
          CityNameEn: city.EName,
          CountryCode: city.CountryCode,
          CountryName: city.CountryName,
          CountientName: city.CountientName,
          IsInternal: city.IsInternal,
        })),
    }),
  ),

  /** A city without an airport has the IATA code of the nearest one. */
  GeoDistrictLocationGet: service(position, (from) => {
    const around = nearest(cities, from);
    const city = around[0]!;
    // Looks only among the places of the nearest city, even if a neighbouring city has one that is
    // closer.
    const [place] = nearest(locationsOf(city), from);
    // The city's name is put before the place's unless that already starts with it. The assertions
    // rely on the lists: there must be a city, it must have a place, and some city must have an
    // `IATACode`.
    return {
      Location: {
        LocationID: place!.ID,
        Address: `${place!.Name.startsWith(city.Name) ? '' : city.Name}${place!.Name}附近`,
        CityCode: city.Code,
        CityIATACode: around.find(({ IATACode }) => IATACode)!.IATACode,
        CityName: city.Name,
        CountryName: city.CountryName,
        CountryCode: city.CountryCode,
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
    ({ TopN, DistanceMile, LocationCode, ...from }) => {
      const kilometres = DistanceMile * KILOMETRES_PER_MILE;
      // A rough choice that spares measuring the places of distant cities. For 10 miles, or 16.09
      // kilometres, it takes cities up to 76.09 kilometres away, since their places may lie nearer
      // than their centres.
      const around = cities.filter((city) => distance(from, city) <= kilometres + REACH);
      // Here the exact radius applies to each place, and the place asked about is left out.
      // Cutting to `TopN` has to come last, or places filtered out would use up the number.
      return {
        SurroundingLocations: nearest(around.flatMap(locationsOf), from)
          .filter((place) => place.Code !== LocationCode && distance(from, place) <= kilometres)
          .slice(0, TopN)
          .map(({ city: _city, ID, Code, Name, ...place }) => ({
            ...place,
            LocationID: ID,
            LocationCode: Code,
            LocationName: Name,
          })),
      };
    },
  ),

  /** The labels of the academy's films. */
  LabelMTRGetAllV2: service({ LabelTypeID: oneOf(19) }, () => ({ LabelMTRList: hotLabels })),

  DistrictAreaCodeGet: service({}, () => ({
    DistrictList: cities.map(({ Code, Name, EName }) => ({ Code, Name, EName })),
  })),
};

/*
 * Searches hotels, cities and places at once for the same keywords and turns each kind of answer
 * into rows of one shape, with row1 as the main line, row2 below it and type telling the kinds
 * apart. The three searches run side by side, and the slow or failed ones are left out as long as
 * one answers. The order of the rows is that of the searches, hotels first, whichever answers
 * soonest.
 */
import { answerOf } from '@/net/answers';
import {
  CityDestInfo,
  type FoundDistrict,
  type FoundHotel,
  type FoundLocation,
} from '@/net/services/DestInfo';
import type { Place } from './types';

/** So long the other searches may take after the first has answered. */
const PATIENCE_MS = 2000;

/**
 * Leaves out missing and empty names, so that no stray space remains: joined(undefined, 'A') gives
 * 'A'.
 */
const joined = (...names: (string | undefined)[]) => names.filter(Boolean).join(' ');

const hotelRow = (hotel: FoundHotel): Place => ({
  ...hotel,
  row1: hotel.HotelName || hotel.HotelEName,
  type: 'Hotel',
  row2: `${hotel.Star}星级/${hotel.DistrictName}`,
});

function districtRow(district: FoundDistrict): Place {
  const { CountryName, CountryCode, Code, IsInternal, ProviceName } = district;
  const cityName = district.Name || district.EName;
  return {
    countryName: CountryName,
    countryCode: CountryCode,
    cityCode: Code,
    cityName,
    isDomestic: IsInternal,
    row1: cityName,
    row2: joined(CountryName, ProviceName),
    type: 'District',
  };
}

const locationRow = (location: FoundLocation): Place => ({
  countryName: location.CountryName,
  countryCode: location.CountryCode,
  cityCode: location.CityCode,
  cityName: location.CityName,
  LocationName: location.Name,
  LocationCode: location.Code,
  Latitude: location.Latitude,
  Longitude: location.Longitude,
  LocationID: location.ID,
  row1: location.Name || location.EName,
  row2: joined(location.ProviceName, location.CityName),
  type: 'Location',
});

/** Waits for all of them, but not for those that come long after the first. Fails when none comes. */
async function thoseThatCome<Result>(asked: readonly Promise<Result[]>[]): Promise<Result[]> {
  // Rejects only when every search has failed, then with the error of the first in the list, not
  // the earliest one, in place of the AggregateError.
  const first = Promise.any(asked).catch(({ errors }: AggregateError) => {
    throw errors[0];
  });
  // The wait starts with the first success: answers at 300 ms, 900 ms and 4000 ms give the first
  // two at about 2300 ms.
  const late = first.then(
    () => new Promise<Result[]>((resolve) => setTimeout(() => resolve([]), PATIENCE_MS)),
  );
  // A failed or late search counts as an empty list here, so Promise.all below can't fail.
  const results = asked.map((one) => Promise.race([one, late]).catch(() => []));
  // Throws when nothing came; without it, a total failure would look like a search that found
  // nothing.
  await first;
  return (await Promise.all(results)).flat();
}

/** Hotels, cities and places with fitting names. */
export function searchHotelPlaces(Keywords: string): Promise<Place[]> {
  const find = (SearchType: string, PageSize: number) =>
    answerOf((signal) =>
      CityDestInfo.searchFullTextDestn({ Keywords, SearchType, PageIndex: 0, PageSize }, signal),
    );
  return thoseThatCome([
    find('Hotel', 5).then(({ HotelList = [] }) => HotelList.map(hotelRow)),
    find('City', 3).then(({ DistrictList = [] }) => DistrictList.map(districtRow)),
    find('Location', 3).then(({ LocationList = [] }) => LocationList.map(locationRow)),
  ]);
}

import type { CityLocation } from '@/net/services/DestInfo';
import { groupBy } from '../list/groupBy';
import type { CityPlace } from './types';

/** How many places of a kind show at first. */
const FIRST_PLACES = 6;

/** Places of one kind. */
export interface LocationGroup {
  LocationTypeCName: string;
  IsExpand: boolean;
  /** There are no others than those that show at first. */
  isAll: boolean;
  /** Those that show, and all. */
  LocationDetails: readonly CityPlace[];
  _LocationDetails: readonly CityPlace[];
}

const FIRST_KIND = '热门地区';

/** The places of a city by their kinds, the most popular areas first. */
export function locationGroups(
  locations: readonly CityLocation[],
  { cityCode, cityName }: CityPlace,
): LocationGroup[] {
  const placeOf = (location: CityLocation): CityPlace => ({
    countryName: location.CountryName,
    countryCode: location.CountryCode,
    cityCode,
    cityName,
    LocationName: location.Name,
    LocationCode: location.Code,
    LocationID: location.ID,
    Latitude: location.Latitude,
    Longitude: location.Longitude,
  });
  return [...groupBy(locations, ({ LocationTypeParentCName }) => LocationTypeParentCName)]
    .sort(([one], [other]) => Number(other === FIRST_KIND) - Number(one === FIRST_KIND))
    .map(([LocationTypeCName, found]) => {
      const places = found.map(placeOf);
      return {
        LocationTypeCName,
        IsExpand: false,
        isAll: places.length <= FIRST_PLACES,
        LocationDetails: places.slice(0, FIRST_PLACES),
        _LocationDetails: places,
      };
    });
}

/** Shows all places of the group, or only the first again. */
export const withMorePlaces = (group: LocationGroup): LocationGroup => ({
  ...group,
  IsExpand: !group.IsExpand,
  LocationDetails: group.IsExpand
    ? group._LocationDetails.slice(0, FIRST_PLACES)
    : group._LocationDetails,
});

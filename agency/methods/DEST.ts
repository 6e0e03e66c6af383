/*
 * Answers which cities are popular and which places lie in given cities. The popular ones are
 * simply the first of `cities`, so the order of that list matters, and a `TopCount` beyond its
 * length gives them all. Codes that fit no city drop out without a refusal.
 */
import { cities, findCity } from '../data/cities';
import { locationsOf } from '../data/locations';
import { anything, codes, flag, optional, whole } from '../fields';
import { rest, type Methods } from '../method';

export const DEST: Methods = {
  HotDistrictByTopCount: rest({ TopCount: whole }, ({ TopCount }) => ({
    Districts: cities.slice(0, TopCount),
  })),

  /** `DistrictCode` holds codes of cities, in the form of hotels or of flights. */
  LocationGetByDistrictID: rest(
    {
      DistrictCode: codes,
      IsHotspot: optional(flag),
      LocationTypeID: optional(anything),
      LabelIDs: optional(anything),
    },
    ({ DistrictCode, IsHotspot }) => ({
      LocationDetails: DistrictCode.flatMap((code) => findCity(code) ?? [])
        .flatMap(locationsOf)
        .filter(
          ({ LocationTypeParentCName }) => !IsHotspot || LocationTypeParentCName === '热门地区',
        )
        .map(({ city, ...place }) => ({
          ...place,
          CountryName: city.CountryName,
          CountryCode: city.CountryCode,
        })),
    }),
  ),
};

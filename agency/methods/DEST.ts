import { cities } from '../data/cities';
import { locations } from '../data/locations';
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
      LocationDetails: locations
        .filter(
          ({ city, LocationTypeParentCName }) =>
            (DistrictCode.includes(city.Code) || DistrictCode.includes(city.IATACode)) &&
            (!IsHotspot || LocationTypeParentCName === '热门地区'),
        )
        .map(({ city, ...place }) => ({
          ...place,
          CountryName: city.CountryName,
          CountryCode: city.CountryCode,
        })),
    }),
  ),
};

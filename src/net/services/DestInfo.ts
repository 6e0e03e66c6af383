import { cityStorage, storage } from '@/globals';
import { locale } from '@/i18n/locale';
import type { Position } from '@/platform/position';
import { settings } from '@/settings';
import { cachedCall, DAY_MS } from '../cachedCall';
import { hostedList, restCall, serviceCall } from '../facade';

export interface HotCity {
  Code: string;
  Name: string;
  EName: string;
  ImageFileName: string;
}

/** Where somebody is. */
export interface GeoLocation {
  LocationID: string | number;
  Address: string;
  CityIATACode: string;
  CityCode: string;
  CityName: string;
  CountryName: string;
  CountryCode: string;
}

/** A city where something is sold. */
export interface DistrictCity {
  CountryCode: string;
  CountryName: string;
  CityCode: string;
  CityName: string;
  CityNameEn: string;
  /** On the mainland. */
  IsInternal: boolean;
  /** Its continent. */
  CountientName: string;
}

/** A place within a city, and the kind of places that it belongs to. */
export interface CityLocation extends Position {
  LocationTypeParentCName: string;
  ID: string | number;
  Code: string;
  Name: string;
  CountryName: string;
  CountryCode: string;
}

interface Country {
  CountryName: string;
  CountryCode: string;
  ProviceName?: string;
}

export interface FoundHotel {
  HotelCode: string;
  HotelID: string | number;
  HotelName: string;
  HotelEName: string;
  Star: number;
  DistrictCode: string;
  DistrictName: string;
}

export interface FoundDistrict extends Country {
  Code: string;
  IATACode: string;
  Name: string;
  EName: string;
  IsInternal: boolean;
}

export interface FoundLocation extends Country, Position {
  ID: string | number;
  Code: string;
  Name: string;
  EName: string;
  CityCode: string;
  CityName: string;
}

interface FullTextResult {
  HotelList?: FoundHotel[];
  DistrictList?: FoundDistrict[];
  LocationList?: FoundLocation[];
}

interface Source {
  /** Keeps the answers. */
  store: typeof storage;
  /** Left out: the app's own service gateway. */
  serviceUrl?: string;
  /** Whatever the language of the app. */
  staysChinese?: boolean;
}

function destinations({ store, serviceUrl, staysChinese }: Source) {
  /** Asks once a day for each request. */
  const daily =
    <Request, Reply>(name: string, ask: (request: Request) => Promise<Reply>) =>
    (request: Request) =>
      cachedCall(() => ask(request), {
        key: name + JSON.stringify(request),
        lifetimeMs: DAY_MS,
        store,
      });
  const getHotCity = serviceCall<{ HotCityList?: HotCity[] }>(
    'BaseDest.HotCityByCountryCode',
    serviceUrl,
  );
  return {
    getList: serviceCall('BaseDest.DistrictAreaCodeGet', serviceUrl),
    getHotCityByCountryCode: (request: object) =>
      cachedCall(() => getHotCity(request), {
        key: `HotCityByCountryCode${locale.lang}${JSON.stringify(request)}`,
        lifetimeMs: DAY_MS,
        worthSaving: (reply) => reply?.HotCityList,
        store,
      }),
    getGeoDistrictLocation: serviceCall<{ Location?: GeoLocation }, Position>(
      'BaseDest.GeoDistrictLocationGet',
      serviceUrl,
    ),
    getDistrictByGoodType: daily(
      'DistrictByGoodType',
      serviceCall<{ CityList?: DistrictCity[] }>('BaseDest.DistrictByGoodType', serviceUrl),
    ),
    getHotDistrictByTopCount: daily(
      'getHotDistrictByTopCount',
      restCall('DEST.HotDistrictByTopCount', staysChinese),
    ),
    getSurroundingLocation: daily(
      'getSurroundingLocation',
      serviceCall<{ SurroundingLocations?: { LocationName: string }[] }>(
        'BaseDest.GetSurroundingLocation',
        serviceUrl,
      ),
    ),
    getLocationGetByDistrictID: restCall<{ LocationDetails?: CityLocation[] }>(
      'DEST.LocationGetByDistrictID',
      staysChinese,
    ),
    searchFullTextDestn: serviceCall<FullTextResult>('Article.SearchFullTextDestn', serviceUrl),

    /** Provinces with their cities and districts. Unlike the other operations it fails when it cannot. */
    getDeliveryAreaList() {
      let ok = false;
      const ask = async () => {
        const answer = await hostedList<unknown>('/Scripts/getArea.json');
        ({ ok } = answer);
        return answer.list;
      };
      return cachedCall(ask, {
        key: `getDeliveryAreaList${locale.lang}`,
        worthSaving: () => ok,
        store,
      });
    },
  };
}

/** Cities, places and areas. */
export const DestInfo = destinations({ store: storage });

/** The same for the picker of cities, which has a gateway of its own and always speaks Chinese. */
export const CityDestInfo = destinations({
  store: cityStorage,
  serviceUrl: settings.placeServiceUrl,
  staysChinese: true,
});

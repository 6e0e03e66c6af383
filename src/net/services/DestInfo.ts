import { locale } from '../../i18n/locale';
import { cachedCall, DAY_MS } from '../cachedCall';
import { hostedList, restCall, serviceCall } from '../facade';

/** Asks once a day for each request. */
const daily =
  <Request, Reply>(name: string, ask: (request: Request) => Promise<Reply>) =>
  (request: Request) =>
    cachedCall(() => ask(request), { key: name + JSON.stringify(request), lifetimeMs: DAY_MS });

export interface HotCity {
  Code: string;
  Name: string;
  EName: string;
  ImageFileName: string;
}

const getHotCity = serviceCall<{ HotCityList?: HotCity[] }>('BaseDest.HotCityByCountryCode');

/** Cities, places and areas. */
export class DestInfo {
  static getList = serviceCall('BaseDest.DistrictAreaCodeGet');
  static getHotCityByCountryCode = (request: object) =>
    cachedCall(() => getHotCity(request), {
      key: `HotCityByCountryCode${locale.lang}${JSON.stringify(request)}`,
      lifetimeMs: DAY_MS,
      worthSaving: (reply) => reply?.HotCityList,
    });
  static getGeoDistrictLocation = serviceCall('BaseDest.GeoDistrictLocationGet');
  static getDistrictByGoodType = daily(
    'DistrictByGoodType',
    serviceCall('BaseDest.DistrictByGoodType'),
  );
  static getHotDistrictByTopCount = daily(
    'getHotDistrictByTopCount',
    restCall('DEST.HotDistrictByTopCount'),
  );
  static getSurroundingLocation = daily(
    'getSurroundingLocation',
    serviceCall('BaseDest.GetSurroundingLocation'),
  );
  static getLocationGetByDistrictID = restCall('DEST.LocationGetByDistrictID');
  static searchFullTextDestn = serviceCall('Article.SearchFullTextDestn');

  /** Provinces with their cities and districts. Unlike the other operations it fails when it cannot. */
  static getDeliveryAreaList() {
    let ok = false;
    const ask = async () => {
      const answer = await hostedList<unknown>('/Scripts/getArea.json');
      ({ ok } = answer);
      return answer.list;
    };
    return cachedCall(ask, { key: `getDeliveryAreaList${locale.lang}`, worthSaving: () => ok });
  }
}

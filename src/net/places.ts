import { settings, type DestinationScheme } from '@/settings';
import { joinAddress } from './address';
import { refusalOf, Refused } from './answers';
import { request } from './http';
import { parseJson } from './json';
import { listOf, record, text } from './shapes';

/** What people look for a place for. */
export type PlaceKind = 'flight' | 'hotel' | 'train';

/** A place that was picked. */
export interface CityPickResult {
  /** In the form of those who fly to it, sleep in it or go there by train. */
  cityCode: string;
  cityName: string;
  cityNameEn?: string;
  countryCode?: string;
  countryName?: string;
  /** On the mainland. */
  isDomestic?: boolean;
  /** A single airport. A city as a whole has a name for all of its airports, and perhaps no code. */
  isAirport?: boolean;
  airportCode?: string | null;
  airportName?: string;
  airportNameEn?: string;
  /** The lines of its row, if it was searched for. */
  row1?: string;
  row2?: string;
}

/** Asks the destination data service, which answers plain JSON. */
async function ask(path: string, query: Record<string, string>, signal?: AbortSignal) {
  const pairs = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='));
  const address = `${joinAddress(settings.destinationUrl, path)}?${pairs.join('&')}`;
  const reply = parseJson((await request(address, { signal })).text);
  if (!reply) throw new Error('No answer');
  const refusal = refusalOf(reply);
  if (refusal !== undefined) throw new Refused(refusal);
  return reply;
}

interface ListEntry {
  value: string;
  text: string;
}

/** Its lists come inside a list, or in the first field of a record. */
function listIn(reply: object) {
  if (!Array.isArray(reply)) return Object.values(reply)[0] as unknown;
  const first = (reply as ({ value?: unknown } | null)[]).find((one) => one && 'value' in one);
  return first?.value;
}

/** The places of one of its lists; fails when there is none. */
export async function placesOf(
  scheme: DestinationScheme,
  isDomestic: boolean,
  signal?: AbortSignal,
): Promise<CityPickResult[]> {
  const query = { scheme: settings.destinationSchemes[scheme] };
  const list = listIn(await ask('/service/fastDataSource', query, signal));
  if (!Array.isArray(list)) throw new Error('No list');
  return (list as ListEntry[]).map(({ value, text }) => ({
    cityCode: value,
    cityName: text,
    cityNameEn: text,
    isDomestic,
  }));
}

interface FlightSuggestion {
  cCity: string;
  nCity: string;
  neCity: string;
  isAirport: boolean;
  isDomestic: boolean;
  cAirport?: string;
  nAirport?: string;
  neAirport?: string;
  cCountry: string;
  nCountry: string;
}

function flightPlace(found: FlightSuggestion) {
  const { cCity, nCity, neCity, cCountry, nCountry, isAirport } = found;
  const airportName = isAirport ? found.nAirport : '所有机场';
  const airportNameEn = isAirport ? found.neAirport : 'ALL AIRPORT';
  return {
    cityCode: cCity,
    cityName: nCity,
    cityNameEn: neCity,
    isAirport,
    isDomestic: found.isDomestic,
    airportName,
    airportCode: found.cAirport ?? null,
    airportNameEn,
    countryCode: cCountry,
    countryName: nCountry,
    row1: `(${cCity}) ${airportName},${nCity},${nCountry}`,
    row2: `${airportNameEn} ${neCity},${cCity},${cCountry}`,
  };
}

interface CitySuggestion {
  c: string;
  n: string;
  /** The name in Latin letters, and in Pinyin where trains go. */
  ne?: string;
  py?: string;
  cne: string;
  cn: string;
}

const cityPlace = ({ c, n, ne, py, cne, cn }: CitySuggestion) => ({
  cityCode: c,
  cityName: n,
  cityNameEn: ne ?? py,
  countryCode: cne,
  countryName: cn,
});

const hotelPlace = (found: CitySuggestion) => ({
  ...cityPlace(found),
  row1: `(${found.c}) ${found.n},${found.cn}`,
  row2: `${found.ne},${found.c},${found.cne}`,
});

const trainPlace = (found: CitySuggestion) => ({
  ...cityPlace(found),
  row1: `(${found.c}) ${found.n}`,
  row2: `${found.py},${found.c}`,
});

/** Suggests places while somebody types, with the two lines of each row. */
export async function suggestPlaces(
  kind: PlaceKind,
  typed: string,
  signal?: AbortSignal,
): Promise<CityPickResult[]> {
  const schemes = settings.destinationSchemes;
  // The service tells its two paths apart by their case.
  if (kind === 'flight') {
    const query = { scheme: schemes.schemeFlightSuggest, 'extras[site]': '53', keywords: typed };
    return ((await ask('/service/suggest', query, signal)) as FlightSuggestion[]).map(flightPlace);
  }
  const [scheme, placeOf] =
    kind === 'hotel'
      ? [schemes.schemeHotelSuggest, hotelPlace]
      : [schemes.schemeTrainStations, trainPlace];
  const found = await ask('/Service/Suggest', { scheme, Keywords: typed }, signal);
  return (found as CitySuggestion[]).map(placeOf);
}

const situations = record({
  result: record({ Situations: listOf(record({ Info_Content: text })) }),
});
export type Situation = { Info_Content: string };

/** The newest trouble that travellers to a city have to know of, or nothing. */
export async function getSituationList(
  cityCode: string,
  signal?: AbortSignal,
): Promise<Situation | null> {
  const query = { cityCode, categorys: '["A"]', pageSize: '1', pageNo: '0' };
  const reply = situations(await ask('/destn/SituationList', query, signal));
  return reply?.result.Situations[0] ?? null;
}

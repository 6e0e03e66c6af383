/*
 * Brings together what the picker page needs for one kind of place: popular places of two areas, a
 * history and a search. The load method starts the history and both lists without waiting for any
 * of them, so each arrives in its own time.
 */
import { storage } from '@/globals';
import { cachedCall, DAY_MS } from '@/net/cachedCall';
import { placesOf, suggestPlaces, type CityPickResult, type PlaceKind } from '@/net/places';
import type { DestinationScheme } from '@/settings';
import { Loading } from '../load/Loading';
import { PlaceSearch } from '../places/PlaceSearch';
import { UserHistory } from '../UserHistory';

type Area = 'domestic' | 'intl';

/** Each list with its Chinese names, and for flights another time with its English ones. */
const sources: Record<PlaceKind, Record<Area, [DestinationScheme, DestinationScheme?]>> = {
  flight: {
    domestic: ['schemeFlightDomestic', 'schemeFlightDomesticEn'],
    intl: ['schemeFlightIntl', 'schemeFlightIntlEn'],
  },
  hotel: { domestic: ['schemeHotelDomestic'], intl: ['schemeHotelIntl'] },
  train: { domestic: ['schemeTrainStations'], intl: ['schemeTrainIntl'] },
};

/** The places that most people go to, kept for a day. */
function hotPlaces(type: PlaceKind, area: Area, signal: AbortSignal) {
  const [chinese, english] = sources[type][area];
  const placesIn = (scheme: DestinationScheme) => placesOf(scheme, area === 'domestic', signal);
  // Set by ask and read by worthSaving: false when the English list failed, so that half an answer
  // is shown but not kept for a day.
  let isWhole = true;
  const ask = async () => {
    // A failing Chinese list fails the whole call, a failing English one turns into undefined.
    // Kinds without an English list get an empty array instead, which counts as whole.
    const [places, named] = await Promise.all([
      placesIn(chinese),
      english ? placesIn(english).catch(() => undefined) : [],
    ]);
    isWhole = named !== undefined;
    // Matched by code: with SHA as SHANGHAI in the English list, 上海 gets that name, while KHG,
    // missing there, keeps the cityNameEn it came with.
    const names = new Map(named?.map(({ cityCode, cityName }) => [cityCode, cityName]));
    return places.map((place) => ({
      ...place,
      cityNameEn: names.get(place.cityCode) ?? place.cityNameEn,
    }));
  };
  return cachedCall(ask, { key: type + area, lifetimeMs: DAY_MS, worthSaving: () => isWhole });
}

const HISTORY_LENGTH = 10;

/** What somebody picks a place from. */
export class CityListStore {
  readonly domestic: Loading<CityPickResult[]>;
  readonly intl: Loading<CityPickResult[]>;
  readonly history: UserHistory<CityPickResult>;
  readonly search: PlaceSearch<CityPickResult>;

  constructor(readonly type: PlaceKind) {
    this.domestic = new Loading((signal) => hotPlaces(type, 'domestic', signal));
    this.intl = new Loading((signal) => hotPlaces(type, 'intl', signal));
    this.history = new UserHistory({
      store: storage,
      key: type,
      length: HISTORY_LENGTH,
      // Both must match, so one code under two names makes two records.
      isSame: (one, other) => one.cityCode === other.cityCode && one.cityName === other.cityName,
    });
    this.search = new PlaceSearch((typed, signal) => suggestPlaces(type, typed, signal));
  }

  load() {
    void this.history.load();
    void this.domestic.reload();
    void this.intl.reload();
  }
}

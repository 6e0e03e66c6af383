/*
 * Holds the state of one picker page for flights or hotels: popular cities, full city lists,
 * history, search and where the phone is. The page calls load first and loadRest later, and the
 * position found by the latter is compared with the domestic cities that the former asks for.
 * Loaded lists sit in Loading objects, while the rest is MobX state changed in actions. Lists
 * tracked by reference are replaced and never changed in place; redrawing depends on that.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { cityStorage } from '@/globals';
import { answerOf } from '@/net/answers';
import { cachedCall, DAY_MS } from '@/net/cachedCall';
import { placesOf, suggestPlaces } from '@/net/places';
import { CityDestInfo } from '@/net/services/DestInfo';
import { findPosition, type Position } from '@/platform/position';
import { loadCityTable } from '@/reference';
import type { DestinationScheme } from '@/settings';
import { Loading } from '../load/Loading';
import { PlaceSearch } from '../places/PlaceSearch';
import { UserHistory } from '../UserHistory';
import {
  CHINESE,
  citiesByLetter,
  flightWorld,
  GANGAOTAI,
  hotelWorld,
  readCities,
  withMoreCities,
  type CityGroup,
  type World,
} from './cityLists';
import { locationGroups, withMorePlaces, type LocationGroup } from './locationGroups';
import { searchHotelPlaces } from './searchHotelPlaces';
import { TypesEmum, type CityListType, type CityPlace, type Place } from './types';

const HISTORY_LENGTH = 5;
const SEARCH_PAUSE_MS = 300;

const hotLists = {
  flight: { Domestic: 'schemeFlightDomestic', International: 'schemeFlightIntl' },
  hotel: { Domestic: 'schemeHotelDomestic', International: 'schemeHotelIntl' },
} as const satisfies Record<CityListType, Record<string, DestinationScheme>>;

/**
 * An answer without a CityList is treated as an empty list, not as a failure.
 */
async function loadHotelWorld() {
  const request = { ProductCategoryCode: 'H', MinHeatCount: 1000 };
  const reply = await answerOf(() => CityDestInfo.getDistrictByGoodType(request));
  return hotelWorld(reply.CityList ?? []);
}

/** Everything that one opening of the picker shows. Each list comes by itself, or fails by itself. */
export class CityListStore {
  readonly search: PlaceSearch<Place>;
  readonly history: UserHistory<Place>;
  readonly domesticPopularCities: Loading<CityPlace[]>;
  readonly internationalPopularCities: Loading<CityPlace[]>;
  /** The places of the city where the phone is, by their kinds. */
  readonly locationDetails: Loading<LocationGroup[]>;
  /** The app has a table of the mainland's cities, and of the world's airports; hotels ask a server. */
  readonly domestic: Loading<CityPlace[]>;
  readonly international: Loading<World>;
  /** The continent that is chosen, and its countries. */
  countient = GANGAOTAI;
  /**
   * Empty until getDestns has loaded the world and chosen a continent.
   */
  countries: readonly CityGroup[] = [];
  /**
   * Stays true until the whole search for the position is over, which for hotels includes the
   * places nearby.
   */
  isLocating = true;
  currentPosition?: CityPlace = undefined;
  surroundingLocation: readonly CityPlace[] = [];
  showSurroundingLocation = false;

  constructor(readonly type: CityListType) {
    this.search = new PlaceSearch<Place>(
      (typed, signal) =>
        type === 'hotel'
          ? searchHotelPlaces(typed.trim())
          : suggestPlaces(type, typed.trim(), signal),
      SEARCH_PAUSE_MS,
    );
    this.history = new UserHistory<Place>({
      store: cityStorage,
      key: `${type}history`,
      length: HISTORY_LENGTH,
      // Compares the full contents, so a place with another value, or with its keys in another
      // order, is a record of its own.
      isSame: (one, other) => JSON.stringify(one) === JSON.stringify(other),
    });
    // hotList reads this.type, which is already set: a parameter property gets its value before
    // the rest of the constructor runs.
    this.domesticPopularCities = this.hotList(TypesEmum.DOMESTIC);
    this.internationalPopularCities = this.hotList(TypesEmum.INTERNATIONAL);
    this.locationDetails = new Loading(() => this.loadLocations());
    this.domestic = new Loading(async () =>
      readCities((await loadCityTable(type)).cities, type, CHINESE),
    );
    this.international = new Loading(async () =>
      type === 'hotel' ? loadHotelWorld() : flightWorld(await loadCityTable(type)),
    );
    // Comes last, because MobX looks at the fields that exist when it is called. The fields marked
    // false are never replaced and need no tracking; those by reference are tracked by replacement
    // alone. With autoBind the methods can be handed on without their store.
    makeAutoObservable(
      this,
      {
        search: false,
        history: false,
        domesticPopularCities: false,
        internationalPopularCities: false,
        locationDetails: false,
        domestic: false,
        international: false,
        type: false,
        countries: observableRef,
        currentPosition: observableRef,
        surroundingLocation: observableRef,
      },
      { autoBind: true },
    );
  }

  /**
   * A computed value: while something observes it, the cities are grouped again only when the
   * result changes.
   */
  get domesticCities() {
    return citiesByLetter(this.domestic.result ?? []);
  }

  /** What shows first. */
  load() {
    void this.domestic.reload();
    void this.domesticPopularCities.reload();
    void this.history.load();
  }

  /** What shows later, or need not be there. */
  loadRest() {
    void this.internationalPopularCities.reload();
    void this.getDestns();
    // Runs however the search ends, even without a position. It comes after a wait, so the change
    // needs an action of its own.
    void this.getCurrentPosition().finally(() => runInAction(() => (this.isLocating = false)));
  }

  async getDestns() {
    // The world must be asked for first, as changeCountient reads its result. Without a result the
    // countries stay empty.
    await this.international.reload();
    this.changeCountient(GANGAOTAI);
  }

  changeCountient(countient: string) {
    this.countient = countient;
    this.countries = this.international.result?.groupsOf(countient) ?? [];
  }

  showMoreCities(group: CityGroup) {
    // Finds the group by identity, so it must be one of the present countries; an older object
    // changes nothing.
    this.countries = this.countries.map((one) => (one === group ? withMoreCities(one) : one));
  }

  /** Whatever goes wrong here is nothing to tell: the other lists do without. */
  async getCurrentPosition() {
    const position = await findPosition();
    const reply = position && (await CityDestInfo.getGeoDistrictLocation(position));
    // Covers a missing position, a missing answer and an answer without a Location: the picker
    // then goes without a current city.
    if (!reply?.Location) return;
    const { LocationID, Address, CityIATACode, CityCode, ...city } = reply.Location;
    // Must be the sort of code that the domestic cities carry, or the search below finds no match.
    const cityCode = this.type === 'flight' ? CityIATACode : CityCode;
    // Needed for isDomestic alone. When the table has not come or lacks the city, known is
    // undefined and the key is left out, not set to false.
    const known = [...this.domesticCities.values()].flat().find((one) => one.cityCode === cityCode);
    const currentPosition: CityPlace = {
      type: 'Location',
      LocationCode: LocationID,
      LocationName: Address,
      ...position,
      cityCode,
      cityName: city.CityName,
      countryName: city.CountryName,
      countryCode: city.CountryCode,
      address: Address,
      ...(known && { isDomestic: known.isDomestic }),
    };
    // After an await the method is outside its action, hence runInAction. The city is set before
    // the places nearby are asked for, so it need not wait for them.
    runInAction(() => (this.currentPosition = currentPosition));
    if (this.type === 'hotel') await this.getSurroundingLocation(position!, currentPosition);
  }

  /** The city of this opening, then what lies near the phone. */
  private async getSurroundingLocation(position: Position, here: CityPlace) {
    const { cityName, cityCode, countryName, countryCode } = here;
    const city = { cityName, cityCode, countryName, countryCode };
    const reply = await CityDestInfo.getSurroundingLocation({
      ...position,
      TopN: 6,
      DistanceMile: 5,
      LocationCode: null,
      LocationTypeID: null,
    });
    const places = reply?.SurroundingLocations;
    if (!places) return;
    // The city itself stands first as a District, so six places make a list of seven. Its fields
    // are spread last and win over those of the same name in a place.
    runInAction(() => {
      this.surroundingLocation = [
        { type: 'District', ...city },
        ...places.map((place) => ({ ...place, ...city })),
      ];
    });
  }

  openLocations() {
    this.showSurroundingLocation = true;
    // Cleared before the reload, so that the places of an earlier opening do not stand in for the
    // new ones.
    this.locationDetails.clear();
    void this.locationDetails.reload();
  }

  closeLocations() {
    this.showSurroundingLocation = false;
  }

  toggleLocations(group: LocationGroup) {
    // Puts a new array in place of the old one with a single group exchanged. Without a result it
    // stays undefined.
    this.locationDetails.result = this.locationDetails.result?.map((one) =>
      one === group ? withMorePlaces(one) : one,
    );
  }

  private async loadLocations() {
    // A current position has to be known before openLocations is called: without one, building the
    // request throws.
    const city = this.currentPosition!;
    const { Result } = await answerOf((signal) =>
      CityDestInfo.getLocationGetByDistrictID(
        { LocationTypeID: null, LabelIDs: null, DistrictCode: [city.cityCode], IsHotspot: false },
        signal,
      ),
    );
    return locationGroups(Result.LocationDetails ?? [], city);
  }

  private hotList(name: `${TypesEmum.DOMESTIC | TypesEmum.INTERNATIONAL}`) {
    const { type } = this;
    const ask = () => placesOf(hotLists[type][name], name === 'Domestic');
    // The keys read like flightDomestic or hotelInternational, so the lists of both types and both
    // areas do not overwrite each other in cityStorage.
    const options = { key: type + name, lifetimeMs: DAY_MS, store: cityStorage };
    return new Loading<CityPlace[]>(() => cachedCall(ask, options));
  }
}

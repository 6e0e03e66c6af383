/** The destination data service: lists of hot places, and suggestions while somebody types. */
import { cities, pinyin, type City } from './data/cities';
import { findAirports, findCities } from './data/findCities';
import { airportName } from './flights/airports';
import { refuse } from './refusal';
import { demoSettings } from './settings';
import { railCode } from './trains/stations';

const HOT = 24;
const SUGGESTIONS = 20;

const schemes = demoSettings().destinationSchemes;
type Scheme = keyof typeof schemes;

/**
 * Takes the first 24 in the order of the city table, so that order decides what counts as hot. A
 * city with an empty code is dropped before the cut and uses up no place.
 */
const hot = (isInternal: boolean, code: (city: City) => string, name: 'Name' | 'EName' = 'Name') =>
  cities
    .filter((city) => city.IsInternal === isInternal && code(city))
    .slice(0, HOT)
    .map((city) => ({ value: code(city), text: city[name] }));

const flights = ({ IATACode }: City) => IATACode;
const hotels = ({ Code }: City) => Code;

/**
 * Functions rather than finished lists, so a list is built only when its scheme is asked for.
 */
const lists: Partial<Record<Scheme, () => { value: string; text: string }[]>> = {
  schemeFlightDomestic: () => hot(true, flights),
  schemeFlightDomesticEn: () => hot(true, flights, 'EName'),
  schemeFlightIntl: () => hot(false, flights),
  schemeFlightIntlEn: () => hot(false, flights, 'EName'),
  schemeHotelDomestic: () => hot(true, hotels),
  schemeHotelIntl: () => hot(false, hotels),
  schemeTrainStations: () => hot(true, railCode),
  schemeTrainIntl: () => hot(false, railCode),
};

/**
 * Goes back from the id in a request to the scheme's name, then to its entry in the table. An
 * unknown id finds no name and is refused; so is a known one that this table lacks, such as the
 * scheme of flight suggestions among the hot lists.
 */
const withScheme = <Found>(table: Partial<Record<Scheme, Found>>, id: string) =>
  table[(Object.keys(schemes) as Scheme[]).find((name) => schemes[name] === id)!] ??
  refuse('没有这个数据源');

export const hotPlaces = (scheme: string) => [{ value: withScheme(lists, scheme)() }];

/**
 * A row without an airport stands for the whole city. Its three airport fields are then left out
 * altogether, not sent empty, and isAirport is false.
 */
const flightSuggestions = (typed: string) =>
  findAirports(typed)
    .slice(0, SUGGESTIONS)
    .map(({ city, airport }) => ({
      cCity: city.IATACode,
      nCity: city.Name,
      neCity: city.EName,
      isDomestic: city.IsInternal,
      cCountry: city.CountryCode,
      nCountry: city.CountryName,
      isAirport: Boolean(airport),
      ...(airport && {
        cAirport: airport.code,
        nAirport: airportName(airport.code),
        neAirport: airport.latin,
      }),
    }));

const place = (city: City) => ({ n: city.Name, cne: city.CountryCode, cn: city.CountryName });

const suggestions: Partial<Record<Scheme, (typed: string) => object[]>> = {
  schemeFlightSuggest: flightSuggestions,
  schemeHotelSuggest: (typed) =>
    findCities(typed)
      .slice(0, SUGGESTIONS)
      .map((city) => ({ c: hotels(city), ne: city.EName, ...place(city) })),
  // Foreign cities go before the cut to 20; the other way round they would use up places and
  // shorten the list.
  schemeTrainStations: (typed) =>
    findCities(typed)
      .filter(({ IsInternal }) => IsInternal)
      .slice(0, SUGGESTIONS)
      .map((city) => ({ c: railCode(city), py: pinyin(city), ...place(city) })),
};

/**
 * The lookup comes first and yields a function, so an unknown scheme is refused before any search
 * runs.
 */
export const suggest = (scheme: string, typed: string) => withScheme(suggestions, scheme)(typed);

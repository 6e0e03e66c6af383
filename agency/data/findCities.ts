import { airportName } from '../flights/airports';
import { airportsOfCity, cities, countryNames, pinyin, type City } from './cities';
import { otherNames } from './otherNames';
import { spellings } from './search';

/** As people type it, without accents: "Zürich" becomes "zurich". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
const inOneWord = (text: string) => text.replace(/[\s'’-]/g, '');

/** Each name also in one word: people write "Danang" and "Da Nang". */
const searched = (names: string[]) => [
  ...new Set(
    names
      .filter(Boolean)
      .map(plain)
      .flatMap((name) => [name, inOneWord(name)]),
  ),
];

/** With and without its city, and as short as people write it: "上海虹桥机场", "tokyo narita". */
function namesOfAirport(city: City, { code, latin }: { code: string; latin: string }) {
  const full = airportName(code);
  const own = full.replace(city.Name, '');
  const local = [full, own].flatMap((name) => [name, name.replace('国际', '')]);
  return searched([code, ...local, latin, `${city.EName} ${latin}`]);
}

/** Everything that people call a city, or one of its airports. */
const makeIndex = () =>
  cities.map((city) => ({
    city,
    names: searched([city.Name, city.EName, city.IATACode, pinyin(city)]),
    otherNames: searched(otherNames(city)),
    country: searched(countryNames(city)),
    airports: airportsOfCity(city).map((airport) => ({
      airport,
      names: namesOfAirport(city, airport),
    })),
  }));
type Entry = ReturnType<typeof makeIndex>[number];

let index: Entry[] | undefined;
/** Made when somebody first looks for a city: it takes a while. */
const entries = () => (index ??= makeIndex());

/** Texts to look for; what is copied from a list has its code in brackets. */
function wantedTexts(typed: string) {
  const wanted = plain(typed)
    .replace(/[()（）]/g, ' ')
    .trim();
  return [...new Set(spellings(wanted).flatMap((one) => [one, inOneWord(one)]))].filter(Boolean);
}

const isChinese = /\p{Script=Han}/u;

/** 0 for the very name, 1 for its beginning, 2 for a part of it: a word, or Chinese characters. */
function closeness(name: string, wanted: string) {
  if (name === wanted) return 0;
  if (name.startsWith(wanted)) return 1;
  const inside = name.indexOf(wanted);
  return inside > 0 && (name[inside - 1] === ' ' || isChinese.test(wanted)) ? 2 : Infinity;
}

/** How well the best of the names fits; Infinity when none does. */
function fit(names: string[], wanted: string[]) {
  let best = Infinity;
  for (const name of names) for (const one of wanted) best = Math.min(best, closeness(name, one));
  return best;
}

/** Whoever types a country gets its cities, behind those that are called so. */
const fitOfCity = ({ names, otherNames, country }: Entry, wanted: string[]) =>
  Math.min(fit(names, wanted), 0.5 + fit(otherNames, wanted), 3 + fit(country, wanted));

/** The best fitting ones first, then the best known. */
const best = <Found extends { distance: number }>(found: Found[]) =>
  found.filter(({ distance }) => distance < Infinity).sort((a, b) => a.distance - b.distance);

/** Cities by Chinese, Pinyin, English or code. */
export function findCities(typed: string) {
  const wanted = wantedTexts(typed);
  const found = entries().map((entry) => ({
    city: entry.city,
    distance: fitOfCity(entry, wanted),
  }));
  return best(found).map(({ city }) => city);
}

/** The same for flights: a city with several airports stands there as a whole, then each of them. */
export function findAirports(typed: string) {
  const wanted = wantedTexts(typed);
  const found = entries().map((entry) => {
    const { city } = entry;
    const whole = fitOfCity(entry, wanted);
    const airports = entry.airports.map(({ airport, names }) => ({
      city,
      airport,
      distance: 0.5 + Math.min(whole, fit(names, wanted)),
    }));
    const isSeveral = airports.length > 1;
    const rows = best([
      ...(isSeveral ? [{ city, airport: undefined, distance: whole }] : []),
      ...airports,
    ]);
    return { rows, distance: rows[0]?.distance ?? Infinity };
  });
  return best(found).flatMap(({ rows }) => rows);
}

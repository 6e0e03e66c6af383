import { cities, distance, type City } from '../data/cities';
import { locationsOf } from '../data/locations';
import { chance } from '../flights/chance';
import { remembering } from '../flights/remembering';
import { refuse } from '../refusal';
import { looksIn, picturesOf } from './gallery';
import { houseAt, houseCount, isBranch, isLarge, streetOf } from './houses';

/** Demo orders and links know these by their short numbers. */
const OLD_HOUSES = 5;

const ranks = new Map(cities.map((city, rank) => [city, rank]));

const idOf = (rank: number, index: number) =>
  String(index < OLD_HOUSES ? 10_000 + rank * 10 + index : 10_000_000 + rank * MOST + index);

const [WIFI, PARKING, RESTAURANT] = [1, 2, 3];

const facilities = (Star: number, index: number) =>
  [WIFI, ...(Star > 3 ? [RESTAURANT] : []), ...(index % 3 ? [PARKING] : [])].map((FacilityID) => ({
    FacilityID,
  }));

type Place = ReturnType<typeof locationsOf>[number];

const rounded = (degrees: number) => Math.round(degrees * 10_000) / 10_000;

/** The old ones stand around the centre, the others near the places that people look for. */
function positionOf(city: City, index: number, places: Place[]) {
  if (index < OLD_HOUSES)
    return {
      Latitude: city.Latitude + (index - 2) / 100,
      Longitude: city.Longitude + ((index * 3) % 5) / 100,
    };
  const airports = places.filter(({ Name }) => Name.endsWith('机场'));
  const others = places.filter((place) => !airports.includes(place));
  const near = (index % 8 === 7 && airports[0]) || others[index % others.length]!;
  const away = (part: string) => (chance(city.Code + index + part, 200) - 100) / 10_000;
  return {
    Latitude: rounded(near.Latitude + away('north')),
    Longitude: rounded(near.Longitude + away('east')),
  };
}

/** Small towns are cheaper, and no two houses of a chain cost quite the same. */
function priceOf(city: City, index: number, price: number) {
  const share = isLarge(ranks.get(city)!) ? 1 : 0.8;
  const own = index < OLD_HOUSES ? 1 : (88 + chance(`${index}${city.Code}`, 25)) / 100;
  return Math.round(price * share * own);
}

function makeHotel(city: City, index: number, places: Place[]) {
  const rank = ranks.get(city)!;
  const { price, looks: usual, brand, ...names } = houseAt(city, index);
  const position = positionOf(city, index, places);
  const away = places.map((place) => distance(position, place));
  const district = places[away.indexOf(Math.min(...away))]!;
  const looks = looksIn(city, usual, index);
  const [street] = streetOf(city, index);
  return {
    HotelID: idOf(rank, index),
    HotelCode: `${city.Code}${index + 1}`,
    ...names,
    Price: priceOf(city, index, price),
    Address: `${city.Name}${street} ${1 + chance(`${city.Code}${index}`, 288)} 号`,
    Tel: `400-000-${1000 + index}`,
    Fax: `400-000-${2000 + index}`,
    DistrictCode: city.Code,
    DistrictName: city.Name,
    ...position,
    FacilityList: facilities(names.Star, index),
    /** What only the agency knows of it. */
    house: { city, rank, index, looks, brand, district },
  };
}

type Made = ReturnType<typeof makeHotel>;
export type Hotel = Made & { LogoFilename: string | null; ImageList: string[] };

const known = remembering<Hotel[]>();

/** The hotels of a city, the best known ones first; more than it has, for measuring. */
export const hotelsOf = (city: City, count = houseCount(city, ranks.get(city)!)): Hotel[] =>
  known(`${city.Code} ${count}`, () => {
    const places = locationsOf(city);
    const hotels = Array.from({ length: count }, (_, index) => makeHotel(city, index, places));
    return hotels.map((hotel, index) => {
      const { looks } = hotel.house;
      const before = hotels.slice(0, index).filter(({ house }) => house.looks === looks).length;
      const ImageList = picturesOf(looks, index, before);
      return { ...hotel, LogoFilename: ImageList[0] ?? null, ImageList };
    });
  });

/** What servers tell of a hotel. */
export const hotelRecord = ({ house: _house, ...hotel }: Hotel) => hotel;

/** Also one that a city has only for measuring. */
const MOST = 1000;

export function findHotel(HotelID: string) {
  const number = Number(HotelID);
  const [start, step] = number < 10_000_000 ? [10_000, 10] : [10_000_000, MOST];
  const city = cities[Math.floor((number - start) / step)];
  const index = (number - start) % step;
  const hotel = city && (hotelsOf(city)[index] ?? hotelsOf(city, MOST)[index]);
  return hotel ?? refuse('没有找到这家酒店');
}

interface Named {
  city: City;
  index: number;
  names: string;
}
let names: Named[] | undefined;

/** Written down when somebody first looks for one, as there are forty thousand. */
function allNames() {
  const all = cities.flatMap((city, rank) =>
    Array.from({ length: houseCount(city, rank) }, (_, index) => {
      const { HotelName, HotelEName } = houseAt(city, index);
      return { city, index, names: `${HotelName} ${HotelEName}` };
    }),
  );
  return [
    ...all.filter(({ index }) => !isBranch(index)),
    ...all.filter(({ index }) => isBranch(index)),
  ];
}

/** Where hotels with fitting names stand in the cities' lists: branches come last. */
export const findHotels = (fits: (names: string) => boolean) =>
  (names ??= allNames()).filter((one) => fits(one.names));

export const hotelAt = ({ city, index }: Pick<Named, 'city' | 'index'>) =>
  hotelRecord(hotelsOf(city)[index]!);

import { cities, type City } from '../data/cities';

/** A name, its form in Latin letters, stars, the price of a night, and where it stands in each city. */
const houses: [string, string, number, number, string][] = [
  ['云庭大酒店', 'Yunting Grand Hotel', 5, 980, '人民路 88 号'],
  ['锦溪国际酒店', 'Jinxi International Hotel', 5, 760, '滨江大道 1 号'],
  ['悦行商务酒店', 'Yuexing Business Hotel', 4, 460, '会展路 16 号'],
  ['青禾精选酒店', 'Qinghe Select Hotel', 3, 320, '中山路 205 号'],
  ['途安快捷酒店', "Tu'an Express Inn", 2, 199, '站前路 7 号'],
];

const numbers = new Map(cities.map((city, number) => [city, number]));

function hotel(city: City, index: number) {
  const [name, latin, Star, Price, street] = houses[index]!;
  return {
    HotelID: String(10000 + numbers.get(city)! * 10 + index),
    HotelCode: `${city.Code}${index + 1}`,
    HotelName: city.Name + name,
    HotelEName: `${city.EName} ${latin}`,
    Star,
    Price,
    Address: city.Name + street,
    Tel: `400-000-${1000 + index}`,
    DistrictCode: city.Code,
    DistrictName: city.Name,
    // Around the centre, up to two kilometres away.
    Latitude: city.Latitude + (index - 2) / 100,
    Longitude: city.Longitude + ((index * 3) % 5) / 100,
  };
}

export const hotelsOf = (city: City) => houses.map((_, index) => hotel(city, index));

/** Hotels with fitting names; no others are made, as there are twenty thousand. */
export const findHotels = (fits: (names: string) => boolean) =>
  cities.flatMap((city) =>
    houses.flatMap(([name, latin], index) =>
      fits(`${city.Name}${name} ${city.EName} ${latin}`) ? hotel(city, index) : [],
    ),
  );

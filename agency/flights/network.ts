import { distance, findCity, type City } from '../data/cities';
import { remembering } from './remembering';

/** Between the largest cities at home somebody leaves in every hour of the day and of the night. */
const largest = new Set('BJS SHA CAN SZX CTU'.split(' '));
const large = new Set(
  'HGH CKG SIA KMG NKG WUH CSX XMN TAO CGO HAK SYX TSN DLC SHE HRB URC TNA FOC KWE NNG LHW'.split(
    ' ',
  ),
);
/** Each country's airlines fly from here to the whole world; small places reach it through them. */
const abroad = new Set(
  (
    'HKG MFM TPE TYO OSA SEL SIN BKK KUL MNL JKT SGN DEL DXB DOH RUH IST LON PAR FRA AMS ROM MAD ZRH ' +
    'VIE CPH HEL MOW NYC CHI LAX SFO YVR YTO MEX PTY BOG SAO BUE SCL SYD MEL AKL NAN PPT JNB CAI ADD ' +
    'NBO CAS'
  ).split(' '),
);

export const hubs = [...largest, ...large, ...abroad].map((code) => findCity(code)!);
const hubSet = new Set(hubs);
export const isLarge = (city: City) => hubSet.has(city);

/** Between some of the largest cities at home. */
export const isTrunkRoute = (...cities: City[]) =>
  cities.every(({ IATACode }) => largest.has(IATACode));

/** Where airlines are at home: a country, or 香港, 澳门 and 台湾. */
export const homeOf = ({ CountryCode, IsInternal, ProviceName }: City) =>
  CountryCode === 'CN' && !IsInternal ? ProviceName : CountryCode;

/** Nobody flies where a train is faster. */
const SHORTEST = 250;

/** Kilometres that the flights of a city reach. */
const reach = ({ IATACode }: City) => (large.has(IATACode) ? 4500 : 13_000);

function isFlown(from: City, to: City) {
  const kilometres = distance(from, to);
  return kilometres >= SHORTEST && kilometres <= Math.min(reach(from), reach(to));
}

const length = (way: readonly City[]) =>
  way.slice(1).reduce((sum, city, index) => sum + distance(way[index]!, city), 0);

const shortest = (ways: (City[] | undefined)[]) => {
  const known = ways.filter((way) => way !== undefined);
  const lengths = known.map(length);
  return known[lengths.indexOf(Math.min(...lengths))];
};

/** The shortest way from one large airport to another with so many changes. */
function wayWith(changes: number, from: City, to: City): City[] | undefined {
  if (!changes) return isFlown(from, to) ? [from, to] : undefined;
  const next = hubs.filter((city) => isFlown(from, city));
  const ways = next.map((city) => wayWith(changes - 1, city, to));
  return shortest(ways.map((way) => way && [from, ...way]));
}

/** The next large airport that one flies to from a small one, in the same country if it has any. */
function hubOf(city: City) {
  if (isLarge(city)) return city;
  const far = hubs.filter((hub) => distance(city, hub) >= SHORTEST);
  const own = far.filter((hub) => homeOf(hub) === homeOf(city));
  return shortest((own.length ? own : far).map((hub) => [city, hub]))![1]!;
}

/** How one gets from a city to another: through which others, both ends included. */
function usualWay(from: City, to: City): City[] {
  const [start, end] = [hubOf(from), hubOf(to)];
  const isNear = end !== to && distance(start, end) < SHORTEST;
  const between = isNear
    ? [start]
    : (wayWith(0, start, end) ?? wayWith(1, start, end) ?? wayWith(2, start, end)!);
  return [...(start === from ? [] : [from]), ...between, ...(end === to ? [] : [to])];
}

/** Cheaper, and longer: two ways with a change that hardly leads astray, and one with two. */
function detours(from: City, to: City) {
  const around = hubs
    .filter((city) => isFlown(from, city) && isFlown(city, to))
    .map((city) => [from, city, to])
    .sort((a, b) => length(a) - length(b));
  const homes = [from, to].map(homeOf);
  const own = around.filter(([, city]) => homeOf(city!) === homes[0]).slice(0, 8);
  const isAbroad = homes[0] !== homes[1];
  const third = around.find(([, city]) => isAbroad && !homes.includes(homeOf(city!)));
  const [first, second] = own;
  const withTwo = own.map(([, city]) =>
    isFlown(first![1]!, city!) ? [from, first![1]!, city!, to] : undefined,
  );
  return [first, third ?? second, shortest(withTwo)].filter((way) => way !== undefined);
}

const ways = remembering<City[][]>();

/** All ways that are sold, the usual one first. */
export const waysBetween = (from: City, to: City) =>
  ways(from.IATACode + to.IATACode, () => {
    const usual = usualWay(from, to);
    const hasChoice = usual.length === 2 && isLarge(from) && isLarge(to);
    return hasChoice ? [usual, ...detours(from, to)] : [usual];
  });

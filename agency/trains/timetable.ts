import { cities, distance, type City } from '../data/cities';
import { chance } from '../flights/chance';
import { isLarge, isTrunkRoute } from '../flights/network';
import { remembering } from '../flights/remembering';
import { demoTrains } from './demoTrains';
import { fareFor, isFast, kinds, type Kind } from './kinds';
import { stationsOf } from './stations';

/**
 * What is wrong with a train: its cheapest seats are gone, or all; two of them are left; the last one goes
 * while somebody books it; it does not run at all.
 */
export type Fate = 'cheapestGone' | 'full' | 'twoLeft' | 'lastGoes' | 'cancelled';

/** A train on its way between two cities. */
export interface Train {
  /** Its number: G1005. */
  code: string;
  /** Stations. */
  from: string;
  to: string;
  /** 09:10 */
  start: string;
  minutes: number;
  /** What its cheapest class costs. */
  fare: number;
  /** So many minutes later on Saturdays and Sundays. */
  laterAtWeekends?: number;
  isOnlyAtWeekends?: boolean;
  fate?: Fate;
}

/** Between large cities, by their places among the fastest trains of the day: one of each. */
const fates = new Map<number, Fate>([
  [2, 'cheapestGone'],
  [4, 'twoLeft'],
  [6, 'lastGoes'],
  [8, 'cancelled'],
  [9, 'full'],
]);

/** Tracks are longer than the way through the air. */
const railDistance = (from: City, to: City) => 8 + distance(from, to) * 1.2;

const known = new Set(cities.slice(0, 200));

/** 3 between the largest cities, 0 where one end is hardly known. */
function importance(from: City, to: City) {
  if (isTrunkRoute(from, to)) return 3;
  if (isLarge(from) && isLarge(to)) return 2;
  return known.has(from) && known.has(to) ? 1 : 0;
}

const NEAR = 220;

type Frequency = Partial<Record<Kind, [number, number, number, number]>>;

/** How many leave on a day, by the importance of the two cities. */
const near: Frequency = {
  C: [1, 4, 12, 24],
  G: [0, 2, 6, 12],
  D: [1, 2, 3, 6],
  K: [2, 2, 3, 5],
  S: [0, 1, 1, 1],
  '': [1, 1, 0, 0],
};
const far: Frequency = {
  G: [0, 4, 12, 22],
  D: [1, 2, 3, 5],
  Z: [1, 1, 2, 3],
  T: [0, 1, 1, 2],
  K: [2, 2, 3, 5],
  Y: [0, 1, 1, 1],
  L: [0, 1, 1, 1],
};

const clock = (minutes: number) =>
  [Math.floor(minutes / 60) % 24, minutes % 60]
    .map((one) => String(one).padStart(2, '0'))
    .join(':');

const NIGHT_TRAINS = ['Z', 'T'];
const LATEST_ARRIVAL = 23 * 60;

/** The first and the last start of a day. Fast trains arrive on the same one. */
function hours(kind: Kind, minutes: number): [first: number, last: number] {
  if (isFast(kind)) return [6 * 60, Math.min(22 * 60 + 30, LATEST_ARRIVAL - minutes)];
  return NIGHT_TRAINS.includes(kind) ? [17 * 60, 23 * 60] : [20, 23 * 60 + 20];
}

/** To these islands of the network sleepers alone lead, by ferry or over the mountains. */
const REMOTE = ['海南', '西藏'];
const isReached = (from: City, to: City) =>
  from.ProviceName === to.ProviceName ||
  ![from, to].some(({ ProviceName }) => REMOTE.includes(ProviceName));

/** Some trains are a little cheaper, or dearer. */
const usually = [1, 1, 0.94, 1.06];

/** What all trains of one kind between two cities have in common. */
function lineOf(kind: Kind, from: City, to: City) {
  const [name, back] = [from.Code + to.Code, to.Code + from.Code];
  const isBack = back < name;
  const kilometres = railDistance(from, to);
  return {
    kind,
    kilometres,
    name: kind + name,
    // There they have odd numbers, back even ones.
    firstNumber: 1 + 60 * chance(kind + (isBack ? back : name), 160) + Number(isBack),
    minutes: Math.round((kilometres / kinds[kind].speed) * 60),
    stations: [stationsOf(from, isFast(kind)), stationsOf(to, isFast(kind))] as const,
    hasTrouble: importance(from, to) > 1 && kind === (kilometres < NEAR ? 'C' : 'G'),
  };
}

function trainAt(line: ReturnType<typeof lineOf>, start: number, index: number): Train {
  const { kind, minutes, stations } = line;
  const seed = line.name + index;
  const number = line.firstNumber + 2 * index;
  return {
    code: kind + (kind ? number : 6000 + (number % 2000)),
    from: stations[0][index % stations[0].length]!,
    to: stations[1][(index >> 1) % stations[1].length]!,
    start: clock(start),
    minutes: minutes + chance(`stops${seed}`, 3 + Math.round(minutes / 12)),
    fare: fareFor(kind, line.kilometres * usually[chance(`fare${seed}`, usually.length)]!),
    laterAtWeekends: index % 4 === 1 ? 25 : undefined,
    isOnlyAtWeekends: kind === 'L',
    fate: line.hasTrouble ? fates.get(index) : undefined,
  };
}

/** So many trains of one kind, spread over the hours in which it leaves. */
function trainsOf(kind: Kind, count: number, from: City, to: City): Train[] {
  const line = lineOf(kind, from, to);
  const [first, last] = hours(kind, line.minutes);
  if (isFast(kind) && (last < first || !isReached(from, to))) return [];
  const step = (last - first) / Math.max(1, count);
  return Array.from({ length: count }, (_, index) => {
    const wait = chance(line.name + index, Math.max(1, step));
    return trainAt(line, Math.round(first + step * index + wait), index);
  });
}

const routes = remembering<Train[]>();

/** All trains from a city to another, the same on every day; more than usual for measuring. */
export const trainsBetween = (from: City, to: City, count?: number) =>
  routes([from.Code, to.Code, count].join(), () => {
    const frequency = Object.entries(railDistance(from, to) < NEAR ? near : far).map(
      ([kind, counts]) => [kind as Kind, counts[importance(from, to)]!] as const,
    );
    const usual = frequency.reduce((sum, [, its]) => sum + its, 0);
    const all = frequency.flatMap(([kind, its]) =>
      trainsOf(kind, count ? Math.ceil((its * count) / usual) : its, from, to),
    );
    return [...demoTrains.filter((one) => one.cities === `${from.Name}-${to.Name}`), ...all];
  });

import { findCity } from '../data/cities';
import { day } from '../dates';
import { datedFlight } from './datedFlight';
import { bookedFlight } from './demoFlights';
import { flightsBetween } from './schedule';

const HOUR = 3_600_000;

/** The first flights of a day that lead from one city to another through a third, as one way. */
export function connection(cities: [from: string, through: string, to: string], days: number) {
  const [from, through, to] = cities.map((code) => findCity(code)!);
  const on = (one: Parameters<typeof datedFlight>[0]) => datedFlight(one, day(days));
  const first = flightsBetween(from!, through!).find(({ start }) => start > '08:00')!;
  const landing = on(first).landsAt;
  const second = flightsBetween(through!, to!).find((one) => on(one).leavesAt > landing + HOUR)!;
  return [first, second].map((one) => bookedFlight(one, days, 1));
}

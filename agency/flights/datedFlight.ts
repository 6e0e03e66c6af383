import { momentAt, timeAt } from './localTimes';

/**
 * What becomes of a flight between the list and the order: it has no cheapest seats any more, or none at
 * all; a later answer has its journey cheaper; the price check finds it full or dearer, or has no price for it.
 */
export type Fate = 'cheapestGone' | 'full' | 'cheaperSoon' | 'fullSoon' | 'dearer' | 'unpriced';

/** A flight of the timetable, the same on every day that it flies. */
export interface ScheduledFlight {
  airline: string;
  number: string;
  /** Airports. */
  from: string;
  to: string;
  /** By the clock of the airport: 08:00. */
  start: string;
  minutes: number;
  equipment: string;
  /** Landings on the way. */
  stops: number;
  /** What a full economy seat costs. */
  fullFare: number;
  /** Left out: every day. Else on these days of the week, 0 for Sunday. */
  weekdays?: string;
  /** The airline that flies it, where another one sells it too. */
  operator?: string;
  fate?: Fate;
}

/** A flight of the timetable on one day, in the times of its two airports. */
export interface DatedFlight extends ScheduledFlight {
  departure: string;
  arrival: string;
  leavesAt: number;
  landsAt: number;
}

/** Two aisles: with all cabins, and with more to do on board. */
export const isWide = ({ equipment }: ScheduledFlight) => /^(3[35]|7[78])/.test(equipment);

export const isOn = ({ weekdays }: ScheduledFlight, day: string) =>
  !weekdays || weekdays.includes(String(new Date(day).getUTCDay()));

export function datedFlight(flight: ScheduledFlight, day: string): DatedFlight {
  const departure = `${day}T${flight.start}:00`;
  const leavesAt = momentAt(flight.from, departure);
  const landsAt = leavesAt + flight.minutes * 60_000;
  return { ...flight, departure, arrival: timeAt(flight.to, landsAt), leavesAt, landsAt };
}

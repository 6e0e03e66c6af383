import { momentAt, timeAt } from './localTimes';
import type { ScheduledFlight } from './schedule';

/** A flight of the timetable on one day, in the times of its two airports. */
export interface DatedFlight extends ScheduledFlight {
  departure: string;
  arrival: string;
  leavesAt: number;
  landsAt: number;
}

export const isOn = ({ weekdays }: ScheduledFlight, day: string) =>
  !weekdays || weekdays.includes(String(new Date(day).getUTCDay()));

export function datedFlight(flight: ScheduledFlight, day: string): DatedFlight {
  const departure = `${day}T${flight.start}:00`;
  const leavesAt = momentAt(flight.from, departure);
  const landsAt = leavesAt + flight.minutes * 60_000;
  return { ...flight, departure, arrival: timeAt(flight.to, landsAt), leavesAt, landsAt };
}

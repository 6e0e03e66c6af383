import { zoneOfAirport } from '../data/cities';
import { hasZone, isoTime } from '../dates';

const clocks = new Map<string, Intl.DateTimeFormat>();

/** In Sweden people write times nearly as servers do. To make such a clock takes longer than to read it. */
function clockOf(airport: string) {
  const timeZone = zoneOfAirport(airport);
  const clock =
    clocks.get(timeZone) ??
    new Intl.DateTimeFormat('sv', { timeZone, dateStyle: 'short', timeStyle: 'medium' });
  clocks.set(timeZone, clock);
  return clock;
}

/** What the clock at an airport shows at a moment: 2027-01-05T10:00:00. */
export const timeAt = (airport: string, moment: number) =>
  clockOf(airport).format(moment).replace(' ', 'T');

/** The moment at which the clock at an airport shows a time; one that names its zone has its own. */
export function momentAt(airport: string, time: string) {
  if (hasZone(time)) return Date.parse(time);
  const inGreenwich = Date.parse(`${isoTime(time)}Z`);
  const ahead = (moment: number) => Date.parse(`${timeAt(airport, moment)}Z`) - moment;
  // The first guess may lie on the other side of a night when clocks change.
  return inGreenwich - ahead(inGreenwich - ahead(inGreenwich));
}

/** 2h35m for 155 minutes. */
export const spanText = (minutes: number) => `${Math.floor(minutes / 60)}h${minutes % 60}m`;

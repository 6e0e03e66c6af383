/*
 * Checks that airport clock times turn into moments and back without loss, across zones, the date
 * line and nights when clocks change.
 */
import { momentAt, timeAt } from './localTimes';

/** Each with what the clocks at both ends show, and the minutes between. */
it.each([
  ['to the next zone', 'CAN', '2027-01-05T09:10:00', 'NRT', '2027-01-05T14:30:00', 260],
  ['within China', 'PEK', '2027-01-05T19:30:00', 'URC', '2027-01-05T23:40:00', 250],
  ['back over the date line', 'PVG', '2027-01-05T13:00:00', 'LAX', '2027-01-05T08:30:00', 690],
  ['forward over the date line', 'LAX', '2027-01-05T23:00:00', 'PVG', '2027-01-07T05:00:00', 840],
  ['while clocks go forward', 'JFK', '2027-03-14T00:30:00', 'LAX', '2027-03-14T04:30:00', 360],
  ['while clocks go back', 'MEL', '2027-04-04T01:30:00', 'SYD', '2027-04-04T03:30:00', 180],
])('a flight %s', (_way, from, departure, to, arrival, minutes) => {
  // From New York 00:30 is 05:30 UTC, and 04:30 in Los Angeles, already on summer time, is 11:30
  // UTC: 360 minutes.
  expect(momentAt(to, arrival) - momentAt(from, departure)).toBe(minutes * 60_000);
  expect(timeAt(to, momentAt(from, departure) + minutes * 60_000)).toBe(arrival);
});

// By Tokyo's clock the second would be 01:00 UTC too; 02:00 shows that a written offset outweighs
// the airport.
it.each([
  ['a city, by its first airport', 'TYO', '2027-01-05T10:00:00', '2027-01-05T01:00:00Z'],
  ['a time that names its zone', 'NRT', '2027-01-05T10:00:00+08:00', '2027-01-05T02:00:00Z'],
])('the moment of %s', (_what, place, time, moment) => {
  expect(momentAt(place, time)).toBe(Date.parse(moment));
});

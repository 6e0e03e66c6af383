/*
 * Checks how flight times and routes are written, with one row per case. The same two clock times
 * must give a duration in category 8 and an empty text in category 9.
 */
import { flightTime, routeOf } from './FlightBlock';

/**
 * 155 minutes apart.
 */
const [TakeOffDate, ArrivalDate] = ['2027-01-05T14:30:00', '2027-01-05T17:05:00'];

test.each([
  ['as the order tells it', { ElapsedTime: '02:35' }, 9, '02h35m'],
  ['by the clock at home', { TakeOffDate, ArrivalDate }, 8, '2h35m'],
  ['unknown abroad, where clocks differ', { TakeOffDate, ArrivalDate }, 9, ''],
])('the time of a flight is %s', (_, flight, category, expected) => {
  expect(flightTime(flight, category)).toBe(expected);
});

test.each([
  ['广州-北京-哈尔滨', '广州-哈尔滨'],
  ['广州-东京-广州', '广州-东京-广州'],
  ['广州', '广州'],
  [undefined, ''],
])('the route %s reads %s', (places, expected) => {
  expect(routeOf(places)).toBe(expected);
});

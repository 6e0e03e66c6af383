/*
 * Pins down the limits of time and price at which another fare is offered, a departure counts as
 * soon, or a flight can be caught. at gives departure and arrival the same minute, so it can stand
 * for the earlier flight as well as the next.
 */
import type { AirSummary, Berth } from '@/booking/common/flights';
import { everyFare, getTimeLowTicket, leavesBeforeLanding, leavesSoon, withFare } from './fares';

const at = (clock: string, ...prices: number[]) =>
  ({
    DepartureDate: `2027-03-01 ${clock}:00`,
    ArrivalDate: `2027-03-01 ${clock}:00`,
    BerthList: prices.map((Price) => ({ Price, Tax: 50 })),
  }) as AirSummary;
const chosen = (clock: string, Price: number) => withFare(at(clock), { Price, Tax: 50 } as Berth);

test('the cheapest of all fares within the hour before and after, both ends included', () => {
  const flights = [
    at('08:59', 300),
    at('09:00', 500, 700),
    at('10:00', 600, 800),
    at('11:00', 500),
    at('11:01', 400),
  ];
  const offered = (price: number) =>
    getTimeLowTicket(everyFare(flights), chosen('10:00', price), 60).map((one) => [
      one.DepartureDate.slice(11, 16),
      one.selectedCabin?.Price,
    ]);
  // Both fares of 500 are kept as equally low; 300 and 400 are cheaper but 61 minutes away.
  expect(offered(800)).toEqual([
    ['09:00', 500],
    ['11:00', 500],
  ]);
  // An offer must be cheaper, not equal, so 500 finds nothing within the hour.
  expect(offered(500)).toEqual([]);
});

// Exactly 60 minutes is not soon, one second less is, and so is a flight that has already left.
test.each([
  ['2027-03-01T09:00:00', false],
  ['2027-03-01T09:00:01', true],
  ['2027-03-01T10:30:00', true],
])('at %s in China a flight at ten leaves soon: %s', (now, soon) => {
  expect(leavesSoon(at('10:00'), now)).toBe(soon);
});

test('the next flight can be caught once the one before it has landed', () => {
  const caught = ['09:59', '10:00'].map((time) => !leavesBeforeLanding(at(time), at('10:00')));
  expect(caught).toEqual([false, true]);
  expect(leavesBeforeLanding(at('10:00'))).toBe(false);
});

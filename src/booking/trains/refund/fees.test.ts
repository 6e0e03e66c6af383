/*
 * Pins the refund fees at the limits of their hours, the end of a ticket's time and the wording of
 * the calculation.
 */
import type { TrainTicket } from '@/booking/common/trade/refundChange';
import { feeCalculation, hoursLeft, refundFee } from './fees';

const ticket = (TicketPrice: number, DepartureTime = '2027-03-20T08:30:00') =>
  ({
    ownOrder: {
      EurailP2P: { Segments: [{ Trains: [{ DepartureTime }] }], Expenses: [{ TicketPrice }] },
    },
  }) as TrainTicket;

// Limits belong to the cheaper side: at exactly 48 hours 553 × 0.05 gives 27.65, and a minute
// later 553 × 0.1 gives 55.3.
test.each([
  ['15 days and an hour', '2027-03-05T07:30:00', 0],
  ['14 days and 23 hours', '2027-03-05T09:30:00', 27.65],
  ['two days', '2027-03-18T08:30:00', 27.65],
  ['a minute less', '2027-03-18T08:31:00', 55.3],
  ['23 hours', '2027-03-19T09:30:00', 110.6],
  ['no time at all', '2027-03-20T08:30:00', 110.6],
])('%s before its train leaves a ticket goes back for a fee', (_, now, fee) => {
  expect(refundFee(ticket(553), now)).toBe(fee);
});

test('a train that has left is not one that will leave', () => {
  expect(hoursLeft(ticket(553), '2027-04-20T08:30:00')).toBeUndefined();
});

test('the calculation names each fee with the tickets that are picked', () => {
  // Kinds come from the offered fees, so an unpicked one still shows, as "5x0".
  expect([
    feeCalculation([5, 5, 5], [5, 5]),
    feeCalculation([5, 5], []),
    feeCalculation([5, 5, 20], [5, 20]),
  ]).toEqual(['(5x2)', '(5x0)', '(5x1+20x1)']);
});

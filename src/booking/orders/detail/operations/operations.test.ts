/*
 * Checks what a viewer is offered for an order, which flights still have usable tickets, and when
 * a flight is too close to be changed. The trades are written as the server sends them and pass
 * through `readTrade` and `mergeTrade`, so the cases cover the joining of orders too. Follow-up
 * orders carry the number of the one they follow with a further part, such as P1.1 after P1.
 */
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';
import { tripPassengerInfo, type FlightTrip } from './flightTrips';
import { offeredTo } from './offered';
import { leavesSoon } from './selections';

/** People and the state of each one's ticket: 甲22 holds his, 乙18 has changed it, 丙32 has given it back. */
const passengers = (tickets: string) =>
  tickets.split(' ').map((one) => ({ Name: one[0], CertNr: one[0], StatusID: +one.slice(1) }));

/** A flight order, on the day that its route's first number names. */
const flight = (OrderID: string, Intro: string, tickets: string, rest: object = {}) => ({
  OrderID,
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  Intro,
  Ticket: { Segments: [{ Flights: [{ FlightNumber: Intro, DepartureTime: '2027-03-01T08:00' }] }] },
  Passengers: passengers(tickets),
  ...rest,
});
const change = { BusinessTypeID: 2, StatusID: 18 };
const refund = { BusinessTypeID: 4, StatusID: 20 };

const trade = (Orders: object[], rest: object = {}) =>
  mergeTrade(readTrade({ TradeID: 'T1', BookerID: '1', Orders, ...rest })!);

/**
 * The ticket in state 0 is not a valid one, which keeps change and refund out of these cases.
 * `rest` goes to the trade, not to the order.
 */
const order = (StatusID: number, rest: object = {}) =>
  trade([{ ...flight('P1', '1', '甲0'), StatusID }], rest);
const payable = { IsPayable: true, PaymentMethodID: 1 };
/**
 * The rail order comes first, since the first order decides which product's rules apply.
 */
const rail = (tickets: string, ...more: object[]) =>
  trade([{ ...flight('P1', '1', tickets), OrderType: 3 }, ...more]);
/**
 * The ticket that 甲 got for his old one: it can be given back but not changed again.
 */
const changedRail = { ...flight('P1.1', '2', '甲22', change), OrderType: 3 };
/**
 * Two changes in a row: the first has the state of the failed change among the flights below, the
 * second follows it. Nothing is offered meanwhile, though 甲 still holds a valid ticket.
 */
const secondTry = [48, 17].map((StatusID, place) => ({
  ...flight(`P1.${place + 1}`, '2', '甲0', { ...change, StatusID }),
  OrderType: 3,
  EurailP2P: { Segments: [{ Trains: [{ TrainNumber: 'G2' }] }] },
}));

const booker = { isBooker: true, isApprover: false, hasDecided: false };
const traveller = { ...booker, isBooker: false };
const approver = { ...traveller, isApprover: true };

// State 3 is not among the open ones: the booker can cancel there because he can pay. So the order
// paid by the company offers neither. In the last case 甲 can only give back, but one traveller who
// can change is enough to offer both.
test.each([
  ['an order to pay', order(3, payable), booker, 'pay cancel'],
  [
    'one that the company pays by the month',
    order(3, { IsPayable: true, PaymentMethodID: 5 }),
    booker,
    '',
  ],
  ['one that waits for its approvers', order(2), booker, 'cancel'],
  ['one that the server keeps open no longer', order(2, { IsAllowClose: false }), booker, ''],
  ['somebody else’s order', order(3, payable), traveller, 'pay'],
  ['an order to approve', order(2), approver, 'decide'],
  ['one that he has decided', order(2), { ...approver, hasDecided: true }, ''],
  ['one that was cancelled meanwhile', order(14), approver, ''],
  ['tickets', trade([flight('P1', '1', '甲22 乙32')]), booker, 'change refund'],
  ['somebody else’s tickets', trade([flight('P1', '1', '甲22')]), traveller, ''],
  ['tickets that are given back', trade([flight('P1', '1', '甲32')]), booker, ''],
  ['train tickets', rail('甲22 乙22'), booker, 'change refund'],
  ['a train ticket that was changed', rail('甲18', changedRail), booker, 'refund'],
  ['a train ticket whose change is tried again', rail('甲22', ...secondTry), booker, ''],
  ['one of two', rail('甲18 乙22', changedRail), booker, 'change refund'],
])('offers for %s what can be done with it', (_, shown, viewer, expected) => {
  // The names come in the order of the keys in `offeredTo`, and the expected strings must keep to
  // it.
  const offered = Object.entries(offeredTo(viewer, shown)).filter(([, isOffered]) => isOffered);
  expect(offered.map(([name]) => name).join(' ')).toBe(expected);
});

// In the second case P1 and P2 are one flight and become one row. P2.1 follows for 乙, so that row
// turns old and keeps 甲 alone. In the third, P1 stays new: the later orders are refunds, or
// changes on which nobody holds a usable ticket.
test.each([
  [
    'three legs',
    [flight('P1', '1', '甲22'), flight('P2', '2', '甲22'), flight('P3', '3', '甲22')],
    ['新1:甲', '-', '新2:甲', '新3:甲'],
  ],
  [
    'there and back for two, each with an order of his own; the second has changed his way there',
    [
      flight('P1', '1', '甲22'),
      flight('P2', '1', '乙22'),
      flight('P3', '2', '甲22'),
      flight('P4', '2', '乙22'),
      flight('P2.1', '3', '乙22', change),
    ],
    ['旧1:甲', '新3:乙', '-', '新2:甲乙'],
  ],
  [
    'a change and a refund that failed, one under way, and one that is done',
    [
      flight('P1', '1', '甲22 乙22 丙22 丁22'),
      flight('P1.1', '2', '甲0', { ...change, StatusID: 48 }),
      flight('P1.2', '1', '乙22', { ...refund, StatusID: 49 }),
      flight('P1.3', '1', '丙22', { ...refund, StatusID: 19 }),
      flight('P1.4', '3', '丁22', { ...change, StatusID: 17 }),
      flight('P1.4.1', '3', '丁32', refund),
    ],
    ['新1:甲乙', '-'],
  ],
])('tickets can be changed and given back on %s', (_, orders, expected) => {
  const { outbound, onward } = tripPassengerInfo(trade(orders));
  // The dash parts the way there from the flights that go on from it.
  const shown = [...outbound, undefined, ...onward].map((one) =>
    one
      ? `${one.isNew ? '新' : '旧'}${one.Departure}:${one.Passengers.map(({ Name }) => Name).join('')}`
      : '-',
  );
  expect(shown).toEqual(expected);
});

test('until five minutes before take-off, by the clock in China, tickets are changed here', () => {
  // 08:00:30 in China. Seconds are cut off on both sides, so 08:05:59 is 5 minutes away and too
  // late, while 08:06 is 6 away and in time. An unknown time counts as 0 minutes, thus too late.
  jest.useFakeTimers({ now: Date.UTC(2027, 2, 1, 0, 0, 30) });
  const times = ['T07:00:00', 'T08:05:59', 'T08:06:00', 'T23:00:00'].map(
    (time) => `2027-03-01${time}`,
  );
  const late = [...times, ''].map((Time) => leavesSoon({ Time } as FlightTrip));
  expect(late).toEqual([true, true, false, false, true]);
});

/*
 * Checks which single state stands for a whole order once its follow-ups are merged in. The first
 * order's state counts, and only when that is 11, issued, do payment and refunds have a say.
 */
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';
import { stateOf } from './orderState';

/** Tickets with their states, such as 甲22: on another flight for each number of an order. */
const flight = (OrderID: string, tickets: string, BusinessTypeID = 1, StatusID = 11) => ({
  OrderID,
  OrderType: 8,
  BusinessTypeID,
  StatusID,
  Ticket: { Segments: [{ Flights: [{ FlightNumber: OrderID }] }] },
  Passengers: tickets
    .split(' ')
    .map((one) => ({ Name: one[0], CertNr: one[0], StatusID: +one.slice(1) })),
});
const hotel = { OrderID: 'H1', OrderType: 2, BusinessTypeID: 1, StatusID: 29 };
/**
 * Neither a ticket nor a hotel, so it does not keep a refunded order from counting as such.
 */
const insurance = { ...hotel, OrderID: 'I1', OrderType: 4 };

const refunded = [flight('P1', '甲32 乙32'), flight('P1.1', '甲32 乙32', 4, 20)];

// A hotel in state 29 holds the order at 11; cancelled, it no longer counts. For the second
// attempt the ticket is traced from P1 over the change P1.1 past the failed refund to P1.1.2,
// which took it back. The last case is payable, but state 2 is returned before payment is looked
// at.
test.each([
  ['issued tickets', [flight('P1', '甲22')], {}, 11],
  [
    'a change to pay for',
    [flight('P1', '甲17'), flight('P1.1', '甲0', 2, 3)],
    { IsPayable: true },
    3,
  ],
  ['tickets that were all given back', refunded, {}, 20],
  ['the same with insurance', [...refunded, insurance], {}, 20],
  ['the same with a hotel', [...refunded, hotel], {}, 11],
  ['the same with a hotel that was cancelled', [...refunded, { ...hotel, StatusID: 14 }], {}, 20],
  [
    'a ticket that is still going back',
    [flight('P1', '甲19'), flight('P1.1', '甲19', 4, 19)],
    {},
    11,
  ],
  ['one of two given back', [flight('P1', '甲32 乙22'), flight('P1.1', '甲32', 4, 20)], {}, 11],
  ['a changed ticket', [flight('P1', '甲18'), flight('P1.1', '甲22', 2, 18)], {}, 11],
  [
    'a changed ticket that was given back at the second attempt',
    [
      flight('P1', '甲18'),
      flight('P1.1', '甲32', 2, 18),
      flight('P1.1.1', '甲19', 4, 49),
      flight('P1.1.2', '甲32', 4, 20),
    ],
    {},
    20,
  ],
  ['an order to approve', [flight('P1', '甲0', 1, 2)], { IsPayable: true }, 2],
])('an order with %s stands so', (_, Orders, more, state) => {
  expect(stateOf(mergeTrade(readTrade({ TradeID: 'T1', Orders, ...more })!))).toBe(state);
});

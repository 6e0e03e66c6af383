/*
 * Pins down when two orders count as the same wish, and when an order told by a server counts as
 * the one that was sent. Sent products and names go through `signOf` into signs, which
 * `isSameSign` compares in both directions of the answer. Trades in the server's shape are then
 * held against the sign `flights`, first with the rough `mayBe`, then with the exact `isOrderOf`.
 */
import type { Trade } from '@/net/services/Trade';
import { Product } from '../../codes';
import type { NewProductOrder } from '../salesOrder';
import { isOrderOf, isSameSign, mayBe, signOf } from './orderSign';

const { domesticFlight, hotel, train } = Product;

/**
 * Passing `undefined` keeps a default, so a row can change a later part alone: `ticket('3101',
 * undefined, 'F')` still leaves on 2027-01-20.
 */
const ticket = (FlightNr = '3101', TakeOffDate = '2027-01-20T08:00:00', CabinCode = 'Y') => ({
  TicketDetails: [{ MarketingAirline: 'CZ', FlightNr, TakeOffDate, CabinCode }],
});
const ride = (TrainNr = 'G80', DepartureDate = '2027-01-20T08:00:00', CabinClass = '二等座') => ({
  TrainDetails: [{ TrainNr, DepartureDate, CabinClass }],
});
const stay = (CheckOutDate = '2027-01-22', RoomTypeName = '大床房') => ({
  PSOHotel: {
    HotelCName: '悦行商务酒店',
    CheckInDate: '2027-01-20',
    CheckOutDate,
    HotelRoomTypes: [{ RoomTypeName }],
  },
});
const insurance = { InsuranceDetails: [] };

/**
 * The products hold little more than what `signOf` reads of them, hence the cast.
 */
const sign = (category: number, products: object[], names: string[]) =>
  signOf(category, {
    ProductSalesOrders: products as NewProductOrder[],
    Passengers: names.map((PassengerName) => ({ PassengerName })),
  });

const names = ['ZHENG/WEIMIN', '韩伟'];
const flights = sign(domesticFlight, [ticket()], names);

// Two equal tickets give one entry, as `signOf` keeps one for each key, and insurance gives none.
// Names are compared without case, spaces and slashes, and sorted: "Zheng Weimin" and
// "ZHENG/WEIMIN" both become "ZHENGWEIMIN".
test.each([
  ['a ticket for each of them, and insurance', [ticket(), ticket(), insurance], names, true],
  ['the names in another order and spelling', [ticket()], ['韩 伟', 'Zheng Weimin'], true],
  ['the number with its airline', [ticket('CZ3101')], names, true],
  ['another hour of that day', [ticket('3101', '2027-01-20T09:30:00')], names, true],
  ['another flight', [ticket('3103')], names, false],
  ['another day', [ticket('3101', '2027-01-21T08:00:00')], names, false],
  ['another class', [ticket('3101', undefined, 'F')], names, false],
  ['a way back, too', [ticket(), ticket('3102', '2027-01-25T08:00:00')], names, false],
  ['one of them', [ticket()], names.slice(1), false],
  ['somebody else with them', [ticket()], [...names, '韩小宝'], false],
])('%s: the same wish? %s', (_, products, people, isSame) => {
  expect(isSameSign(flights, sign(domesticFlight, products, people))).toBe(isSame);
});

test.each([
  [
    'a train in another class',
    sign(train, [ride()], names),
    sign(train, [ride('G80', undefined, '一等座')], names),
  ],
  ['a night more', sign(hotel, [stay()], names), sign(hotel, [stay('2027-01-23')], names)],
  ['another room', sign(hotel, [stay()], names), sign(hotel, [stay(undefined, '双床房')], names)],
])('%s is another wish', (_, one, other) => {
  // Comparing a sign with itself first shows that the second answer is false because of the
  // difference, not because such signs never match.
  expect([isSameSign(one, one), isSameSign(one, other)]).toEqual([true, false]);
});

const BOOKED = 1;
const CHANGE = 2;

/** As servers tell of it: with classes in their own words, and names in theirs. */
const onTrade = (FlightNumber: string, day = '2027-01-20', more: object = {}) => ({
  OrderType: domesticFlight,
  BusinessTypeID: BOOKED,
  DepartureDate: `${day}T08:00:00`,
  Passengers: [{ Name: 'zheng weimin' }, { Name: '韩伟' }],
  Ticket: {
    Segments: [
      {
        Flights: [
          { MarketingAirline: { Code: 'CZ' }, FlightNumber, DepartureTime: `${day}T08:00:00` },
        ],
      },
    ],
  },
  ...more,
});
const trade = (...Orders: object[]) => ({ Orders }) as Trade;
/**
 * Has no flights of its own, and its passenger is already among the names, so it must change
 * neither side of the comparison.
 */
const insured = { OrderType: 4, BusinessTypeID: BOOKED, Passengers: [{ Name: '韩伟' }] };

// The two answers differ on purpose. `mayBe` looks at type and first day only, so flight 3103 on
// the right day is worth reading but isn't found. `isOrderOf` doesn't look at the type, so the
// train row is found though not worth reading. The flight of a change is left out, as only orders
// with the origin `BOOKED` count.
test.each([
  ['as it was sent', trade(onTrade('3101')), true, true],
  ['with insurance', trade(onTrade('CZ3101'), insured), true, true],
  [
    'changed since',
    trade(onTrade('3101'), onTrade('3105', '2027-01-28', { BusinessTypeID: CHANGE })),
    true,
    true,
  ],
  ['another flight of that day', trade(onTrade('3103')), true, false],
  ['another day', trade(onTrade('3101', '2027-01-21')), false, false],
  [
    'for one of them',
    trade(onTrade('3101', undefined, { Passengers: [{ Name: '韩伟' }] })),
    true,
    false,
  ],
  ['a train', trade(onTrade('3101', undefined, { OrderType: train })), false, true],
])('an order %s: worth reading %s, found %s', (_, order, isWorth, isFound) => {
  expect([mayBe(flights, order), isOrderOf(flights, order)]).toEqual([isWorth, isFound]);
});

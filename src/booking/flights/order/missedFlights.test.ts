/*
 * Checks which booked flights are reported as missed when a ticket is moved to another flight.
 * Each case gives the raw orders, the order whose tickets are changed, the wanted way and the
 * expected flight, or an empty string for none. Ways are written as short texts, which the helpers
 * turn into orders and the test into a wanted flight. The orders pass through readTrade and
 * mergeTrade before missedFlights sees them.
 */
import type { AirSummary } from '@/booking/common/flights';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';
import { missedFlights } from './missedFlights';

const cities: Record<string, string> = { CAN: '广州', BJS: '北京', SHA: '上海' };
const place = (CityCode = '') => ({ CityCode, CityName: cities[CityCode] });
/**
 * Pads the day, so "9" gives 2027-03-09T08:00:00.
 */
const time = (day?: string, hour = '08') => `2027-03-${day?.padStart(2, '0')}T${hour}:00:00`;

/** A ticket with a state for each traveller, for ways such as "CAN-BJS 11", with the day of March. */
const ticket = (OrderID: string, people: Record<string, number>, ways: string[], more = {}) => ({
  OrderID,
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  Ticket: {
    Segments: ways.map((way) => {
      // Splits at the hyphen and at the blank: "CAN-BJS 11" gives CAN, BJS and 11.
      const [from, to, day] = way.split(/\W/);
      // Each flight leaves at 08:00 and lands at 11:00 on the same day.
      const [DepartureTime, ArrivalTime] = [time(day), time(day, '11')];
      return {
        Flights: [
          { DepartureTime, ArrivalTime, DepartureAirport: place(from), ArrivalAirport: place(to) },
        ],
      };
    }),
  },
  Passengers: Object.entries(people).map(([Name, StatusID]) => ({ Name, CertNr: Name, StatusID })),
  ...more,
});
/**
 * Spread last into a ticket, these fields replace its defaults and make it a change. The next
 * constant differs in StatusID alone.
 */
const change = { BusinessTypeID: 2, StatusID: 18 };
const under = { BusinessTypeID: 2, StatusID: 17 };

const there = 'CAN-BJS 11';
const back = 'BJS-CAN 17';
/**
 * Two travellers on two separate orders. Both would miss the same flight, yet a single text is
 * expected.
 */
const apart = [ticket('P1', { 甲: 22, 乙: 22 }, [there]), ticket('P2', { 甲: 22, 乙: 22 }, [back])];

// In the first case the way there would land on the 25th at 11:00, but the way back leaves on the
// 17th at 08:00, so that one is missed.
test.each([
  ['the way there moves behind the way back', apart, 'P1', 'CAN-BJS 25', '03.17 BJS-CAN'],
  ['the way back moves before the way there', apart, 'P2', 'BJS-CAN 9', '03.11 CAN-BJS'],
  ['both stay in order', apart, 'P1', 'CAN-BJS 16', ''],
  [
    'they are one ticket',
    [ticket('P1', { 甲: 22 }, [there, back])],
    'P1',
    'CAN-BJS 25',
    '03.17 BJS-CAN',
  ],
  [
    'the way there was moved, and the way back follows it',
    [
      ticket('P1', { 甲: 18 }, [there, back]),
      ticket('P1.1', { 甲: 22 }, ['CAN-BJS 25', back], change),
    ],
    'P1.1',
    'BJS-CAN 27',
    '',
  ],
  [
    'it follows before the other change is issued, too early',
    [
      ticket('P1', { 甲: 17 }, [there]),
      ticket('P1.1', { 甲: 0 }, ['CAN-BJS 25'], under),
      ticket('P2', { 甲: 22 }, [back]),
    ],
    'P2',
    'BJS-CAN 24',
    '03.25 CAN-BJS',
  ],
  [
    'the way back was given back, and a change of it has failed',
    [
      ticket('P1', { 甲: 22 }, [there]),
      ticket('P2', { 甲: 32 }, [back]),
      ticket('P2.1', { 甲: 0 }, ['BJS-CAN 18'], { ...change, StatusID: 48 }),
      ticket('P2.2', { 甲: 32 }, [back], { BusinessTypeID: 4, StatusID: 20 }),
    ],
    'P1',
    'CAN-BJS 25',
    '',
  ],
  [
    'only somebody else flies back',
    [ticket('P1', { 甲: 22 }, [there]), ticket('P2', { 乙: 22 }, [back])],
    'P1',
    'CAN-BJS 25',
    '',
  ],
])('whoever changes a flight hears what he would miss: %s', (_, Orders, OrderID, way, missed) => {
  const Trade = mergeTrade(readTrade({ TradeID: 'T1', Orders })!);
  const tickets = Trade.Orders.flatMap(({ Passengers }) => Passengers);
  // Picks the tickets of all travellers on that order, not just one person's.
  const picked = tickets.filter((one) => one.OrderID === OrderID);
  const [from, to, day] = way.split(/\W/);
  const wanted = {
    Departure: { cityIataCode: from },
    Arrival: { cityIataCode: to },
    DepartureDate: time(day),
    ArrivalDate: time(day, '11'),
  } as AirSummary;
  const texts = missedFlights(changedOrder({ orderDetail: { Trade }, picked }), wanted);
  // An empty expectation has no second part, so the route falls back to an empty string and the
  // expected list is empty.
  const [date, route = ''] = missed.split(' ');
  const [start, end] = route.split('-').map((code) => cities[code]);
  // The part in brackets after the date is cut out, as the cases don't state it.
  expect(texts.map((text) => text.replace(/\(.*?\)/, ''))).toEqual(
    missed ? [`${date} 08:00 ${start} - ${end}`] : [],
  );
});

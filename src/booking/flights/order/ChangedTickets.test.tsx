/*
 * Renders the former flight of a change for tickets picked out of one merged trade and checks
 * which fare is shown. An adult and a child share order P1, whose expenses hold 990 for ADT and
 * 495 for CHD, so the picked names alone decide between the two prices.
 */
import { render, screen } from '@testing-library/react-native';
import { loadAirlineNames } from '@/booking/common/show/airlineNames';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';
import { ChangedTickets } from './ChangedTickets';

const there = {
  DepartureTime: '2027-03-11T08:00:00',
  ArrivalTime: '2027-03-11T11:00:00',
  DepartureAirport: { CityCode: 'CAN' },
  ArrivalAirport: { CityCode: 'BJS' },
};
const family = {
  OrderID: 'P1',
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  Ticket: {
    Segments: [{ Flights: [there] }],
    Expenses: [
      { PassengerTypeCode: 'ADT', TicketPrice: 990, Tax: 50 },
      { PassengerTypeCode: 'CHD', TicketPrice: 495, Tax: 0 },
    ],
  },
  Passengers: [
    { Name: '甲', CertNr: '1', Type: 'ADT', StatusID: 22 },
    { Name: '乙', CertNr: '2', Type: 'CHD', StatusID: 22 },
  ],
};

beforeAll(loadAirlineNames);

test.each([
  ['a child alone, its own price', ['乙'], /495/],
  ['a family, what an adult paid', ['甲', '乙'], /990/],
])('changed tickets show %s', (_, names, price) => {
  const Trade = mergeTrade(readTrade({ TradeID: 'T1', Orders: [family] })!);
  const tickets = Trade.Orders.flatMap(({ Passengers }) => Passengers);
  const picked = tickets.filter(({ Name }) => names.includes(Name));
  // The component reads nothing but these two city codes from the wanted flight, hence the cast.
  // They are those of `there`.
  const wanted = { Departure: { cityIataCode: 'CAN' }, Arrival: { cityIataCode: 'BJS' } };
  render(
    <ChangedTickets
      order={changedOrder({ orderDetail: { Trade }, picked })}
      wanted={wanted as never}
    />,
  );
  // `getByText` throws unless exactly one text matches, so the price may not appear twice.
  expect(screen.getByText(price)).toBeTruthy();
});

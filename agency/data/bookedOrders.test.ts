/*
 * Checks that the demo orders make sense together: no traveller is in two places, passports go
 * with flights abroad, and a car comes after the landing. Dates are compared as strings, which
 * works as long as they all start with year, month, day and hour in the same form.
 */
import { isDropped } from '../orders/summary';
import { Ticket } from '../orders/ticket';
import { bookedOrders } from './bookedOrders';

const orders = bookedOrders();
type Product = (typeof orders)[number]['ProductSalesOrders'][number];

/** Their tickets were exchanged or refunded. */
const STAYS = [Ticket.changed, Ticket.refunded];

/** When something begins and ends; from what has only an hour people can go on at once. */
const timesOf = ({ TicketDetails = [], TrainDetails = [], PSOHotel, ...others }: Product) => [
  ...TicketDetails.flatMap((one) => [one.TakeOffDate, one.ArrivalDate]),
  ...TrainDetails.flatMap((one) => [one.DepartureDate, one.ArrivalDate]),
  ...(PSOHotel ? [`${PSOHotel.CheckInDate}T14:00`, `${PSOHotel.CheckOutDate}T12:00`] : []),
  ...(others.PSOCarRentals ?? []).map(({ PickUpDate }) => PickUpDate),
  ...(others.PSOTravelProducts ?? []).flatMap(({ UseDate }) => UseDate ?? []),
];

const journeys = orders
  .filter((order) => !isDropped(order))
  .flatMap(({ SOShortNr, Passengers, ProductSalesOrders }) =>
    Passengers.map(({ PassengerName }, index) => {
      // A passenger may be on only some products of an order, and a changed or refunded ticket no
      // longer counts as travel.
      const travels = ({ PSOPassengers }: Product) =>
        PSOPassengers.some((one) => one.PassengerIndex === index && !STAYS.includes(one.StatusID));
      const times = ProductSalesOrders.filter(travels).flatMap(timesOf).sort();
      // Without any times both ends are empty, and such a journey clashes with nothing.
      return { PassengerName, SOShortNr, start: times[0] ?? '', end: times.at(-1) ?? '' };
    }),
  );

test('nobody is on two journeys at once', () => {
  // Looks at each pair once. A journey may start at the very moment another ends.
  const clashes = journeys.flatMap((one, index) =>
    journeys
      .slice(index + 1)
      .filter(({ PassengerName }) => PassengerName === one.PassengerName)
      .filter(({ start, end }) => start < one.end && one.start < end)
      .map((other) => [one, other]),
  );
  expect(clashes).toEqual([]);
});

test('everybody flies abroad with a passport', () => {
  const abroad = orders.filter(({ ProductSalesOrders }) =>
    ProductSalesOrders.some(({ ProductCategoryID }) => ProductCategoryID === 9),
  );
  const papers = abroad.flatMap(({ Passengers }) => Passengers.map((one) => one.CertTypeCode));
  // Comparing sets also fails if there are no flights abroad at all.
  expect(new Set(papers)).toEqual(new Set(['PP']));
});

test('a car waits at the airport when its flight has landed', () => {
  const pickUps = orders.flatMap(({ ProductSalesOrders: products }) => {
    const landing = products.flatMap(({ TicketDetails }) => TicketDetails ?? []).at(0)?.ArrivalDate;
    const cars = products.flatMap(({ PSOCarRentals }) => PSOCarRentals ?? []);
    return landing ? cars.map(({ PickUpDate }) => PickUpDate > landing) : [];
  });
  // One order alone has both a flight and a car; another would add an entry here. The landing is
  // that of its first ticket.
  expect(pickUps).toEqual([true]);
});

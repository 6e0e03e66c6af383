import { cityOfAirport } from '../data/cities';
import { day } from '../dates';
import { terminalAt } from './airports';
import { datedFlight, type ScheduledFlight } from './datedFlight';
import { CHILD_SHARE, fullFareOf, priceIn, taxes } from './fares';
import { ticketRules } from './ticketRules';

/** An airline and its number, two airports, the start, the minutes on the way, the price in class M. */
const table = `
CZ 3101 CAN PKX 08:00 185 1280
CZ 3106 PKX CAN 17:30 195 1350
MU 5302 SHA CAN 09:25 150 960
ZH 9101 SZX PEK 10:15 190 1420
CA 4307 CTU SZX 13:40 145 890
HU 7808 PEK SZX 19:05 200 1180
CZ 385 CAN NRT 09:10 260 2860
CZ 386 NRT CAN 15:20 305 2860`;

/** The first flights of the timetable: the demo orders and journeys were made with them. */
export const demoFlights = table
  .trim()
  .split('\n')
  .map((line) => {
    const [airline = '', number = '', from = '', to = '', start = '', minutes, price] =
      line.split(' ');
    const fullFare = fullFareOf('M', Number(price));
    const equipment = '321';
    return {
      airline,
      number,
      from,
      to,
      start,
      minutes: Number(minutes),
      equipment,
      stops: 0,
      fullFare,
    };
  });

/** In tenths of the full fare. */
const DISCOUNT = 8.5;

export const RULES = ticketRules(DISCOUNT);

/** A flight of the timetable as orders have it, so many days from now. */
export function bookedFlight(one: ScheduledFlight, days: number, Direction: number) {
  const { from, to, departure, arrival } = datedFlight(one, day(days));
  return {
    Direction,
    MarketingAirline: one.airline,
    FlightNr: one.number,
    DepartureAirport: from,
    DepartureTerminal: terminalAt(from),
    ArrivalAirport: to,
    ArrivalTerminal: terminalAt(to),
    TakeOffDate: departure,
    ArrivalDate: arrival,
    AirEquipmentType: one.equipment,
    ElapsedMimutes: one.minutes,
    CabinClass: 'Y',
    CabinCode: 'M',
    TicktPrice: priceIn('M', one.fullFare),
  };
}

/** Flights by their lines above and the days until they start. */
export const air = (
  legs: [line: number, days: number][],
  travellers: number[],
  children?: number,
) =>
  flightOrder(
    legs.map(([line, days], index) => bookedFlight(demoFlights[line]!, days, index + 1)),
    travellers,
    children,
  );

/** The last of the travellers may be children. */
export function flightOrder(
  TicketDetails: ReturnType<typeof bookedFlight>[],
  travellers: number[],
  children = 0,
) {
  const fare = TicketDetails.reduce((total, { TicktPrice }) => total + TicktPrice, 0);
  const isAbroad = TicketDetails.some((one) => !cityOfAirport(one.ArrivalAirport)?.IsInternal);
  const Tax = TicketDetails.reduce(
    (total, { DepartureAirport, ArrivalAirport, CabinCode, TicktPrice }) =>
      total + taxes([DepartureAirport, ArrivalAirport], fullFareOf(CabinCode, TicktPrice)),
    0,
  );
  const expense = (PassengerTypeCode: string, TicketPrice: number, PassengerQty: number) => ({
    PassengerTypeCode,
    TicketPrice,
    Tax,
    OtherFee: 0,
    PassengerQty,
  });
  const TicketExpenses = [
    expense('ADT', fare, travellers.length - children),
    expense('CHD', fare * CHILD_SHARE, children),
  ].filter(({ PassengerQty }) => PassengerQty);
  return {
    ProductCategoryID: isAbroad ? 9 : 8,
    TotalAmount: TicketExpenses.reduce(
      (total, { TicketPrice, Tax, PassengerQty }) => total + (TicketPrice + Tax) * PassengerQty,
      0,
    ),
    PSOPassengers: travellers.map((PassengerIndex) => ({ PassengerIndex })),
    TicketDetails,
    TicketExpenses,
    PSOQuotePrices: [{ Discount: DISCOUNT }],
  };
}

/*
 * Shows the flight that is given up, what was paid for it and the people whose tickets are
 * exchanged. All of it comes from the first order of the trade: `formerWay` gets that order with
 * the wanted city codes, and the flights it answers feed both the leg card and the price row.
 * Without an order or flights nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import type { AirSummary } from '@/booking/common/flights';
import type { ChangedOrder } from '@/booking/common/screenProps';
import { useAirlineNames, withAirlineNames } from '@/booking/common/show/airlineNames';
import { CabinPriceRow } from '@/booking/common/show/CabinPriceRow';
import { FlightLegCard } from '@/booking/common/show/FlightLegCard';
import { cityOf } from '@/booking/common/show/flightTexts';
import { OrderPeople } from '@/booking/common/show/OrderPeople';
import { legFlight } from '@/booking/common/trade/flightLegs';
import { certificateName } from '@/booking/common/travellers/certificates';
import { FormCard, Inside } from '@/components/form/FormCard';
import { locale } from '@/i18n/locale';
import { CabinInfo } from '@/net/services/CabinInfo';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import type { TradeFlight, TradeOrder, TradePassenger } from '@/net/services/Trade';
import { formerWay } from '../formerWay';
import { changedAge } from './ticketPrices';

/** The flight that another one takes the place of; with a change of planes all of them. */
function setFlightInfo(flights: readonly TradeFlight[]) {
  const list = flights.map(legFlight);
  // Both ends are read unchecked, so the caller has to rule out an empty list first. Flights from
  // A to B and from B to C give the title "A - C", with the date of the first.
  const [from, to] = [list[0]!.DepartureInfo, list.at(-1)!.ArrivalInfo];
  const city = `${cityOf(from)} - ${cityOf(to)}`;
  return { title: { leg: locale.order_oldTicket, date: list[0]!.DepartureDate, city }, list };
}

/**
 * The cabin is that of the first flight, also where planes are changed.
 */
function fareOf(
  { QuotePrices, Ticket }: TradeOrder,
  [flight]: readonly TradeFlight[],
  age: PassengerAgeSection,
) {
  const expenses = Ticket?.Expenses ?? [];
  // With 990 for ADT and 495 for CHD, a child's age gives 495. An age without a line of its own
  // takes the first line, and without any lines price and tax show as 0.
  const paid = expenses.find((one) => one.PassengerTypeCode === age) ?? expenses[0];
  return {
    CabinName: CabinInfo.getCabinName(flight!.CabinLevel),
    DiscountRate: QuotePrices?.[0]?.Discount,
    Price: paid?.TicketPrice ?? 0,
    ExtraPrice: `${locale.flights_enginePlusFuel}:¥${paid?.Tax ?? 0}`,
  };
}

const personOf = ({ ID, Name, CertType, CertNr, TicketNr }: TradePassenger) => ({
  ID,
  Name,
  lines: [
    // Not everybody has shown one.
    ...(CertNr ? [certificateName(CertType) + locale.state_colon + CertNr] : []),
    locale.ticketNum + locale.state_colon + TicketNr,
  ],
});

interface Props {
  order: ChangedOrder;
  /** The flight that is wanted. */
  wanted: Pick<AirSummary, 'Departure' | 'Arrival'>;
}

/** What is exchanged: the former flight, and whose tickets for it. */
export const ChangedTickets = observer(({ order, wanted: { Departure, Arrival } }: Props) => {
  // Stands before the early return, because hooks have to run in the same order on every render.
  useAirlineNames();
  const [former] = order.Trade.Orders;
  const flights = formerWay(former, [Departure.cityIataCode, Arrival.cityIataCode]);
  if (!former || !flights.length) return null;
  return (
    <FormCard title={locale.booking_formerFlight}>
      <Inside>
        <FlightLegCard isOver data={withAirlineNames(setFlightInfo(flights))} />
        <CabinPriceRow
          data={fareOf(former, flights, changedAge(order))}
          endorseText={former.Ticket!.Rule}
        />
        <OrderPeople people={former.Passengers.map(personOf)} />
      </Inside>
    </FormCard>
  );
});

import { zonedTime } from '../dates';
import { momentAt } from '../flights/localTimes';
import { feeShare } from '../flights/ticketRules';
import type { Product } from './submittedOrder';

/** What somebody has paid for a ticket, or gets back for it. */
export interface Price {
  fare: number;
  taxes: number;
}

/** Of a ticket for a traveller of this kind: "ADT", "CHD". */
export function priceOf({ TicketExpenses = [], TrainExpenses }: Product, kind: string): Price {
  const expense =
    TicketExpenses.find(({ PassengerTypeCode }) => PassengerTypeCode === kind) ?? TicketExpenses[0];
  return {
    fare: expense?.TicketPrice ?? TrainExpenses?.[0]?.TicketPrice ?? 0,
    taxes: (expense?.Tax ?? 0) + (expense?.OtherFee ?? 0),
  };
}

const HOUR = 3_600_000;

export function hoursLeft({ TicketDetails, TrainDetails }: Product) {
  const [flight, train] = [TicketDetails?.[0], TrainDetails?.[0]];
  const start = flight
    ? momentAt(flight.DepartureAirport, flight.TakeOffDate)
    : Date.parse(zonedTime(train?.DepartureDate));
  return (start - Date.now()) / HOUR;
}

const trainShare = (hours: number) =>
  hours >= 15 * 24 ? 0 : hours >= 48 ? 0.05 : hours >= 24 ? 0.1 : 0.2;

/** What the railway keeps by now of something that it gives back, to the cent. */
export const trainFee = (product: Product, amount: number) =>
  Math.round(amount * trainShare(hoursLeft(product)) * 100) / 100;

/** What is kept of a fare by now, in yuan; nothing is told where the ticket does not allow it. */
export function feeOf(product: Product, what: 'refund' | 'change', fare: number) {
  if (product.TrainDetails?.length) return trainFee(product, fare);
  const tenths = product.PSOQuotePrices?.[0]?.Discount ?? 10;
  const share = feeShare(what, tenths, hoursLeft(product));
  return share === undefined ? undefined : Math.round(fare * share);
}

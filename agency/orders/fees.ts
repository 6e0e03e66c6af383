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

function hoursLeft({ TicketDetails, TrainDetails }: Product) {
  const [flight, train] = [TicketDetails?.[0], TrainDetails?.[0]];
  const start = flight
    ? momentAt(flight.DepartureAirport, flight.TakeOffDate)
    : Date.parse(zonedTime(train?.DepartureDate));
  return (start - Date.now()) / HOUR;
}

/** Trains at home have the same fees for everybody. */
const trainFee = (hours: number) =>
  hours >= 192 ? 0 : hours >= 48 ? 0.05 : hours >= 24 ? 0.1 : 0.2;

/** What is kept of a fare by now, in yuan; nothing is told where the ticket does not allow it. */
export function feeOf(product: Product, what: 'refund' | 'change', fare: number) {
  const hours = hoursLeft(product);
  const tenths = product.PSOQuotePrices?.[0]?.Discount ?? 10;
  const isTrain = !!product.TrainDetails?.length;
  const share = isTrain ? (what === 'refund' ? trainFee(hours) : 0) : feeShare(what, tenths, hours);
  return share === undefined ? undefined : Math.round(fare * share);
}

import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import {
  FlightRefundChangeStore,
  TrainRefundChangeStore,
  type TicketAction,
} from '@/booking/common/trade/refundChange';
import { locale } from '@/i18n/locale';
import { minutesBetween, showTime, timeInChina, type ServerTime } from '@/i18n/times';
import type { FlightTrip } from './flightTrips';
import { trainTickets } from './offered';

/** From here on only the agency itself changes tickets and takes them back. */
const LAST_MINUTES = 5;

const toMinute = (time: ServerTime) => showTime(time, 'YYYY-MM-DDTHH:mm');

/** Whether it is too late to change a domestic flight here; also where its time is not known. */
export const leavesSoon = ({ Time }: FlightTrip) =>
  (minutesBetween(toMinute(timeInChina()), toMinute(Time)) ?? 0) <= LAST_MINUTES;

/** The tickets of a flight, for the page on which some of them are picked. */
export function flightSelection(
  Trade: MergedTrade,
  trip: FlightTrip,
  changeOrReturn: TicketAction,
  onGivenBack?: () => void,
) {
  const store = new FlightRefundChangeStore({
    orderDetail: { Trade },
    changeOrReturn,
    onGivenBack,
  });
  trip.Passengers.forEach((one) => store.addListItem(one));
  return store;
}

const ticketKind = (type: string) =>
  type === 'ADT' ? locale.adult : type === 'CHD' ? locale.child : locale.children;

/** The same for trains. */
export function trainSelection(
  Trade: MergedTrade,
  changeOrReturn: TicketAction,
  onGivenBack?: () => void,
) {
  const store = new TrainRefundChangeStore({
    orderDetail: { Trade },
    changeOrReturn,
    onGivenBack,
  });
  for (const ticket of trainTickets(Trade))
    store.addListItem({
      ...ticket,
      typeName: locale.order_ticketOf.replace('#', ticketKind(ticket.Type)),
      CabinLevel: ticket.ownOrder.EurailP2P?.Segments[0]?.Trains[0]?.CabinLevel ?? '',
    });
  return store;
}

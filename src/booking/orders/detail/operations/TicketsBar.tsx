/*
 * Shows the buttons to change tickets and to give them back, and leads to the page where the
 * tickets are picked. For trains a button opens that page at once; otherwise it opens the picker,
 * and the flight picked there goes on to its page unless it leaves too soon. Both ways hand over a
 * fresh selection store that can have the order loaded again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Product } from '@/booking/common/codes';
import { BarButton } from '@/booking/common/show/BarButton';
import { BottomBar } from '@/booking/common/show/BottomBar';
import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import { TicketAction } from '@/booking/common/trade/refundChange';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import type { OrderDetailStore } from '../OrderDetailStore';
import type { FlightTrip } from './flightTrips';
import { flightSelection, leavesSoon, trainSelection } from './selections';
import { TripPicker } from './TripPicker';

interface Props {
  store: OrderDetailStore;
  trade: MergedTrade;
  /** Whether there are tickets for it. */
  change: boolean;
  refund: boolean;
}

/** Leads to the tickets that are to be changed or given back: of flights, one flight at a time. */
export const TicketsBar = observer(({ store, trade, change, refund }: Props) => {
  const { navigator, ticketType } = store.props;
  const page = usePage();
  const open = useOpen(navigator);
  // The first order decides for the whole trade.
  const isTrain = trade.Orders[0]?.OrderType === Product.train;
  const [action, setAction] = useState<TicketAction>(ticketType ?? TicketAction.change);
  // Opened with a ticket type, the page starts with the picker already showing; for trains the
  // button still has to be pressed.
  const [isPicking, setIsPicking] = useState(!isTrain && !!ticketType);

  // Whoever came back before the answer sees the order as it was.
  const onGivenBack = () => {
    if (page?.onTop) void store.load();
  };
  const planeTicketTrip = (chosen: TicketAction) => {
    setAction(chosen);
    setIsPicking(true);
  };
  const toPlaneChangeTicket = (trip: FlightTrip) => {
    // Checked at the moment of picking, so a picker left open too long does not let a late flight
    // through. It stays open behind the alert, for another flight to be picked.
    if (leavesSoon(trip))
      return Alert.alert(locale.remind, locale.order_leavesSoon, [{ text: locale.ok }]);
    // Closed first, so that whoever comes back does not find the sheet still there.
    setIsPicking(false);
    return open('FlightChange', { store: flightSelection(trade, trip, action, onGivenBack) });
  };
  // Takes the action as an argument because the train's way never sets the `action` state.
  const toSelectChangeTicket = (chosen: TicketAction) =>
    open('TrainChangeReturnPage', { store: trainSelection(trade, chosen, onGivenBack) });

  const begin = isTrain ? toSelectChangeTicket : planeTicketTrip;
  return (
    <>
      <BottomBar>
        {change && (
          <BarButton
            wide
            text={locale.change_changeTicket}
            onPress={() => begin(TicketAction.change)}
          />
        )}
        {refund && (
          <BarButton
            wide
            text={locale.change_returnTicket}
            onPress={() => begin(TicketAction.refund)}
          />
        )}
      </BottomBar>
      <TripPicker
        visible={isPicking}
        trade={trade}
        action={action}
        onPick={toPlaneChangeTicket}
        onClose={() => setIsPicking(false)}
      />
    </>
  );
});

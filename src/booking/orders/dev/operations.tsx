/*
 * Shows the payment bars and the refund list of an order's page, and gives the change screen its
 * store. The stores come from a generated trade of four travellers on two flights. One of them is
 * brought into its states step by step before the gallery uses it.
 */
import { View } from 'react-native';
import { TicketAction } from '@/booking/common/trade/refundChange';
import type { AreaExamples } from '@/components/dev/Examples';
import { SPACE } from '@/components/theme';
import { tripPassengerInfo } from '../detail/operations/flightTrips';
import { PayBar, PaymentUnderWay } from '../detail/operations/PayBar';
import { flightSelection } from '../detail/operations/selections';
import { RefundTickets } from '../refund/RefundTickets';
import { largeTrade } from './trades';

const nothing = () => undefined;

/** Of the first flight. */
function tickets(action: TicketAction = TicketAction.refund) {
  // The ! relies on the trade having an outbound flight, so the number of legs must not drop to 0.
  const trade = largeTrade(4, 2);
  return flightSelection(trade, tripPassengerInfo(trade).outbound[0]!, action);
}

/** One ticket in each state. */
function askedTickets() {
  // Places 0, 1 and 2 get the refunds 300, 'asking' and 'unknown', so the list needs at least
  // three entries.
  const store = tickets();
  ([300, 'asking', 'unknown'] as const).forEach((refund, place) => {
    store.toSelect(place);
    store.setRefund(store.list[place]!.items, refund);
  });
  return store;
}

/**
 * Made once on import, so changes to this store outlast a single rendering of the example.
 */
const asked = askedTickets();

export const operations: AreaExamples = {
  gallery: {
    订单操作: [
      {
        title: '支付，正在确认，只能取消，替他人支付',
        // Leaving out onPay or onCancel is what makes the one-sided bars.
        Example: () => (
          <View style={{ gap: SPACE.s }}>
            <PayBar amount={12376.5} onCancel={nothing} onPay={nothing} />
            <PaymentUnderWay />
            <PayBar amount={0} onCancel={nothing} />
            <PayBar amount={1420} onPay={nothing} />
          </View>
        ),
      },
      {
        title: '退票：已知、正在查询和查不到的费用',
        Example: () => <RefundTickets store={asked} onSelect={nothing} />,
      },
    ],
  },
  properties: { FlightChange: { store: tickets(TicketAction.change) } },
};

/*
 * Lets the user choose tickets of a flight and then either give them back or look for another
 * flight. The store holds the choice and the fees, and its changeOrReturn decides which of the two
 * the page is for. For a refund, choosing a ticket starts the question for its fee, and the answer
 * reaches the rows and the sum through the store.
 */
import { observer } from 'mobx-react-lite';
import type { FlightChangeProps } from '@/booking/common/screenProps';
import { RefundNote } from '@/booking/common/show/RefundNote';
import { TicketChoicePage } from '@/booking/common/show/TicketChoicePage';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import { TicketAction, type FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { staysPaid } from '@/booking/common/trade/staysPaid';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import { askRefund } from './askRefund';
import { RefundTickets } from './RefundTickets';
import { TicketRules } from './TicketRules';
import { useGiveBack } from './useGiveBack';

/** Whose tickets of a flight are changed or given back. */
export const FlightChange = observer(({ navigator, store }: FlightChangeProps) => {
  const page = usePage();
  const isRefund = store.changeOrReturn === TicketAction.refund;
  // The row is read after toSelect, so isSelect is the new state. A ticket just deselected, or one
  // whose fee is known, is not asked about; a fee of 0 counts as known.
  const select = (place: number) => {
    store.toSelect(place);
    const { items, isSelect } = store.list[place]!;
    if (isRefund && isSelect && store.feeOf(items) === undefined)
      void askRefund(store, items, page);
  };
  const change = () =>
    page?.push({
      name: 'flight',
      component: screen('FlightSearchPage'),
      passProps: { toChange: true, orderDetail: changedOrder(store) },
    });
  // A refund can be confirmed once its result is there, a change as soon as one ticket is chosen.
  return (
    <TicketChoicePage
      navigator={navigator}
      store={store}
      canConfirm={isRefund ? store.isResult : store.count > 0}
      onChange={change}
      onGiveBack={useGiveBack(store)}
    >
      <RefundTickets store={store} onSelect={select} />
      {isRefund ? <Cost store={store} /> : <RefundNote text={locale.order_changeFee} />}
      <TicketRules tickets={store.list.map(({ items }) => items)} />
    </TicketChoicePage>
  );
});

/** What it comes to, as soon as it is known for all tickets, and why it is not for others. */
const Cost = observer(({ store }: { store: FlightRefundChangeStore }) => {
  // One ticket without an answer is enough.
  const isUnknown = [...store.airlineRefunds.values()].includes('unknown');
  const { isResult, poundage } = store;
  // Both of the first two lines can stand together: with a result and an unknown fee, both show.
  // With an unknown fee and no result, the first is dropped; while nothing is unknown, it stands
  // even before the sum.
  const texts = [
    (isResult || !isUnknown) && locale.change_costResult,
    isUnknown && locale.order_noRefundFee,
    ...staysPaid(store.orderDetail.Trade),
  ];
  return (
    <RefundNote sum={isResult ? poundage : undefined} text={texts.filter(Boolean).join('\n')} />
  );
});

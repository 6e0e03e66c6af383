/*
 * Shows the tickets of an order that can be changed or given back and carries out the chosen
 * action. The page hands the store and both actions to `TicketChoicePage`; `Tickets` filters the
 * store's list by the chosen action and turns off the rows whose train has left. For a refund,
 * `Cost` totals the fees of the picked tickets; for a change, `ChangeRules` goes by the hours of
 * the first ticket that is still open. Confirming a change pushes the train search, while a refund
 * goes through `giveBack`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { totalYuan } from '@/booking/common/money';
import type { TrainChangeReturnProps } from '@/booking/common/screenProps';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { RefundNote } from '@/booking/common/show/RefundNote';
import { TicketChoicePage } from '@/booking/common/show/TicketChoicePage';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import {
  mayChange,
  mayGiveBack,
  TicketAction,
  type TrainRefundChangeStore,
  type TrainTicket,
} from '@/booking/common/trade/refundChange';
import { staysPaid } from '@/booking/common/trade/staysPaid';
import { useRefund } from '@/booking/common/trade/useRefund';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { timeInChina } from '@/i18n/times';
import { screen, usePage } from '@/navigation';
import { Text } from '@/platform/Text';
import { ChangeRules } from './ChangeRules';
import { feeCalculation, hoursLeft, refundFee } from './fees';
import { giveBack } from './giveBack';

/** Whose train tickets are changed or given back. */
export const TrainChangeReturnPage = observer(({ navigator, store }: TrainChangeReturnProps) => {
  const page = usePage();
  // The choice is cleared before `onGivenBack` runs, so a listener that looks at the store no
  // longer meets the tickets that were just sent.
  const onGiveBack = useRefund({
    send: () => giveBack(store),
    onDone: () => {
      store.unselect();
      store.onGivenBack?.();
    },
  });
  // `changedOrder` runs at the press, so it takes the store as it is then. Given an `orderDetail`,
  // the search begins with that order's cities and day. Without a page nothing is pushed.
  const change = () =>
    page?.push({
      name: 'train',
      component: screen('TrainHomePage'),
      passProps: { toChange: true, orderDetail: changedOrder(store) },
    });
  return (
    <TicketChoicePage
      navigator={navigator}
      store={store}
      canConfirm={store.count > 0}
      onChange={change}
      onGiveBack={onGiveBack}
    >
      <Tickets store={store} />
    </TicketChoicePage>
  );
});

/** Those that can still be picked, and what follows from it. */
const Tickets = observer(({ store }: { store: TrainRefundChangeStore }) => {
  // Read once for a whole render: rows, fees and rules then agree on which trains have left.
  const now = timeInChina();
  const isRefund = store.changeOrReturn === TicketAction.refund;
  const isOffered = isRefund ? mayGiveBack : mayChange;
  // `place` is noted before the filter, since `toSelect` counts in the whole list. If the first of
  // three tickets is filtered out, the first row shown has index 0 but place 1. The index only
  // serves the rounded-off ends of the list, `isFirst` and `isLast`.
  const rows = store.list
    .map((one, place) => ({ ...one, place }))
    .filter((one) => isOffered(one.items));
  // Compared with `undefined` and not by truth, because 0 hours is a number as well. The rows look
  // themselves up here with `includes`, by identity, so these must stay the same objects as in
  // `rows`.
  const open = rows.map(({ items }) => items).filter((one) => hoursLeft(one, now) !== undefined);
  return (
    <>
      {rows.map(({ items: ticket, isSelect, place }, index) => (
        <ChoiceRow
          key={place}
          isTicket
          checked={isSelect}
          isFirst={!index}
          isLast={index === rows.length - 1}
          onPress={open.includes(ticket) ? () => store.toSelect(place) : undefined}
        >
          <Ticket {...ticket} hasLeft={!open.includes(ticket)} />
        </ChoiceRow>
      ))}
      {open.length < rows.length && <RefundNote text={locale.trains_hasLeft} />}
      {!!open.length && isRefund && (
        <Cost
          offered={open}
          picked={store.picked}
          now={now}
          kept={staysPaid(store.orderDetail.Trade)}
        />
      )}
      {!!open.length && !isRefund && <ChangeRules hours={hoursLeft(open[0]!, now)!} />}
    </>
  );
});

const Ticket = ({ Name, typeName, CabinLevel, hasLeft }: TrainTicket & { hasLeft: boolean }) => (
  <View style={styles.ticket}>
    <Text isName style={[styles.name, hasLeft && styles.over]}>
      {Name}
    </Text>
    <Text style={TEXT.note}>{typeName}</Text>
    <Text style={TEXT.note}>{translate(CabinLevel)}</Text>
  </View>
);

interface CostProps {
  /**
   * Picked or not: their fees decide which kinds the calculation names.
   */
  offered: readonly TrainTicket[];
  picked: readonly TrainTicket[];
  now: string;
  /** What stays paid beside the tickets. */
  kept: readonly string[];
}

/**
 * At a price of 553 with 30 hours left the share is 0.1, so the fee is 55.3. With two such tickets
 * offered and one picked the sum is 55.3 and the calculation "(55.3x1)"; with none picked it reads
 * "(55.3x0)".
 */
const Cost = observer(({ offered, picked, now, kept }: CostProps) => {
  // Both lists are priced with the same `now`. `feeCalculation` matches fees by equality, and a
  // picked fee that isn't among the offered ones would drop out of its text.
  const feesOf = (tickets: readonly TrainTicket[]) => tickets.map((one) => refundFee(one, now));
  const fees = feesOf(picked);
  return (
    <RefundNote
      sum={totalYuan(fees)}
      calculation={feeCalculation(feesOf(offered), fees)}
      text={[locale.change_costResult, ...kept].join('\n')}
    />
  );
});

const styles = StyleSheet.create({
  ticket: { flexDirection: 'row', alignItems: 'baseline', gap: SPACE.m },
  name: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  over: { color: COLORS.textSecondary, fontWeight: 'normal' },
});

import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { totalYuan } from '@/booking/common/money';
import type { TrainChangeReturnProps } from '@/booking/common/screens';
import { ConfirmBar } from '@/booking/common/show/BottomBar';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { RefundNote } from '@/booking/common/show/RefundNote';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import {
  mayChange,
  mayGiveBack,
  TicketAction,
  type TrainRefundChangeStore,
  type TrainTicket,
} from '@/booking/common/trade/refundChange';
import { HostScreen } from '@/components/HostScreen';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { timeInChina } from '@/i18n/times';
import { screen, usePage } from '@/navigation';
import { Text } from '@/platform/Text';
import { ChangeRules } from './ChangeRules';
import { feeCalculation, hoursLeft, refundFee } from './fees';
import { useGiveBack } from './useGiveBack';

/** Whose train tickets are changed or given back. */
export const TrainChangeReturnPage = observer(({ navigator, store }: TrainChangeReturnProps) => {
  const page = usePage();
  const giveBack = useGiveBack(store);
  const isRefund = store.changeOrReturn === TicketAction.refund;
  const change = () =>
    page?.push({
      name: 'train',
      component: screen('TrainHomePage'),
      passProps: { toChange: true, orderDetail: changedOrder(store) },
    });
  return (
    <HostScreen
      title={isRefund ? locale.change_returnTicket : locale.change_changeTicket}
      navigator={navigator}
    >
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <Tickets store={store} />
      </ScrollView>
      <ConfirmBar
        canConfirm={store.count > 0}
        onCancel={() => store.unselect()}
        onConfirm={isRefund ? giveBack : change}
      />
    </HostScreen>
  );
});

/** Those that can still be picked, and what follows from it. */
const Tickets = observer(({ store }: { store: TrainRefundChangeStore }) => {
  const now = timeInChina();
  const isRefund = store.changeOrReturn === TicketAction.refund;
  const isOffered = isRefund ? mayGiveBack : mayChange;
  const rows = store.list
    .map((one, place) => ({ ...one, place }))
    .filter((one) => isOffered(one.items));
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
      {!!open.length && isRefund && <Cost offered={open} picked={store.picked} now={now} />}
      {!!open.length && !isRefund && <ChangeRules hours={hoursLeft(open[0]!, now)!} />}
    </>
  );
});

const Ticket = ({ Name, typeName, CabinLevel, hasLeft }: TrainTicket & { hasLeft: boolean }) => (
  <View style={styles.ticket}>
    <Text style={[styles.name, hasLeft && styles.over]}>{Name}</Text>
    <Text style={TEXT.note}>{typeName}</Text>
    <Text style={TEXT.note}>{translate(CabinLevel)}</Text>
  </View>
);

interface CostProps {
  offered: readonly TrainTicket[];
  picked: readonly TrainTicket[];
  now: string;
}

const Cost = observer(({ offered, picked, now }: CostProps) => {
  const feesOf = (tickets: readonly TrainTicket[]) => tickets.map((one) => refundFee(one, now));
  const fees = feesOf(picked);
  return (
    <RefundNote
      sum={totalYuan(fees)}
      calculation={feeCalculation(feesOf(offered), fees)}
      text={locale.change_costResult}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.s },
  ticket: { flexDirection: 'row', alignItems: 'baseline', gap: SPACE.m },
  name: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  over: { color: COLORS.textSecondary, fontWeight: 'normal' },
});

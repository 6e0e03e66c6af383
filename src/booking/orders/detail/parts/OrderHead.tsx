/*
 * Draws the top card of an order: booker and status, number and date, then the total. Those come
 * from the trade itself, whereas the purpose of the trip, the cost centre and the policy details
 * are taken from its first order alone. The way to pay, the purpose and the reason for a breach
 * appear only if that first order is marked Public.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showBreach } from '@/booking/common/policy/showBreach';
import { Price } from '@/booking/common/show/Price';
import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import { Card } from '@/components/Card';
import { Fact } from '@/components/form/FormCard';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dayOf } from '@/i18n/times';
import { Text } from '@/platform/Text';

/**
 * Looks the wording up by number: 1 gives cashPayment, 3 gives arrears, and a number not listed,
 * such as 2, falls through to monthlyPay. The table is built on each call, so the words are read
 * from locale at that moment.
 */
const settlement = (PaymentMethodID: number) =>
  ({ 1: locale.cashPayment, 3: locale.arrears })[PaymentMethodID] ?? locale.monthlyPay;

interface Props {
  trade: MergedTrade;
  /**
   * Handed in by the caller and shown as it is; nothing here derives it from the orders.
   */
  StatusName: string;
}

/** How an order stands comes first, then whose it is and what it costs. */
export const OrderHead = observer(({ trade, StatusName }: Props) => {
  // A trade may have no orders. Then first is undefined, and the optional chaining below has to
  // stay for the card to render.
  const [first] = trade.Orders;
  // Without a policy all three are undefined, so the breach button is gone too. That button
  // depends on ContrReason and not on the trip being Public, while the text it opens is
  // ContrContent.
  const { ContrReason, ContrContent, CostCenterInfo } = first?.Policy ?? {};
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.label}>{`${locale.bookerName}:`}</Text>
        <Text isName style={styles.booker}>
          {trade.BookerName}
        </Text>
        {!!ContrReason && (
          <Press
            aria-label={locale.breachTravelPolicy}
            style={styles.breach}
            onPress={() => showBreach(ContrContent)}
          >
            <Icon icon="0xe711" size={18} color={COLORS.textWrong} />
          </Press>
        )}
        <Text role="status" style={styles.state}>
          {StatusName}
        </Text>
      </View>
      <Fact label={`${locale.orderNum}:`}>
        <Pair left={trade.TradeID} right={dayOf(trade.CreateTime)} />
      </Fact>
      {first?.TravelNatureCode === 'Public' && (
        <>
          <Fact label={`${locale.payWay}:`}>
            <Pair left={settlement(trade.PaymentMethodID)} right={CostCenterInfo} />
          </Fact>
          <Fact label={`${locale.travelPurpose}:`} value={first.TravelPurpose} />
          <Fact label={`${locale.contrReason}:`} value={ContrReason} />
        </>
      )}
      <Fact label={`${locale.totalAmount}:`}>
        <Price amount={trade.TotalAmount} size={20} />
      </Fact>
    </Card>
  );
});

/**
 * Two values on one row: the left one grows and pushes the right one to the edge. If they don't
 * fit side by side, the right one wraps below. Without a right value its text is simply empty.
 */
const Pair = ({ left, right }: { left: string; right?: string }) => (
  <View style={styles.pair}>
    <Text style={styles.value}>{left}</Text>
    <Text style={styles.right}>{right}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 6 },
  top: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  label: { ...TEXT.body, width: 100, fontSize: 14, color: COLORS.textSecondary },
  booker: { ...TEXT.heading, flexShrink: 1, fontWeight: 'bold' },
  // As tall as a finger needs, without making the line taller.
  breach: {
    width: 40,
    height: 40,
    marginVertical: -5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A long one, as in English, leaves the name its room.
  state: {
    ...TEXT.title,
    flex: 1,
    minWidth: 90,
    paddingLeft: SPACE.s,
    textAlign: 'right',
    color: COLORS.price,
  },
  // A long cost centre goes below the way to pay.
  pair: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACE.s,
  },
  value: { ...TEXT.body, flexGrow: 1, fontSize: 14, fontVariant: ['tabular-nums'] },
  right: { ...TEXT.note, fontVariant: ['tabular-nums'] },
});

/*
 * Loads the coupons that came from an employee's invitation and lists them under a heading with
 * the reward earned so far. Until there is a result it shows a spinner, or the failure with a
 * retry. The raw answer passes through `readRewards` before anything is drawn, and `rewardFor`
 * works out the sum from the same list as the rows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Card } from '@/components/Card';
import { useLoading } from '@/components/load/Loading';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { dayOf } from '@/i18n/times';
import { PaymentInfo } from '@/net/services/PaymentInfo';
import { Text } from '@/platform/Text';
import { readRewards, rewardFor, stateName, type Reward } from './reward';

interface Props {
  /**
   * These props are also the request: the whole object goes to `getCouponByCondition`, so a prop
   * added here would be sent along with it.
   */
  UserCode: string;
  ShareCode: string;
}

/** Who came by the employee's invitation; nothing while nobody has. */
export const Rewards = observer((inviter: Props) => {
  const { result, failure, reload } = useLoading((signal) =>
    PaymentInfo.getCouponByCondition(inviter, signal),
  );
  // The failure is looked at only while there is no result; once there is one, the list stays on
  // screen whatever `failure` says.
  if (!result)
    return (
      <View style={styles.waiting}>
        {failure ? <RetryLine message={failure} onRetry={reload} /> : <ActivityIndicator />}
      </View>
    );
  const coupons = readRewards(result.Result?.ShareCashCoupons);
  // An empty list removes the whole card, heading included.
  if (!coupons.length) return null;
  // The sum counts coupons and not their amounts: two used ones not yet rewarded make 2 × 100 =
  // 200, even if each was worth 50. At 0 the note beside the heading is left out.
  const reward = rewardFor(coupons);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>奖励明细</Text>
        {reward > 0 && (
          <Text style={TEXT.note}>
            <Text style={styles.reward}>{`${reward}元`}</Text> 奖励已到手
          </Text>
        )}
      </View>
      {coupons.map((coupon) => (
        <Row key={coupon.GetAccPhone + coupon.CcpGetDate} {...coupon} />
      ))}
    </Card>
  );
});

/**
 * One coupon per line. The amount here is the coupon's own worth, not the inviter's reward. The
 * cells share the width by their `flex` values, so the columns line up from row to row without a
 * table.
 */
const Row = ({ GetAccPhone, CcpGetDate, UseStatus, CcpAmounts }: Reward) => (
  <View style={styles.row}>
    <Text style={styles.phone}>{GetAccPhone}</Text>
    <Text style={styles.date}>{dayOf(CcpGetDate)}</Text>
    <Text style={styles.state}>{stateName(UseStatus)}</Text>
    <Text style={styles.amount}>{`${CcpAmounts}元`}</Text>
  </View>
);

const styles = StyleSheet.create({
  waiting: { marginTop: SPACE.l },
  card: { marginTop: SPACE.l },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  title: { ...TEXT.heading, fontWeight: 'bold' },
  reward: { ...TEXT.heading, color: COLORS.price },
  row: {
    marginTop: SPACE.s,
    paddingTop: SPACE.s,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.line,
  },
  phone: { ...TEXT.note, flex: 4 },
  date: { ...TEXT.note, flex: hasLargeText ? 3.6 : 3 },
  state: { ...TEXT.note, flex: 2, textAlign: 'center' },
  amount: { ...TEXT.note, flex: 2, textAlign: 'right' },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GOLD, ON_GOLD } from '@/booking/common/show/surfaces';
import { GradientButton } from '@/components/bars';
import { CheckMark } from '@/components/choice/CheckMark';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { PressBox } from '@/components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { dottedDay } from '@/i18n/times';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { Text } from '@/platform/Text';
import { isExpired, isUsed } from './coupons';

interface Props {
  coupon: CashCoupon;
  /** The order has it already. */
  isChosen?: boolean;
  onPress: () => void;
}

/** A voucher with its value on a stub; a used or expired one is grey. */
export function CouponCard({ coupon, isChosen, onPress }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { PlanName, PlanDescription, CcpGetDate, ExpirationDate } = coupon;
  const isSpent = isUsed(coupon) || isExpired(coupon);
  return (
    <View style={styles.card}>
      <PressBox disabled={isSpent} style={styles.voucher} onPress={onPress}>
        <Stub amount={coupon.CcpAmounts} isSpent={isSpent} isWhole={!isOpen} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.name}>
              {PlanName}
            </Text>
            {!isSpent && <Text style={styles.badge}>未使用</Text>}
          </View>
          <Text style={styles.validity}>
            {`有效期：${dottedDay(CcpGetDate)}至${dottedDay(ExpirationDate)}`}
          </Text>
          {isChosen && (
            <View style={styles.chosen}>
              <CheckMark checked style={styles.mark} />
              <Text style={styles.chosenText}>已选</Text>
            </View>
          )}
        </View>
      </PressBox>
      <Press aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpen(!isOpen)}>
        <Text style={TEXT.note}>详细信息</Text>
        <Icon icon={isOpen ? '0xe684' : '0xe679'} size={12} color={COLORS.textSecondary} />
      </Press>
      {isOpen && <Text style={styles.terms}>{PlanDescription}</Text>}
    </View>
  );
}

interface StubProps {
  amount: number;
  isSpent: boolean;
  /** Nothing hangs below it. */
  isWhole: boolean;
}

const Stub = ({ amount, isSpent, isWhole }: StubProps) => (
  <GradientButton colors={isSpent ? GREYS : GOLD} style={styles.stub}>
    {!!amount && (
      <Text
        numberOfLines={1}
        style={[styles.amount, String(amount).length > 3 && styles.long, isSpent && styles.spent]}
      >
        <Text style={styles.sign}>¥</Text>
        {amount}
      </Text>
    )}
    <View style={[styles.notch, styles.upper]} />
    {isWhole && <View style={[styles.notch, styles.lower]} />}
  </GradientButton>
);

const GREYS = ['#999', '#999'] as const;
const STUB = 104;
const HEIGHT = 104;
const NOTCH = 12;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SPACE.m,
    marginTop: SPACE.s,
    borderRadius: 8,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  voucher: { height: HEIGHT, flexDirection: 'row' },
  stub: { width: STUB, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  // Dark on both grounds: white could not be read.
  amount: { fontSize: 34, fontWeight: 'bold', color: ON_GOLD },
  long: { fontSize: 24 },
  spent: { color: '#222' },
  sign: { fontSize: 18 },
  notch: {
    position: 'absolute',
    right: -NOTCH / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH,
    backgroundColor: COLORS.background,
  },
  upper: { top: -NOTCH / 2 },
  lower: { bottom: -NOTCH / 2 },
  texts: { flex: 1, padding: 12, paddingTop: 14, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  name: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  badge: {
    fontSize: 11,
    lineHeight: 16,
    paddingHorizontal: 6,
    color: theme.color.brandTap,
    borderWidth: 1,
    borderColor: COLORS.primary,
    borderRadius: 9,
  },
  validity: { ...TEXT.caption, fontVariant: ['tabular-nums'] },
  // Over the voucher's lower edge, but no part of what chooses it.
  toggle: {
    position: 'absolute',
    left: STUB,
    top: HEIGHT - 40,
    height: 40,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  chosen: {
    position: 'absolute',
    right: 12,
    bottom: 11,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
  mark: { width: 16, marginRight: 0, fontSize: 16, color: COLORS.primary },
  chosenText: { ...TEXT.note, color: theme.color.brandTap },
  terms: {
    ...TEXT.note,
    margin: 12,
    padding: SPACE.s,
    borderRadius: 6,
    backgroundColor: theme.color.fillBody,
  },
});

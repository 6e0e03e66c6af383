/*
 * Draws one coupon as a voucher with its amount on a coloured stub, its name and dates beside it
 * and its terms folded below. Whether the coupon is used or expired is worked out once and decides
 * the colours, the badge and whether a tap counts. Opening the terms is the card's own state;
 * being chosen comes from outside. The toggle lies beside the pressable voucher in the tree, not
 * inside it, so unfolding the terms does not choose the coupon.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GOLD, ON_GOLD } from '@/booking/common/show/surfaces';
import { GradientButton } from '@/components/bars';
import { CheckMark } from '@/components/choice/CheckMark';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { PressBox } from '@/components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dottedDay } from '@/i18n/times';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { Text } from '@/platform/Text';
import { isExpired, isUsed } from '@/booking/common/order/coupons';

interface Props {
  coupon: CashCoupon;
  /** The order has it already. */
  isChosen?: boolean;
  /**
   * Not called for a used or expired coupon, whose box is disabled.
   */
  onPress: () => void;
}

/** A voucher with its value on a stub; a used or expired one is grey. */
export const CouponCard = observer(({ coupon, isChosen, onPress }: Props) => {
  // Belongs to one card, so several can be open at once. In a list the card needs a stable key, or
  // the open state would move to another coupon.
  const [isOpen, setOpen] = useState(false);
  const { PlanName, PlanDescription, CcpGetDate, ExpirationDate } = coupon;
  // Tells nothing about the order: a coupon that is not spent may still be of no use for it, which
  // `canPay` decides.
  const isSpent = isUsed(coupon) || isExpired(coupon);
  return (
    <View style={styles.card}>
      <View>
        <PressBox disabled={isSpent} style={styles.voucher} onPress={onPress}>
          <Stub amount={coupon.CcpAmounts} isSpent={isSpent} isWhole={!isOpen} />
          <View style={styles.texts}>
            <View style={styles.head}>
              <Text style={styles.name}>{PlanName}</Text>
              {!isSpent && <Text style={styles.badge}>{locale.coupon_unused}</Text>}
            </View>
            {!!(CcpGetDate || ExpirationDate) && (
              <Text style={styles.validity}>
                {locale.coupon_validity +
                  dottedDay(CcpGetDate) +
                  locale.coupon_until +
                  dottedDay(ExpirationDate)}
              </Text>
            )}
            {isChosen && (
              <View style={styles.chosen}>
                <CheckMark checked style={styles.mark} />
                <Text style={styles.chosenText}>{locale.booking_selected}</Text>
              </View>
            )}
          </View>
        </PressBox>
        {!!PlanDescription && (
          <Press aria-expanded={isOpen} style={styles.toggle} onPress={() => setOpen(!isOpen)}>
            <Text style={TEXT.note}>{locale.coupon_terms}</Text>
            <Icon icon={isOpen ? '0xe684' : '0xe679'} size={12} color={COLORS.textSecondary} />
          </Press>
        )}
      </View>
      {isOpen && <Text style={styles.terms}>{PlanDescription}</Text>}
    </View>
  );
});

interface StubProps {
  amount: number;
  isSpent: boolean;
  /** Nothing hangs below it. */
  isWhole: boolean;
}

/** The more figures, the smaller: all of them fit. */
const sizeOf = (amount: number) => Math.min(34, 120 / String(amount).length);

/**
 * The figures shrink with their number: 30 has two, and 120 / 2 = 60 is capped at 34; 12345 has
 * five and gets 24. The currency sign takes half of that but at least 12, so 17 and 12 here. An
 * amount of 0 leaves the stub without text. The lower notch goes once the terms are open, because
 * the voucher's edge is then no longer the card's.
 */
const Stub = ({ amount, isSpent, isWhole }: StubProps) => (
  <GradientButton colors={isSpent ? GREYS : GOLD} style={styles.stub}>
    {!!amount && (
      <Text
        numberOfLines={1}
        style={[styles.amount, { fontSize: sizeOf(amount) }, isSpent && styles.spent]}
      >
        <Text style={{ fontSize: Math.max(12, sizeOf(amount) / 2) }}>¥</Text>
        {amount}
      </Text>
    )}
    <View style={[styles.notch, styles.upper]} />
    {isWhole && <View style={[styles.notch, styles.lower]} />}
  </GradientButton>
);

/**
 * The button wants a gradient; the same colour twice gives a flat grey.
 */
const GREYS = ['#999', '#999'] as const;
/**
 * Sets both the stub's width and the toggle's left edge, so change them together through this.
 */
const STUB = 104;
/**
 * A minimum: a long name makes the voucher higher.
 */
const HEIGHT = 104;
/**
 * The toggle's height and also the padding below the texts, which keeps them from running under
 * it. The mark of a chosen coupon sits in that same strip.
 */
const TOGGLE = 40;
/**
 * A circle of this size is moved out by half, 6, so its centre lies on the stub's corner. In the
 * colour of the page behind, and cut off by the card's hidden overflow, it looks punched out.
 */
const NOTCH = 12;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SPACE.m,
    marginTop: SPACE.s,
    borderRadius: 8,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  voucher: { minHeight: HEIGHT, flexDirection: 'row' },
  stub: { flex: 1, width: STUB, alignItems: 'center', justifyContent: 'center' },
  // Dark on both grounds: white could not be read.
  amount: { fontWeight: 'bold', color: ON_GOLD },
  spent: { color: '#222' },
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
  texts: { flex: 1, paddingHorizontal: 12, paddingTop: 14, paddingBottom: TOGGLE, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE.s },
  name: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  badge: {
    marginTop: 2,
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
    bottom: 0,
    height: TOGGLE,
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
  mark: { width: 16, marginRight: 0, fontSize: 16, lineHeight: 18, color: COLORS.primary },
  chosenText: { ...TEXT.note, color: theme.color.brandTap },
  terms: {
    ...TEXT.note,
    margin: 12,
    padding: SPACE.s,
    borderRadius: 6,
    backgroundColor: theme.color.fillBody,
  },
});

/*
 * Offers a user's cash coupons for an order and lets new ones be activated by number. The loaded
 * list is shared: the tabs filter it, and an activation replaces it with the list that comes back.
 * Whether a coupon suits the order is asked twice, first by `canPay` for what is shown, then by
 * the caller's `validate` on a tap. A choice, or the wish for none, leaves through `page.answer`
 * and `callback`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { useSubmit } from '@/components/load/useSubmit';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { Alert } from '@/platform/Alert';
import { hideKeyboard } from '@/platform/keyboard';
import { Text } from '@/platform/Text';
import { Activation } from './Activation';
import { CouponCard } from './CouponCard';
import { CouponCode } from './CouponCode';
import {
  canPay,
  fetchCoupons,
  isExpired,
  isUsed,
  type Purchase,
} from '@/booking/common/order/coupons';

interface Props extends HostProps, Purchase {
  /** What the order has so far. */
  couponInfo?: CashCoupon | null;
  /** Answers false, and tells why, where a coupon is not for this order. */
  validate?: (coupon: CashCoupon) => boolean;
  /** Nothing: the order shall have no coupon. */
  callback?: (coupon?: CashCoupon) => void;
  /** With any text the page only offers what can be used. */
  type?: string;
}

/** Takes a cash coupon for an order, or none, and makes new ones the user's own. */
export const CashCouponPage = observer((props: Props) => {
  const { couponInfo, validate, callback, type } = props;
  const page = usePage()!;
  // Taken once, so that the list and the activation stay with the same account for as long as the
  // page lives.
  const [user] = useState(() => bookingUser() ?? { Account: '', PersonName: '' });
  const [tab, setTab] = useState(0);
  const coupons = useLoading((signal) => fetchCoupons(user.Account, signal));
  // The props serve as the purchase themselves, since `Props` extends `Purchase`.
  const isUsable = (coupon: CashCoupon) => canPay(coupon, props);
  // The tab's index picks its test, so the order must follow that of the tab names: index 2 keeps
  // used coupons, 3 expired ones. With `type` there are no tabs, the index stays 0 and `isUsable`
  // applies.
  const shown = coupons.result?.filter([isUsable, isUsable, isUsed, isExpired][tab]!);

  const [number, setNumber] = useState('');
  // Has to outlive a render: it remembers by number which activations were tried, and a retry of
  // the same number builds on that.
  const [activation] = useState(() => new Activation(user));
  const submit = useSubmit(locale.coupon_activate, { tell: (problem) => Alert.alert('', problem) });
  const activate = () => {
    hideKeyboard();
    void submit(
      () => activation.run(number),
      (held) => {
        // `held` is the owner's whole list, not just the new coupon, so it can take the place of
        // the loaded one. Without a loaded list there is nothing to edit, and it is fetched again.
        if (coupons.result) coupons.edit(() => held);
        else void coupons.reload();
        // An activation can succeed and still not help here: a coupon for flights becomes the
        // user's own while the order is for a hotel. Without this note it would simply not show
        // among the usable ones.
        if (!held.some((one) => one.CcpCode === number && isUsable(one)))
          Alert.alert('', locale.coupon_notForThis);
      },
    );
  };

  // Only a plain `false` stops the choice. Without `validate` the test sees `undefined` and goes
  // on. The page says nothing itself on a refusal; telling why is up to `validate`.
  const choose = (coupon: CashCoupon) => {
    if (validate?.(coupon) === false) return;
    page.answer(() => callback?.(coupon));
  };

  return (
    <HostScreen
      title={type ? locale.coupon_use : locale.coupon_mine}
      navigator={page.navigator}
      rightText={type ? undefined : locale.coupon_none}
      onRightClick={() => page.answer(() => callback?.())}
    >
      {!type && (
        <SegmentedTabs
          activeTab={tab}
          tabNames={[locale.all, locale.coupon_unused, locale.coupon_used, locale.coupon_expired]}
          onClink={setTab}
          tabActiveStyle={styles.tab}
          textActiveStyle={styles.tabText}
        />
      )}
      <ScrollView key={tab} style={styles.list} keyboardShouldPersistTaps="handled">
        {tab === 0 && <CouponCode value={number} onChange={setNumber} onActivate={activate} />}
        {!!type && <Text style={styles.heading}>{locale.coupon_usable}</Text>}
        {!shown && <Waiting failure={coupons.failure} onRetry={() => void coupons.reload()} />}
        {shown?.length === 0 && <StateView state="empty" />}
        {shown?.map((one) => (
          <CouponCard
            key={one.CcpCode}
            coupon={one}
            isChosen={one.CcpCode === couponInfo?.CcpCode}
            onPress={() => choose(one)}
          />
        ))}
        <View style={styles.end} />
      </ScrollView>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  tab: { borderBottomWidth: 2, borderColor: COLORS.primary },
  tabText: { fontWeight: 'bold', color: theme.color.brandTap },
  heading: { ...TEXT.note, marginTop: SPACE.m, marginHorizontal: SPACE.m },
  end: { height: SPACE.m },
});

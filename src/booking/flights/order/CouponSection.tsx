import { observer } from 'mobx-react-lite';
import { roundYuan } from '@/booking/common/money';
import { AddOnCard } from '@/booking/common/show/AddOnCards';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { Alert } from '@/platform/Alert';
import type { SectionProps } from './AddOnSection';
import type { FlightOrderStore } from './FlightOrderStore';
import { isForHubei, isFromHubei } from './hubeiCoupon';

function validate({ travellers }: FlightOrderStore, coupon: CashCoupon) {
  const isForThem = !isForHubei(coupon) || travellers.some(isFromHubei);
  if (!isForThem) Alert.alert(locale.booking_onlyHubei);
  return isForThem;
}

/** What pays for a part of the order; once nothing can be changed, only if something does. */
export const CouponSection = observer(({ store, param, readOnly }: SectionProps) => {
  const open = useOpen(usePage()!.navigator);
  const { couponInfo } = store;
  if (readOnly && !couponInfo) return null;
  const amount = String(roundYuan(couponInfo?.CcpAmounts ?? 0));
  const coupon = {
    title: locale.booking_Coupon,
    tag: couponInfo?.PlanName,
    chosen: couponInfo && locale.booking_couponSaves.replace('#', amount),
  };
  const choose = () =>
    open('CashCouponPage', {
      couponInfo,
      subGoodCode: param.ticketType === 1 ? 9 : 8,
      price: store.couponPrice,
      validate: (chosen) => validate(store, chosen),
      callback: (chosen) => store.edit({ couponInfo: chosen }),
    });
  return <AddOnCard readOnly={readOnly} addOns={[coupon]} onOpen={choose} />;
});

import { observer } from 'mobx-react-lite';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { roundYuan } from '../money';
import type { BookingForm } from '../order/BookingForm';
import type { Purchase } from '../order/coupons';
import { AddOnCard } from '../show/AddOnCards';

interface Props {
  form: BookingForm;
  readOnly?: boolean;
  /** What the coupon is to pay for, when somebody goes to choose one. */
  purchase: () => Purchase;
  /** Answers false, and tells why, where a coupon is not for this order. */
  validate?: (coupon: CashCoupon) => boolean;
}

/** What pays for a part of the order; once nothing can be changed, only if something does. */
export const CouponRow = observer(({ form, readOnly, purchase, validate }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { couponInfo } = form;
  if (readOnly && !couponInfo) return null;
  const amount = String(roundYuan(couponInfo?.CcpAmounts ?? 0));
  const coupon = {
    title: locale.booking_Coupon,
    tag: couponInfo?.PlanName,
    chosen: couponInfo && locale.booking_couponSaves.replace('#', amount),
  };
  const choose = () =>
    open('CashCouponPage', {
      ...purchase(),
      couponInfo,
      validate,
      callback: (chosen) => form.edit({ couponInfo: chosen }),
    });
  return <AddOnCard readOnly={readOnly} addOns={[coupon]} onOpen={choose} />;
});

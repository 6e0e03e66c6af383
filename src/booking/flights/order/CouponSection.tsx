/*
 * Offers coupons for a flight order, measured by the store's `couponPrice`, and turns down one for
 * Hubei with an alert when no traveller passes `isFromHubei`.
 */
import { CouponRow } from '@/booking/common/form/CouponRow';
import { locale } from '@/i18n/locale';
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

/**
 * `CouponWatch` measures a chosen coupon by the same codes, 9 for `ticketType` 1 and otherwise 8;
 * the two must stay alike.
 */
export const CouponSection = ({ store, param, readOnly }: SectionProps) => (
  <CouponRow
    form={store}
    readOnly={readOnly}
    purchase={() => ({
      subGoodCode: param.ticketType === 1 ? 9 : 8,
      price: store.couponPrice,
    })}
    validate={(coupon) => validate(store, coupon)}
  />
);

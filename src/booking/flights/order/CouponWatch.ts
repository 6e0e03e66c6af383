import { reaction, when } from 'mobx';
import type { BookingStore } from '@/booking/common/order/BookingStore';
import { startPrice } from '@/booking/common/order/coupons';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { log } from '@/platform/log';
import { hubeiCoupon, isForHubei, isFromHubei } from './hubeiCoupon';

/** An order, with the price by which its coupon is measured. */
type CouponOrder = BookingStore & { readonly couponPrice: number };

/** Gives an order the coupon for people from Hubei, and takes away any that it may not have any more. */
export class CouponWatch {
  constructor(private readonly order: CouponOrder) {}

  /** Answers how to stop. */
  start() {
    const stops = [
      reaction(
        () => this.problem,
        (problem) => problem && this.drop(problem),
      ),
      reaction(
        () => this.order.passengers.map(({ PersonCode }) => PersonCode).join(),
        () => this.askAgain(),
      ),
      reaction(
        () => this.fromHubei.join(),
        (people) => void this.isHuBeiPassenger(people),
        {
          fireImmediately: true,
        },
      ),
    ];
    return () => stops.forEach((stop) => stop());
  }

  /** Their certificates. */
  private get fromHubei() {
    return this.order.travellers.filter(isFromHubei).map(({ certificate }) => certificate!.number);
  }

  /** Why the order may not have its coupon. */
  private get problem() {
    const { couponInfo: coupon, couponPrice, param, isPlaced } = this.order;
    if (!coupon || isPlaced) return undefined;
    if (isForHubei(coupon) && !this.fromHubei.length) return locale.booking_couponForHubei;
    const least = startPrice(coupon, { subGoodCode: param.ticketType === 1 ? 9 : 8 });
    return couponPrice < least ? locale.booking_couponTooLittle : undefined;
  }

  private drop(problem: string) {
    this.order.edit({ couponInfo: undefined });
    Toast.info(problem);
  }

  /** It was chosen for those who travelled before. */
  private askAgain() {
    const { couponInfo, isPlaced } = this.order;
    if (couponInfo && !isForHubei(couponInfo) && !isPlaced) this.drop(locale.booking_couponAgain);
  }

  private async isHuBeiPassenger(people: string) {
    const { order } = this;
    if (!people || order.param.ticketType !== 0) return;
    try {
      const coupon = await hubeiCoupon(order.user);
      // An order is sent as it was when its button was pressed.
      await when(() => !order.submitting);
      const isLate = order.isPlaced || this.fromHubei.join() !== people;
      // Another one that the user has chosen meanwhile stays.
      if (coupon && !isLate && !order.couponInfo) order.edit({ couponInfo: coupon });
    } catch (error) {
      log.debug('No coupon', error);
    }
  }
}

import { Change, joined } from '@/components/load/Change';
import { changeOrFail, Refused } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { PaymentInfo, type CashCoupon } from '@/net/services/PaymentInfo';
import { fetchCoupons } from '@/booking/common/order/coupons';

type Owner = Pick<BookingUser, 'Account' | 'PersonName'>;

async function recharge({ Account, PersonName }: Owner, number: string) {
  const request = {
    OwnerTypeID: 2,
    OwnerCode: Account,
    CashCouponNr: number,
    CashCouponPassword: number,
    CustomerCode: Account,
    CustomerName: PersonName,
  } as const;
  const { Result } = await changeOrFail((signal) => PaymentInfo.rechargeCoupon(request, signal));
  if (Result.ReturnCode !== 1) throw new Refused(Result.ReturnMsg);
}

/** Makes coupons somebody's own by their numbers. */
export class Activation {
  /** By number: which of them may be the owner's already, although no answer said so. */
  private readonly changes = new Map<string, Change>();

  constructor(private readonly owner: Owner) {}

  /** Answers all coupons that the owner has from then on. */
  run(number: string): Promise<CashCoupon[] | null> {
    const { owner } = this;
    const change = this.changes.get(number) ?? new Change();
    this.changes.set(number, change);
    const activate = async () => {
      await recharge(owner, number);
      // It is the owner's by now: a refusal here must not read as one of the coupon.
      return fetchCoupons(owner.Account).catch(() => null);
    };
    const find = async () => {
      const coupons = await fetchCoupons(owner.Account);
      return coupons.some(({ CcpCode }) => CcpCode === number) ? coupons : undefined;
    };
    return joined(`coupon ${number} ${owner.Account}`, () => change.run(activate, find));
  }
}

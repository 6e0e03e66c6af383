/*
 * Sets up examples of the insurance, visa and coupon pages with made-up journeys, so they can be
 * opened without a real order. `Insurance`, `Visa` and `Coupon` wrap a `Caller`, which opens the
 * page and takes its answer; that answer is passed in again as the earlier choice. The journeys
 * are shared between the examples and the page properties at the end. Coupon cards are also drawn
 * directly, in states that are awkward to reach through the page.
 */
import { demoFlight } from '@/booking/common/dev/demoFlight';
import type { InsuranceSelection, VisaSelection } from '@/booking/common/order/addOns';
import type { Passenger } from '@/booking/common/travellers/travellers';
import { Caller } from '@/components/dev/Caller';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import type { ScreenProps } from '@/navigation';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { Alert } from '@/platform/Alert';
import { CouponCard } from '../coupons/CouponCard';
import { readCoupons } from '@/booking/common/order/coupons';

/**
 * For handlers that must be given but have nothing to do here.
 */
const nothing = () => undefined;

/**
 * Counted from today, 10 and 16 days ahead, so the examples do not go stale. Worked out once, when
 * the module loads. The cast tells the compiler that there are two.
 */
const [start, end] = [10, 16].map((days) => daysLater(timeInChina(), days)) as [string, string];

const place = (cityCode: string, cityName: string, isDomestic: boolean) => ({
  cityCode,
  cityName,
  isDomestic,
});
const guangzhou = place('CAN', '广州', true);
const shanghai = place('SHA', '上海', true);
const tokyo = place('TYO', '东京', false);

/**
 * Nothing but the code is filled in, and the cast hides that: a page that reads another field of a
 * passenger gets `undefined`.
 */
const passengers = ['700001', '700002'].map((PersonCode) => ({ PersonCode }) as Passenger);

type Journey = Pick<ScreenProps<'InsuranceSelectPage'>, 'param' | 'selectedFlights'>;
type CouponProps = ScreenProps<'CashCouponPage'>;
type Flights = Pick<ScreenProps<'VisaProductListPage'>, 'param' | 'selectedFlights'>;

const atHome: Journey = {
  param: { ticketType: 0, departureDates: [start, end], arrivals: [shanghai, guangzhou] },
  selectedFlights: [demoFlight(guangzhou, shanghai, start), demoFlight(shanghai, guangzhou, end)],
};
const abroad: Flights = {
  param: { ticketType: 1, departureDates: [start, end], arrivals: [tokyo, guangzhou] },
  selectedFlights: [
    demoFlight(guangzhou, tokyo, start, 4860),
    demoFlight(tokyo, guangzhou, end, 4860),
  ],
};
/** Without a search: the order is made from the flights of a travel application. */
const applied: Flights = {
  param: { ticketType: 1, departureDates: ['', '', ''] },
  selectedFlights: [
    demoFlight(guangzhou, shanghai, start, 4860),
    demoFlight(shanghai, tokyo, start, 4860),
    demoFlight(tokyo, guangzhou, end, 4860),
  ],
};
/**
 * The train stands in the list of flights, told apart by its `train_code` and the `productType`
 * beside it. The written type keeps that 3 a literal; inferred, it would widen to `number`.
 */
const byTrain: Journey & { productType: 3 } = {
  param: { ticketType: 0, departureDates: [start] },
  selectedFlights: [{ train_code: 'G1001' }],
  productType: 3,
};

interface Case<Order> {
  title: string;
  order: Order;
}

const Insurance = ({ title, order }: Case<Journey>) => (
  <Caller<InsuranceSelection>
    title={`保险，${title}`}
    ask={(open, take, productInsure) =>
      open('InsuranceSelectPage', {
        ...order,
        passengers,
        productInsure,
        // A page that answers without a selection gives `undefined`; the caller is handed `null`
        // for it.
        refresh: (_, selection) => take(selection ?? null),
      })
    }
  />
);

const Visa = ({ title, order }: Case<Flights>) => (
  <Caller<VisaSelection>
    title={`签证，${title}`}
    ask={(open, take, productVisa) =>
      open('VisaProductListPage', {
        ...order,
        passengers,
        productVisa,
        refresh: (_, selection) => take(selection ?? null),
      })
    }
  />
);

/**
 * The price is asked for although the rest is optional: without it `canPay` would compare
 * `undefined` with the least price, which is false, and no coupon would be usable.
 */
const Coupon = ({ title, order }: Case<Partial<CouponProps> & { price: number }>) => (
  <Caller<CashCoupon>
    title={`现金券，${title}`}
    ask={(open, take, couponInfo) =>
      open('CashCouponPage', {
        ...order,
        couponInfo,
        // The page calls back without a coupon when the order shall have none. That becomes `null`
        // and returns as `couponInfo` at the next opening.
        callback: (chosen) => take(chosen ?? null),
      })
    }
  />
);

/**
 * Good for drawing only: with no `GoodTypes`, `canPay` finds no entry that fits and refuses it.
 */
const card: CashCoupon = {
  CcpCode: '5520000001',
  CcpAmounts: 30,
  PlanName: '国内机票满减券',
  PlanDescription: '国内机票订单满 300 元可用，不可与其他优惠同时使用。',
  CcpGetDate: start,
  ExpirationDate: end,
  UseStatus: 0,
  IsExpiration: false,
  GoodTypes: [],
  ChcpnCode: '',
  UseShareCode: '',
};
/**
 * Tries the narrow places: 1288.88 has seven characters, so its figures shrink to about 17, and
 * the name needs more room.
 */
const long = {
  ...card,
  CcpAmounts: 1288.88,
  PlanName: '春节期间国际机票与酒店同时预订专享现金券',
};
/** All that it has. */
const [number] = readCoupons([{ CcpCode: card.CcpCode }]);

/**
 * Has to show the reason itself, since the coupon page stays silent when `validate` answers
 * `false`.
 */
const refuse = () => {
  Alert.alert('', '此券仅限湖北籍旅客使用');
  return false;
};

/** As the pages of orders open them. */
export const addOns: Example[] = [
  {
    title: '保险',
    Example: () => (
      <>
        <Insurance title="国内往返" order={atHome} />
        <Insurance title="国际往返" order={abroad} />
        <Insurance title="火车" order={byTrain} />
        <Insurance title="出差申请的航班" order={applied} />
      </>
    ),
  },
  {
    title: '签证',
    Example: () => (
      <>
        <Visa title="国际往返" order={abroad} />
        <Visa title="出差申请的航班" order={applied} />
      </>
    ),
  },
  {
    title: '现金券',
    // The orders differ in what `canPay` looks at: kind of goods, code and price. The last two try
    // a caller that refuses whatever is tapped, and the page with `type`, where the text itself
    // does not matter as long as there is some.
    Example: () => (
      <>
        <Coupon title="国内机票" order={{ subGoodCode: 8, price: 1230 }} />
        <Coupon title="国际机票" order={{ subGoodCode: 9, price: 4860 }} />
        <Coupon title="酒店" order={{ goodTypeCode: 'H', subGoodCode: 0, price: 560 }} />
        <Coupon title="订单不接受" order={{ subGoodCode: 8, price: 1230, validate: refuse }} />
        <Coupon title="只选可用的" order={{ subGoodCode: 8, price: 1230, type: '1' }} />
      </>
    ),
  },
  {
    title: '现金券：已选、很长、已使用、只有券号',
    // The third card is the first one marked as used, so it turns grey and cannot be pressed. The
    // last comes from a record with nothing but a number, read by `readCoupons` to get the same
    // defaults as a server's reply.
    Example: () => (
      <>
        <CouponCard isChosen coupon={card} onPress={nothing} />
        <CouponCard isChosen coupon={long} onPress={nothing} />
        <CouponCard coupon={{ ...card, UseStatus: 2 }} onPress={nothing} />
        <CouponCard coupon={number!} onPress={nothing} />
      </>
    ),
  },
];

/**
 * Properties for opening the pages on their own. The coupon page gets no `callback`, which it
 * allows; the other two are given a `refresh` that does nothing.
 */
export const addOnPages: AreaExamples['properties'] = {
  InsuranceSelectPage: { ...abroad, passengers, refresh: nothing },
  VisaProductListPage: { ...abroad, passengers, refresh: nothing },
  CashCouponPage: { subGoodCode: 8, price: 1230 },
};

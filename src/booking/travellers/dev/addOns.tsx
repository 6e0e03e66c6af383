import { demoFlight } from '@/booking/common/dev/demoFlight';
import type { InsuranceSelection, VisaSelection } from '@/booking/common/order/addOns';
import type { Passenger } from '@/booking/common/travellers/travellers';
import { Caller } from '@/components/dev/Caller';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import type { ScreenProps } from '@/navigation';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { Alert } from '@/platform/Alert';

const nothing = () => undefined;

const [start, end] = [10, 16].map((days) => daysLater(timeInChina(), days)) as [string, string];

const place = (cityCode: string, cityName: string, isDomestic: boolean) => ({
  cityCode,
  cityName,
  isDomestic,
});
const guangzhou = place('CAN', '广州', true);
const shanghai = place('SHA', '上海', true);
const tokyo = place('TYO', '东京', false);

const passengers = ['700001', '700002'].map((PersonCode) => ({ PersonCode }) as Passenger);

type Journey = Pick<ScreenProps<'InsuranceSelectPage'>, 'param' | 'selectedFlights'>;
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
const byTrain: Journey & { productType: 3 } = {
  param: { ticketType: 0, departureDates: [start] },
  selectedFlights: [{ train_code: 'G1001' }],
  productType: 3,
};

const insurance = (title: string, journey: Journey): Example => ({
  title: `保险：${title}`,
  Example: () => (
    <Caller<InsuranceSelection>
      title={`保险，${title}`}
      ask={(open, take, productInsure) =>
        open('InsuranceSelectPage', {
          ...journey,
          passengers,
          productInsure,
          refresh: (_, selection) => take(selection ?? null),
        })
      }
    />
  ),
});

const visa = (title: string, journey: Flights): Example => ({
  title: `签证：${title}`,
  Example: () => (
    <Caller<VisaSelection>
      title={`签证，${title}`}
      ask={(open, take, productVisa) =>
        open('VisaProductListPage', {
          ...journey,
          passengers,
          productVisa,
          refresh: (_, selection) => take(selection ?? null),
        })
      }
    />
  ),
});

type Order = Partial<ScreenProps<'CashCouponPage'>> & { price: number };

const coupon = (title: string, order: Order): Example => ({
  title: `现金券：${title}`,
  Example: () => (
    <Caller<CashCoupon>
      title={`现金券，${title}`}
      ask={(open, take, couponInfo) =>
        open('CashCouponPage', {
          ...order,
          couponInfo,
          callback: (chosen) => take(chosen ?? null),
        })
      }
    />
  ),
});

const refuse = () => {
  Alert.alert('', '此券仅限湖北籍旅客使用');
  return false;
};

/** As the pages of orders open them. */
export const addOns: Example[] = [
  insurance('国内往返', atHome),
  insurance('国际往返', abroad),
  insurance('火车', byTrain),
  insurance('出差申请的航班', applied),
  visa('国际往返', abroad),
  visa('出差申请的航班', applied),
  coupon('国内机票', { subGoodCode: 8, price: 1230 }),
  coupon('国际机票', { subGoodCode: 9, price: 4860 }),
  coupon('酒店', { goodTypeCode: 'H', subGoodCode: 0, price: 560 }),
  coupon('订单不接受', { subGoodCode: 8, price: 1230, validate: refuse }),
  coupon('只选可用的', { subGoodCode: 8, price: 1230, type: '1' }),
];

export const addOnPages: AreaExamples['properties'] = {
  InsuranceSelectPage: { ...abroad, passengers, refresh: nothing },
  VisaProductListPage: { ...abroad, passengers, refresh: nothing },
  CashCouponPage: { subGoodCode: 8, price: 1230 },
};

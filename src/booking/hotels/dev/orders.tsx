/*
 * Builds one sample order as the module loads and derives a business one from it by overriding
 * fields. The stay begins ten days from today in China and lasts two nights, so 868 a night for
 * two rooms makes the total of 3472. The private order goes out as ready props, while the business
 * one waits until OnBusiness hands over an employee.
 */
import { OnBusiness } from '@/booking/common/dev/OnBusiness';
import { PriceChange } from '@/booking/common/show/PriceChange';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { locale } from '@/i18n/locale';
import { daysLater, timeInChina } from '@/i18n/times';
import { screen } from '@/navigation';
import type { HotelOrderProps } from '../pages';
import { readRate } from '../rates';
import { newRequest } from '../search/searchRequest';

/** For a family, at a price that has just risen. */
const order = {
  param: {
    ...newRequest(),
    DistrictCode: 'CNSHA',
    DistrictName: '上海',
    CheckInDate: daysLater(timeInChina(), 10),
    CheckOutDate: daysLater(timeInChina(), 12),
    Adult: 2,
    Children: 1,
    ChildrenAge: [5],
    RoomCount: 2,
  },
  isPrivate: true,
  employee: [],
  detail: {
    HotelID: '10010',
    HotelName: '上海豫园听雨轩庭院酒店（城隍庙步行街店）',
    HotelEName: 'Tingyu Courtyard Hotel Shanghai Yuyuan Garden',
    Star: 4.5,
    Address: '上海市黄浦区方浜中路 269 号',
  },
  data: readRate({
    Vendor: 'MST',
    VendorRateCode: 'K-BB-FC',
    RoomName: '高级大床房',
    AveragePrice: 868,
    TotalAmount: 3472,
    VendorTaxExchange: 261.12,
    Breakfast: { Breakfast: true, BreakfastDesc: '含2份早餐' },
    CancelPolicy: {
      Cancelable: true,
      PolicyIntro: '免费取消至入住当天 18:00',
      PolicyDetails: ['入住当天 18:00 前可免费取消', '之后取消收取首晚房费'],
    },
    CheckInInstructions: '<p>入住时间 14:00 以后，退房时间 12:00 以前。</p>',
  })!,
  shownPrice: 836,
} satisfies Omit<HotelOrderProps, 'navigator'>;

/**
 * Passes both wordings on, so the same notice serves a rise from 836 to 868 and a fall from
 * 12,680.4 to 12,480.
 */
const RateChange = (prices: { shown: number; now: number }) => (
  <PriceChange {...prices} dearer={locale.hotels_dearer} cheaper={locale.hotels_cheaper} />
);

/** An employee in a room that is dearer than his company likes. */
const onBusiness = {
  ...order,
  param: { ...order.param, Adult: 1, Children: 0, ChildrenAge: [], RoomCount: 1 },
  isPrivate: false,
  detail: { ...order.detail, IsPolicyViolated: true },
  policyViolations: '上海每间每晚不超过 600 元',
};

export const orderExamples: Example[] = [
  { title: '涨价', Example: () => <RateChange shown={836} now={868} /> },
  { title: '降价', Example: () => <RateChange shown={12_680.4} now={12_480} /> },
  {
    title: '因公',
    // employee has to come after the spread: before it, the empty list of the sample order would
    // replace whoever was handed over.
    Example: () => (
      <OnBusiness
        title="因公订单"
        open={(navigator, employee) =>
          navigator.push({
            component: screen('HotelOrderFillPage'),
            passProps: { ...onBusiness, employee },
          })
        }
      />
    ),
  },
];

/**
 * The key is the name of the screen that takes these props. They lack a navigator, as the type
 * check on the order allows.
 */
export const orderProperties: AreaExamples['properties'] = { HotelOrderFillPage: order };

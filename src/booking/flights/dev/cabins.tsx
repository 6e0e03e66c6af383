import type { AirSummary, JourneyOffer } from '@/booking/common/flights';
import type { BundleOffer } from '@/booking/common/products/bundleOffers';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { Card } from '@/components/Card';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { Toast } from '@/components/Toast';
import { daysLater, timeInChina } from '@/i18n/times';
import { FlightSegmentDetail } from '../segments/FlightSegmentDetail';
import { CAN, fare, HNL, IST, LHR, NRT, option, segment } from './records';
import { breaches } from './samples';

const [out, home] = [20, 25].map((days) => daysLater(timeInChina(), days)) as [string, string];
const at = (day: string, clock: string) => `${day} ${clock}:00`;

const food = { ServiceName: 'Food', ServiceCName: '餐食' };
const power = { ServiceName: 'AC Power', ServiceCName: '电源' };
const internet = { ServiceName: 'Internet', ServiceCName: '上网' };
const video = { ServiceName: 'Video', ServiceCName: '视频' };

const overIstanbul = [
  segment('TK73', [CAN, 'T2', at(out, '23:10')], [IST, '', at(daysLater(out, 1), '05:45')], {
    MarketingAirlineName: '土耳其航空',
    ElapsedTime: '11h35m',
    Services: [food, video],
  }),
  segment(
    'BA6701',
    [IST, '', at(daysLater(out, 1), '07:50')],
    [LHR, 'T2', at(daysLater(out, 1), '09:05')],
    {
      MarketingAirlineName: '英国航空',
      OperatingAirline: 'TK',
      OperatingAirlineName: '土耳其航空',
      ElapsedTime: '4h15m',
      OnTimeRate: '86%',
      Services: [food, power, internet, video],
    },
  ),
];

const overTheDateLine = [
  segment('JL74', [NRT, 'T2', at(out, '00:20')], [HNL, 'T2', at(daysLater(out, -1), '12:35')], {
    MarketingAirlineName: '日本航空',
    ElapsedTime: '7h15m',
  }),
];

export const offer = (ID: number, RecommendRuleName: string, Name: string): BundleOffer => ({
  ID,
  RecommendRuleName,
  Name,
  RecommendRuleID: 1,
  Code: `TP${ID}`,
  LowestPrice: 210,
  RecommendLevel: 8,
  LogoFileName: '',
  CreateUserCode: '',
  EffectiveStart: '',
  EffectiveEnd: '',
  RecommendSelected: null,
});

const offers = [
  offer(9013, '当地玩乐', '伦敦泰晤士河观光船票'),
  offer(9001, '机场接送', '广州白云机场至市区专车接机，五座，含60分钟免费等候'),
];

const onItemClick = () => void Toast.info('选了这个航班');

export const segmentExamples: Example[] = [
  {
    title: '转机和共享航班，有特惠搭配',
    Example: () => (
      <Card style={{ paddingVertical: 0 }}>
        <FlightSegmentDetail data={overIstanbul} products={offers} onItemClick={onItemClick} />
      </Card>
    ),
  },
  {
    title: '前一天抵达；不可点',
    Example: () => (
      <Card style={{ paddingVertical: 0 }}>
        <FlightSegmentDetail disabled data={overTheDateLine} />
      </Card>
    ),
  },
];

const brands = [
  ['V', '经济舱 特惠', 'CARRYON;MEALS', '手提行李8公斤;机上餐食', '4'],
  [
    'M',
    '经济舱 标准',
    'CARRYON;BAGGAGE;MEALS;SEATRES',
    '手提行李8公斤;托运行李;机上餐食;免费选座',
    'A',
  ],
  [
    'Y',
    '经济舱 灵活',
    'CARRYON;BAGGAGE;MEALS;MILEAGE',
    '手提行李8公斤;托运行李;机上餐食;里程累积',
    'A',
  ],
] as const;

/** Flights that the local agency knows: it can tell what they cost. */
function journey(letter: string, price: number, Seats: string, more: Partial<AirSummary>) {
  const fares = [fare(price, { FlightCOS: letter, Tax: 600 })];
  const way = { ABFareId: `ABdemo-${letter}1`, ...more };
  const known = { MarketingAirlineName: '中国南方航空', Seats };
  const there = [CAN, 'T2', at(out, '09:10')] as const;
  const back = [NRT, 'T1', at(home, '15:20')] as const;
  return [
    option(
      [segment('CZ385', there, [NRT, 'T1', at(out, '14:30')], { ...known, ElapsedTime: '4h20m' })],
      '4h20m',
      fares,
      way,
    ),
    option(
      [segment('CZ386', back, [CAN, 'T2', at(home, '19:25')], { ...known, ElapsedTime: '5h5m' })],
      '5h5m',
      fares,
      way,
    ),
  ];
}

const data: JourneyOffer[] = brands.map(
  ([letter, BrandName, BrandIcons, BrandTexts, seats], place) => ({
    key: letter,
    source: journey(letter, 2400 + 680 * place, seats, {
      Brand: { BrandName, BrandIcons, BrandTexts },
    }),
  }),
);

const guangzhou = { cityCode: 'CAN', cityName: '广州', isDomestic: true };
const tokyo = { cityCode: 'TYO', cityName: '东京', isDomestic: false };

const param: LegSearchRequest = {
  tripType: 1,
  ticketType: 1,
  adultQty: 1,
  childQty: 1,
  isPrivate: true,
  berthType: 'ALL',
  departures: [guangzhou, tokyo],
  arrivals: [tokyo, guangzhou],
  departureDates: [out, home],
  officeIds: [49],
};

const [there, back] = data[0]!.source;

export const cabinProperties: AreaExamples['properties'] = {
  CabinSelectPage: {
    sequence: 2,
    param,
    employee: [],
    // For the way there the user agreed to break a rule.
    selectedFlights: [
      { ...there!, selectedCabin: { ...there!.BerthList[0]!, BreachPolicy: breaches } },
      back!,
    ],
    data: () => data,
  },
  BundleProductDetailPage: { ID: 9013 },
};

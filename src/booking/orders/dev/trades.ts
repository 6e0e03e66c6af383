/*
 * Puts product orders together into whole trades, passing them through the same reading and
 * merging steps for each example. Segments and lists of orders are made first, then wrapped with a
 * common booker, contact and payment. A generator beside the fixed trades builds one of any number
 * of travellers and a limited number of legs.
 */
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';
import { flight, flights, hotel, order, passenger, segment, train } from './productOrders';

/**
 * The second flight leaves 125 minutes after the first lands and arrives at 00:15 the next day, so
 * this way has both a stop and a change of date.
 */
const out = segment([
  flight(0, 1, '2027-03-04T08:00:00', '2027-03-04T11:05:00', '3101'),
  flight(1, 2, '2027-03-04T13:10:00', '2027-03-05T00:15:00', '6202'),
]);
const later = segment([flight(0, 2, '2027-03-05T08:00:00', '2027-03-05T12:05:00', '3203')]);
const back = segment([flight(2, 0, '2027-03-08T18:00:00', '2027-03-08T22:40:00', '3204')]);

const there = { Intro: '广州-哈尔滨' };
const home = { Intro: '哈尔滨-广州' };

/**
 * A change or refund is an order of its own, with the first order's ID and a suffix. Traveller 0
 * has status 18 in P1 and appears again in P1.1; traveller 2 has 32 in P1 and again in P1.2. The
 * amounts 3990 + 3990 + 120 - 1202 give 6898, the total in tradeOf, so change them together.
 */
const changed = [
  flights('P1', [out], {
    ...there,
    TotalAmount: 3990,
    Passengers: [passenger(0, 18), passenger(1), passenger(2, 32)],
  }),
  flights('P2', [back], {
    ...home,
    TotalAmount: 3990,
    Passengers: [0, 1, 2].map((place) => passenger(place, 22, 'P2')),
  }),
  flights('P1.1', [later], {
    ...there,
    BusinessTypeID: 2,
    StatusID: 18,
    StatusName: '改签完成',
    TotalAmount: 120,
    Passengers: [passenger(0, 22, 'P1.1')],
  }),
  flights('P1.2', [out], {
    ...there,
    BusinessTypeID: 4,
    StatusID: 20,
    StatusName: '退款完成',
    TotalAmount: -1202,
    Passengers: [passenger(2, 32, 'P1.2')],
  }),
];

/**
 * Traveller 2 has status 18 in R1 and rides in R1.1. Traveller 1 keeps the default 22 in R1,
 * because the change in R1.2 is the failed one.
 */
const trains = [
  train('R1', 'D938', '2027-03-04T20:20:00', '2027-03-05T07:24:00', {
    TotalAmount: 1641,
    Passengers: [passenger(0), passenger(1), passenger(2, 18)],
  }),
  train('R1.1', 'D936', '2027-03-05T19:55:00', '2027-03-06T06:58:00', {
    BusinessTypeID: 2,
    StatusID: 18,
    Passengers: [passenger(2)],
  }),
  train('R1.2', 'D940', '2027-03-06T19:55:00', '2027-03-07T06:58:00', {
    BusinessTypeID: 2,
    StatusID: 48,
    Passengers: [passenger(1, 0)],
  }),
];

/**
 * The insurance must stay first: the trade with insurance alone takes it by slice(0, 1).
 */
const addOns = [
  order('I', {
    OrderType: 4,
    Intro: '环球旅行保障计划（尊享版）',
    TotalAmount: 180,
    Insure: {
      ProductCode: '2101',
      EffectiveStart: '2027-03-04T00:00:00',
      EffectiveEnd: '2027-03-08T23:59:59',
    },
  }),
  order('V', {
    OrderType: 5,
    Intro: '日本单次旅游签证',
    TotalAmount: 700,
    Visa: { StopMaxDay: 15, ValidDay: 90 },
  }),
];

/**
 * The rest is spread last, so it can replace any field, Orders included. The ! expects readTrade
 * to return a trade for this input. Without a TotalAmount in rest the trade keeps 6898, whatever
 * its orders add up to.
 */
const tradeOf = (Orders: object[], rest?: object) =>
  mergeTrade(
    readTrade({
      TradeID: 'T270101000318',
      BookerID: '500001',
      BookerName: '陈立群',
      CreateTime: '2027-03-01T10:20:00',
      TotalAmount: 6898,
      PaymentMethodID: 5,
      ContactPerson: '陈立群',
      ContactMobile: '13900000001',
      ContactEmail: 'liqun.chen@example.com',
      Orders,
      ...rest,
    })!,
  );

/**
 * The first trade has the ways out and back as two orders, the second as two segments of one
 * order.
 */
export const trades = {
  '往返机票：一人改签，一人退票': tradeOf(changed, { Remark: '两位同事请安排相邻座位。' }),
  '国际机票、保险与签证': tradeOf([
    flights('A', [out, back], {
      ...there,
      OrderType: 9,
      TotalAmount: 6120,
      Passengers: [passenger(1)],
    }),
    ...addOns,
  ]),
  '夜车：一人改签，一次改签失败': tradeOf(trains),
  两家酒店: tradeOf([
    hotel('上海锦溪国际酒店', '2027-03-04', '2027-03-07', [0, 1]),
    hotel('苏州平江路临顿里精品酒店暨会议中心', '2027-03-07', '2027-03-08', [2]),
  ]),
  只有保险: tradeOf(addOns.slice(0, 1), { PaymentMethodID: 1 }),
};

/** Many travellers on many flights. */
export const largeTrade = (travellers: number, legs: number) =>
  tradeOf(
    Array.from({ length: legs }, (_, leg) => {
      // Leg 0 flies on March 10, leg 1 on March 11. More than 22 legs would run past March 31 and
      // give dates that don't exist.
      const day = `2027-03-${10 + leg}`;
      // Even legs fly from airport 0 to 1, odd ones back from 1 to 0.
      const way = flight(
        leg % 2,
        1 - (leg % 2),
        `${day}T08:00:00`,
        `${day}T11:05:00`,
        `${3100 + leg}`,
      );
      // The price is 1280 + 50 for each traveller, so four travellers pay 5320 a leg. The leg's ID
      // also goes into the ticket numbers, which keeps them different between legs.
      return flights(`P${leg}`, [segment([way])], {
        Intro: `第${leg + 1}程`,
        TotalAmount: 1330 * travellers,
        Passengers: Array.from({ length: travellers }, (__, place) =>
          passenger(place, 22, `P${leg}`),
        ),
      });
    }),
  );

/*
 * Builds products for demo orders and tests, with dates counted in days from today so that they
 * never grow stale. Insurance, visa and activity multiply a price by the number of travellers,
 * while a car has one price for all. The texts on changes and refunds are looked up by category,
 * and a category without one gets an empty text.
 */
import { day, moment } from '../dates';
import { RULES } from '../flights/demoFlights';

const rules: Record<number, string> = {
  2: '入住前一天 18 时以前可以免费取消，以后收取首晚房费。',
  3: '退票：开车前 8 天以上免费，48 小时以上收取票价的 5%，24 小时以上 10%，以后 20%。<br />改签：开车前免费改签一次。',
  8: RULES,
  9: RULES,
};

/** For changes and refunds, by the product's category. */
export const rulesOf = (category: number) => rules[category] ?? '';

/**
 * Both days count in full: from 5 until 7 for two travellers covers three days and costs 180.
 */
export const insurance = (from: number, until: number, travellers: number) => ({
  ProductCategoryID: 4,
  TotalAmount: 90 * travellers,
  PSOInsurance: {
    ProductCode: '2101',
    ProductName: '环球旅行保障计划（尊享版）',
    EffectiveStart: moment(from, '00:00'),
    EffectiveEnd: `${day(until)}T23:59:59`,
  },
});

export const visa = (travellers: number) => ({
  ProductCategoryID: 5,
  TotalAmount: 350 * travellers,
  PSOVisa: { VisaName: '日本单次旅游签证', StopMaxDay: 15, ValidDay: 90 },
});

/** Something to do, at an hour of a day from today. */
export const activity = (
  ProductName: string,
  price: number,
  [days, hour]: [days: number, hour: string],
  travellers: number,
) => ({
  ProductCategoryID: 796,
  TotalAmount: price * travellers,
  PSOTravelProducts: [{ ProductName, UseDate: moment(days, hour) }],
});

export const car = (
  from: string,
  to: string,
  [days, hour]: [days: number, hour: string],
  price: number,
) => ({
  ProductCategoryID: 809,
  TotalAmount: price,
  PSOCarRentals: [
    {
      PickUpLocation: from,
      ReturnLocation: to,
      PickUpDate: moment(days, hour),
      BrandName: '舒适型 5 座轿车',
    },
  ],
});

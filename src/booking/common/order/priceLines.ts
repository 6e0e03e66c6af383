import { totalYuan } from '../money';
import type { PriceDetailItem } from '../show/PriceBar';

/** A line of what an order costs. */
export const priceLine = (title: string, price: number, number = 1): PriceDetailItem => ({
  title,
  price,
  number,
});

/** Those who pay the same share a line. */
export const sharedLines = (title: string, prices: readonly number[]) =>
  [...new Set(prices)].map((price) =>
    priceLine(title, price, prices.filter((one) => one === price).length),
  );

export const sumOf = (lines: readonly PriceDetailItem[]) =>
  totalYuan(lines.map(({ price, number }) => price * number));

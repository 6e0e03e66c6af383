import { totalYuan } from '@/booking/common/money';
import type { Trade, TradeOrder } from '@/net/services/Trade';

/** What an approver reads of one product, whether each traveller has an order of his own or not. */
export interface OrderLine {
  order: TradeOrder;
  TotalAmount: number;
  /** Everybody who travels. */
  travellers: string[];
  breaksPolicy: boolean;
  /** What goes against the travel policy. */
  breaches: string[];
}

const distinct = (texts: readonly (string | null | undefined)[]) => [
  ...new Set(texts.filter((text): text is string => !!text)),
];

const isSameProduct = (one: TradeOrder, other: TradeOrder) =>
  one.DepartureDate === other.DepartureDate &&
  one.ArrivalDate === other.ArrivalDate &&
  one.Intro === other.Intro;

const breaksPolicy = ({ Policy, ContrReason }: TradeOrder) =>
  !!Policy?.IsContrPolicy || !!(ContrReason || Policy?.ContrReason);

/** Orders of several travellers for the same product are one line, with the price of all. */
export function orderLines(orders: readonly TradeOrder[]): OrderLine[] {
  const products: TradeOrder[][] = [];
  for (const order of orders) {
    const same = products.find(([first]) => isSameProduct(first!, order));
    if (same) same.push(order);
    else products.push([order]);
  }
  return products.map((same) => ({
    order: same[0]!,
    TotalAmount: totalYuan(same.map((one) => one.TotalAmount)),
    travellers: distinct(same.flatMap((one) => (one.Passengers ?? []).map(({ Name }) => Name))),
    breaksPolicy: same.some(breaksPolicy),
    breaches: distinct(same.map((one) => one.ContrContent || one.Policy?.ContrContent)),
  }));
}

/** Why a journey is made, and why it was booked against the policy; each reason once. */
export const reasonsOf = ({ Orders }: Trade) => ({
  purpose: distinct(Orders.map((one) => one.TravelPurpose)).join('；'),
  breaksPolicy: Orders.some(breaksPolicy),
  excuse: distinct(Orders.map((one) => one.ContrReason || one.Policy?.ContrReason)).join('；'),
});

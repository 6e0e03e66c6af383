import type { Context } from 'hono';
import type { Env } from '../gateways/serve';
import { findOrder } from '../orders/search';
import { refuse } from '../refusal';

export type Visit = Context<Env>;

export const orderOf = (visit: Visit, number = '') =>
  findOrder(visit.get('sandbox').data.bookedOrders, number) ?? refuse('没有找到这个订单');

/** Customers find an order only with the code of its booker. */
export const ownOrderOf = (visit: Visit, number?: string, booker?: string) => {
  const order = orderOf(visit, number);
  return order.BookerID === booker ? order : refuse('没有找到这个订单');
};

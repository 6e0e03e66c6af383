import { locale } from '@/i18n/locale';
import { OrderOrigin, OrderState, TicketState } from '../codes';
import type { Tone } from '../show/Tag';
import {
  isDerived,
  isFrom,
  isFruitless,
  type MergedOrder,
  type MergedPassenger,
} from './mergedTrade';
import { stateName } from './orderStates';

/** What has become of a ticket, in a word. */
interface TicketFate {
  state: string;
  tone: Tone;
  /** He travels on another ticket now, or not at all. */
  hasLeft: boolean;
}

const DONE: readonly number[] = [OrderState.issued, OrderState.changed, OrderState.refunded];

/** What somebody has asked for in place of his ticket, the earliest first. */
const laterOrders = (orders: readonly MergedOrder[], ticket: MergedPassenger) =>
  orders.flatMap(({ parts }) => parts).filter((one) => isFrom(one, ticket));

const tones: Partial<Record<number, Tone>> = {
  [OrderState.issued]: 'good',
  [OrderState.changed]: 'good',
  [OrderState.refunded]: 'over',
  [OrderState.changeFailed]: 'wrong',
  [OrderState.refundFailed]: 'wrong',
};

function nameOf(state: number) {
  if (state === OrderState.changing) return locale.change_changeing;
  if (state === OrderState.changed) return locale.change_changeSuccess;
  if (state === OrderState.refunding) return locale.change_refunding;
  if (state === OrderState.refunded) return locale.change_refund;
  return stateName(state);
}

/** Nothing for a ticket that stands as it was booked. */
export function fateOf(
  orders: readonly MergedOrder[],
  ticket: MergedPassenger,
): TicketFate | undefined {
  const later = laterOrders(orders, ticket);
  // A change that failed leaves the ticket to the next one.
  const decisive = later.find((one) => !isFruitless(one)) ?? later.at(-1);
  const isRefunded = ticket.StatusID === TicketState.refunded;
  const own = isDerived(ticket) ? ticket.ownOrder.StatusID : undefined;
  const state = decisive?.StatusID ?? (isRefunded ? OrderState.refunded : own);
  if (state === undefined) return undefined;
  const hasMoved = !!decisive && DONE.includes(state);
  // Nobody ever travels on what a ticket could not be changed to.
  const isNever =
    ticket.ownOrder.BusinessTypeID === OrderOrigin.change && isFruitless(ticket.ownOrder);
  const hasLeft = isRefunded || hasMoved || isNever;
  const tone = tones[state] ?? 'attention';
  return { state: nameOf(state), tone: hasLeft && tone === 'good' ? 'over' : tone, hasLeft };
}

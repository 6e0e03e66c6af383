import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { ChangePassenger } from './changePassengers';
import type { MergedPassenger, MergedTrade } from './mergedTrade';

/** `changeOrReturn`: what is done with the tickets that are picked. */
export const TicketAction = { change: 1, refund: 2 } as const;
export type TicketAction = (typeof TicketAction)[keyof typeof TicketAction];

/** A traveller with the ticket that can be picked. */
interface Selection<Traveller> {
  readonly items: Traveller;
  readonly isSelect: boolean;
}

/** The order that the tickets are from. */
interface Chosen {
  orderDetail: { Trade: MergedTrade };
  changeOrReturn: TicketAction;
  /** As the server has it. */
  departureTime: string;
}

/**
 * Which tickets of an order somebody picks to change them or to give them back. The order's page makes a
 * new one each time, so that no pick outlives its page or reaches another order.
 */
abstract class TicketSelection<Traveller> {
  list: readonly Selection<Traveller>[] = [];
  readonly orderDetail;
  readonly changeOrReturn;
  readonly departureTime;

  constructor({ orderDetail, changeOrReturn, departureTime }: Chosen) {
    this.orderDetail = orderDetail;
    this.changeOrReturn = changeOrReturn;
    this.departureTime = departureTime;
    makeObservable(this, {
      list: observableRef,
      picked: computed,
      count: computed,
      addListItem: action,
      toSelect: action,
      unselect: action,
    });
  }

  get picked() {
    return this.list.filter(({ isSelect }) => isSelect).map(({ items }) => items);
  }

  get count() {
    return this.picked.length;
  }

  addListItem(items: Traveller) {
    this.list = [...this.list, { items, isSelect: false }];
  }

  /** By its place in the list. */
  toSelect(place: number) {
    this.list = this.list.map((one, at) =>
      at === place ? { ...one, isSelect: !one.isSelect } : one,
    );
  }

  /** Everything, or what some of them hold. */
  unselect(travellers: readonly Traveller[] = this.picked) {
    this.list = this.list.map((one) =>
      travellers.includes(one.items) ? { ...one, isSelect: false } : one,
    );
  }
}

/** What an airline gives back for a ticket. */
type AirlineRefund = number | 'asking' | 'unknown';

/** Tickets of one flight order, which may have become one out of several: each has its own `OrderID`. */
export class FlightRefundChangeStore extends TicketSelection<MergedPassenger> {
  /** Of those tickets that were asked about. */
  readonly airlineRefunds = observable.map<MergedPassenger, AirlineRefund>([], { deep: false });

  constructor(chosen: Chosen) {
    super(chosen);
    makeObservable(this, { isResult: computed, poundage: computed });
  }

  /** What is given back is known for each ticket that is picked. */
  get isResult() {
    return this.count > 0 && this.picked.every((one) => this.feeOf(one) !== undefined);
  }

  /** What all of them cost together. */
  get poundage() {
    return this.picked.reduce((sum, one) => sum + (this.feeOf(one) ?? 0), 0);
  }

  /** What it costs to give a ticket back, once that is known. */
  feeOf(ticket: MergedPassenger) {
    const refund = this.airlineRefunds.get(ticket);
    return typeof refund === 'number' ? Math.max(0, ticketPrice(ticket) - refund) : undefined;
  }
}

const KINDS = ['ADT', 'CHD', 'INF'];
const kindOf = ({ Type }: { Type: string }) => (KINDS.includes(Type) ? Type : 'INF');

/** With its tax. An order for several has one price for each kind of traveller on it, adults first. */
export function ticketPrice(passenger: MergedPassenger) {
  const { Ticket, Passengers } = passenger.ownOrder;
  const kinds = KINDS.filter((kind) => Passengers.some((one) => kindOf(one) === kind));
  const prices = Ticket?.Expenses ?? [];
  const own = prices[kinds.indexOf(kindOf(passenger))] ?? prices[0];
  return (own?.TicketPrice ?? 0) + (own?.Tax ?? 0);
}

/** Whom a train order's page shows, with the kind of his ticket. */
export interface TrainTicket extends ChangePassenger {
  /** "成人票" */
  typeName: string;
  CabinLevel: string;
}

export class TrainRefundChangeStore extends TicketSelection<TrainTicket> {
  /** Of one ticket. */
  readonly ticketPrice;

  constructor({ ticketPrice, ...chosen }: Chosen & { ticketPrice: number }) {
    super(chosen);
    this.ticketPrice = ticketPrice;
  }
}

import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { TicketState } from '../codes';
import type { ChangePassenger } from './changePassengers';
import type { MergedPassenger, MergedTrade } from './mergedTrade';
import { ticketPrice } from './paidTickets';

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
  /** Tickets went back, maybe after their page had closed. */
  onGivenBack?: () => void;
}

/**
 * Which tickets of an order somebody picks to change them or to give them back. The order's page makes a
 * new one each time, so that no pick outlives its page or reaches another order.
 */
abstract class TicketSelection<Traveller> {
  list: readonly Selection<Traveller>[] = [];
  readonly orderDetail;
  readonly changeOrReturn;
  readonly onGivenBack;

  constructor({ orderDetail, changeOrReturn, onGivenBack }: Chosen) {
    this.orderDetail = orderDetail;
    this.changeOrReturn = changeOrReturn;
    this.onGivenBack = onGivenBack;
    makeObservable(this, {
      list: observableRef,
      picked: computed,
      count: computed,
      addListItem: action,
      toSelect: action,
      unselect: action,
      remove: action,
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

  /** One of them, or all. */
  unselect(traveller?: Traveller) {
    this.list = this.list.map((one) =>
      !traveller || one.items === traveller ? { ...one, isSelect: false } : one,
    );
  }

  /** Their tickets are given back. */
  remove(travellers: readonly Traveller[]) {
    this.list = this.list.filter(({ items }) => !travellers.includes(items));
  }
}

/** What an airline gives back for a ticket: `unknown` where it does not say, `missing` without an answer. */
type AirlineRefund = number | 'asking' | 'unknown' | 'missing';

/** Tickets of one flight order, which may have become one out of several: each has its own `OrderID`. */
export class FlightRefundChangeStore extends TicketSelection<MergedPassenger> {
  /** Of those tickets that were asked about. */
  readonly airlineRefunds = observable.map<MergedPassenger, AirlineRefund>([], { deep: false });

  constructor(chosen: Chosen) {
    super(chosen);
    makeObservable(this, { isResult: computed, poundage: computed, setRefund: action });
  }

  /** A ticket for which nobody can tell it is not given back here. */
  setRefund(ticket: MergedPassenger, refund: AirlineRefund) {
    this.airlineRefunds.set(ticket, refund);
    if (refund === 'unknown' || refund === 'missing') this.unselect(ticket);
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

/** Whom a train order's page shows, with the kind of his ticket. */
export interface TrainTicket extends ChangePassenger {
  /** "成人票" */
  typeName: string;
  CabinLevel: string;
}

/** Whether a train ticket can be given back. */
export const mayGiveBack = ({ StatusID, IsReturn, ReturnSuccess }: ChangePassenger) =>
  StatusID === TicketState.valid && !IsReturn && !ReturnSuccess;

/** It can be changed only once. */
export const mayChange = (ticket: ChangePassenger) =>
  mayGiveBack(ticket) && !ticket.IsChange && !ticket.ChangeSuccess;

/** Of one order, although a ticket that was changed already has another train and another price. */
export class TrainRefundChangeStore extends TicketSelection<TrainTicket> {}

import { Creation } from '@/components/load/Creation';
import { locale } from '@/i18n/locale';
import { answerOf, reasonOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { OrderOrigin } from '../codes';
import type { Submission } from '../order/submission';
import { followUps } from './followUps';
import type { MergedPassenger } from './mergedTrade';
import { messageOf } from './ticketEnds';

interface Changed<Ticket> {
  Trade: Pick<Trade, 'TradeID' | 'BookerID' | 'InnerID'> & { Orders: { Passengers: Ticket[] }[] };
}

/**
 * Exchanges the tickets of an order for others, with a request for each of the product orders that they were
 * booked with. What was changed already, although its answer got lost, is not changed again.
 */
export abstract class TicketExchange<Ticket extends MergedPassenger, Wish> {
  readonly travellers: readonly Ticket[];
  private readonly changes: ReadonlyMap<string, Creation<Wish, object>>;
  /** Their numbers: nobody can tell whether these tickets are changed. */
  private readonly unclear = new Set<string>();

  constructor(private readonly changed: Changed<Ticket>) {
    this.travellers = changed.Trade.Orders.flatMap(({ Passengers }) => Passengers);
    this.changes = new Map(
      this.travellers.map(({ OrderID }) => [
        OrderID,
        new Creation<Wish, object>(
          (wish) => this.send(this.ticketsOf(OrderID), wish),
          async (wish) => {
            this.unclear.add(OrderID);
            const found = await this.find(this.ticketsOf(OrderID), wish);
            this.unclear.delete(OrderID);
            return found;
          },
        ),
      ]),
    );
  }

  /** Asks for others in place of tickets of one product order. */
  protected abstract send(tickets: readonly Ticket[], wish: Wish): Promise<object>;
  /** Whether these changes of a ticket lead to what is wished for. */
  protected abstract isOn(changes: readonly TradeOrder[], wish: Wish): boolean;

  protected get texts() {
    return { done: locale.booking_changeAsked, failed: locale.booking_changeNotAsked };
  }

  private ticketsOf(OrderID: string) {
    return this.travellers.filter((one) => one.OrderID === OrderID);
  }

  async run(wish: Wish): Promise<Submission> {
    const { texts } = this;
    const ends = await Promise.all(
      [...this.changes].map(async ([OrderID, change]) => {
        const tickets = this.ticketsOf(OrderID);
        try {
          await change.run(wish);
          return { tickets, text: texts.done };
        } catch (error) {
          const isUnclear = this.unclear.delete(OrderID);
          const text = isUnclear ? locale.booking_changeUnclear : texts.failed;
          return { tickets, text: reasonOf(error) || text, hasFailed: true };
        }
      }),
    );
    if (ends.some(({ hasFailed }) => hasFailed))
      return { status: 'refused', title: '', message: messageOf(ends) };
    const { TradeID, InnerID } = this.changed.Trade;
    return { status: 'placed', order: { SOShortNr: TradeID, ID: InnerID.ID } };
  }

  /** Whether they are on what was wished for, or will be. */
  private async find(tickets: readonly Ticket[], wish: Wish) {
    const { TradeID, BookerID } = this.changed.Trade;
    const { Trade } = (await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }))).Result;
    const isChanged = tickets.every((ticket) => {
      const changes = followUps(ticket, Trade.Orders).filter(
        ({ BusinessTypeID }) => BusinessTypeID === OrderOrigin.change,
      );
      return this.isOn(changes, wish);
    });
    return isChanged ? {} : undefined;
  }
}

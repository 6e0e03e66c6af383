import { OrderOrigin } from '@/booking/common/codes';
import type { Submission } from '@/booking/common/order/BookingStore';
import type { OrderTerms } from '@/booking/common/order/salesOrder';
import type { ChangedOrder } from '@/booking/common/screens';
import { bookingSettings } from '@/booking/common/settings';
import { followUps } from '@/booking/common/trade/followUps';
import type { MergedPassenger } from '@/booking/common/trade/mergedTrade';
import { travellerOf } from '@/booking/common/travellers/travellers';
import { Creation } from '@/components/load/Creation';
import { locale } from '@/i18n/locale';
import { dayOf } from '@/i18n/times';
import { answerOf, done, reasonOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { TradeOrder } from '@/net/services/Trade';
import { segmentsOf, type Segment } from './ticketDetails';
import { ticketOrder, type Journey } from './ticketOrders';

type Tickets = readonly MergedPassenger[];

/** What is asked of the back office for the tickets of one product order. */
interface Wish {
  terms: OrderTerms;
  journey: Journey;
  /** Such as papers by express: goes with the first of all tickets. */
  paidOnce: object;
}

/** How it ended for the tickets of one product order. */
interface End {
  tickets: Tickets;
  /** Why they are not changed; the server's own words, if it had any. */
  problem?: string;
}

const flightsIn = ({ Ticket }: TradeOrder) =>
  (Ticket?.Segments ?? []).flatMap(({ Flights }) => Flights);

const isOn = (orders: readonly TradeOrder[], { detail }: Segment) =>
  orders
    .flatMap(flightsIn)
    .some(
      ({ MarketingAirline, FlightNumber, DepartureTime }) =>
        MarketingAirline.Code === detail.MarketingAirline &&
        FlightNumber === detail.FlightNr &&
        dayOf(DepartureTime) === detail.OriginDate,
    );

/**
 * Exchanges the tickets of an order for others, with a request for each of the product orders that they were
 * booked with. What was changed already, although its answer got lost, is not changed again.
 */
export class TicketChange {
  readonly travellers: Tickets;
  private readonly changes: ReadonlyMap<string, Creation<Wish, object>>;

  constructor(private readonly order: ChangedOrder) {
    this.travellers = order.Trade.Orders.flatMap(({ Passengers }) => Passengers);
    this.changes = new Map(
      this.travellers.map(({ OrderID }) => [
        OrderID,
        new Creation<Wish, object>(
          (wish) => this.send(this.ticketsOf(OrderID), wish),
          (wish) => this.find(this.ticketsOf(OrderID), wish),
        ),
      ]),
    );
  }

  private ticketsOf(OrderID: string) {
    return this.travellers.filter((one) => one.OrderID === OrderID);
  }

  async run(wish: Wish): Promise<Submission> {
    const ends = await Promise.all(
      [...this.changes].map(async ([OrderID, change]): Promise<End> => {
        const tickets = this.ticketsOf(OrderID);
        try {
          await change.run(wish);
          return { tickets };
        } catch (error) {
          return { tickets, problem: reasonOf(error) || locale.booking_changeNotAsked };
        }
      }),
    );
    if (ends.some(({ problem }) => problem))
      return { status: 'refused', title: '', message: messageOf(ends) };
    const { TradeID, InnerID } = this.order.Trade;
    return { status: 'placed', order: { SOShortNr: TradeID, ID: InnerID.ID } };
  }

  private async send(tickets: Tickets, { terms, journey, paidOnce }: Wish) {
    const { OrderID, InnerID } = tickets[0]!;
    const { Result } = await answerOf(() =>
      OrderInfo.getPSODerivativeSeqNrByPSOID({ PSOShortNr: OrderID }),
    );
    const { userCode } = bookingSettings;
    const travellers = tickets.map((one) => ({ index: one.Index, age: travellerOf(one).ageGroup }));
    const segments = segmentsOf(journey.legs, journey.ticketType);
    const parts = journey.ticketType === 1 ? [segments] : segments.map((one) => [one]);
    const request = {
      Action: 0,
      OriginalSOShortNr: this.order.Trade.TradeID,
      ChangeSeqNr: Result.SeqNr + 1,
      OriginalPSOShortNr: OrderID,
      ProductSalesOrders: parts.map((part, place) => ({
        ...ticketOrder(terms, journey, part, travellers),
        ...(!place && tickets[0] === this.travellers[0] && paidOnce),
        PSOTypeID: OrderOrigin.change,
        PSORelated: { Action: 1, OriginalID: InnerID.ID },
        OwnerUserCode: userCode,
        UserNr: userCode,
        UserCode: userCode,
      })),
    };
    const reply = await done(() => OrderInfo.updateSalesOrder(request));
    if (!reply.Result?.SOShortNr) throw new Error('No order number');
    return reply;
  }

  /** Whether they are on the new flights, or will be. */
  private async find(tickets: Tickets, { journey }: Wish) {
    const { TradeID, BookerID } = this.order.Trade;
    const { Trade } = (await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }))).Result;
    const segments = segmentsOf(journey.legs, journey.ticketType);
    const isChanged = tickets.every((ticket) => {
      const changes = followUps(ticket, Trade.Orders).filter(
        ({ BusinessTypeID }) => BusinessTypeID === OrderOrigin.change,
      );
      return segments.every((segment) => isOn(changes, segment));
    });
    return isChanged ? {} : undefined;
  }
}

/** All of it in one message: only where the orders ended apart does it name their travellers. */
function messageOf(ends: readonly End[]) {
  const texts = ends.map(({ problem }) => problem ?? locale.booking_changeAsked);
  if (new Set(texts).size === 1) return texts[0]!;
  return ends
    .map(({ tickets }, place) => `${tickets.map(({ Name }) => Name).join('、')}：${texts[place]}`)
    .join('\n');
}

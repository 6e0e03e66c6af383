/*
 * Asks the back office to exchange the tickets of one product order for new flights, and tells
 * whether such a change is already there. It fills in two steps of TicketExchange: send builds and
 * posts the request for a group of tickets, isOn looks for the wished flights among given orders.
 * Both take their segments from segmentsOf with the same journey, so what is sent and what is
 * looked for agree.
 */
import { OrderOrigin } from '@/booking/common/codes';
import type { OrderTerms } from '@/booking/common/order/salesOrder';
import type { ChangedOrder } from '@/booking/common/screenProps';
import { bookingSettings } from '@/booking/common/settings';
import type { MergedPassenger } from '@/booking/common/trade/mergedTrade';
import { TicketExchange } from '@/booking/common/trade/TicketExchange';
import { travellerOf } from '@/booking/common/travellers/travellers';
import { dayOf } from '@/i18n/times';
import { answerOf, changeOrFail } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { TradeOrder } from '@/net/services/Trade';
import { segmentsOf, type Segment } from './ticketDetails';
import { ticketOrder, type Journey } from './ticketOrders';

/** What is asked of the back office for the tickets of one product order. */
interface Wish {
  terms: OrderTerms;
  journey: Journey;
  /** Such as papers by express: goes with the first of all tickets. */
  paidOnce: object;
}

const flightsIn = ({ Ticket }: TradeOrder) =>
  (Ticket?.Segments ?? []).flatMap(({ Flights }) => Flights);

/**
 * Airline, flight number and day must all match. The time of day is left out, so a departure
 * shifted within the day is still found.
 */
const isOn = (orders: readonly TradeOrder[], { detail }: Segment) =>
  orders
    .flatMap(flightsIn)
    .some(
      ({ MarketingAirline, FlightNumber, DepartureTime }) =>
        MarketingAirline.Code === detail.MarketingAirline &&
        FlightNumber === detail.FlightNr &&
        dayOf(DepartureTime) === detail.OriginDate,
    );

/** Exchanges the tickets of an order for other flights. */
export class TicketChange extends TicketExchange<MergedPassenger, Wish> {
  constructor(private readonly order: ChangedOrder) {
    super(order);
  }

  protected override async send(
    tickets: readonly MergedPassenger[],
    { terms, journey, paidOnce }: Wish,
  ) {
    // The group must not be empty, and its tickets must share one product order, because the first
    // one's numbers stand for all.
    const { OrderID, InnerID } = tickets[0]!;
    const { Result } = await answerOf(() =>
      OrderInfo.getPSODerivativeSeqNrByPSOID({ PSOShortNr: OrderID }),
    );
    const { userCode } = bookingSettings;
    const travellers = tickets.map((one) => ({ index: one.Index, age: travellerOf(one).ageGroup }));
    const segments = segmentsOf(journey.legs, journey.ticketType);
    // One product order for the whole journey abroad, one for each segment at home: segments a and
    // b become [[a, b]] or [[a], [b]].
    const parts = journey.ticketType === 1 ? [segments] : segments.map((one) => [one]);
    // The extras in paidOnce join only the first product order of the group that starts with the
    // very first traveller, else they would be charged again. That traveller is compared by
    // identity, so the tickets must be the same objects as in this.travellers. Fields written
    // after the spreads win over equal names in them.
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
    const reply = await changeOrFail(() => OrderInfo.updateSalesOrder(request));
    // An accepted reply without an order number counts as a failure too.
    if (!reply.Result?.SOShortNr) throw new Error('No order number');
    return reply;
  }

  protected override isOn(changes: readonly TradeOrder[], { journey }: Wish) {
    // Each segment has to be found; a change that covers only some of them does not count.
    return segmentsOf(journey.legs, journey.ticketType).every((segment) => isOn(changes, segment));
  }
}

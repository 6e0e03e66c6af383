/*
 * Prices and records the exchange of held flight tickets for wanted ones. The travellers' tickets
 * are picked first, exchangeFlights then splits the old flights into those replaced and those
 * kept, and each ticket is priced on its own from the worth of its replaced part, the new fare and
 * a fee. The sum raises the order's total, and derive appends the change to the order. The checks
 * made here come before that total is touched.
 */
import type { Data } from '../data';
import { refuse } from '../refusal';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { derive, findOriginal, heldTickets } from './derived';
import { exchangeFlights } from './exchange';
import { feeOf, priceOf } from './fees';
import { chargeChange } from './payment';
import type { Product } from './submittedOrder';
import { originalNumber } from './progress';
import { refusesChanges } from './trouble';

type Ticket = ProductOrder['PSOPassengers'][number];

/** Those whose tickets are in a product order that is sent. */
const isFor =
  ({ PassengerIndex }: Ticket) =>
  ({ PSOPassengers = [] }: Product) =>
    PSOPassengers.some((one) => one.PassengerIndex === PassengerIndex);

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What a ticket stands for. Of several for one way the first has the price of all: each is worth its part. */
function worthOfPart(order: BookedOrder, original: ProductOrder, ticket: Ticket, kind: string) {
  const directions = (original.TicketDetails ?? []).map(({ Direction }) => Direction);
  // A change that is changed again leaves out the order it came from, or the same ticket would
  // count twice.
  const others = order.ProductSalesOrders.filter(
    (one) =>
      one.PSOTypeID === 1 &&
      one.PSOShortNr !== (originalNumber(original) ?? original.PSOShortNr) &&
      isFor(ticket)(one) &&
      one.TicketDetails?.some(({ Direction }) => directions.includes(Direction)),
  );
  // With 1000 on the first ticket and 0 on the second, each is worth 500.
  const prices = [original, ...others].map((one) => priceOf(one, kind));
  return {
    fare: sum(prices.map(({ fare }) => fare)) / prices.length,
    taxes: sum(prices.map(({ taxes }) => taxes)) / prices.length,
  };
}

/** Exchanges flight tickets of a product order for others. That costs the difference, a fee, and any express. */
export function changeTickets(
  order: BookedOrder,
  PSOShortNr: string,
  wanted: Product[],
  data?: Data,
) {
  const original = findOriginal(order, PSOShortNr);
  // One chosen ticket that is no longer held empties the whole list, so nothing is changed in
  // part.
  const tickets = heldTickets(original, (ticket) => wanted.some(isFor(ticket)));
  if (!tickets.length) refuse('所选旅客没有可以改签的客票');
  const { flights, replaced, fareShare, taxShare } = exchangeFlights(
    original,
    wanted.flatMap(({ TicketDetails = [] }) => TicketDetails),
  );

  const prices = tickets.map((ticket) => {
    const { PassengerTypeCode } = order.Passengers[ticket.PassengerIndex]!;
    const old = priceOf(original, PassengerTypeCode);
    const worth = worthOfPart(order, original, ticket, PassengerTypeCode);
    const used = { fare: worth.fare * fareShare, taxes: worth.taxes * taxShare };
    const bought = wanted.filter(isFor(ticket)).map((one) => priceOf(one, PassengerTypeCode));
    const fare = sum(bought.map((one) => one.fare));
    const taxes = sum(bought.map((one) => one.taxes));
    const TicketPrice = Math.round(old.fare - used.fare + fare);
    const Tax = Math.round(old.taxes - used.taxes + taxes);
    // The fee depends on the hours until the first replaced flight, not the first one on the
    // ticket. A fee of 0 is valid; only undefined refuses.
    const fee =
      feeOf({ ...original, TicketDetails: replaced }, 'change', used.fare) ??
      refuse('该票价不得改签');
    // Cheaper flights give nothing back: 900 bought for 1000 used, with a fee of 50, costs 50.
    return {
      cost: Math.max(0, Math.round(fare + taxes - used.fare - used.taxes)) + fee,
      expense: {
        PassengerTypeCode,
        PassengerQty: 1,
        TicketPrice,
        Tax,
        OtherFee: 0,
        ExtraFee: 0,
        TotalAmount: TicketPrice + Tax,
      },
    };
  });
  const extras = wanted.flatMap(({ PSOExtraFeeItems = [] }) => PSOExtraFeeItems);
  const TotalAmount = sum([...prices.map(({ cost }) => cost), ...extras.map((one) => one.Amount)]);
  // Whatever is not set below comes from the first wanted product, which exists because tickets
  // were found for it.
  const change = {
    ...wanted[0]!,
    // Who pays may be another one than for the ticket.
    PaymentMethodID: wanted[0]!.PaymentMethodID ?? original.PaymentMethodID,
    SettlementTypeID: wanted[0]!.SettlementTypeID ?? original.SettlementTypeID,
    TicketDetails: flights,
    TicketExpenses: prices.map(({ expense }) => expense),
    PSOPassengers: tickets.map(({ PassengerIndex }) => ({ PassengerIndex })),
    TotalAmount,
  };
  // Demo orders come without data, so no account is charged for them.
  if (data) chargeChange(order, change, data);
  order.TotalAmount += TotalAmount;
  const willFail = wanted.some(refusesChanges);
  return derive(order, original, change, { PSOTypeID: 2, willFail }, data);
}

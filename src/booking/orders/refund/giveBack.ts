/*
 * Connects the store to the refund request: giveBackTickets passes on picked tickets in groups,
 * and each group becomes one note built by refundNote.
 */
import { bookingSettings } from '@/booking/common/settings';
import { giveBackTickets } from '@/booking/common/trade/giveBack';
import type { MergedPassenger } from '@/booking/common/trade/mergedTrade';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { createRefundNote } from './requests';

/**
 * Expects at least one ticket, all from one order, because the order number and formula are read
 * from the first. Amounts must be known by now: Number('unknown') is NaN.
 */
const refundNote = (
  { orderDetail, airlineRefunds }: FlightRefundChangeStore,
  tickets: readonly MergedPassenger[],
) => ({
  RefundAmounts: tickets.map((one) => ({
    PassengerTypeCode: one.Type,
    TicketTotalAmount: Number(airlineRefunds.get(one)),
    OrderID: one.OrderID,
  })),
  TicketNrs: tickets.map(({ TicketNr }) => TicketNr).join(),
  TradeID: orderDetail.Trade.TradeID,
  OrderID: tickets[0]!.OrderID,
  TransferOrderFormulaID: tickets[0]!.TransferOrderFormulaID,
  TransferOrderFormulaNr: tickets[0]!.TransferOrderFormulaNr,
  ...bookingSettings.flightRefundFlow,
  CheckCustomerDocStatus: '13',
});

/** Gives back the tickets that are picked, with a refund note for each of their orders. */
export const giveBack = (store: FlightRefundChangeStore) =>
  giveBackTickets(store.orderDetail.Trade, store.picked, (tickets) =>
    createRefundNote(refundNote(store, tickets)),
  );

/*
 * Declares the two calls behind a refund, one that computes what the airline gives back for a
 * single ticket and one that hands in a note for tickets of one order. The amount from the first
 * ends up in RefundAmounts of the second.
 */
import { bookingSettings } from '@/booking/common/settings';
import { serviceCall } from '@/net/facade';

interface RefundComputeRequest {
  IATANumber: null;
  OfficeID: string;
  OTCityCode: null;
  TicketRefundDetail: {
    TicketDetail: {
      RefundFormNo: null;
      ETicketType: number;
      TicketNumber: string;
      PassengerType: string;
    };
    PrinterNumber: number;
    CreditCard: null;
  };
}

/**
 * Each level of the answer is optional and the amount is unknown, so whoever calls has to check it
 * before counting with it.
 */
const refundCompute = serviceCall<
  { RefundFormDetail?: { RefundInfo?: { AirlineRefund?: unknown } } },
  RefundComputeRequest
>('ASAirTicket.TravelSky.IBEPlus.IBEPlusAirTicketRefundCompute');

/** What the airline gives back for a ticket. */
export const airlineRefund = (
  { TicketNr, Type }: { TicketNr: string; Type: string },
  signal?: AbortSignal,
) =>
  refundCompute(
    {
      IATANumber: null,
      OfficeID: bookingSettings.reservationOfficeId,
      OTCityCode: null,
      TicketRefundDetail: {
        TicketDetail: {
          RefundFormNo: null,
          ETicketType: 8,
          TicketNumber: TicketNr,
          PassengerType: Type,
        },
        PrinterNumber: 19,
        CreditCard: null,
      },
    },
    signal,
  );

/**
 * RefundAmounts and TicketNrs list the same tickets in the same order.
 */
interface RefundNoteRequest {
  RefundAmounts: { PassengerTypeCode: string; TicketTotalAmount: number; OrderID: string }[];
  /** Joined by commas. */
  TicketNrs: string;
  TradeID: string;
  OrderID: string;
  TransferOrderFormulaID?: string;
  TransferOrderFormulaNr?: string;
  /**
   * These two come from bookingSettings.flightRefundFlow, which refundNote spreads into the
   * request.
   */
  AutoFlowNr: string;
  FlowRouteNr: string;
  CheckCustomerDocStatus: string;
}

/** Gives tickets of one order back. */
export const createRefundNote = serviceCall<object, RefundNoteRequest>(
  'Ormida.CreateRefundNoteByPSOShortNr',
);

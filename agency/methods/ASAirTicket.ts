/*
 * Answers a refund query for one ticket: the nested request is checked first, then nameRefund
 * works on the sandbox's booked orders, and its result is wrapped in the layers of the answer.
 */
import { anything, oneOf, optional, record, text } from '../fields';
import { service, type Methods } from '../method';
import { nameRefund } from '../orders/refund';

const ETicket = record({
  RefundFormNo: optional(anything),
  ETicketType: oneOf(8),
  TicketNumber: text,
  PassengerType: text,
});

/** The reservation system of the airlines. */
export const ASAirTicket: Methods = {
  /** What an airline gives back for a ticket by now. */
  'TravelSky.IBEPlus.IBEPlusAirTicketRefundCompute': service(
    {
      IATANumber: optional(text),
      OfficeID: text,
      OTCityCode: optional(text),
      TicketRefundDetail: record({
        TicketDetail: ETicket,
        PrinterNumber: oneOf(19),
        CreditCard: optional(anything),
      }),
    },
    ({ TicketRefundDetail }, { data }) => {
      const { TicketNumber, PassengerType } = TicketRefundDetail.TicketDetail;
      // Only the ticket number and passenger type count here; OfficeID is required but has no
      // influence on the refund.
      const AirlineRefund = nameRefund(data.bookedOrders, TicketNumber, PassengerType);
      return { Code: 0, Msg: '', RefundFormDetail: { RefundInfo: { AirlineRefund } } };
    },
  ),
};

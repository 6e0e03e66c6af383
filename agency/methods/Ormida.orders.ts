/*
 * Books orders and gives tickets back. A new order passes the checks, is built, charged and
 * perhaps set to wait for approval, and only then joins data.bookedOrders. A refund finds its
 * order in that list again and leaves the change itself to refundTickets.
 */
import { codes, list, number, oneOf, optional, record, text } from '../fields';
import { service, type Methods } from '../method';
import { checkProducts } from '../orders/checks';
import { charge } from '../orders/payment';
import { saleOrder } from '../orders/submittedOrder';
import { bookOrder } from '../orders/bookedOrder';
import { refundTickets } from '../orders/refund';
import { findOrder } from '../orders/search';
import { setState } from '../orders/progress';
import { OrderState } from '../orders/states';
import { flightFormula } from '../orders/trade';
import { checkApplication } from '../orders/underApplication';
import { refuse } from '../refusal';

const NEEDS_APPROVAL = 25;

export const orderMethods: Methods = {
  /** Places an order. It moves on by itself: to payment, or to its tickets. */
  'Order.SalesOrderAddAutoFlow': service({ SaleOrder: saleOrder }, ({ SaleOrder }, { data }) => {
    // Both checks come before booking and charging. Their results are not used, so they can stop
    // an order only by throwing, and then nothing has been charged or listed yet.
    checkApplication(SaleOrder, data);
    checkProducts(SaleOrder.ProductSalesOrders, SaleOrder, data);
    const order = bookOrder(SaleOrder, data.people);
    // Charging comes before the order is listed: if it throws, the order does not appear in
    // data.bookedOrders.
    charge(order, data);
    const products = order.ProductSalesOrders;
    // Nobody approves what will not come about.
    const isToApprove =
      order.CustomerApproveStatusID === NEEDS_APPROVAL && !products.some((one) => one.willFail);
    // Set after charging, so that waiting for approval is the state that stands, even if the
    // charge has moved the products on. One product that will fail is enough to keep the whole
    // order out of approval.
    if (isToApprove) for (const product of products) setState(product, OrderState.awaitingApproval);
    // New orders go in front of the older ones.
    data.bookedOrders.unshift(order);
    const { SOShortNr, ID, BookerID, OrderDate, TotalAmount } = order;
    return { SOShortNr, ID, BookerID, OrderDate, TotalAmount };
  }),

  /** Gives flight tickets back, for the amounts that the airline has named. */
  CreateRefundNoteByPSOShortNr: service(
    {
      RefundAmounts: list(
        record({ PassengerTypeCode: text, TicketTotalAmount: number, OrderID: optional(text) }),
      ),
      TicketNrs: codes,
      TradeID: text,
      OrderID: text,
      TransferOrderFormulaID: oneOf(flightFormula.TransferOrderFormulaID),
      TransferOrderFormulaNr: oneOf(flightFormula.TransferOrderFormulaNr),
      AutoFlowNr: text,
      FlowRouteNr: text,
      CheckCustomerDocStatus: oneOf('13'),
    },
    ({ RefundAmounts, TicketNrs, TradeID, OrderID }, { data }) => {
      // TradeID is looked up in the same way as the SOShortNr of SalesOrderGet; OrderID is handed
      // on to refundTickets beside the order found.
      const order = findOrder(data.bookedOrders, TradeID) ?? refuse('没有找到这个订单');
      // An amount without an OrderID counts as meant for the OrderID of the request. A single
      // amount that names another one has the whole request refused.
      const isTold = RefundAmounts.every((one) => (one.OrderID ?? OrderID) === OrderID);
      if (RefundAmounts.length !== TicketNrs.length || !isTold) refuse('每张客票须有一个退票金额');
      // Tickets and amounts belong together by position alone, which is why their numbers must
      // agree: tickets A and B with amounts 500 and 300 give A 500 and B 300.
      const amounts = TicketNrs.map(
        (number, index) => [number, RefundAmounts[index]!.TicketTotalAmount] as const,
      );
      refundTickets(order, OrderID, new Map(amounts), data);
      return { Code: 0, Msg: '' };
    },
  ),
};

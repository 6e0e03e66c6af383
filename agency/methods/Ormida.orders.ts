import { service, type Methods } from '../method';
import { charge } from '../orders/payment';
import { saleOrder } from '../orders/submittedOrder';
import { bookOrder } from '../orders/bookedOrder';
import { setState } from '../orders/states';

const NEEDS_APPROVAL = 25;

export const orderMethods: Methods = {
  /** Places an order. It moves on by itself: to payment, or to its tickets. */
  'Order.SalesOrderAddAutoFlow': service({ SaleOrder: saleOrder }, ({ SaleOrder }, { data }) => {
    const order = bookOrder(SaleOrder, data.people);
    charge(order, data);
    if (order.CustomerApproveStatusID === NEEDS_APPROVAL) {
      for (const product of order.ProductSalesOrders) setState(product, 2);
    }
    data.bookedOrders.unshift(order);
    const { SOShortNr, ID, BookerID, OrderDate, TotalAmount } = order;
    return { SOShortNr, ID, BookerID, OrderDate, TotalAmount };
  }),
};

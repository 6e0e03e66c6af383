import type { Data } from '../data';
import { isoTime } from '../dates';
import { anything, date, flag, ids, list, oneOf, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';
import { ordersToApprove } from '../orders/approval';
import { changeTickets } from '../orders/change';
import { checkProducts } from '../orders/checks';
import { latestChange } from '../orders/derived';
import { journeysOf } from '../orders/journeys';
import { cancel } from '../orders/payment';
import { findOrders, findProduct, searchFields } from '../orders/search';
import { product } from '../orders/submittedOrder';
import { upToDate } from '../orders/progress';
import { tradeOf, tradeOrder } from '../orders/trade';
import { orderUnder } from '../orders/underApplication';
import { page } from '../paging';
import { refuse } from '../refusal';

interface ForWhom {
  UserCode?: string;
  BookerCompanyCode?: string;
  PSOCARPUserCode?: string;
  PSOCAAUserCode?: string;
}

function ordersFor(wanted: ForWhom, data: Data) {
  const { UserCode, BookerCompanyCode: company, PSOCARPUserCode: asked } = wanted;
  if (UserCode) return data.bookedOrders.filter(({ BookerID }) => BookerID === UserCode);
  if (!company || !(asked || wanted.PSOCAAUserCode)) return refuse('请指定下单人，或公司和审批人');
  return ordersToApprove(data, { company, asked, decided: wanted.PSOCAAUserCode });
}

export const ABIS: Methods = {
  /** An order as its booker reads it; nobody else finds it by its number alone. */
  SimTradeGet: rest(
    { TradeID: text, BookerID: text, OrderID: optional(text), UserCode: optional(text) },
    ({ TradeID, BookerID }, { data }) => {
      const order = upToDate(data.bookedOrders).find(
        (one) => one.SOShortNr === TradeID && one.BookerID === BookerID,
      );
      return { Trade: tradeOf(order ?? refuse('没有找到这个订单'), data.people) };
    },
  ),

  /** One product of an order, by its own number. */
  SimOrderGet: rest({ OrderID: text }, ({ OrderID }, { data }) => {
    const [order, product] = findProduct(data.bookedOrders, OrderID);
    return { Order: tradeOrder(product, order) };
  }),

  /**
   * The latest order (`OutputIDType` 1) that was booked under a travel application (4). One that stands
   * comes first: of all those under an application only one can.
   */
  OrderNrByNrGet: rest(
    { Nr: text, InputIDType: oneOf(4), OutputIDType: oneOf(1) },
    ({ Nr }, { data }) => {
      const order = orderUnder(Nr, data);
      return { SourceTypeID: order ? 6 : 0, OrderShortNr: order?.SOShortNr ?? '' };
    },
  ),

  /**
   * A booker's orders, the latest first; or those of a company that wait for an approver
   * (`PSOCARPUserCode`) or that he has decided (`PSOCAAUserCode`). Pages count from 0; a search of the
   * booker asks for all at once.
   */
  BizSimTradeGetList: rest(
    {
      UserCode: optional(text),
      BookerCompanyCode: optional(text),
      PSOCARPUserCode: optional(text),
      PSOCAAUserCode: optional(text),
      StatusID: optional(whole),
      TradeID: optional(text),
      OrderType: optional(whole),
      ...searchFields,
      PageNo: optional(whole),
      PageSize: optional(whole),
    },
    ({ StatusID, TradeID, OrderType, PageNo = 0, PageSize, ...wanted }, { data }) => {
      const found = findOrders(ordersFor(wanted, data), {
        ...wanted,
        number: TradeID,
        state: StatusID,
        category: OrderType,
      });
      const Trades = page(found, PageSize, PageNo + 1).map((one) => tradeOf(one, data.people));
      return { TotalResults: found.length, Trades };
    },
  ),

  /** For bookers, who can close an order as long as nothing is paid or issued. */
  SalesOrderCancel: rest(
    { SOShortNr: text, OperatorUserCode: text },
    ({ SOShortNr, OperatorUserCode }, { data }) => {
      const order = upToDate(data.bookedOrders).find(
        (one) => one.SOShortNr === SOShortNr && one.BookerID === OperatorUserCode,
      );
      cancel(order ?? refuse('没有找到这个订单'), data);
      return {};
    },
  ),

  /**
   * The journeys of an adviser's customers, or of one passenger from a company, the next one first.
   * Pages count from 1.
   */
  CustomerJourneyByConditionGet: rest(
    {
      UserCode: optional(text),
      BookerCompanyCode: optional(text),
      PassengerCode: optional(text),
      ProductCategoryID: ids,
      PageSize: whole,
      PageCount: whole,
      IsPassengerOutTicket: oneOf(true),
      StartDate: date,
      EndDate: date,
      IsDesc: optional(flag),
    },
    ({ UserCode, BookerCompanyCode, PassengerCode, ...wanted }, { data }) => {
      const { ProductCategoryID, StartDate, EndDate, IsDesc } = wanted;
      if (!UserCode && !(BookerCompanyCode && PassengerCode)) refuse('请指定顾问或旅客');
      // Whoever booked it, also the adviser: a passenger's code belongs to one company.
      const found = upToDate(data.bookedOrders)
        .filter(({ ServiceUserCode }) => !UserCode || ServiceUserCode === UserCode)
        .flatMap((order) => journeysOf(order, PassengerCode))
        .filter(
          (one) =>
            ProductCategoryID.includes(String(one.ProductCategoryID)) &&
            one.DepartureDate >= isoTime(StartDate) &&
            one.DepartureDate <= isoTime(EndDate),
        )
        .toSorted((a, b) => a.DepartureDate.localeCompare(b.DepartureDate));
      if (IsDesc) found.reverse();
      return {
        RowCount: found.length,
        JourneyInfos: page(found, wanted.PageSize, wanted.PageCount),
      };
    },
  ),

  PSODerivativeSeqNrByPSOID: rest({ PSOShortNr: text }, ({ PSOShortNr }, { data }) => {
    const [order] = findProduct(data.bookedOrders, PSOShortNr);
    return { SeqNr: latestChange(order, PSOShortNr) };
  }),

  /** Changes issued tickets. `ChangeSeqNr` follows the latest change that the caller knows of. */
  SalesOrderUpdate: rest(
    {
      Action: anything,
      OriginalSOShortNr: text,
      OriginalPSOShortNr: text,
      ChangeSeqNr: whole,
      ProductSalesOrders: list(product),
    },
    (args, { data }) => {
      const order = upToDate(data.bookedOrders).find(
        (one) => one.SOShortNr === args.OriginalSOShortNr,
      );
      if (!order) return refuse('没有找到这个订单');
      if (args.ChangeSeqNr !== latestChange(order, args.OriginalPSOShortNr) + 1) {
        refuse('该订单已有新的改签，请刷新后重试');
      }
      checkProducts(args.ProductSalesOrders, order, data);
      changeTickets(order, args.OriginalPSOShortNr, args.ProductSalesOrders, data);
      return { SOShortNr: order.SOShortNr };
    },
  ),
};

import dayjs from 'dayjs';
import { anything, date, flag, ids, list, oneOf, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';
import { changeTickets, latestChange } from '../orders/change';
import { journeysOf } from '../orders/journeys';
import { cancel } from '../orders/payment';
import { findOrders, searchFields } from '../orders/search';
import { product } from '../orders/submittedOrder';
import { upToDate } from '../orders/states';
import { tradeOf } from '../orders/trade';
import { page } from '../paging';
import { refuse } from '../refusal';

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

  /** A booker's orders, the latest first. Pages count from 0; a search asks for all at once. */
  BizSimTradeGetList: rest(
    {
      UserCode: text,
      StatusID: optional(whole),
      TradeID: optional(text),
      OrderType: optional(whole),
      ...searchFields,
      PageNo: optional(whole),
      PageSize: optional(whole),
    },
    ({ UserCode, StatusID, TradeID, OrderType, PageNo = 0, PageSize, ...wanted }, { data }) => {
      const own = data.bookedOrders.filter(({ BookerID }) => BookerID === UserCode);
      const found = findOrders(own, {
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

  /** The journeys of an adviser's customers, the next one first. Pages count from 1. */
  CustomerJourneyByConditionGet: rest(
    {
      UserCode: text,
      ProductCategoryID: ids,
      PageSize: whole,
      PageCount: whole,
      IsPassengerOutTicket: oneOf(true),
      StartDate: date,
      EndDate: date,
      IsDesc: optional(flag),
    },
    ({ UserCode, ProductCategoryID, StartDate, EndDate, IsDesc, ...wanted }, { data }) => {
      const found = upToDate(data.bookedOrders)
        .filter(({ ServiceUserCode }) => ServiceUserCode === UserCode)
        .flatMap(journeysOf)
        .filter(
          (one) =>
            ProductCategoryID.includes(String(one.ProductCategoryID)) &&
            !dayjs(one.DepartureDate).isBefore(StartDate) &&
            !dayjs(one.DepartureDate).isAfter(EndDate),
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
    const order = data.bookedOrders.find((one) =>
      one.ProductSalesOrders.some((part) => part.PSOShortNr === PSOShortNr),
    );
    return { SeqNr: latestChange(order ?? refuse('没有找到这个订单'), PSOShortNr) };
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
      changeTickets(order, args.OriginalPSOShortNr, args.ProductSalesOrders);
      return { SOShortNr: order.SOShortNr };
    },
  ),
};

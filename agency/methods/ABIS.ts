import { anything, list, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';
import { changeTickets, latestChange } from '../orders/change';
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

  /** A booker's orders, the latest first. Pages count from 0. */
  BizSimTradeGetList: rest(
    { UserCode: text, StatusID: optional(whole), PageNo: whole, PageSize: whole },
    ({ UserCode, StatusID, PageNo, PageSize }, { data }) => {
      const found = upToDate(data.bookedOrders)
        .filter(
          ({ BookerID, ProductSalesOrders: [first] }) =>
            BookerID === UserCode && (!StatusID || first?.CustomerDocStatusID === StatusID),
        )
        .toSorted((a, b) => b.OrderDate.localeCompare(a.OrderDate));
      const Trades = page(found, PageSize, PageNo + 1).map((one) => tradeOf(one, data.people));
      return { TotalResults: found.length, Trades };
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

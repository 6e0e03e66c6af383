import { restCall, serviceCall } from '../facade';
import { ServingClient, type Refusal } from '../ServingClient';
import { readTrade, readTrades } from './Trade';

/** An order that was just placed. */
export interface PlacedOrder {
  /** The number that people see. */
  SOShortNr: string;
  ID: number | string;
}

/** Whose orders: a booker's, or those of a company that wait for an approver or that he has decided. */
type Whose =
  | { UserCode: string }
  | { BookerCompanyCode: string; PSOCARPUserCode: string }
  | { BookerCompanyCode: string; PSOCAAUserCode: string };

export interface TradesQuery {
  StatusID?: number;
  /** From 0. Without pages all come at once. */
  PageNo?: number;
  PageSize?: number;
  TradeID?: string;
  PassengerName?: string;
  BookerName?: string;
  OrderType?: number;
  /** Days between which they were placed; empty where any will do. */
  StartDate?: string;
  EndDate?: string;
}

/** Either the new order under `Code` 0, or why there is none. */
export interface PlacedOrderReply extends Refusal {
  Code: number;
  Title?: string;
  Result?: PlacedOrder;
}

const simTradeGet = restCall<{ Trade?: unknown } | null, { TradeID: string; BookerID: string }>(
  'ABIS.SimTradeGet',
);
const bizSimTradeGetList = restCall<
  { TotalResults?: number; Trades?: unknown } | null,
  Whose & TradesQuery
>('ABIS.BizSimTradeGetList');

export class OrderInfo {
  static async salesOrderAddServer(request: {
    SaleOrder: object;
  }): Promise<PlacedOrderReply | undefined> {
    const reply = await ServingClient.execute<Partial<PlacedOrder> & Refusal>(
      'Ormida.Order.SalesOrderAddAutoFlow',
      request,
    );
    if (!reply) return undefined;
    const { Code, Msg, SOShortNr } = reply;
    if (Code !== undefined) return reply as PlacedOrderReply;
    // The gateway may refuse with nothing but a reason.
    return !SOShortNr && Msg ? { ...reply, Code: -1 } : { Code: 0, Result: reply as PlacedOrder };
  }

  /** What is no order counts as no answer. */
  static async getSimTrade(...request: Parameters<typeof simTradeGet>) {
    const reply = await simTradeGet(...request);
    const Trade = readTrade(reply?.Result?.Trade);
    if (!reply || (reply.Code === 0 && !Trade)) return null;
    return { ...reply, Result: { Trade: Trade! } };
  }

  /** The latest first. */
  static async getBizSimTrades(...request: Parameters<typeof bizSimTradeGetList>) {
    const reply = await bizSimTradeGetList(...request);
    if (!reply) return null;
    const { TotalResults = 0, Trades } = reply.Result ?? {};
    return { ...reply, Result: { TotalResults, Trades: readTrades(Trades) } };
  }

  /** Changes an issued ticket. */
  static updateSalesOrder = restCall<{ SOShortNr: string }>('ABIS.SalesOrderUpdate');
  /** The number of the latest change of a product order. */
  static getPSODerivativeSeqNrByPSOID = restCall<{ SeqNr: number }, { PSOShortNr: string }>(
    'ABIS.PSODerivativeSeqNrByPSOID',
  );
  /** Whether a company settles by authorised payment. */
  static getCompanyAuthPaymentByCompCode = serviceCall<
    { CompanyAuthPayment?: boolean },
    { CompanyCode: string }
  >('CRM.CompanyAuthPaymentByCompCode');
}

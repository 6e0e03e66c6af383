/*
 * Fetches what the home page tells an employee: his next trip, and how much waits for his approval
 * along with the first item. `fetchPending` asks one of two services, applications where the
 * company approves journeys and orders elsewhere. Both answers are brought into the same `Pending`
 * shape, so whoever uses them need not know which service replied. The caller's signal is handed
 * on to each request.
 */
import dayjs from 'dayjs';
import { Product } from '@/booking/common/codes';
import { answerOf } from '@/net/answers';
import type { BizAccountRecord } from '@/net/records';
import { BusinessTrip } from '@/net/services/BusinessTrip';
import { getJourneys, type JourneyInfo } from '@/net/services/JourneyInfo';
import { OrderInfo } from '@/net/services/OrderInfo';
import { approvesJourneys } from './menu';

/**
 * The request takes the products as one string, separated by commas.
 */
const JOURNEYS = [Product.train, Product.domesticFlight, Product.internationalFlight].join();

/** His next flight or train, if he has one within a year. */
export async function fetchTrip({ CorpCode, EmpCode }: BizAccountRecord, signal: AbortSignal) {
  // One record is asked for, as only the next trip is shown. The start carries the present time,
  // the end only a day: asked on 2027-03-05, the end is `2028-03-05`.
  const { journeys } = await getJourneys(
    {
      BookerCompanyCode: CorpCode,
      PassengerCode: EmpCode,
      ProductCategoryID: JOURNEYS,
      PageSize: 1,
      PageCount: 1,
      IsPassengerOutTicket: true,
      StartDate: dayjs().format(),
      EndDate: dayjs().add(1, 'year').format('YYYY-MM-DD'),
    },
    signal,
  );
  // The cast admits that the list may be empty. Wrapped in an object, "no trip" stays distinct
  // from a result that has not arrived.
  return { journey: journeys[0] as JourneyInfo | undefined };
}

/** An order or an application to travel, as it is told to its approver. */
export interface PendingItem {
  /** An application's ID, or the number of an order that people see. */
  ID: number | string;
  BookerID: string;
  CreateTime: string;
  DepartureDate?: string | null;
  /**
   * May be missing when the record has no first order or content; `pendingText` then speaks of a
   * domestic flight.
   */
  product?: number;
  travellers: string;
  isApplication?: boolean;
}

interface Pending {
  /**
   * Counts everything that waits, although at most the first item is fetched; the badge needs the
   * number, the card the item.
   */
  total: number;
  first?: PendingItem;
}

async function fetchOrders(employee: BizAccountRecord, signal: AbortSignal): Promise<Pending> {
  const request = {
    BookerCompanyCode: employee.CorpCode,
    PSOCARPUserCode: employee.Account,
    PageNo: 0,
    PageSize: 1,
  };
  const { TotalResults, Trades } = (
    await answerOf(() => OrderInfo.getBizSimTrades(request, signal))
  ).Result;
  // With nothing waiting `trade` is undefined, and so is `first`, while the total still comes
  // through.
  const [trade] = Trades;
  // Date and product are taken from the trade's first order; a trade without orders leaves both
  // undefined.
  return {
    total: TotalResults,
    first: trade && {
      ID: trade.TradeID,
      BookerID: trade.BookerID,
      CreateTime: trade.CreateTime,
      DepartureDate: trade.Orders[0]?.DepartureDate,
      product: trade.Orders[0]?.OrderType,
      travellers: trade.DisplayPassengerName ?? '',
    },
  };
}

async function fetchApplications({ Account }: BizAccountRecord, signal: AbortSignal) {
  const request = { ApprovingUserCode: Account, PageSize: 1, PageCount: 1 };
  const { RowCount, ApplicantUsers } = await answerOf(() =>
    BusinessTrip.BTAByApplicantByCondition(request, signal),
  );
  const [application] = ApplicantUsers;
  // The chain stops at the first gap, so neither a missing application nor one without contents
  // throws.
  const content = application?.Contents[0]?.Content;
  // `isApplication` is set only here; it makes the sentence speak of an application instead of an
  // order.
  return {
    total: RowCount,
    first: application && {
      ID: application.ID,
      BookerID: application.ApplicantUserCode,
      CreateTime: application.CreateDate,
      DepartureDate: content?.Segment.DepartureDate,
      product: content?.ProductCategoryID,
      travellers: application.ApplicantUserName,
      isApplication: true,
    },
  };
}

/** What waits for his decision. */
export const fetchPending = (employee: BizAccountRecord, signal: AbortSignal): Promise<Pending> =>
  approvesJourneys(employee) ? fetchApplications(employee, signal) : fetchOrders(employee, signal);

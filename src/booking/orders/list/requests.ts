import type { Product } from '@/booking/common/codes';
import { serviceCall } from '@/net/facade';

interface FollowedOrders {
  /** The adviser's, who looks after the orders. */
  UserCode: string;
  /** Counts from 0. */
  PageCount: number;
  PageSize: number;
  DocStatusID: number | null;
  SOShortNr: string | null;
  ProductCategoryID: Product | null;
  StartDate: string | null;
  EndDate: string | null;
  /** Names, or parts of them; only what was filled in. */
  PassengerName?: string;
  BookerName?: string;
}

/** The orders that an adviser looks after, the latest first. */
export const salesOrdersGet = serviceCall<
  { RowCount?: number; SalesOrders?: unknown[] },
  FollowedOrders
>('OrmidaCore.SalesOrderByBookerID');

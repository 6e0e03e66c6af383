/*
 * Declares two paged queries that take the same request and differ in the reply field that holds
 * the people. Any field of a reply may be absent.
 */
import { serviceCall } from '@/net/facade';

interface CustomerRecord {
  UserCode?: string;
  CustomerName?: string;
}

interface CustomersRequest {
  /** The adviser's. */
  UserCode: string;
  PageSize: number;
  /** From 1. */
  PageCount: number;
}

export const servicePersonsGet = serviceCall<
  { RowCount?: number; ServicePersons?: CustomerRecord[] },
  CustomersRequest
>('CRM.ServicePersonByUserCode');

export const salesPersonsGet = serviceCall<
  { RowCount?: number; Customers?: CustomerRecord[] },
  CustomersRequest
>('CRM.SalesPersonByUserCode');

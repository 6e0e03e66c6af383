/*
 * Lists the customers of an adviser, one page at a time. Both methods go from a user code to the
 * person and on to the guest lists, and differ only in which list they page.
 */
import type { Data } from '../data';
import { findPerson } from '../data/people';
import { text, whole } from '../fields';
import { guestsOf } from '../messaging/customers';
import { userOf, type User } from '../messaging/users';
import { service, type Methods } from '../method';
import { page } from '../paging';

/**
 * PageCount is the number of the page wanted, not how many pages there are.
 */
const request = { UserCode: text, PageSize: whole, PageCount: whole };

const guests = (data: Data, UserCode: string) =>
  guestsOf(data, userOf(findPerson(data.people, UserCode)));

const customer = ({ UserCode, Name }: User) => ({ UserCode, CustomerName: Name });

/** The customers of an adviser. Pages begin at 1. */
export const customerMethods: Methods = {
  ServicePersonByUserCode: service(request, ({ UserCode, PageSize, PageCount }, { data }) => {
    const { ServiceList } = guests(data, UserCode);
    // RowCount is taken before paging, so 45 customers at a PageSize of 20 tell the caller of 3
    // pages.
    return {
      RowCount: ServiceList.length,
      ServicePersons: page(ServiceList, PageSize, PageCount).map(customer),
    };
  }),

  SalesPersonByUserCode: service(request, ({ UserCode, PageSize, PageCount }, { data }) => {
    const { SalesList } = guests(data, UserCode);
    return {
      RowCount: SalesList.length,
      Customers: page(SalesList, PageSize, PageCount).map(customer),
    };
  }),
};

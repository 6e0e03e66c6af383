/*
 * Shows booked orders to advisers and takes the app's sign of life. The list starts from the
 * orders of one adviser, lets findOrders narrow them down and turns only those on the wanted page
 * into their listed form. A single order is found by its number among all booked orders and given
 * in detail.
 */
import { findPerson } from '../data/people';
import { oneOf, optional, text, whole } from '../fields';
import { service, type Methods } from '../method';
import { detailedOrder, listedOrder } from '../orders/followUp';
import { findOrder, findOrders, searchFields } from '../orders/search';
import { page } from '../paging';
import { refuse } from '../refusal';

export const OrmidaCore: Methods = {
  /** The sign of life that the app gives every minute. */
  SendActiveMessage: service({ UserCode: text, ClientType: oneOf(1) }, ({ UserCode }, { data }) => {
    // The person found is not used and nothing is stored; the call only checks the user.
    findPerson(data.people, UserCode);
  }),

  /** The orders that an adviser looks after, the latest first. Pages count from 0. */
  SalesOrderByBookerID: service(
    {
      UserCode: text,
      PageCount: whole,
      PageSize: whole,
      DocStatusID: optional(whole),
      SOShortNr: optional(text),
      ProductCategoryID: optional(whole),
      ...searchFields,
    },
    (
      { UserCode, PageCount, PageSize, DocStatusID, SOShortNr, ProductCategoryID, ...wanted },
      { data },
    ) => {
      // What counts is ServiceUserCode, not the booker: an order that the user placed but somebody
      // else looks after is not in this list.
      const followed = data.bookedOrders.filter((one) => one.ServiceUserCode === UserCode);
      // The shared search fields pass through under their own names; these three are renamed to
      // what findOrders expects.
      const found = findOrders(followed, {
        ...wanted,
        number: SOShortNr,
        state: DocStatusID,
        category: ProductCategoryID,
      });
      // RowCount covers all orders found, not just this page. PageCount is the number of the page,
      // and since page() counts from 1, a PageCount of 0 becomes 1.
      return {
        RowCount: found.length,
        SalesOrders: page(found, PageSize, PageCount + 1).map((one) =>
          listedOrder(one, data.people),
        ),
      };
    },
  ),

  SalesOrderGet: service({ SOShortNr: text }, ({ SOShortNr }, { data }) => {
    const order = findOrder(data.bookedOrders, SOShortNr);
    // An unknown number is refused before detailedOrder runs, so that function can count on an
    // order.
    const Data = detailedOrder(order ?? refuse('没有找到这个订单'), data.people);
    return { Code: 0, Msg: '', Data };
  }),
};

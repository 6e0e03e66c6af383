import type { Data } from '../data';
import { earlierCustomers } from '../data/customers';
import { conversationsOf } from './chats';
import { served } from './demo';
import { isStaff, usersOf, type User } from './users';

/** The numbers of those whom only the first adviser knows from earlier years. */
const earlier = (UserCode: string) =>
  UserCode === '200001' ? earlierCustomers().map(({ IMNr }) => IMNr) : [];

/** With whom somebody has written, whoever it is, the latest first. */
export const partnersOf = (data: Data, { IMNr, UserCode }: User) =>
  usersOf(data, [
    ...conversationsOf(data, IMNr)
      .filter(({ ConversationType }) => ConversationType === 'C2C')
      .map(({ Peer }) => Peer),
    ...earlier(UserCode),
  ]);

/** The customers of an adviser: whom he has served, who has bought from him, who wrote last. */
export function guestsOf(data: Data, adviser: User) {
  const { IMNr, UserCode } = adviser;
  const customers = (users: User[]) => users.filter((one) => one.UserCode && !isStaff(one));
  const bookers = data.bookedOrders
    .filter(({ ServiceUserCode }) => ServiceUserCode === UserCode)
    .map(({ BookerID }) => data.people.find((one) => one.UserCode === BookerID)?.IMNr ?? '');
  return {
    ServiceList: customers(usersOf(data, [...(served[IMNr] ?? []), ...earlier(UserCode)])),
    SalesList: customers(usersOf(data, [...bookers, ...earlier(UserCode)])),
    RecentlyList: customers(partnersOf(data, adviser)),
  };
}

import type { Data } from '../data';
import { conversationsOf } from './chats';
import { served } from './demo';
import { isStaff, usersOf, type User } from './users';

/** The customers of an adviser: whom he has served, who has bought from him, who wrote last. */
export function guestsOf(data: Data, { IMNr, UserCode }: User) {
  const customers = (numbers: string[]) =>
    usersOf(data, numbers).filter((one) => one.UserCode && !isStaff(one));
  const bookers = data.bookedOrders
    .filter(({ ServiceUserCode }) => ServiceUserCode === UserCode)
    .map(({ BookerID }) => data.people.find((one) => one.UserCode === BookerID)?.IMNr ?? '');
  const partners = conversationsOf(data, IMNr).filter((one) => one.ConversationType === 'C2C');
  return {
    ServiceList: customers(served[IMNr] ?? []),
    SalesList: customers(bookers),
    RecentlyList: customers(partners.map(({ Peer }) => Peer)),
  };
}

import { UserHistory } from '@/components/UserHistory';

/** Where each kind of search is kept, and in which order its form shows them. */
const histories = {
  flights: { key: 'searchHistory', newest: 'last' },
  hotels: { key: 'hotelQueryV1', newest: 'last' },
  trains: { key: 'trainSearchHistory', newest: 'first' },
} as const;

/** The last searches of whoever books, for the view `SearchHistory`. */
export const lastSearches = <Request>(kind: keyof typeof histories) =>
  new UserHistory<Request>({ ...histories[kind], length: 10 });

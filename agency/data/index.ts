/*
 * Gathers the functions that make each table of a sandbox and turns them into one object that
 * fills itself on demand. freshData gives that object a getter for every table; the first reading
 * makes the table and puts it in the getter's place, so later readings and changes meet the same
 * value.
 */
import { messaging } from '../messaging/world';
import { addresses } from './addresses';
import { applications } from './applications';
import { bindings } from './bindings';
import { codes } from './codes';
import { colleagues } from './colleagues';
import { costCenters } from './costCenters';
import { coupons, invitationCoupons } from './coupons';
import { courseMarks, courses } from './courses';
import { customers, earlierCustomers } from './customers';
import { employeeAccounts } from './employeeAccounts';
import { employees } from './employees';
import { films } from './films';
import { flightSearches } from './flightSearches';
import { hotelSearches } from './hotelSearches';
import { invoices } from './invoices';
import { ledgers } from './ledgers';
import { members } from './members';
import { musicDownloads } from './musicDownloads';
import { passengers } from './passengers';
import { people } from './people';
import { madePosters, ownPosters } from './posters';
import { railway } from './railway';
import { readNotices } from './readNotices';
import { bookedOrders } from './bookedOrders';
import { shortLinks } from './shortLinks';
import { signInFailures } from './signInFailures';
import { accessTokens, employeeVisits, entryTokens, tokens } from './tokens';
import { uploads } from './uploads';
import { videos } from './videos';

/**
 * Everything that methods may change. Each entry makes its table afresh for every sandbox. Lists
 * that never change (airports, regions) need no entry: their methods import them.
 */
const tables = {
  // Joins six lists. employeeAccounts() calls employees(), which reads only the imported people();
  // if it read this joined list, the two would call each other without end.
  people: () => [
    ...people(),
    ...employeeAccounts(),
    ...colleagues(),
    ...members(),
    ...customers(),
    ...earlierCustomers(),
  ],
  codes,
  bindings,
  tokens,
  accessTokens,
  entryTokens,
  employeeVisits,
  messaging,
  addresses,
  coupons,
  invitationCoupons,
  invoices,
  ledgers,
  bookedOrders,
  applications,
  readNotices,
  costCenters,
  employees,
  passengers,
  signInFailures,
  uploads,
  shortLinks,
  films,
  flightSearches,
  hotelSearches,
  railway,
  videos,
  courses,
  courseMarks,
  musicDownloads,
  ownPosters,
  madePosters,
};

/**
 * Derived from the makers' return types, so a new entry in tables needs no second declaration.
 */
export type Data = { [K in keyof typeof tables]: ReturnType<(typeof tables)[K]> };

/** Each table is made when somebody first asks for it. */
export function freshData() {
  const data = {};
  for (const [name, make] of Object.entries(tables))
    Object.defineProperty(data, name, {
      configurable: true,
      enumerable: true,
      get() {
        // Should this throw, the getter stays in place and the next reading tries again.
        const value = make();
        // Possible only because the getter is configurable. The property stays enumerable, but
        // writable has to be named, since it would otherwise be false and nobody could assign a
        // new table.
        Object.defineProperty(data, name, { value, writable: true });
        return value;
      },
    });
  return data as Data;
}

import { addresses } from './addresses';
import { bindings } from './bindings';
import { codes } from './codes';
import { coupons } from './coupons';
import { invoices } from './invoices';
import { ledgers } from './ledgers';
import { people } from './people';
import { tokens } from './tokens';

/**
 * Everything that methods may change. Each entry makes its table afresh for every sandbox. Lists
 * that never change (airports, regions) need no entry: their methods import them.
 */
const tables = {
  people,
  codes,
  bindings,
  tokens,
  addresses,
  coupons,
  invoices,
  ledgers,
};

export type Data = { [K in keyof typeof tables]: ReturnType<(typeof tables)[K]> };

export const freshData = () =>
  Object.fromEntries(
    Object.entries(tables).map(([name, make]) => [name, make()]),
  ) as unknown as Data;

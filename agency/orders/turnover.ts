import type { Data } from '../data';
import { findPerson } from '../data/people';
import { day, dayOf, daysFrom } from '../dates';
import { findOrders } from './search';
import { isDropped, summaryOf } from './summary';

/** Who reports to whom, by user code. The two advisers that people sign in as are 200001 and 200002. */
const superiors: Record<string, string> = {
  200003: '200008',
  200001: '200003',
  200004: '200003',
  200005: '200003',
  200006: '200003',
  200007: '200001',
  200009: '200001',
  200010: '200001',
  200011: '200001',
  200017: '200009',
  200018: '200009',
  200002: '200012',
  200013: '200012',
  200014: '200012',
};

interface Period {
  from: string;
  /** The first day after it. */
  until: string;
}

/** Colleagues whose customers are not in the order book sell as much every day. */
function usual(UserCode: string, { from, until }: Period) {
  const [end, tomorrow] = [dayOf(until), day(1)];
  const days = daysFrom(from, end < tomorrow ? end : tomorrow);
  return Math.max(0, days) * (1800 + (Number(UserCode) % 7) * 640);
}

function turnoverOf({ bookedOrders }: Data, UserCode: string, period: Period) {
  const followed = bookedOrders.filter(({ ServiceUserCode }) => ServiceUserCode === UserCode);
  if (!followed.length) return usual(UserCode, period);
  const EndDate = dayOf(period.until, -1);
  return findOrders(followed, { StartDate: period.from, EndDate })
    .filter((order) => !isDropped(order))
    .reduce((total, order) => total + summaryOf(order).TotalAmount, 0);
}

const PROFIT = 0.08;

function entry(data: Data, UserCode: string, Lev: number, period: Period) {
  const { PersonName, IMNr } = findPerson(data.people, UserCode);
  const TotalAmount = turnoverOf(data, UserCode, period);
  return {
    Lev,
    UserCode,
    StaffName: PersonName,
    IMNr,
    TotalAmount,
    NetGrossProfitAmountTotal: Math.round(TotalAmount * PROFIT * 100) / 100,
  };
}

type Placed = [UserCode: string, Lev: number];

const above = (code: string, Lev = -1): Placed[] => {
  const superior = superiors[code];
  return superior && Lev >= -2 ? [...above(superior, Lev - 1), [superior, Lev]] : [];
};

const below = (code: string, Lev = 1): Placed[] =>
  Object.keys(superiors)
    .filter((one) => superiors[one] === code)
    .flatMap((one) => [[one, Lev], ...below(one, Lev + 1)]);

/** A user with those above and below him, and what they have sold. Those beside him are left out. */
export const teamReport = (data: Data, UserCode: string, period: Period) =>
  [...above(UserCode), [UserCode, 0] as Placed, ...below(UserCode)].map(([code, Lev]) =>
    entry(data, code, Lev, period),
  );

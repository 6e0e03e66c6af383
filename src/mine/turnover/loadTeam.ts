import dayjs from 'dayjs';
import { answerOf } from '@/net/answers';
import { facePathsOf } from '@/net/services/faces';
import { loadUserCode } from '@/net/staffInfo';
import { priceAnalysisGet, type PriceAnalysisEntry } from './requests';

export interface Colleague extends PriceAnalysisEntry {
  /** None shows the common face. */
  facePath?: string;
  isSelf: boolean;
}

const day = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD');

/** What somebody's team has sold this month. */
async function reportOf(UserCode: string, signal: AbortSignal) {
  const month = dayjs().startOf('month');
  const request = {
    SNStartDate: null,
    SNEndDate: null,
    RNStartDate: day(month),
    RNEndDate: day(month.add(1, 'month')),
    UserCode,
    QueryType: 4,
  } as const;
  const { PriceAnalysis } = await answerOf(() => priceAnalysisGet(request, signal));
  return PriceAnalysis ?? [];
}

/** One's own report lacks those on the same level: they are below the same superior. */
async function peersOf(own: PriceAnalysisEntry[], UserCode: string, signal: AbortSignal) {
  const superior = own.find(({ Lev }) => Lev === -1);
  if (!superior) return [];
  const below = await reportOf(superior.UserCode, signal);
  return below
    .filter((one) => one.Lev === 1 && one.UserCode !== UserCode)
    .map((one) => ({ ...one, Lev: 0 }));
}

/** The levels with a row of their own, from above; one more row has all others. */
const LEVELS = [-2, -1, 0, 1];

function inRows<Entry extends { Lev: number }>(entries: readonly Entry[]) {
  const own = LEVELS.map((level) => entries.filter(({ Lev }) => Lev === level));
  const others = entries.filter(({ Lev }) => !LEVELS.includes(Lev));
  return [...own, others].filter(({ length }) => length > 0);
}

/** The signed-in adviser's team with what it has sold this month, in rows by level. */
export async function loadTeam(signal: AbortSignal): Promise<Colleague[][]> {
  const UserCode = await loadUserCode();
  const own = await reportOf(UserCode, signal);
  const rows = inRows([...own, ...(await peersOf(own, UserCode, signal))]);
  const faces = await facePathsOf(rows.flat().map((one) => one.UserCode));
  return rows.map((row) =>
    row.map((one) => ({
      ...one,
      facePath: faces.get(one.UserCode),
      isSelf: one.UserCode === UserCode,
    })),
  );
}

import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import type { Trade, TradeStaff } from '@/net/services/Trade';
import { UtilFunc } from '@/net/UtilFunc';
import type { ShownAdviser } from './AdviserCard';
import { travelAdvisoryInfoStatistics } from './requests';

/** What is known of advisers beyond their orders. */
const statistics = new Map<string, { CustomerServiceCount: number; UserAVGScore: number }>();

const asked = new Set<string>();

/** Asked once for each adviser, however many orders he looks after; orders can be opened without it. */
export async function fetchStatistics(UserCode: string) {
  if (asked.has(UserCode)) return;
  asked.add(UserCode);
  try {
    const ask = (signal: AbortSignal) => travelAdvisoryInfoStatistics({ UserCode }, signal);
    const { CustomerServiceCount, StaffContact } = (await answerOf(ask)).Result;
    statistics.set(UserCode, { CustomerServiceCount, UserAVGScore: StaffContact.UserAVGScore });
  } catch (error) {
    asked.delete(UserCode);
    throw error;
  }
}

/** The adviser of an order as its page shows him first. */
export function adviserOf({ ServiceStaff }: Trade) {
  if (!ServiceStaff) return undefined;
  const { UserCode } = ServiceStaff;
  return {
    ...ServiceStaff,
    ...statistics.get(UserCode),
    userImg: UtilFunc.getUserPicture(UserCode, 3),
  };
}

interface RatedAdviser {
  UserCode: string;
  Name: string;
  WorkPhone?: string;
  score: number;
  UserServiceCount: { CustomerServiceCount: number; FormulaCount: number };
}

/** An adviser whom people may choose among others. */
export const ratedAdviser = (adviser: RatedAdviser): ShownAdviser => ({
  Name: adviser.Name,
  userImg: UtilFunc.getUserPicture(adviser.UserCode, 3),
  isOnline: true,
  stars: adviser.score,
  lines: [
    `${locale.serviceCustomerNum} ${adviser.UserServiceCount.CustomerServiceCount}`,
    `${locale.programmeNum} ${adviser.UserServiceCount.FormulaCount}`,
  ],
  Mobile: adviser.WorkPhone,
});

/** As an order has its adviser, or whoever opens its page. */
export type OrderAdviser = Partial<TradeStaff> & { userImg?: string };

/** The order's own adviser counts. What only the opening page knows of him stays. */
export function serviceStaffOf({ ServiceStaff: own }: Trade, given?: OrderAdviser) {
  if (!own?.Name) return given;
  const known = given?.UserCode === own.UserCode ? given.CustomerServiceCount : undefined;
  return {
    ...own,
    CustomerServiceCount: own.CustomerServiceCount || known,
    userImg: own.Face,
  };
}

/** An adviser who looks after an order. */
export function orderAdviser(adviser: OrderAdviser): ShownAdviser {
  const { CustomerServiceCount: customers, IsOnline: online } = adviser;
  return {
    Name: adviser.Name ?? '',
    userImg: adviser.userImg,
    isOnline: !!online?.IsOnline || !!online?.IsMobileOnline,
    lines: [
      ...(customers ? [`${locale.serviceCustomerNum}${customers}`] : []),
      `${locale.score}:${adviser.UserAVGScore ?? ''}`,
    ],
    Mobile: adviser.Mobile,
  };
}

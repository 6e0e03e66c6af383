import { answerOf } from '@/net/answers';
import type { Trade } from '@/net/services/Trade';
import { UtilFunc } from '@/net/UtilFunc';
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

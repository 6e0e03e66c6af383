import { joinAddress } from '@/net/address';
import { answerOf } from '@/net/answers';
import type { BizAccountRecord } from '@/net/records';
import { askForToken } from '@/net/tourPages';
import { settings } from '@/settings';
import { US4 } from '../requests';

/** Where the employee books trains; the token in the address opens the pages to him, once. */
export async function trainSite({ Account, EmpCode, CorpCode, CorpName }: BizAccountRecord) {
  const User = {
    UserCode: Account,
    StaffCode: EmpCode,
    RoleType: US4,
    CompanyCode: CorpCode,
    CompanyName: CorpName,
    IsVirtual: false,
  } as const;
  const { AccessToken = '' } = await answerOf(() => askForToken({ User }));
  const query = `product=Train&token=${encodeURIComponent(AccessToken)}`;
  return joinAddress(settings.bizUrl, `Passport/RNLogin?${query}`);
}

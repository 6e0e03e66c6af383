import type { StaffAccount } from '@/net/records';

/** Who looks at films, as the channel wants to know it. */
export interface AdviserCodes {
  LoginUserCode?: string;
  LoginPersonCode?: string;
}

export const adviserCodes = ({ UserCode, PersonCode }: Partial<StaffAccount>): AdviserCodes => ({
  LoginUserCode: UserCode,
  LoginPersonCode: PersonCode,
});

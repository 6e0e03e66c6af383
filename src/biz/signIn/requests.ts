import { restCall } from '../../net/facade';
import type { US4 } from '../requests';

/** What a name is to the servers: a mail address, a mobile number or anything else. */
export type AccountType = 1 | 2 | 4;

interface SignedIn {
  AccountNo: string;
  Name: string;
  OrganizaType: string;
}

export const accountLogin = restCall<
  SignedIn,
  { Account: string; Password: string; AccountType: AccountType; OrganizaType: typeof US4 }
>('CRM.AccountLogin');

export const userLoginByCondition = restCall<
  { User: { PersonCode: string } },
  { UserCode: ''; OrganizaType: typeof US4; Condition: string }
>('CRM.UserLoginByCondition');

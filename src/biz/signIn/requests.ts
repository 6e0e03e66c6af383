import { restCall } from '@/net/facade';
import type { US4 } from '../requests';

/** What a name is to the servers: a mail address, a mobile number or anything else. */
export type AccountType = 1 | 2 | 4;

/** The same for sign-ins with a code. */
export type LoginMode = 1 | 2 | 3;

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

export const userLoginBySecurityCodeGet = restCall<
  SignedIn & { PersonCode: string },
  {
    LoginModeID: LoginMode;
    LoginName: string;
    SecurityCode: string;
    LoginIp: string;
    OrganizaType: typeof US4;
  }
>('CRM.UserLoginBySecurityCodeGet');

/** A company that wants an account leaves word whom to call. */
export interface CompanyApplication {
  CustomerCompanyName: string;
  ContactPerson: string;
  ContactMobile: string;
  ContactEmail: string;
  Content: string;
}

export const companyApplyCU = restCall<unknown, { ID: null } & CompanyApplication>(
  'Biz3.BIZCompanyApplyCU',
);

export const focusMailSend = restCall<
  unknown,
  { Recipients: string; Subject: string; Body: string }
>('Messaging.FocusMailSend');

import { serviceCall, type Refusal } from '@/net/facade';
import type { StaffAccount } from '@/net/records';

/** Signs in by SMS, as the servers count the ways. */
const LoginModeID = 2;

interface CodeRequest {
  LoginName: string;
  IP: string;
  NetID: string;
}

const securityCode = serviceCall('CRM.UserLoginGetSecurityCode');

/** Has a code sent by SMS. */
export const sendCode = (request: CodeRequest, signal: AbortSignal) =>
  securityCode({ LoginModeID, ...request, IsGetVerifyCode: false, IsSendSms: true }, signal);

interface SignInReply extends Refusal {
  /** After a sign-in with a password. */
  Account?: StaffAccount;
  /** After a sign-in with an SMS code. */
  ULoginInfo?: StaffAccount;
}

export const signInWithPassword = serviceCall<
  SignInReply,
  { Account: string; Password: string; AccountType: 1 | 2 | 4 }
>('CRM.Login.AccountLogin');

const loginBySecurityCode = serviceCall<SignInReply>('CRM.UserLoginBySecurityCode');

export const signInWithCode = (
  request: { LoginName: string; SecurityCode: string },
  signal: AbortSignal,
) => loginBySecurityCode({ LoginModeID, ...request }, signal);

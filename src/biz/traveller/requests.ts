import { domain } from '@/globals';
import { answerOf, Refused } from '@/net/answers';
import { restCall, serviceCall } from '@/net/facade';
import { device } from '@/platform/device';
import { securityCodeGet } from '../requests';

export const accountCheck = restCall<{ IsExist: boolean }, { Mobile: string }>('CRM.AccountCheck');

export const smsSend = restCall<unknown, { To: string; Body: string }>('Messaging.SmsSend');

interface CodeRequest {
  /** 2 for a sign-in, 3 for anything else. */
  LoginModeID: 2 | 3;
  LoginName: string;
  IsMember: boolean;
  CountryAreaCode?: string;
}

/** Has the server send a code by SMS. It knows the code and checks it later. */
export async function sendCode(request: CodeRequest, signal?: AbortSignal) {
  const whole = {
    ...request,
    WebsiteName: 'Velunor',
    Minute: 30,
    SourceTypeID: 24,
    AreaCode: '',
    IP: await device.ipAddress(),
    NetID: await device.uniqueId(),
    DomainName: domain,
  };
  return securityCodeGet(whole, signal);
}

const accountSignup = restCall<{ AccountNo?: string }>('CRM.AccountSignup');

/** Opens an account. Without a code the sign-in that follows has to prove the number. */
export const signUp = async (Mobile: string, Password: string, SecurityCode?: string) =>
  accountSignup({
    Account: { Mobile, Password, FromSite: await device.ipAddress() },
    Information: { Sex: 'M' },
    SecurityCode,
  });

/** The two ways to prove who one is. */
export const BY_PASSWORD = { LoginModeChk: 344, IsPasswordEncrypted: true };
export const BY_CODE = { LoginModeChk: 7, IsPasswordEncrypted: false };

export interface Credentials {
  LoginModeChk: number;
  IsPasswordEncrypted: boolean;
  LoginName: string;
  Password: string;
  CountryAreaCode: string;
}

const chkSignIn = serviceCall<{ ReturnValue?: number; SignInInfos?: { UserCode?: string }[] }>(
  'CRM.ChkSignIn',
);

export const checkSignIn = async (credentials: Credentials, signal?: AbortSignal) =>
  chkSignIn({ LoginModeID: 0, ...credentials, IP: await device.ipAddress() }, signal);

/** Whose account a password opens, if any; fails while nobody can tell. */
export async function ownerOf(LoginName: string, Password: string, CountryAreaCode: string) {
  const reply = await checkSignIn({ ...BY_PASSWORD, LoginName, Password, CountryAreaCode });
  if (!reply) throw new Error('Nobody knows whether there is an account');
  return reply.SignInInfos?.find(Boolean)?.UserCode;
}

/** One of the accounts that a traveller has with several companies. */
export interface PersonAccount {
  UserCode: string;
  CompanyName?: string;
}

export const personAccountByPhone = serviceCall<{ PerAccounts?: PersonAccount[] }>(
  'CRM.PersonAccountByPhone',
);

export const shareTerraceLogin = serviceCall<{ ShareTerrace?: { UserCode?: string } }>(
  'CRM.ThrParty.ShareTerraceLogin',
);

export const passwordUpdateByVerifyCode = restCall('CRM.PasswordUpdateByVerifyCode');

/** An account is known by its mail address or its mobile number. */
export type AddressType = 1 | 2;

const verifyGet = restCall<
  { VerifyCode?: string } | null,
  { Account: string; AccountType: AddressType }
>('CRM.VerifyGet');

/** Has the server make a code for a new password. It leaves it to its callers to send that. */
export async function makeVerifyCode(
  Account: string,
  AccountType: AddressType,
  signal?: AbortSignal,
) {
  const { Result } = await answerOf(() => verifyGet({ Account, AccountType }, signal));
  if (!Result?.VerifyCode) throw new Refused('信号问题或者账号未注册导致验证码无法发送，请确认!');
  return Result.VerifyCode;
}

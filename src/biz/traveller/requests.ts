import { domain } from '../../globals';
import { restCall, serviceCall } from '../../net/facade';
import { device } from '../../platform/device';

export const accountCheck = restCall<{ IsExist: boolean }, { Mobile: string }>('CRM.AccountCheck');

export const smsSend = restCall<unknown, { To: string; Body: string }>('Messaging.SmsSend');

const securityCodeGet = restCall('CRM.SecurityCodeGet');

interface CodeRequest {
  /** 2 for a sign-in, 3 for anything else. */
  LoginModeID: 2 | 3;
  LoginName: string;
  IsMember: boolean;
  CountryAreaCode?: string;
}

/** Has the server send a code by SMS. It knows the code and checks it later. */
export const sendCode = async (request: CodeRequest) =>
  securityCodeGet({
    ...request,
    WebsiteName: 'Velunor',
    Minute: 30,
    SourceTypeID: 24,
    AreaCode: '',
    IP: await device.ipAddress(),
    NetID: await device.uniqueId(),
    DomainName: domain,
  });

const accountSignup = restCall<{ AccountNo?: string }>('CRM.AccountSignup');

/** Opens an account. Without a code the sign-in that follows has to prove the number. */
export const signUp = async (Mobile: string, Password: string, SecurityCode?: string) =>
  accountSignup({
    Account: { Mobile, Password, FromSite: await device.ipAddress() },
    Information: { Sex: 'M' },
    SecurityCode,
  });

export interface Credentials {
  /** 344 a password, 7 an SMS code. */
  LoginModeChk: 344 | 7;
  LoginName: string;
  Password: string;
  CountryAreaCode: string;
  IsPasswordEncrypted: boolean;
}

const chkSignIn = serviceCall<{ ReturnValue?: number; SignInInfos?: { UserCode?: string }[] }>(
  'CRM.ChkSignIn',
);

export const checkSignIn = async (credentials: Credentials) =>
  chkSignIn({ LoginModeID: 0, ...credentials, IP: await device.ipAddress() });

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

export const verifyGet = restCall<{ VerifyCode?: string }>('CRM.VerifyGet');

export const userFaceUpload = restCall('Base.UserFaceUpload');

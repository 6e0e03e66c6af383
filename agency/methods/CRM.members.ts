/*
 * Opens travellers' accounts, proves them by password or code, and signs them in. A new traveller
 * asks for a code, signs up and then signs in; a forgotten password goes from VerifyGet to
 * PasswordUpdateByVerifyCode. The methods share the people, the codes and the sign-in failures of
 * the sandbox. One telephone number or mail address may belong to several accounts, so the lookups
 * here give lists rather than one person.
 */
import { acceptCode, makeCode, sendCode } from '../data/codes';
import { addMember } from '../data/members';
import type { Person } from '../data/people';
import { addFailure, isLockedOut } from '../data/signInFailures';
import { flag, oneOf, optional, record, text, whole } from '../fields';
import { rest, service, type Methods } from '../method';
import { refuse } from '../refusal';
import type { Sandbox } from '../sandbox';

/** What a sign-in came to, as its `ReturnValue` tells. */
const OUTCOME = { done: 0, wrongCode: 1, wrongPassword: 4, lockedOut: 5, unknownName: 9 };
const BY_PASSWORD = 344;
/**
 * In this mode the Password field of ChkSignIn carries the code.
 */
const BY_CODE = 7;

/**
 * An empty number finds nobody. Without that test it would match each account whose Phone is
 * empty.
 */
const byPhone = (people: Person[], phone: string) =>
  people.filter(({ Phone }) => phone && Phone === phone);

/**
 * The at sign alone decides; a login without one is treated as a telephone number.
 */
const isMail = (login: string) => login.includes('@');

/** The accounts that a code to this telephone number or mail address can prove. */
const byAddress = (people: Person[], address: string) =>
  isMail(address)
    ? people.filter(({ Email }) => Email.toLowerCase() === address.toLowerCase())
    : byPhone(people, address);

function byName(people: Person[], name: string) {
  // A login of spaces becomes empty here and then matches nobody, although accounts may have an
  // empty Phone or Email.
  const typed = name.trim().toLowerCase();
  const names = ({ Phone, Email, UserName, UserCode }: Person) => [
    Phone,
    Email.toLowerCase(),
    UserName,
    UserCode,
  ];
  return people.filter((person) => typed && names(person).includes(typed));
}

/**
 * Turns the refusal that acceptCode throws into false, because ChkSignIn reports a wrong code as a
 * ReturnValue. Whatever else is thrown there counts as a wrong code as well.
 */
function isRightCode(sandbox: Sandbox, phone: string, code: string) {
  try {
    acceptCode(sandbox, phone, code);
    return true;
  } catch {
    return false;
  }
}

/**
 * Sign-up and password change both go through this, so they keep one rule: abc123 passes, abc12 is
 * too short, and abc_123 has a sign that is not allowed.
 */
function checkPassword(password: string) {
  if (!/^[0-9A-Za-z]{6,18}$/.test(password)) refuse('密码为6-18位密码，仅支持数字、字母');
}

/** The accounts of travellers: how they are opened, proved and entered. */
export const memberMethods: Methods = {
  AccountCheck: rest({ Mobile: text }, ({ Mobile }, { data }) => ({
    IsExist: byPhone(data.people, Mobile).length > 0,
  })),

  /** The code goes to the telephone or by mail alone, here to the outbox. */
  SecurityCodeGet: rest(
    {
      LoginModeID: oneOf(1, 2, 3),
      LoginName: text,
      WebsiteName: optional(text),
      Minute: optional(whole),
      SourceTypeID: optional(whole),
      AreaCode: optional(text),
      CountryAreaCode: optional(text),
      IP: text,
      NetID: text,
      IsMember: optional(flag),
      DomainName: optional(text),
    },
    ({ LoginName }, sandbox) => {
      // Only logins without an at sign have to be 5 to 11 digits; spaces or a leading plus sign
      // are refused.
      if (!isMail(LoginName) && !/^\d{5,11}$/.test(LoginName)) refuse('手机号码格式不正确');
      sendCode(sandbox, LoginName, 4);
    },
  ),

  /** Who opens an account without a code has to prove the number at the sign-in that follows. */
  AccountSignup: rest(
    {
      Account: record({ Mobile: text, Password: text, FromSite: text }),
      Information: record({ Sex: oneOf('M', 'F') }),
      SecurityCode: optional(text),
    },
    ({ Account, Information, SecurityCode }, sandbox) => {
      const { codes, people } = sandbox.data;
      const { Mobile, Password } = Account;
      // A number in use or a malformed password ends the request before the code is looked at.
      if (byPhone(people, Mobile).length) refuse('该账号已经注册了！');
      checkPassword(Password);
      // A code that is given has to be accepted, even an empty one, since only undefined counts as
      // left out. Without one, it is enough that codes still holds an entry for this number.
      if (SecurityCode !== undefined) acceptCode(sandbox, Mobile, SecurityCode);
      else if (!codes.has(Mobile)) refuse('请先获取验证码');
      const Sex = Information.Sex === 'M' ? 1 : 0;
      return { AccountNo: addMember(people, { Phone: Mobile, password: Password, Sex }).UserCode };
    },
  ),

  /** Answers the code, which its caller has to send by SMS or mail. */
  VerifyGet: rest({ Account: text, AccountType: oneOf(1, 2) }, ({ Account }, sandbox) => ({
    VerifyCode: byAddress(sandbox.data.people, Account).length ? makeCode(sandbox, Account) : '',
  })),

  PasswordUpdateByVerifyCode: rest(
    { Account: text, VerifyCode: text, Password: text, AccountType: oneOf(1, 2) },
    ({ Account, VerifyCode, Password }, sandbox) => {
      // The password's form is checked before the code is handed over, so after a typing mistake
      // the same code has not been tried yet.
      checkPassword(Password);
      acceptCode(sandbox, Account, VerifyCode);
      // Each account at this address gets the new password: two that share a mail address both
      // change. If there is none, the loop does nothing and no error follows.
      for (const person of byAddress(sandbox.data.people, Account)) person.password = Password;
      // Failures are kept under the login as it was typed, so this ends a lockout for this text
      // only.
      sandbox.data.signInFailures.delete(Account);
    },
  ),

  ChkSignIn: service(
    {
      LoginModeID: oneOf(0),
      LoginModeChk: oneOf(BY_PASSWORD, BY_CODE),
      LoginName: text,
      Password: text,
      CountryAreaCode: text,
      IsPasswordEncrypted: flag,
      IP: text,
    },
    ({ LoginModeChk, LoginName, Password }, sandbox) => {
      const { people, signInFailures } = sandbox.data;
      // Expected failures are answered as a number with an empty list; they are not thrown.
      const refused = (ReturnValue: number) => ({ ReturnValue, SignInInfos: [] });
      const known = byName(people, LoginName);
      if (!known.length) return refused(OUTCOME.unknownName);
      let accounts = known;
      if (LoginModeChk === BY_CODE) {
        // A right code proves the name itself, so all accounts found under it are entered,
        // whatever their passwords.
        if (!isRightCode(sandbox, LoginName, Password)) return refused(OUTCOME.wrongCode);
      } else {
        // Tested before the password, so during a lockout even the right one does not help.
        if (isLockedOut(signInFailures, LoginName)) return refused(OUTCOME.lockedOut);
        // If three accounts share the name and two of them have this password, those two are
        // answered.
        accounts = known.filter(({ password }) => password === Password);
        if (!accounts.length) {
          addFailure(signInFailures, LoginName);
          return refused(OUTCOME.wrongPassword);
        }
        // A success clears the count, so earlier mistakes do not add up with later ones.
        signInFailures.delete(LoginName);
      }
      const SignInInfos = accounts.map(({ UserCode, PersonName }) => ({ UserCode, PersonName }));
      return { ReturnValue: OUTCOME.done, SignInInfos };
    },
  ),

  PersonAccountByPhone: service({ Phone: text }, ({ Phone }, { data }) => ({
    PerAccounts: byPhone(data.people, Phone).map(({ UserCode, CompanyName }) => ({
      UserCode,
      CompanyName,
    })),
  })),

  /** Whoever comes for the first time gets an account, which has no telephone number yet. */
  'ThrParty.ShareTerraceLogin': service(
    {
      UID: text,
      UnionId: text,
      TerraceType: oneOf(2),
      TerraceName: text,
      Name: text,
      NickName: text,
      Password: text,
    },
    ({ Name, Password, ...profile }, { data }) => {
      if (!profile.UID) refuse('缺少第三方账号');
      const known = data.bindings.find(({ UID }) => UID === profile.UID);
      // A known UID gets its binding back as stored. The name and password in the request are
      // ignored, and no second account is opened.
      if (known) return { ShareTerrace: known };
      const given = { PersonName: Name, PetName: profile.NickName, password: Password };
      // Name and Password go to the account alone. The binding keeps the rest of the profile and
      // the new UserCode, which leads back to the account.
      const ShareTerrace = { ...profile, UserCode: addMember(data.people, given).UserCode };
      data.bindings.push(ShareTerrace);
      return { ShareTerrace };
    },
  ),
};

/*
 * Joins the CRM's groups of methods into one table and adds those for signing in, reading and
 * closing accounts, setting pictures, issuing tokens and tying accounts to other platforms.
 * Signing in by code takes two calls: one sends a code to a registered number, the next accepts it
 * and answers the account. People, bindings and tokens are shared through the sandbox's data, so a
 * merge or a new binding changes what later calls find.
 */
import { randomUUID } from 'node:crypto';
import { sendCode, acceptCode } from '../data/codes';
import { facesOf, findByLogin, findPerson, provePassword, type Person } from '../data/people';
import { codes, flag, oneOf, optional, record, text } from '../fields';
import { rest, service, type Methods } from '../method';
import { refuse } from '../refusal';
import { customerMethods } from './CRM.customers';
import { employeeMethods } from './CRM.employees';
import { memberMethods } from './CRM.members';
import { orderingMethods } from './CRM.orders';
import { travellerMethods } from './CRM.travellers';

/** The account as a sign-in answers it. */
const signedIn = (person: Person) => ({
  UserCode: person.UserCode,
  PersonCode: person.PersonCode,
  PersonName: person.PersonName,
  OrganizaType: person.OUSubTypeCode,
});

/**
 * Takes out two fields and passes on all the rest, so a field added to Person shows up in this
 * answer unless it is taken out here too.
 */
function accountInfo({ password: _password, isClosed: _isClosed, ...person }: Person) {
  return {
    ...person,
    // The agency's servers do send a password here. The app has to drop it, whatever it is.
    UserPwd: 'never-keep-this',
    IsVirtualAcount: false,
    SourceTypeCode: 'APP',
    SourceTypeName: '手机应用',
  };
}

/**
 * Names each field it answers, unlike accountInfo: a field added to Person stays out until it is
 * listed.
 */
const employee = (person: Person) => ({
  UserCode: person.UserCode,
  PersonCode: person.PersonCode,
  StaffCode: person.StaffCode,
  StaffName: person.PersonName,
  WorkPhone: person.StaffWorkPhone,
  Email: person.Email,
  Sex: person.Sex,
  UserLogo: person.UserLogo,
  WXOriginalUrl: person.WXOriginalUrl,
  Intro: person.Intro,
  Address: person.Address,
  CompanyCode: person.CompanyCode,
  CompanyName: person.CompanyName,
  DepartmentName: person.DepartmentName,
  OUSubTypeCode: person.OUSubTypeCode,
  IMNr: person.IMNr,
  UserCommentScore: person.UserCommentScore,
  UserServiceCount: person.UserServiceCount,
});

/**
 * Searches by person code among the staff only, while findPerson takes a user code. Callers can
 * use the result unchecked, as a miss is refused here.
 */
const findEmployee = (people: Person[], PersonCode: string) =>
  people.find((one) => one.OUSubTypeCode === 'INCU' && one.PersonCode === PersonCode) ??
  refuse('没有这位员工');

// Advisers' numbers stand on their posters: naming an unknown one gives nothing away, and saves
// people from waiting for a code that never comes.
const unknownPhone = '该手机号码没有登记，请核对后重试';

/**
 * Where two entries have the same key the later one wins, so a method written out below would
 * replace one from the groups.
 */
export const CRM: Methods = {
  ...customerMethods,
  ...employeeMethods,
  ...memberMethods,
  ...orderingMethods,
  ...travellerMethods,

  'Login.AccountLogin': service(
    { Account: text, Password: text, AccountType: oneOf(1, 2, 4) },
    ({ Account, Password, AccountType }, { data }) => {
      if (!Account.trim()) refuse('请输入账号');
      if (!Password) refuse('请输入密码');
      // May find nobody; the missing person is then left to provePassword.
      const person = findByLogin(data.people, Account, AccountType);
      return { Account: signedIn(provePassword(person, Password)) };
    },
  ),

  UserFaceGet: service({ Accounts: codes }, ({ Accounts }, { data }) => ({
    UserFaces: facesOf(data.people, Accounts),
  })),

  /** The code goes to the telephone alone, here to the outbox. */
  UserLoginGetSecurityCode: service(
    {
      LoginModeID: oneOf(2),
      LoginName: text,
      IP: text,
      NetID: text,
      IsGetVerifyCode: flag,
      IsSendSms: flag,
    },
    ({ LoginName }, sandbox) => {
      if (!LoginName) refuse('请输入手机号码');
      if (!findByLogin(sandbox.data.people, LoginName, 2)) refuse(unknownPhone);
      sendCode(sandbox, LoginName);
      return { Code: 0, Msg: '验证码已发送，请查看短信' };
    },
  ),

  UserLoginBySecurityCode: service(
    { LoginModeID: oneOf(2), LoginName: text, SecurityCode: text },
    ({ LoginName, SecurityCode }, sandbox) => {
      if (!LoginName) refuse('请输入手机号码');
      // The number is looked up before the code is tried, so an unknown one gets its own message
      // and acceptCode is not called. UserLoginBySecurityCodeGet does it the other way round.
      const person = findByLogin(sandbox.data.people, LoginName, 2) ?? refuse(unknownPhone);
      acceptCode(sandbox, LoginName, SecurityCode);
      return { ULoginInfo: signedIn(person) };
    },
  ),

  AccountInfoByUserCode: service(
    { UserCodes: codes, PersonCode: optional(text), IsMainAccount: optional(flag) },
    ({ UserCodes }, { data }) => ({
      AccountInfos: data.people
        .filter((person) => UserCodes.includes(person.UserCode))
        .map(accountInfo),
    }),
  ),

  EmployeeGet: service({ UserCodes: codes }, ({ UserCodes }, { data }) => ({
    Employees: data.people
      .filter((one) => one.OUSubTypeCode === 'INCU' && UserCodes.includes(one.UserCode))
      .map(employee),
  })),

  UserLogoCU: service({ UserCode: text, Logo: text }, ({ UserCode, Logo }, { data }) => {
    // The logo has to be a key of the uploads, so an account can't refer to a picture that was
    // never sent.
    if (!data.uploads.has(Logo)) refuse('请先上传头像');
    findPerson(data.people, UserCode).UserLogo = Logo;
    return {};
  }),

  /** The picture of an adviser's Douyin code. */
  StaffDYOrginalURL: service(
    { PersonCode: text, DYOriginalURL: text },
    ({ PersonCode, DYOriginalURL }, { data }) => {
      // The write comes last: it needs both the uploaded picture and a member of the staff with
      // this person code.
      if (!data.uploads.has(DYOriginalURL)) refuse('请先上传抖音码');
      findEmployee(data.people, PersonCode).DYOriginalURL = DYOriginalURL;
      return {};
    },
  ),

  /** Closes the accounts of employees: they can't sign in any more. */
  BatchUpdateEmployeeState: service(
    { Employees: codes, State: oneOf(1), OrganizaType: oneOf('INCU') },
    ({ Employees }, { data }) => {
      // All codes are resolved before the first account is closed. If the third of three is
      // unknown, the request ends here and the first two stay open; closing them one by one during
      // the search would leave the work half done.
      const leaving = Employees.map((code) => findEmployee(data.people, code));
      // A mark only: the person stays in the list, so lookups of his data still find him.
      for (const person of leaving) person.isClosed = true;
      return { Code: 0, Msg: '' };
    },
  ),

  /**
   * Opens the tour website to a member of the staff. An employee of a client company gives his person
   * code as `StaffCode`; his token opens the train pages, once.
   */
  CreateAccessToken: service(
    {
      User: record({
        UserCode: text,
        StaffCode: text,
        RoleType: oneOf('INCU', 'US4'),
        CompanyCode: text,
        CompanyName: text,
        IsVirtual: flag,
      }),
    },
    ({ User }, { data }) => {
      const { OUSubTypeCode, PersonCode, ...person } = findPerson(data.people, User.UserCode);
      const isStaff = OUSubTypeCode === 'INCU';
      // The field StaffCode of the request is compared with a different code for each type: the
      // staff code for staff, the person code for employees of clients.
      const code = isStaff ? person.StaffCode : PersonCode;
      // The type and the code in the request must both be those of the account. An account without
      // a code is refused outright, since its empty code would otherwise equal an empty StaffCode.
      if (OUSubTypeCode !== User.RoleType || !code || code !== User.StaffCode) {
        refuse('员工信息不正确');
      }
      // A UUID has 36 characters, 4 of them hyphens, so the token is 32 hexadecimal digits.
      const AccessToken = randomUUID().replaceAll('-', '');
      // The account's type picks the store, and a token is found only in its own. Both stores lead
      // from the token to the user code.
      (isStaff ? data.accessTokens : data.entryTokens).set(AccessToken, User.UserCode);
      return { AccessToken };
    },
  ),

  AccountGet: rest({ AccountNo: text }, ({ AccountNo }, { data }) => {
    const person = findPerson(data.people, AccountNo);
    return {
      AccountNo,
      Name: person.PersonName,
      Mobile: person.Phone,
      Email: person.Email,
      OrganizaType: person.OUSubTypeCode,
      ShareCode: person.ShareCode,
    };
  }),

  /** Makes two accounts of one person into one: the second ends, its other ways to sign in stay. */
  AccountMerge: service(
    { UserCode: text, MergedUserCode: text },
    ({ UserCode, MergedUserCode }, { data }) => {
      // Without this test an account merged with itself would be deleted by the splice below.
      if (UserCode === MergedUserCode) refuse('请选择两个不同的账号');
      // Called only to make sure that the remaining account exists. Otherwise the other one would
      // be removed and its bindings would point to nobody.
      findPerson(data.people, UserCode);
      const merged = findPerson(data.people, MergedUserCode);
      // indexOf compares by identity, so merged has to be the very object in the list. For a copy
      // it would give -1, and splice would then remove the last person instead.
      data.people.splice(data.people.indexOf(merged), 1);
      // The bindings move to the remaining account, so a sign-in through the other platform leads
      // there from now on.
      for (const binding of data.bindings) {
        if (binding.UserCode === MergedUserCode) binding.UserCode = UserCode;
      }
      return { UserCode };
    },
  ),

  ShareTerraceByUIDGet: rest({ UID: text }, ({ UID }, { data }) => ({
    ShareTerrace: data.bindings.find((binding) => binding.UID === UID) ?? null,
  })),

  /**
   * Ties an account of another platform to the account of a telephone number. A number without an
   * account goes to the one that the other platform opened.
   */
  'ThrParty.ExternalLoginBind': service(
    {
      PhoneNumber: text,
      AreaCode: text,
      Provider: oneOf(2),
      ProviderName: text,
      ProviderUserId: text,
      ProviderNickName: text,
      ProviderUnionId: text,
      SecurityCode: text,
    },
    (args, sandbox) => {
      const { people, bindings } = sandbox.data;
      const known = bindings.find(({ UID }) => UID === args.ProviderUserId);
      // The account that the platform opened counts only while it has no telephone number, so a
      // number once set is not replaced here. Without a known binding the comparison is with
      // undefined and finds nobody.
      const opened = people.find((person) => person.UserCode === known?.UserCode && !person.Phone);
      // The account that has the number comes first. If A has it and the platform opened B, the
      // binding moves from B to A; if nobody has it, B receives the number. With neither, the
      // request is refused.
      const owner = findByLogin(people, args.PhoneNumber, 2) ?? opened ?? refuse(unknownPhone);
      // Nothing has been written up to here, so a wrong code leaves people and bindings unchanged.
      acceptCode(sandbox, args.PhoneNumber, args.SecurityCode);
      owner.Phone = args.PhoneNumber;
      const { UserCode } = owner;
      const binding = {
        UID: args.ProviderUserId,
        UnionId: args.ProviderUnionId,
        TerraceType: args.Provider,
        TerraceName: args.ProviderName,
        NickName: args.ProviderNickName,
        UserCode,
      };
      // Overwriting the known binding keeps one for each UID. The searches by UID take the first
      // match, so a second one would never be seen.
      if (known) Object.assign(known, binding);
      else bindings.push(binding);
      return { UserCode };
    },
  ),
};

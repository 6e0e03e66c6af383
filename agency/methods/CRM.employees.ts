/*
 * Signs in employees by password or by code, finds the person behind a login, and answers who
 * advises a company and how an adviser is rated. The three methods that take a login share one
 * lookup, which prefers accounts of type US4. None of them changes an account.
 */
import { acceptCode } from '../data/codes';
import { findCompany } from '../data/companies';
import { findByLogin, findPerson, provePassword, type Person } from '../data/people';
import { oneOf, optional, text } from '../fields';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';

/**
 * This restricts what the request may say, not which account is found: the lookup can still end at
 * one of another type.
 */
const OrganizaType = oneOf('US4');

/** Callers refuse whoever is no employee of a client company; employees come first. */
function byLogin(people: Person[], login: string, type: 1 | 2 | 4) {
  // Two accounts may answer to the same login. Searching the US4 ones first lets the employee win
  // wherever he stands in the list.
  const employees = people.filter((person) => person.OUSubTypeCode === 'US4');
  return findByLogin(employees, login, type) ?? findByLogin(people, login, type);
}

const account = (person: Person) => ({
  AccountNo: person.UserCode,
  PersonCode: person.PersonCode,
  Name: person.PersonName,
  OrganizaType: person.OUSubTypeCode,
});

/** Each company has advisers of its own; the first one looks after all of them. */
const advisers: Record<string, string[]> = {
  C5001: ['200001', '200003', '200002', '200006'],
  C5002: ['200001', '200004'],
};

/** How employees of client companies sign in, and the advisers who serve them. */
export const employeeMethods: Methods = {
  AccountLogin: rest(
    { Account: text, Password: text, AccountType: oneOf(1, 2, 4), OrganizaType },
    ({ Account, Password, AccountType }, { data }) => {
      // A login that nobody has is passed on as a missing person, so provePassword has to deal
      // with that case too. The OrganizaType taken out here is the account's own and hides the
      // field check of the same name.
      const { AccountNo, Name, OrganizaType } = account(
        provePassword(byLogin(data.people, Account, AccountType), Password),
      );
      return { AccountNo, Name, OrganizaType };
    },
  ),

  UserLoginByCondition: rest(
    { UserCode: optional(text), OrganizaType, Condition: text },
    ({ Condition }, { data }) => {
      // The request has no field for the kind of login, so the lookup is fixed to 4.
      const person = byLogin(data.people, Condition, 4) ?? refuse('账号不存在，请核对后重试');
      return { User: { PersonCode: person.PersonCode } };
    },
  ),

  UserLoginBySecurityCodeGet: rest(
    {
      LoginModeID: oneOf(1, 2, 3),
      LoginName: text,
      SecurityCode: text,
      LoginIp: optional(text),
      OrganizaType,
    },
    ({ LoginName, SecurityCode }, sandbox) => {
      // The code comes first: with a wrong one the request ends before the answer can tell whether
      // the login is registered.
      acceptCode(sandbox, LoginName, SecurityCode);
      return account(byLogin(sandbox.data.people, LoginName, 4) ?? refuse('该账号尚未注册'));
    },
  ),

  CommissionerListGetByCompanyCode: rest({ CompanyCode: text }, ({ CompanyCode }) => ({
    Commissioners: (advisers[findCompany(CompanyCode).CompanyCode] ?? []).map((Account) => ({
      Account,
    })),
  })),

  TravelAdvisoryInfoStatistics: rest({ UserCode: text }, ({ UserCode }, { data }) => {
    const { PersonName, UserCommentScore, UserServiceCount } = findPerson(data.people, UserCode);
    return {
      StaffContact: { UserCode, StaffName: PersonName, UserAVGScore: UserCommentScore.AVGScore },
      CustomerServiceCount: UserServiceCount.CustomerServiceCount,
    };
  }),
};

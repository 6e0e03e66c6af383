/*
 * Keeps the employees of client companies and the accounts they sign in with in step. A form is
 * first reduced to the fields it really fills in, then checked against the company of whoever
 * sends it and against the departments, roles and approval rules of that company. Only after these
 * checks is an employee added or changed. A change also goes to the account with the same
 * `PersonCode`, while a new employee gets a record but no account here. The remaining lookups list
 * roles, their holders and insurers.
 */
import { approveRules, roles } from '../data/approvals';
import { departmentName, departments } from '../data/companies';
import { contactOf, findEmployee, type Employee } from '../data/employees';
import { insurers } from '../data/insurance';
import { findByLogin, findPerson, type Person } from '../data/people';
import { findPolicy } from '../data/policies';
import { permissionOf } from '../data/rights';
import {
  anything,
  date,
  ids,
  list,
  oneOf,
  optional,
  record,
  text,
  whole,
  type Args,
} from '../fields';
import { newId } from '../ids';
import { rest, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';

/** Forms send their empty rows too. */
const entry = {
  Name: optional(text),
  Value: optional(text),
  Issuer: optional(text),
  IssuerDate: optional(date),
  StartDate: optional(date),
  EndDate: optional(date),
};

/**
 * Shared by inserting and updating. Nearly everything is optional so that `readForm` can tell a
 * field left out from one that was emptied.
 */
const clientManRecord = {
  RoleID: optional(whole),
  ApproveID: optional(whole),
  ClientMan: record({
    OperateID: text,
    CompanyCode: optional(text),
    DepartmentCode: optional(text),
    Name: optional(text),
    LastNameEn: optional(text),
    FirstNameEn: optional(text),
    Nationality: optional(text),
    Sex: optional(oneOf('Female', 'Male')),
    Birthday: optional(date),
    ThirdPartyID: optional(text),
    CostCenterID: optional(whole),
    PolicyID: optional(whole),
    Annts: optional(list(record({ ...entry, CountryAreaCode: optional(anything) }))),
    Proofs: optional(list(record({ ...entry, ProofID: optional(whole) }))),
    Milescards: optional(list(record(entry))),
  }),
};
type ClientManRecord = Args<typeof clientManRecord>;

/**
 * Keeps rows that have both a name and a value, and narrows their type accordingly: a row with
 * `Name` "A" and an empty `Value` is dropped.
 */
const filled = <T extends { Name?: string; Value?: string }>(rows: T[]) =>
  rows.flatMap(({ Name, Value, ...row }) => (Name && Value ? [{ ...row, Name, Value }] : []));

/** What a form says of an employee; where it says nothing the record stays as it was. */
function readForm({ RoleID, ApproveID, ClientMan }: ClientManRecord): Partial<Employee> {
  // `OperateID` says who sends the form and must not end up in the employee's record. The names
  // and the sex are taken out because the record keeps them under other keys or in another form.
  const { OperateID: _operator, Name, LastNameEn, FirstNameEn, Sex, ...same } = ClientMan;
  const { Annts, Proofs, Milescards } = ClientMan;
  // The three lists are also in `same`, so their cleaned versions must come after it to win. `Sex`
  // becomes 1 for "Male" and 0 for "Female", and stays undefined when left out. Proofs without an
  // id get a new one; those that have one keep it.
  const given = {
    ...same,
    RoleID,
    ApproveID,
    PersonName: Name,
    PersonLastNameEN: LastNameEn,
    PersonFirstNameEN: FirstNameEn,
    Sex: Sex && Number(Sex === 'Male'),
    Annts: Annts && filled(Annts),
    Proofs: Proofs && filled(Proofs).map(({ ProofID = newId(), ...one }) => ({ ...one, ProofID })),
    Milescards: Milescards?.filter(({ Name, Issuer }) => Name || Issuer),
  };
  // Keys with undefined have to go: spread over a record, `PersonName: undefined` would wipe out
  // the stored name. Null, 0, empty texts and empty lists stay, as they are real answers.
  return Object.fromEntries(Object.entries(given).filter(([, value]) => value !== undefined));
}

function checkReferences({ CompanyCode, ...employee }: Employee) {
  // A row that was not found gives undefined, which differs from the company's code and so counts
  // as not ours.
  const isOurs = (one?: { CompanyCode: string }) => one?.CompanyCode === CompanyCode;
  const { DepartmentCode, RoleID, ApproveID, PolicyID } = employee;
  // The department is compulsory, whereas role, rule and policy are checked only when set; null
  // and 0 stand for none.
  if (!isOurs(departments.find((one) => one.DepartmentCode === DepartmentCode))) {
    refuse('请选择所属组织');
  }
  if (RoleID && !isOurs(roles.find(({ ID }) => ID === RoleID))) refuse('请选择员工角色');
  if (ApproveID && !isOurs(approveRules.find(({ ID }) => ID === ApproveID))) {
    refuse('请选择审批规则');
  }
  if (PolicyID) findPolicy(PolicyID);
}

/** Companies look after their own people only. */
function checkCompany(people: Person[], UserCode: string, CompanyCode?: string) {
  // On inserting, the company comes from the form; on updating, from the stored record, so a form
  // cannot claim another one.
  if (findPerson(people, UserCode).CompanyCode !== CompanyCode) refuse('只能管理本公司的员工');
}

/** Whoever changes his telephone number or mail address signs in with the new one. */
function followContacts(people: Person[], account: Person, before: Employee, after: Employee) {
  for (const kind of ['PHONE', 'EMAIL'] as const) {
    const old = contactOf(before, kind);
    const given = contactOf(after, kind);
    // Sign-in fields that hold the old contact. If `Phone` and `UserName` are both the old number,
    // both move to the new one; a `UserName` chosen freely stays.
    const names = (['Phone', 'Email', 'UserName'] as const).filter((name) => account[name] === old);
    if (!old || !given || given === old || !names.length) continue;
    // Finding the account itself is fine, for instance when the new number is already its
    // `UserName`; only somebody else's account is a clash.
    if ((findByLogin(people, given, 4) ?? account) !== account) refuse('该手机号码或邮箱已被使用');
    for (const name of names) account[name] = given;
  }
}

/** The account of an employee goes by the same name, role, department and contacts. */
function updateAccount(people: Person[], before: Employee, employee: Employee) {
  const account = people.find(({ PersonCode }) => PersonCode === employee.PersonCode);
  // Not every employee has an account to sign in with.
  if (!account) return;
  // Comes before the fields below because it may refuse, and these then remain untouched.
  followContacts(people, account, before, employee);
  account.PersonName = employee.PersonName;
  account.LastNameEN = employee.PersonLastNameEN;
  account.FirstNameEN = employee.PersonFirstNameEN;
  account.Sex = employee.Sex ?? 0;
  account.Birthday = employee.Birthday ?? '';
  // Accounts keep the role as text, with an empty one for no role.
  account.RoleNr = String(employee.RoleID ?? '');
  account.DepartmentCode = employee.DepartmentCode;
  account.DepartmentName = departmentName(employee.DepartmentCode);
}

/**
 * Starting values for whatever a form leaves out. A spread copies only references, so new
 * employees may share these empty lists; replace a list, as updating does, and never push into it.
 */
const unknown = {
  PersonLastNameEN: '',
  PersonFirstNameEN: '',
  Sex: null,
  Nationality: 'CN',
  ThirdPartyID: '',
  RoleID: null,
  ApproveID: null,
  PolicyID: null,
  CostCenterID: null,
  PersonVips: [],
  Annts: [],
  Proofs: [],
  Milescards: [],
};

/** Who books for his whole department could else choose for which one. */
function checkOwnDepartment(asking: Person, employee: Employee, next?: string | null) {
  const isOwn = asking.PersonCode === employee.PersonCode;
  const rights = permissionOf(Number(asking.RoleNr)).DataAccessPermissions;
  const booksForAll = rights.some(({ SysKey }) => SysKey === 'BookingFor_Organization');
  // All four must hold. Sending the present department again passes, and so does moving a
  // colleague.
  if (isOwn && booksForAll && next && next !== employee.DepartmentCode)
    refuse('您可为整个部门预订，更换部门请联系管理员');
}

/** The employees of client companies, their roles, and who holds these. */
export const staffMethods: Methods = {
  InsertClientManInfo: rest(clientManRecord, (form, { data }) => {
    const given = readForm(form);
    const { PersonName, CompanyCode, DepartmentCode } = given;
    checkCompany(data.people, form.ClientMan.OperateID, CompanyCode);
    if (!PersonName?.trim()) return refuse('请输入姓名');
    if (!CompanyCode || !DepartmentCode) return refuse('请选择所属组织');
    const PersonCode = String(newId());
    // Spread last, so the new `PersonCode` and the values tested above win over the defaults and
    // the form.
    const required = { PersonCode, PersonName, CompanyCode, DepartmentCode };
    const employee: Employee = { ...unknown, ...given, ...required };
    checkReferences(employee);
    data.employees.push(employee);
    return { PersonCode };
  }),

  UpdateClientManInfo: rest(
    { ...clientManRecord, Account: text, Person: text },
    ({ Account, Person, ...form }, { data }) => {
      const employee = findEmployee(data.employees, Person);
      checkCompany(data.people, Account, employee.CompanyCode);
      // The company is dropped: an update never moves an employee to another one.
      const { CompanyCode: _company, ...changes } = readForm(form);
      // A name left out is undefined and passes, since the stored one stays.
      if (changes.PersonName === '') refuse('请输入姓名');
      checkOwnDepartment(findPerson(data.people, Account), employee, changes.DepartmentCode);
      // A copy, so that the checks see the record as it would become while `employee` still holds
      // the old state.
      const changed = { ...employee, ...changes };
      checkReferences(changed);
      // Must run before the assignment below, because it finds the sign-in fields by comparing
      // them with the old contacts.
      updateAccount(data.people, employee, changed);
      Object.assign(employee, changes);
    },
  ),

  /** `ResourceID` 10 is travel. */
  RoleMTRGetList: rest({ ResourceID: oneOf(10), CompanyCode: text }, ({ CompanyCode }) => ({
    Roles: roles.filter((role) => role.CompanyCode === CompanyCode),
  })),

  /** Who holds a role; a department that has nobody of its own is served by the others' people. */
  UserRoleByResourceIDAndRoleIDGet: rest(
    { ResourceID: oneOf(10), RoleIDs: ids, DepartmentCode: optional(text) },
    ({ RoleIDs, DepartmentCode }, { data }) => {
      // `RoleIDs` holds texts, like the `RoleNr` of an account, so they compare directly.
      const holders = data.people.filter(
        (person) => person.OUSubTypeCode === 'US4' && RoleIDs.includes(person.RoleNr),
      );
      const own = holders.filter((person) => person.DepartmentCode === DepartmentCode);
      return {
        UserRoles: (own.length ? own : holders).map(({ UserCode, PersonName }) => ({
          UserCode,
          UserName: PersonName,
        })),
      };
    },
  ),

  /** Who provides goods of a type; "I" is insurance. */
  GoodOwnersGet: rest(
    { GoodTypeCode: oneOf('I'), PageIndex: whole, PageSize: whole },
    ({ PageIndex, PageSize }) => ({ GoodOwners: page(insurers, PageSize, PageIndex) }),
  ),
};

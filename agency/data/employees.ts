import { day } from '../dates';
import { newId } from '../ids';
import { refuse } from '../refusal';
import { citizen, idNumber } from './citizens';
import { companies, departmentName, departments, findCompany } from './companies';
import type { CostCenter } from './costCenters';
import { people, type Person } from './people';
import { policyName } from './policies';

/** What people have by name and value: contacts, certificates by the code of their type, cards. */
interface Entry {
  Name: string;
  Value: string;
  Issuer?: string;
  IssuerDate?: string;
  StartDate?: string;
  EndDate?: string;
}

/** Somebody who works for a client company, with or without an account. */
export interface Employee {
  PersonCode: string;
  PersonName: string;
  PersonLastNameEN: string;
  PersonFirstNameEN: string;
  /** 1 male, 0 female; nobody has asked everybody. */
  Sex: number | null;
  Birthday?: string;
  Nationality: string;
  /** The company's own number for him. */
  ThirdPartyID: string;
  CompanyCode: string;
  DepartmentCode: string;
  RoleID: number | null;
  ApproveID: number | null;
  PolicyID: number | null;
  CostCenterID: number | null;
  PersonVips: { DisplayName: string }[];
  /** Named "PHONE" and "EMAIL", in any letter case. */
  Annts: (Entry & { CountryAreaCode?: unknown })[];
  Proofs: (Entry & { ProofID: number })[];
  /** Each with a name of its own, or named after its airline. */
  Milescards: Partial<Entry>[];
}

const phone = (Value: string) => ({ Name: 'PHONE', Value, CountryAreaCode: '86' });
const email = (Value: string) => ({ Name: 'EMAIL', Value });

const proof = (Name: string, Value: string, EndDate?: string) => ({
  ProofID: newId(),
  Name,
  Value,
  EndDate,
});
/** Ten years, as passports have; one that ran out last month is among them. */
const passport = (Value: string, index: number) =>
  proof('PP', Value, day(index % 12 === 3 ? -30 : 200 + index * 61));

const milescard = (index: number) => ({
  Name: '金卡会员',
  Value: `SF${800100200 + index * 37}`,
  Issuer: '示范航空',
  EndDate: day(365),
});

/** What a company gives most of its people, and what some have instead. */
const terms: Record<string, { role: number; rules: number[]; policies: (number | null)[] }> = {
  C5001: { role: 21, rules: [71, 72, 72, 73], policies: [41, 41, 42, 41, 43, 41, 53, 41, null] },
  C5002: { role: 31, rules: [81], policies: [61, 61, 61, 53, 61, null] },
};

const pick = <T>(list: readonly T[], index: number) => list[index % list.length]!;

const basics = (CompanyCode: string, index: number) => ({
  Nationality: 'CN',
  ThirdPartyID: `${CompanyCode.slice(1)}-${String(index + 1).padStart(3, '0')}`,
  CompanyCode,
  ApproveID: pick(terms[CompanyCode]!.rules, index),
  PolicyID: pick(terms[CompanyCode]!.policies, index),
  CostCenterID: (CompanyCode === 'C5001' ? 101 : 201) + (index % 4),
});

/** Those with an account. */
const accountHolder = (person: Person, index: number): Employee => ({
  ...basics(person.CompanyCode, index),
  PersonCode: person.PersonCode,
  PersonName: person.PersonName,
  PersonLastNameEN: person.LastNameEN,
  PersonFirstNameEN: person.FirstNameEN,
  Sex: person.Sex,
  Birthday: person.Birthday,
  DepartmentCode: person.DepartmentCode,
  RoleID: Number(person.RoleNr),
  PersonVips: index ? [{ DisplayName: 'VIP' }] : [],
  Annts: [phone(person.Phone), email(person.Email)],
  Proofs: [
    proof('ID', idNumber(person.Birthday, person.Sex, index)),
    passport(`E${20000000 + Number(person.PersonCode)}`, index),
  ],
  Milescards: index ? [] : [milescard(index)],
});

/** The company has not entered more than his name and how to reach him. */
const UNKNOWN = 9;
/** Nobody has entered a telephone. */
const WITHOUT_PHONE = 17;

/** Each third has a passport too; one has nothing at all, one only a military pass. */
function proofsOf(index: number, { idNumber, passport: number }: ReturnType<typeof citizen>) {
  if (index === UNKNOWN) return [];
  if (index === 13) return [proof('10', '20000013')];
  const card = proof('ID', idNumber);
  return index % 3 ? [card] : [card, passport(number, index)];
}

function worker(CompanyCode: string, index: number): Employee {
  const company = companies.findIndex((one) => one.CompanyCode === CompanyCode);
  const someone = citizen(index + company * 100);
  const open = departments.filter((one) => one.CompanyCode === CompanyCode && !one.IsInvalid);
  const isHardToReach = index === 5;
  const isUnknown = index === UNKNOWN;
  return {
    ...basics(CompanyCode, index),
    PersonCode: `6${company + 1}${String(index + 1).padStart(4, '0')}`,
    PersonName: someone.name,
    PersonLastNameEN: someone.surnameEn,
    PersonFirstNameEN: someone.givenEn,
    Sex: someone.sex,
    Birthday: someone.birthday,
    DepartmentCode: pick(open, index).DepartmentCode,
    // One may book for others, but nobody has said for whom.
    RoleID: CompanyCode === 'C5001' && index === 1 ? 24 : terms[CompanyCode]!.role,
    PersonVips: index % 11 === 4 ? [{ DisplayName: '金牌会员' }] : [],
    // One has two of everything, and a cost centre is still to be found for him.
    ...(isHardToReach && { CostCenterID: null }),
    ...(isUnknown && { Sex: null, CostCenterID: null, PolicyID: null, ApproveID: null }),
    Annts: [
      ...(index === WITHOUT_PHONE ? [] : [phone(someone.phone)]),
      email(someone.email),
      ...(isHardToReach ? [phone('13800139999'), email('second@example.com')] : []),
    ],
    Proofs: proofsOf(index, someone),
    Milescards: index % 8 === 2 ? [milescard(index)] : [],
  };
}

const WORKERS = 43;

export const employees = (): Employee[] =>
  companies.flatMap(({ CompanyCode }) => [
    ...people()
      .filter((person) => person.CompanyCode === CompanyCode)
      .map(accountHolder),
    ...Array.from({ length: WORKERS }, (_, index) => worker(CompanyCode, index)),
  ]);

/** For measuring: further people of 示范科技. */
export const moreEmployees = (count: number) =>
  Array.from({ length: count }, (_, index) => worker('C5001', 1000 + index));

export const findEmployee = (employees: Employee[], PersonCode: string) =>
  employees.find((one) => one.PersonCode === PersonCode) ?? refuse(`员工 ${PersonCode} 不存在`);

/** How an employee is reached: by his first telephone number, and his last mail address. */
export function contactOf({ Annts }: Employee, kind: 'PHONE' | 'EMAIL') {
  const entries = Annts.filter(({ Name }) => Name.toUpperCase() === kind);
  return entries.at(kind === 'PHONE' ? 0 : -1)?.Value ?? '';
}

/** The record with the names of what it refers to. */
export const employeeInfo = (employee: Employee, costCenters: CostCenter[]) => ({
  ...employee,
  Sex: employee.Sex ?? 0,
  CompanyName: findCompany(employee.CompanyCode).CompanyName,
  DepartmentName: departmentName(employee.DepartmentCode),
  PolicyName: policyName(employee.PolicyID),
  CostCenterName:
    costCenters.find(({ CostID }) => CostID === employee.CostCenterID)?.CostName ?? null,
});

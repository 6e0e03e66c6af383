/*
 * Keeps the passengers that accounts book for, and answers the proof types, departments and online
 * advisers around them; it also opens accounts for employees. Adding and changing a passenger
 * share one request shape and one reader, which renames fields to those of the stored record and
 * drops what was not given. An addition lays the result over defaults, a change over the passenger
 * as he stands. Records are changed in place in the sandbox's data.
 */
import { departments } from '../data/companies';
import { accountFor } from '../data/employeeAccounts';
import { findEmployee } from '../data/employees';
import type { Passenger } from '../data/passengers';
import { findByLogin, findPerson } from '../data/people';
import { proofTypes, typesForProduct } from '../data/proofTypes';
import { isoTime } from '../dates';
import {
  anything,
  date,
  flag,
  list,
  oneOf,
  optional,
  record,
  text,
  whole,
  type Args,
} from '../fields';
import { newId } from '../ids';
import { both, rest, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';

const place = {
  IssuerplaceName: optional(text),
  IssuerplaceEName: optional(text),
  BrithplaceName: optional(text),
  BrithplaceEName: optional(text),
};
/**
 * Proofs and mile cards both take these fields; only proofs take those of place as well.
 */
const validity = {
  Issuer: optional(text),
  IssuerDate: optional(date),
  StartDate: optional(date),
  EndDate: optional(date),
};

/** Some of a saved record's fields have other names than in the lists. */
const passengerToSave = {
  Name: text,
  LastNameEn: optional(text),
  FirstNameEn: optional(text),
  Nationality: optional(text),
  Sex: optional(oneOf(0, 1)),
  Birthday: optional(date),
  PassengerAgeSection: optional(oneOf('ADT', 'CHD', 'INF')),
  IsSelf: optional(flag),
  Contacts: optional(
    list(
      record({
        AnntID: optional(whole),
        AnntType: text,
        Annt: optional(text),
        CountryAreaCode: optional(anything),
      }),
    ),
  ),
  Credentials: optional(
    list(
      record({
        ProofID: optional(whole),
        ProofType: oneOf(...proofTypes.map(({ TypeCode }) => TypeCode)),
        Number: optional(text),
        ...validity,
        ...place,
      }),
    ),
  ),
  Milescards: optional(
    list(
      record({
        MilesCardID: optional(whole),
        CardType: optional(text),
        MilesCardNo: optional(text),
        ...validity,
      }),
    ),
  ),
};

/** What was given, as the lists have it. Rows that nobody filled in are left out. */
function readPassenger(args: Args<typeof passengerToSave>): Partial<Passenger> {
  // Name and Birthday are taken out because they are stored as FullName and BirthDay, the lists
  // because their rows need numbers. Whatever is left keeps its name.
  const { Name, Birthday, Contacts, Credentials, Milescards, ...same } = args;
  // Trimmed for the test only; the name is stored as typed.
  if (!Name.trim()) refuse('请输入旅客姓名');
  // A request without Credentials passes, as there is nothing to test. A proof without a Number is
  // refused, whereas contacts and mile cards without their value are left out.
  if (Credentials?.some((one) => !one.Number)) refuse('请输入证件号码');
  // Rows without a number of their own get a new one, and the others keep theirs. Of three
  // contacts, one of them without Annt, two are kept. A list that is given replaces the stored one
  // as a whole, so callers have to send the rows they want to keep.
  const given = {
    ...same,
    FullName: Name,
    BirthDay: Birthday,
    OperateDate: isoTime(),
    Contacts: Contacts?.flatMap(({ AnntID = newId(), Annt, ...one }) =>
      Annt ? [{ ...one, AnntID, Annt }] : [],
    ),
    Credentials: Credentials?.map(({ ProofID = newId(), Number = '', ...one }) => ({
      ...one,
      ProofID,
      Number,
    })),
    Milescards: Milescards?.flatMap(({ MilesCardID = newId(), MilesCardNo, ...one }) =>
      MilesCardNo ? [{ ...one, MilesCardID, MilesCardNo }] : [],
    ),
  };
  // Undefined values have to go, or they would overwrite the defaults of a new passenger and the
  // stored values of a known one. A change without Birthday therefore keeps the old BirthDay,
  // while an empty Contacts list remains and clears the stored contacts.
  return Object.fromEntries(Object.entries(given).filter(([, value]) => value !== undefined));
}

/**
 * What a new passenger has where the form says nothing. The empty lists are the same objects for
 * each passenger who gets them, so code must replace a passenger's list and not push into it.
 */
const unknown = {
  FullName: '',
  LastNameEn: '',
  FirstNameEn: '',
  Nationality: 'CN',
  Sex: 0,
  PassengerAgeSection: 'ADT',
  IsSelf: false,
  OperateDate: '',
  Contacts: [],
  Credentials: [],
  Milescards: [],
};

/** Whoever travels on the agency's tickets: people whom users book for, and employees. */
export const travellerMethods: Methods = {
  ProofTypeGet: rest({ ProductCategoryID: optional(whole) }, ({ ProductCategoryID }) => ({
    ProofTypes: ProductCategoryID ? typesForProduct(ProductCategoryID) : proofTypes,
  })),

  MobilePassengerGet: both(
    { AccountCode: text, PageNo: optional(whole), PageSize: optional(whole) },
    ({ AccountCode, PageNo, PageSize }, { data }) => {
      const own = data.passengers.filter((one) => one.AccountCode === AccountCode);
      // RowCount covers all passengers of the account, not just this page.
      return { Passengers: page(own, PageSize, PageNo), RowCount: own.length };
    },
  ),

  MobilePassengerAdd: both(
    { ...passengerToSave, AccountCode: text },
    ({ AccountCode, ...args }, { data }) => {
      // The result is not needed: the call stops an addition for an unknown account before
      // anything is stored.
      findPerson(data.people, AccountCode);
      // Stored as PersonCode, by which MobilePassengerUpdate finds the passenger again.
      const PassengerCode = String(newId());
      // The order of the spreads counts: given values cover the defaults, and the two codes come
      // last so that nothing before can replace them. The newest passenger goes to the front of
      // the list.
      data.passengers.unshift({
        ...unknown,
        ...readPassenger(args),
        PersonCode: PassengerCode,
        AccountCode,
      });
      return { PassengerCode };
    },
  ),

  MobilePassengerUpdate: both(
    { ...passengerToSave, PassengerCode: text, AccountCode: optional(text) },
    ({ PassengerCode, AccountCode, ...args }, { data }) => {
      const passenger = data.passengers.find(({ PersonCode }) => PersonCode === PassengerCode);
      // An AccountCode, when given, has to be the one that owns the passenger. An unknown
      // passenger and somebody else's get the same message.
      if (!passenger || (AccountCode && AccountCode !== passenger.AccountCode)) {
        return refuse('没有这位旅客，请刷新后重试');
      }
      // Both codes were split off above, so a change can't move the passenger to another account
      // or give him a new code.
      Object.assign(passenger, readPassenger(args));
    },
  ),

  /** False leaves out departments that were closed. */
  DeparmentGetList: rest(
    { CompanyCode: text, DepartmentInvalid: optional(flag) },
    ({ CompanyCode, DepartmentInvalid }) => ({
      Deparments: departments.filter(
        (one) => one.CompanyCode === CompanyCode && (DepartmentInvalid !== false || !one.IsInvalid),
      ),
    }),
  ),

  /** Lets an employee sign in, by telephone number or by mail. */
  ClientManNoInsert: rest(
    {
      PersonCode: text,
      Phone: optional(text),
      Email: optional(text),
      PassWord: text,
      RePassWord: text,
      IP: optional(text),
      OperateID: text,
    },
    ({ PersonCode, Phone = '', Email = '', PassWord, RePassWord, OperateID }, { data }) => {
      const employee = findEmployee(data.employees, PersonCode);
      const { people } = data;
      // The operator's company is compared with the employee's, so nobody opens accounts for
      // another company's people.
      if (findPerson(people, OperateID).CompanyCode !== employee.CompanyCode) {
        refuse('只能管理本公司的员工');
      }
      if (!Phone && !Email) refuse('请输入手机号码或电子邮箱');
      // Two empty passwords are equal, hence the separate test for an empty one.
      if (!PassWord || PassWord !== RePassWord) refuse('两次输入的密码不一致');
      // An employee has one account at most, told by his PersonCode.
      if (people.some((one) => one.PersonCode === PersonCode)) refuse('该员工已开通账号');
      // An empty number is never taken, so an employee with a mail address alone doesn't collide
      // with accounts that have no number.
      const isTaken = (login: string) => !!login && !!findByLogin(people, login, 4);
      // The dash stands in for a missing mail address, so that the lookup never runs with an empty
      // text.
      if (isTaken(Phone) || findByLogin(people, Email || '-', 1))
        refuse('该手机号码或邮箱已被使用');
      const UserCode = String(newId());
      // Added only after all the checks, so a refusal leaves the list of people as it was.
      people.push(accountFor(employee, UserCode, { Phone, Email, password: PassWord }));
      return { Account: UserCode };
    },
  ),

  /** The advisers who look after a company and are online. */
  OnlineStaffProfileGet: rest(
    { UserCount: whole, BizCommissionerCompanyCode: optional(text) },
    ({ UserCount }, { data }) => ({
      StaffContacts: data.people
        .filter((person) => person.OUSubTypeCode === 'INCU')
        .slice(0, UserCount)
        .map((person) => ({
          UserCode: person.UserCode,
          StaffName: person.PersonName,
          StaffWorkPhone: person.StaffWorkPhone,
          UserCommentScore: { ObjectAVGScore: person.UserCommentScore.AVGScore },
          UserServiceCount: person.UserServiceCount,
        })),
    }),
  ),
};

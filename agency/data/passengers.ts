import { day } from '../dates';
import { newId } from '../ids';
import { citizen, HUBEI, idNumber } from './citizens';

/** Somebody whom a user books for without being his company's employee. */
export interface Passenger {
  PersonCode: string;
  /** The account of the user whose list it is. */
  AccountCode: string;
  FullName: string;
  LastNameEn: string;
  FirstNameEn: string;
  Nationality: string;
  /** 1 male, 0 female. */
  Sex: number;
  BirthDay?: string;
  PassengerAgeSection: string;
  IsSelf: boolean;
  OperateDate: string;
  Contacts: { AnntID: number; AnntType: string; Annt: string; CountryAreaCode?: unknown }[];
  Credentials: Credential[];
  Milescards: { MilesCardID: number; MilesCardNo: string; CardType?: string; Issuer?: string }[];
}

interface Credential {
  ProofID: number;
  /** The code of its type. */
  ProofType: string;
  Number: string;
  Issuer?: string;
  IssuerDate?: string;
  StartDate?: string;
  EndDate?: string;
  /** Who issued it and where its holder was born, in Chinese and English. */
  IssuerplaceName?: string;
  IssuerplaceEName?: string;
  BrithplaceName?: string;
  BrithplaceEName?: string;
}

const credential = (ProofType: string, Number: string, more?: Partial<Credential>) => ({
  ProofID: newId(),
  ProofType,
  Number,
  ...more,
});

const passport = (number: string, index: number) =>
  credential('PP', number, {
    IssuerDate: day(index * 61 - 3450),
    EndDate: day(200 + index * 61),
    IssuerplaceName: '公安部出入境管理局',
    IssuerplaceEName: 'MPS Exit & Entry Administration',
    BrithplaceName: '广东',
    BrithplaceEName: 'GUANGDONG',
  });

/** An adult with an identity card, and every other one with a passport too. */
function adult(AccountCode: string, index: number): Omit<Passenger, 'PersonCode'> {
  const someone = citizen(index + 200);
  const card = credential('ID', someone.idNumber);
  return {
    AccountCode,
    FullName: someone.name,
    LastNameEn: someone.surnameEn,
    FirstNameEn: someone.givenEn,
    Nationality: 'CN',
    Sex: someone.sex,
    BirthDay: someone.birthday,
    PassengerAgeSection: 'ADT',
    IsSelf: false,
    OperateDate: `${day(-1 - index * 4)}T10:${10 + (index % 50)}:00`,
    Contacts: [
      {
        AnntID: newId(),
        AnntType: 'PHONE',
        Annt: someone.phone,
        CountryAreaCode: '86',
      },
    ],
    Credentials: index % 2 ? [card] : [card, passport(someone.passport, index)],
    Milescards: [],
  };
}

/** Somebody under age, born this many days ago. */
function minor(AccountCode: string, index: number, days: number, given: string, givenEn: string) {
  const parent = adult(AccountCode, index);
  const BirthDay = day(-days);
  return {
    ...parent,
    FullName: parent.FullName.charAt(0) + given,
    FirstNameEn: givenEn,
    BirthDay,
    PassengerAgeSection: days < 2 * 365 ? 'INF' : 'CHD',
    Contacts: [],
    Credentials: [credential('ID', idNumber(BirthDay, parent.Sex, index))],
  };
}

/** An adult whose name not every form takes. */
const named = (
  AccountCode: string,
  index: number,
  FullName: string,
  ...latin: [string, string]
) => ({
  ...adult(AccountCode, index),
  FullName,
  LastNameEn: latin[0],
  FirstNameEn: latin[1],
});

/** Airlines carry people from there for less. */
function fromHubei(AccountCode: string, index: number) {
  const { birthday, sex } = citizen(index + 200);
  const card = credential('ID', idNumber(birthday, sex, index, HUBEI));
  return { ...adult(AccountCode, index), Credentials: [card] };
}

/** In days: three of the years are leap years. */
const TWELVE_YEARS = 12 * 365 + 3;

/** A family and friends: each of them meets another rule of the booking screens. */
const circle = (AccountCode: string) => [
  adult(AccountCode, 50),
  adult(AccountCode, 51),
  minor(AccountCode, 50, 8 * 365, '小宝', 'XIAOBAO'),
  minor(AccountCode, 50, 300, '小贝', 'XIAOBEI'),
  // A passport, but no name in Latin letters to go with it.
  { ...adult(AccountCode, 52), FirstNameEn: '', Credentials: [passport('E30000052', 4)] },
  { ...adult(AccountCode, 53), Credentials: [] },
  { ...adult(AccountCode, 55), Credentials: [credential('10', '20000055')] },
  {
    ...named(AccountCode, 54, 'John Smith', 'SMITH', 'JOHN'),
    Nationality: 'GB',
    Credentials: [passport('GB1234567', 9)],
  },
  // Flights take him for an adult, everybody else for a child.
  minor(AccountCode, 60, 15 * 365 + 30, '子轩', 'ZIXUAN'),
  // On a flight after next month she is an adult, too.
  minor(AccountCode, 57, TWELVE_YEARS - 30, '子涵', 'ZIHAN'),
  named(AccountCode, 58, '买买提·艾力', 'AILI', 'MAIMAITI'),
  named(AccountCode, 59, '刘䶮', 'LIU', 'YAN'),
  // It runs out before most journeys begin.
  {
    ...adult(AccountCode, 56),
    Credentials: [{ ...passport('E30000056', 0), EndDate: day(5) }],
  },
  fromHubei(AccountCode, 61),
];

export const passengers = (): Passenger[] =>
  [
    // More than one page of the advisers' list.
    ...Array.from({ length: 34 }, (_, index) => adult('200001', index)),
    ...Array.from({ length: 3 }, (_, index) => adult('200002', index + 40)),
    ...circle('500001'),
    ...circle('500004'),
    ...circle('700001'),
  ].map((one, index) => ({ ...one, PersonCode: String(700001 + index) }));

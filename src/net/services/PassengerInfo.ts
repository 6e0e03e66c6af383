import dayjs from 'dayjs';
import { restCall, serviceCall, shaped } from '../facade';
import { code, listOrNone, orNull, record, text, textOrNumber, whole, word } from '../shapes';

export type PassengerAgeSection = 'ADT' | 'CHD' | 'INF';

export interface PassengerContact {
  AnntID: number | null;
  PersonCode?: string | null;
  /** "PHONE", in any letter case. */
  AnntType: string;
  Annt: string | null;
  CountryAreaCode?: string | number | null;
}

export interface PassengerCredential {
  ProofID?: number | null;
  /** The code of the certificate's type. */
  ProofType: string;
  CertificateName?: string;
  Number: string | null;
  Issuer?: string | null;
  IssuerDate?: string | null;
  StartDate?: string | null;
  EndDate: string | null;
  IssuerplaceName?: string | null;
  IssuerplaceEName?: string | null;
  BrithplaceName?: string | null;
  BrithplaceEName?: string | null;
}

export interface PassengerMilescard {
  MilesCardID?: number | null;
  CardType: string | null;
  MilesCardNo: string | null;
  Issuer: string | null;
  IssuerDate?: string | null;
  StartDate?: string | null;
  EndDate?: string | null;
}

interface Passenger {
  LastNameEn: string | null;
  FirstNameEn: string | null;
  Nationality: string;
  /** 0 female, 1 male; nothing until it was chosen. */
  Sex: number | null;
  PassengerAgeSection: PassengerAgeSection;
  IsSelf: boolean;
  Contacts: PassengerContact[];
  Credentials: PassengerCredential[];
  Milescards: PassengerMilescard[];
}

/** Somebody whom a user books for and who is no employee. */
export interface PassengerRecord extends Passenger {
  PersonCode: string;
  AccountCode: string;
  FullName: string;
  BirthDay: string | null;
  /** When the record was last changed. */
  OperateDate?: string;
}

const passengers = listOrNone(
  whole<PassengerRecord>(
    record({
      PersonCode: textOrNumber,
      FullName: word,
      LastNameEn: orNull(text),
      FirstNameEn: orNull(text),
      BirthDay: orNull(text),
      Contacts: listOrNone(
        whole<PassengerContact>(record({ AnntType: word, Annt: orNull(textOrNumber) })),
      ),
      Credentials: listOrNone(
        whole<PassengerCredential>(
          record({ ProofType: code, Number: orNull(textOrNumber), EndDate: orNull(text) }),
        ),
      ),
      Milescards: listOrNone(whole<PassengerMilescard>(record({}))),
    }),
  ),
);

/** The same record on its way to the server, where three fields have other names. */
export interface PassengerToSave extends Partial<Omit<Passenger, 'Credentials'>> {
  /** Absent for a new passenger. */
  PassengerCode?: string;
  /** Whose passenger it is; that of one who is stored stays. */
  AccountCode?: string;
  Credentials?: Partial<PassengerCredential>[];
  Name: string;
  Birthday?: string | null;
}

interface Journeys {
  Passengers: {
    Name: string;
    CertNr: string;
    Segments: {
      DepartureDate: string;
      ArrivalDate: string;
      DepartureCity: string;
      ArrivalCity: string;
    }[];
  }[];
}

interface BookerQuery {
  BookerID: string;
  StartDate: string;
  EndDate: string;
  PageSize: number;
  PageCount: number;
}

export class PassengerInfo {
  static getList = shaped(
    restCall<{ Passengers: unknown }, { AccountCode: string }>('CRM.MobilePassengerGet'),
    ({ Passengers }) => ({ Passengers: passengers(Passengers) }),
  );
  /** The same list by pages, which only the other gateway knows. */
  static getPage = serviceCall<
    { Passengers?: PassengerRecord[]; RowCount?: number },
    { AccountCode: string; PageNo: number; PageSize: number }
  >('CRM.MobilePassengerGet');
  static updatePassenger = restCall<unknown, PassengerToSave>('CRM.MobilePassengerUpdate');
  static addPassenger = restCall<{ PassengerCode: string }, PassengerToSave>(
    'CRM.MobilePassengerAdd',
  );

  /** The kind of passenger by age; without a birthday an adult. */
  static getPassengerAgeSection(birthday?: string | null): PassengerAgeSection {
    if (!birthday) return 'ADT';
    const age = dayjs().diff(birthday, 'year');
    if (age >= 18) return 'ADT';
    return age >= 2 ? 'CHD' : 'INF';
  }

  /** Who travelled on the booker's latest orders. */
  static getPSOPassengerByBookerID = serviceCall<
    { PSOPassengerList?: { PersonCode: string }[] },
    BookerQuery
  >('Ormida.PSOPassengerByBookerID');
  /** Orders that the travellers already have for these journeys. */
  static checkPassengerJournal = serviceCall<{ PassengerOrders?: unknown[] }, Journeys>(
    'Ormida.CheckPassengerJournal',
  );
}

import { locale } from '@/i18n/locale';
import type { ProofType } from '@/net/services/CertificateInfo';
import type { EmployeeProof, EmployeeRecord } from '@/net/services/EmployeeInfo';
import {
  PassengerInfo,
  type PassengerAgeSection,
  type PassengerCredential,
  type PassengerRecord,
} from '@/net/services/PassengerInfo';
import type { TradePassenger } from '@/net/services/Trade';
import type { AgeRule } from './ages';
import {
  certificateName,
  needSupplement,
  numberOf,
  runsOutBefore,
  typeOf,
  validateCertificate,
  type CertificateRecord,
} from './certificates';

/** An employee of a client company on a trip, and what he travels on. */
export type Employee = EmployeeRecord & { defaultCertificate?: EmployeeProof };
/** Anybody else on it. */
export type Passenger = PassengerRecord & { defaultCertificate?: PassengerCredential };

/** Whoever travels, however his record names things. */
export interface Traveller {
  /** Travellers of an order that is read have none. */
  code?: string;
  name: string;
  /** Surname and given name in Latin letters; empty while unknown. */
  latinNames: [string, string];
  birthday: string | null;
  ageGroup: PassengerAgeSection;
  /** 0 female, 1 male. */
  sex: number | null;
  phone: string | null;
  certificate?: Certificate;
}

interface Certificate {
  type: string;
  name: string;
  number: string | null;
  endDate?: string | null;
}

export function travellerOf(
  record: Employee | Passenger | TradePassenger,
  ageGroupOf: AgeRule = PassengerInfo.getPassengerAgeSection,
): Traveller {
  if ('PersonName' in record) return ofEmployee(record, ageGroupOf);
  return 'Credentials' in record ? ofPassenger(record, ageGroupOf) : ofTrade(record);
}

/** What keyboards and copied texts put around a name doesn't stand on the certificate. */
export const trimmed = (text?: string | null) => text?.trim() ?? '';

const ofEmployee = (record: Employee, ageGroupOf: AgeRule): Traveller => ({
  code: record.PersonCode,
  name: trimmed(record.PersonName),
  latinNames: [trimmed(record.PersonLastNameEN), trimmed(record.PersonFirstNameEN)],
  birthday: record.Birthday,
  ageGroup: ageGroupOf(record.Birthday),
  sex: record.Sex,
  phone: record.Annts?.find(({ Name }) => isPhone(Name))?.Value ?? null,
  certificate: certificateOf(record.defaultCertificate),
});

const ofPassenger = (record: Passenger, ageGroupOf: AgeRule): Traveller => ({
  code: record.PersonCode,
  name: trimmed(record.FullName),
  latinNames: [trimmed(record.LastNameEn), trimmed(record.FirstNameEn)],
  birthday: record.BirthDay,
  ageGroup: ageGroupOf(record.BirthDay),
  sex: record.Sex,
  phone: record.Contacts?.find(({ AnntType }) => isPhone(AnntType))?.Annt ?? null,
  certificate: certificateOf(record.defaultCertificate),
});

const ofTrade = (record: TradePassenger): Traveller => ({
  name: record.Name,
  latinNames: ['', ''],
  birthday: record.Birthday ?? null,
  ageGroup: record.Type === 'ADT' || record.Type === 'CHD' ? record.Type : 'INF',
  sex: record.Sex ?? null,
  phone: record.ContactMobile ?? null,
  certificate: {
    type: record.CertType,
    name: certificateName(record.CertType),
    number: record.CertNr ?? null,
  },
});

export const isPhone = (kind?: string | null) => kind?.toUpperCase() === 'PHONE';

const certificateOf = (one?: CertificateRecord): Certificate | undefined =>
  one && {
    type: typeOf(one),
    name: one.CertificateName ?? certificateName(typeOf(one)),
    number: numberOf(one),
    endDate: one.EndDate,
  };

/** Surname and given name, as tickets have them: CHEN/LIQUN. */
export const latinNameOf = (names: Traveller['latinNames']) => names.filter(Boolean).join('/');

/** What he travels on, or what he still needs. */
function certificateLine(
  { certificate, latinNames }: Traveller,
  allowed: readonly ProofType[] | undefined,
  lastDay?: string,
) {
  const problem = (text: string) => ({ certificate: text, isWrong: true });
  if (!certificate) return problem(locale.booking_certificate_cannot_be_empty_please_click_add);
  if (needSupplement(latinNames, certificate.type))
    return problem(locale.booking_english_name_or_name_cannot_be_empty_please_click_add);
  if (!validateCertificate(certificate.type, allowed))
    return problem(locale.booking_noFittingCertificate);
  if (runsOutBefore(lastDay, certificate.endDate))
    return problem(locale.booking_certificateRunsOut);
  return {
    certificate: certificate.name + locale.state_colon + (certificate.number ?? ''),
    isWrong: false,
  };
}

/** Somebody who travels as forms and lists show him: in `TravellerRows`. */
export interface ShownTraveller {
  code: string;
  name: string;
  /** "CHEN/LIQUN" */
  latinName: string;
  /** "身份证：4401…", or what is missing. */
  certificate: string;
  /** The certificate's line says what is wrong. */
  isWrong?: boolean;
}

/** His age doesn't show, and long lists would take time to work it out. */
const ofNoAge: AgeRule = () => 'ADT';

export function shownTraveller(
  record: Employee | Passenger,
  /** The certificates that the product allows. */
  allowed: readonly ProofType[] | undefined,
  /** On which he travels: by then his certificate may have run out. */
  lastDay?: string,
): ShownTraveller {
  const traveller = travellerOf(record, ofNoAge);
  return {
    code: record.PersonCode,
    name: traveller.name,
    latinName: latinNameOf(traveller.latinNames),
    ...certificateLine(traveller, allowed, lastDay),
  };
}

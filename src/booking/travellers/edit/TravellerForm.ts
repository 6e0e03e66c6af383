import type { CertificateForm } from '@/booking/common/travellers/certificateForm';
import type { CertificateRecord } from '@/booking/common/travellers/certificates';
import { diallingCode } from '@/components/input/phone';
import { dayOf } from '@/i18n/times';
import type { ProofType } from '@/net/services/CertificateInfo';

/** Somebody who travels, and one of his certificates, as both editors show them. */
export interface TravellerForm extends CertificateForm {
  /** Two letters. */
  Nationality?: string | null;
  Phone?: string | null;
  /** The dialling code before it. */
  CountryAreaCode?: string | number | null;
}

/** Of China: the code before a number that has none. */
export const CHINA_CODE = 86;

/** How one kind of record holds what the form shows. */
export interface TravellerShape<Person, Certificate extends CertificateRecord> {
  read: (person: Person) => TravellerForm;
  write: (person: Person, form: TravellerForm) => Person;
  certificatesOf: (person: Person) => readonly Certificate[];
  withCertificates: (person: Person, certificates: Certificate[]) => Person;
  /** Whether the form takes a number of a certificate of that type. */
  isNumber: (number: string, type: string) => boolean;
  /** One of that type, to fill in. */
  blank: (type: Pick<ProofType, 'TypeCode' | 'Name'>) => Certificate;
}

type Field = keyof TravellerForm;

/** What is the same in several spellings. */
const plain: { [Name in Field]?: (value: never) => string } = {
  CountryAreaCode: diallingCode,
  Birth: dayOf,
  ExpiryDate: dayOf,
};

const plainValue = (field: Field, value?: string | number | null) =>
  plain[field]?.(value as never) ?? String(value ?? '').trim();

/** What a form says otherwise than another one. */
export const changesOf = (before: TravellerForm, now: TravellerForm): TravellerForm =>
  Object.fromEntries(
    Object.entries(now).filter(([name, value]: [string, TravellerForm[Field]]) => {
      const field = name as Field;
      return plainValue(field, value) !== plainValue(field, before[field]);
    }),
  );

/** Whether a form says all of that. */
export const tells = (form: TravellerForm, changes: TravellerForm) =>
  !Object.keys(changesOf(form, changes)).length;

/** The list with another entry in place of one, or behind all others. */
export const placed = <Entry>(
  list: readonly Entry[] | null | undefined,
  former: Entry | undefined,
  entry: Entry,
): Entry[] =>
  former && list ? list.map((one) => (one === former ? entry : one)) : [...(list ?? []), entry];

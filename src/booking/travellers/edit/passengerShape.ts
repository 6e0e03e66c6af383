/*
 * Translates between a passenger's record and the form that edits him, and renames fields for
 * saving. `read` and `write` meet in the one contact that `phoneOf` finds, and fields the form
 * doesn't show pass through unchanged. `toSave` comes last, on a record that `write` has already
 * filled.
 */
import { isCertificateNumber } from '@/booking/common/travellers/certificates';
import { isPhone, trimmed, type Passenger } from '@/booking/common/travellers/travellers';
import {
  PassengerInfo,
  type PassengerCredential,
  type PassengerMilescard,
  type PassengerToSave,
} from '@/net/services/PassengerInfo';
import { CHINA_CODE, placed, type TravellerShape } from './TravellerForm';

const phoneOf = ({ Contacts }: Passenger) => Contacts?.find(({ AnntType }) => isPhone(AnntType));

export const passengerShape: TravellerShape<Passenger, PassengerCredential> = {
  read: (passenger) => ({
    Name: passenger.FullName,
    FamilyName: passenger.LastNameEn,
    FirstName: passenger.FirstNameEn,
    Sex: passenger.Sex,
    Birth: passenger.BirthDay,
    Nationality: passenger.Nationality,
    Phone: phoneOf(passenger)?.Annt,
    CountryAreaCode: phoneOf(passenger)?.CountryAreaCode || CHINA_CODE,
  }),
  // The age section is worked out anew from the birth date, so the two can't drift apart when the
  // date is edited.
  write: (passenger, { Phone, CountryAreaCode, ...form }) => {
    const phone = phoneOf(passenger);
    // A contact that exists keeps its AnntID and is replaced in place; one with null IDs is put
    // behind the others.
    const entry = phone ?? { AnntID: null, PersonCode: null, AnntType: 'PHONE' };
    return {
      ...passenger,
      FullName: trimmed(form.Name),
      LastNameEn: trimmed(form.FamilyName),
      FirstNameEn: trimmed(form.FirstName),
      Sex: form.Sex ?? 0,
      BirthDay: form.Birth ?? null,
      Nationality: form.Nationality ?? '',
      PassengerAgeSection: PassengerInfo.getPassengerAgeSection(form.Birth),
      Contacts: placed(passenger.Contacts, phone, {
        ...entry,
        Annt: Phone ?? null,
        CountryAreaCode,
      }),
    };
  },
  certificatesOf: ({ Credentials }) => Credentials ?? [],
  withCertificates: (passenger, Credentials) => ({ ...passenger, Credentials }),
  isNumber: isCertificateNumber,
  // The null ProofID marks a certificate that has no record yet.
  blank: ({ TypeCode, Name }) => ({
    ProofID: null,
    ProofType: TypeCode,
    CertificateName: Name,
    Number: null,
    EndDate: null,
  }),
};

/**
 * Stands in for the cards of a passenger who has none: `toSave` never sends an empty list.
 */
const blankCard: PassengerMilescard = { CardType: null, MilesCardNo: null, Issuer: null };

/** On his way to the server three of his fields have other names. */
export const toSave = (passenger: Passenger, AccountCode: string): PassengerToSave => ({
  ...passenger,
  PassengerCode: passenger.PersonCode || undefined,
  AccountCode,
  Name: passenger.FullName,
  Birthday: passenger.BirthDay,
  Milescards: passenger.Milescards?.length ? passenger.Milescards : [blankCard],
});

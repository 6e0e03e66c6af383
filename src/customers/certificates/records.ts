import {
  credentialFrom,
  readCertificate,
  type CertificateForm,
} from '@/booking/common/travellers/certificateForm';
import type { PassportInfo as RecognisedPassport } from '@/net/services/CertificateInfo';
import {
  PassengerInfo,
  type PassengerAgeSection,
  type PassengerCredential,
  type PassengerMilescard,
  type PassengerRecord,
} from '@/net/services/PassengerInfo';

/** A traveller with one of his certificates, as the form edits them. */
export interface PassportInfo extends CertificateForm {
  /** Absent until the traveller is stored. */
  PersonCode?: string;
  /** Only what was read from a photo tells it. */
  Nationality?: string;
  PassengerAgeSection?: PassengerAgeSection;
  /** The certificate's type while it is new. */
  Type?: string;
  ProofID?: number | null;
  Issuer?: string | null;
  StartDate?: string | null;
  /** All that the traveller has. */
  Credentials?: PassengerCredential[];
  Milescards?: PassengerMilescard[];
}

/** From what was read in a photo; the Latin names have come under either pair of names. */
export const newPassport = (read: RecognisedPassport): PassportInfo => ({
  ...read,
  FamilyName: read.FamilyName || read.ELastname,
  FirstName: read.FirstName || read.EFirstnames,
  Type: 'PP',
});

export const passportInfoOf = (
  traveller: PassengerRecord,
  certificate: PassengerCredential,
): PassportInfo => ({
  PersonCode: traveller.PersonCode,
  Name: traveller.FullName,
  Sex: traveller.Sex,
  Birth: traveller.BirthDay,
  FirstName: traveller.FirstNameEn,
  FamilyName: traveller.LastNameEn,
  PassengerAgeSection: traveller.PassengerAgeSection,
  ...readCertificate(certificate),
  ProofID: certificate.ProofID,
  Issuer: certificate.Issuer,
  StartDate: certificate.StartDate,
  Credentials: traveller.Credentials,
  Milescards: traveller.Milescards,
});

/** The form shows a man unless it knows better, and what it shows is what is stored. */
export const isFemale = ({ Sex }: PassportInfo) => Sex === 0;

const personOf = (info: PassportInfo) => ({
  Name: info.Name ?? '',
  LastNameEn: info.FamilyName,
  FirstNameEn: info.FirstName,
  Nationality: info.Nationality,
  Sex: isFemale(info) ? 0 : 1,
  Birthday: info.Birth || undefined,
  // A child's fare depends on it.
  PassengerAgeSection: info.Birth
    ? PassengerInfo.getPassengerAgeSection(info.Birth)
    : info.PassengerAgeSection,
});

/** Stores a new traveller with this one certificate. */
export const additionOf = (info: PassportInfo, AccountCode: string) => ({
  AccountCode,
  ...personOf(info),
  PassportName: info.Name ?? '',
  Credentials: [{ ...credentialFrom(info), ProofType: info.Type }],
});

/** Changes a stored traveller and this certificate of his; the others stay as they are. */
export const changeOf = (info: PassportInfo) => ({
  PassengerCode: info.PersonCode,
  ...personOf(info),
  Credentials: info.Credentials?.map((one) => {
    if (one.ProofID !== info.ProofID) return one;
    const { ProofID, Issuer, StartDate } = info;
    return { ProofID, Issuer, StartDate, ...credentialFrom(info) };
  }),
  Milescards: info.Milescards,
});

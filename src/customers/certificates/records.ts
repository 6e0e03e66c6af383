import {
  PassengerInfo,
  type PassengerAgeSection,
  type PassengerCredential,
  type PassengerMilescard,
  type PassengerRecord,
} from '@/net/services/PassengerInfo';

/** A traveller with one of his certificates, as the form edits them. */
export interface PassportInfo {
  /** Absent until the traveller is stored. */
  PersonCode?: string;
  Name?: string | null;
  /** 0 female, 1 male. */
  Sex?: number | null;
  Birth?: string | null;
  FirstName?: string | null;
  FamilyName?: string | null;
  /** Only what was read from a photo tells it. */
  Nationality?: string;
  PassengerAgeSection?: PassengerAgeSection;
  No?: string | null;
  BirthPlace?: string | null;
  BirthPlaceEn?: string | null;
  IssueDate?: string | null;
  ExpiryDate?: string | null;
  IssuePlace?: string | null;
  IssuePlaceEn?: string | null;
  /** The certificate's type while it is new, and once it is stored. */
  Type?: string;
  ProofType?: string;
  ProofID?: number | null;
  Issuer?: string | null;
  StartDate?: string | null;
  /** All that the traveller has. */
  Credentials?: PassengerCredential[];
  Milescards?: PassengerMilescard[];
}

/** What was read from a passport; the Latin names have come under either pair of names. */
export interface RecognisedPassport extends PassportInfo {
  ELastname?: string;
  EFirstnames?: string;
}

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
  No: certificate.Number,
  BirthPlace: certificate.BrithplaceName,
  BirthPlaceEn: certificate.BrithplaceEName,
  IssueDate: certificate.IssuerDate,
  ExpiryDate: certificate.EndDate,
  IssuePlace: certificate.IssuerplaceName,
  IssuePlaceEn: certificate.IssuerplaceEName,
  ProofType: certificate.ProofType,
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

const certificateOf = (info: PassportInfo) => ({
  Number: info.No ?? '',
  IssuerDate: info.IssueDate || undefined,
  EndDate: info.ExpiryDate || undefined,
  IssuerplaceName: info.IssuePlace,
  IssuerplaceEName: info.IssuePlaceEn,
  BrithplaceName: info.BirthPlace,
  BrithplaceEName: info.BirthPlaceEn,
});

/** Stores a new traveller with this one certificate. */
export const additionOf = (info: PassportInfo, AccountCode: string) => ({
  AccountCode,
  ...personOf(info),
  PassportName: info.Name ?? '',
  Credentials: [{ ProofType: info.Type, ...certificateOf(info) }],
});

/** Changes a stored traveller and this certificate of his; the others stay as they are. */
export const changeOf = (info: PassportInfo) => ({
  PassengerCode: info.PersonCode,
  ...personOf(info),
  Credentials: info.Credentials?.map((one) => {
    if (one.ProofID !== info.ProofID) return one;
    const { ProofID, ProofType, Issuer, StartDate } = info;
    return { ProofID, ProofType, Issuer, StartDate, ...certificateOf(info) };
  }),
  Milescards: info.Milescards,
});

import type { EmployeeProof } from '@/net/services/EmployeeInfo';
import type { PassengerCredential } from '@/net/services/PassengerInfo';
import { numberOf, typeOf, type CertificateRecord } from './certificates';

/**
 * A certificate and whom it names, as all forms edit them. The words are those of the recognition:
 * what it reads from a photo goes into a form as it is.
 */
export interface CertificateForm {
  Name?: string | null;
  /** In Latin letters. */
  FamilyName?: string | null;
  FirstName?: string | null;
  /** 0 female, 1 male. */
  Sex?: number | null;
  Birth?: string | null;
  BirthPlace?: string | null;
  BirthPlaceEn?: string | null;
  /** The code of the certificate's type. */
  ProofType?: string;
  No?: string | null;
  IssueDate?: string | null;
  ExpiryDate?: string | null;
  IssuePlace?: string | null;
  IssuePlaceEn?: string | null;
}

/** From the record of a passenger's certificate, or of an employee's, which knows no places. */
export const readCertificate = (one: CertificateRecord): CertificateForm => ({
  ProofType: typeOf(one),
  No: numberOf(one),
  IssueDate: one.IssuerDate,
  ExpiryDate: one.EndDate,
  ...('ProofType' in one && {
    IssuePlace: one.IssuerplaceName,
    IssuePlaceEn: one.IssuerplaceEName,
    BirthPlace: one.BrithplaceName,
    BirthPlaceEn: one.BrithplaceEName,
  }),
});

/** What a form says of a passenger's certificate. */
export const credentialFrom = (form: CertificateForm): Partial<PassengerCredential> => ({
  ProofType: form.ProofType,
  Number: form.No ?? '',
  IssuerDate: form.IssueDate || undefined,
  EndDate: form.ExpiryDate || undefined,
  IssuerplaceName: form.IssuePlace,
  IssuerplaceEName: form.IssuePlaceEn,
  BrithplaceName: form.BirthPlace,
  BrithplaceEName: form.BirthPlaceEn,
});

/** The same of an employee's. */
export const proofFrom = (form: CertificateForm): EmployeeProof => ({
  Name: form.ProofType ?? '',
  Value: form.No ?? null,
  EndDate: form.ExpiryDate ?? null,
});

/** A certificate of either kind with the number and the end that a form has for it. */
export const certificateWith = <Certificate extends CertificateRecord>(
  one: Certificate,
  { No, ExpiryDate }: CertificateForm,
): Certificate => ({
  ...one,
  ['ProofType' in one ? 'Number' : 'Value']: No ?? null,
  EndDate: ExpiryDate || null,
});

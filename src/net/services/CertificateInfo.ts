import { log } from '@/platform/log';
import { restCall, serviceCall } from '../facade';

/** A type of certificate, such as "ID" or "PP". */
export interface ProofType {
  TypeCode: string;
  Name: string;
  /** 0: in use. */
  Invalid: number;
}

/** What the recognition reads from a passport. */
export interface PassportInfo {
  Name?: string;
  /** 0 female, 1 male. */
  Sex?: number;
  Birth?: string;
  EFirstnames?: string;
  ELastname?: string;
  /** The same two names again. */
  FirstName?: string;
  FamilyName?: string;
  No?: string;
  Nationality?: string;
  BirthPlace?: string;
  BirthPlaceEn?: string;
  IssueDate?: string;
  ExpiryDate?: string;
  IssuePlace?: string;
  IssuePlaceEn?: string;
}

/** What it reads from one side of an identity card. */
export interface IDCardInfo {
  Name?: string;
  Sex?: number;
  Birth?: string;
  Address?: string;
  No?: string;
  IssuePlace?: string;
  IssueDate?: string;
  ExpiryDate?: string;
}

export class CertificateInfo {
  /** All types, or those with which a product can be booked. */
  static getList = restCall<{ ProofTypes: ProofType[] }, { ProductCategoryID?: number }>(
    'CRM.ProofTypeGet',
  );

  static async getCertificateInfo(typeCode: string | number) {
    const reply = await CertificateInfo.getList();
    try {
      return reply!.Result.ProofTypes.find((type) => String(type.TypeCode) === String(typeCode));
    } catch (error) {
      log.debug('CRM.ProofTypeGet', error);
      return undefined;
    }
  }

  static OCRPassport = serviceCall<{ PassportInfo?: PassportInfo }, { ImageBase64: string }>(
    'AI.OCRPassport',
  );
  /** `CardType` 0 is the front, 1 the back. */
  static OCRIDCard = serviceCall<{ IDCardInfo?: IDCardInfo }, { Url: string; CardType: 0 | 1 }>(
    'AI.OCRIDCard',
  );
}

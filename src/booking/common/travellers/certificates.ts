import { locale, type TextKey } from '@/i18n/locale';
import { dayOf, type ServerTime } from '@/i18n/times';
import type { ProofType } from '@/net/services/CertificateInfo';
import type { EmployeeProof } from '@/net/services/EmployeeInfo';
import type { PassengerCredential } from '@/net/services/PassengerInfo';
import { ProductCategory } from '@/net/services/ProductCategory';
import { Product } from '../codes';

/** A certificate as passengers have it, or as employees do. */
export type CertificateRecord = PassengerCredential | EmployeeProof;
/** The types that a product allows; absent while they are not known, and then none is allowed. */
type Allowed = readonly ProofType[] | undefined;

export const typeOf = (one: CertificateRecord) => ('ProofType' in one ? one.ProofType : one.Name);
export const numberOf = (one: CertificateRecord) => ('ProofType' in one ? one.Number : one.Value);

const typeNames: Partial<Record<string, TextKey>> = {
  ID: 'ID',
  PP: 'passport',
  10: 'militaryCard',
  11: 'reentryPermit',
  12: 'mtp',
  13: 'EEP',
};

/** What a type is called where the servers' own list is not at hand, as in orders. */
export const certificateName = (type: string) => locale[typeNames[type] ?? 'other'];

// How is a certificate checked? By its type, with the rules from here to `validateCertificate`. Forms
// add only that something is filled in.

/** Identity and military cards need neither Latin names nor an end of validity. */
export const isOptional = (type?: string) => type === 'ID' || type === '10';

/** One without a type says nothing yet. */
export const hasLatinNames = (type?: string) => !!type && !isOptional(type);

/** Whether a certificate asks for names in Latin letters that are not all there. */
export const needSupplement = (names: readonly (string | null | undefined)[], type?: string) =>
  hasLatinNames(type) && names.some((name) => !name);

/**
 * Rare characters such as 䶮 count too. Some names have a point between their parts, 买买提·艾力, for which
 * keyboards have several signs.
 */
const isChineseName = (name: string) =>
  /^\p{Script=Han}+([·•・‧．]\p{Script=Han}+)*$/u.test(name.trim());

/** On tickets: everything but Chinese, as O'Brien or MÜLLER-LIN. */
export const isLatinName = (name: string) => !/\p{Script=Han}/u.test(name);

/** Whether somebody has to give the Chinese name that stands on his identity card. */
export const needSupplementCHNName = (name: string, type?: string) =>
  type === 'ID' && !isChineseName(name);

export const isCertificateNumber = (number: string, type: string) =>
  (type === 'ID' ? /^([A-Za-z\d]{15}|[A-Za-z\d]{18})$/ : /^[A-Za-z\d]+$/).test(number);

/** Whether a product allows it. */
export const validateCertificate = (type: string, allowed: Allowed) =>
  !!allowed?.some(({ TypeCode }) => TypeCode === type);

/** Whether it will have run out by a day; one whose end nobody has entered counts as good. */
export const runsOutBefore = (day: ServerTime, EndDate: ServerTime) =>
  !!dayOf(EndDate) && dayOf(EndDate) < dayOf(day);

/** Under which category the servers know what certificates a product allows; hotels allow all. */
export function certificateCategory(product: Product): number | undefined {
  if (product === Product.hotel) return undefined;
  return product === Product.train ? ProductCategory.Train : product;
}

/** The certificates with the names of their types, as far as the list has them. */
export const withTypeNames = <Certificate extends CertificateRecord>(
  certificates: readonly Certificate[],
  types: readonly ProofType[],
): Certificate[] =>
  certificates.map((one) => {
    const type = types.find(({ TypeCode }) => TypeCode === typeOf(one));
    return type ? { ...one, CertificateName: type.Name } : one;
  });

/**
 * What somebody travels on unless he chooses otherwise: at home his identity card, else his
 * passport, provided that the product allows it. `ticketType` 0 is a trip at home.
 */
export function getDefaultCertificate<Certificate extends CertificateRecord>(
  certificates: readonly Certificate[] | null | undefined,
  ticketType: number | undefined,
  allowed: Allowed,
): Certificate | undefined {
  if (!certificates) return undefined;
  const preferred = ticketType === 0 ? 'ID' : 'PP';
  const usable = certificates.filter((one) => validateCertificate(typeOf(one), allowed));
  return usable.find((one) => typeOf(one) === preferred) ?? usable[0] ?? certificates[0];
}

/**
 * With which an editor begins: the one on which he travels, provided that the product allows it. Without
 * one it begins with the usual type.
 */
export const certificateToEdit = <Certificate extends CertificateRecord>(
  certificate: Certificate | null | undefined,
  allowed: Allowed,
) => (certificate && validateCertificate(typeOf(certificate), allowed) ? certificate : undefined);

/** On what whoever has no certificate for a product is asked to travel. */
export const usualType = (ProductCategoryID?: number): Pick<ProofType, 'TypeCode' | 'Name'> =>
  ProductCategoryID === ProductCategory.International_Ticket
    ? { TypeCode: 'PP', Name: locale.booking_passport }
    : { TypeCode: 'ID', Name: locale.booking_id };

/** A certificate as somebody's record has it by now. */
export const newestOf = <Certificate extends CertificateRecord>(
  one: Certificate,
  held: readonly Certificate[] | null | undefined,
): Certificate => ({ ...one, ...held?.find((other) => typeOf(other) === typeOf(one)) });

/** The certificates after one was edited: it replaces the first of its type. */
export function withCertificate<Certificate extends CertificateRecord>(
  certificates: readonly Certificate[],
  edited: Certificate,
): Certificate[] {
  const former = certificates.find((one) => typeOf(one) === typeOf(edited));
  return former
    ? certificates.map((one) => (one === former ? edited : one))
    : [...certificates, edited];
}

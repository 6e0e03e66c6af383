/*
 * Turns employee and passenger records into the travellers of an order. `travellerOf` reads either
 * kind into one shape, taking the age group from the optional rule, and the certificate then
 * decides which name is sent.
 */
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import type { AgeRule } from '../travellers/ages';
import { isOptional } from '../travellers/certificates';
import { latinNameOf, travellerOf, type Employee, type Passenger } from '../travellers/travellers';

/** Somebody who travels on an order that is sent. */
export interface OrderPassenger {
  PassengerCode?: string;
  /** In Latin letters, unless his certificate is a Chinese one. */
  PassengerName: string;
  CertTypeCode?: string;
  CertNr?: string | null;
  Birthday: string | null;
  Sex: number | null;
  ContactMobile: string | null;
  PassengerTypeCode: PassengerAgeSection;
  [field: string]: unknown;
}

/**
 * Output keeps the order of `records`, and `Index` counts from 0 in it.
 */
export const orderPassengers = (
  records: readonly (Employee | Passenger)[],
  ageGroupOf?: AgeRule,
): OrderPassenger[] =>
  records.map((record, Index) => {
    const { code, name, latinNames, certificate, ...traveller } = travellerOf(record, ageGroupOf);
    // Without a certificate this is false, so the Latin name is sent and the certificate fields
    // stay undefined.
    const isChinese = !!certificate && isOptional(certificate.type);
    // Department and company are added only where the record has a `PersonName` key, whatever its
    // value.
    return {
      PassengerCode: code,
      PassengerName: isChinese ? name : latinNameOf(latinNames),
      CertTypeCode: certificate?.type,
      CertNr: certificate?.number,
      CertValid: certificate?.endDate,
      Birthday: traveller.birthday,
      Sex: traveller.sex,
      ContactMobile: traveller.phone,
      PassengerTypeCode: traveller.ageGroup,
      Index,
      Nation: record.Nationality,
      ...('PersonName' in record && {
        DepartmentCode: record.DepartmentCode,
        DepartmentCName: record.DepartmentName,
        CompanyCode: record.CompanyCode,
        CompanyCName: record.CompanyName,
      }),
    };
  });

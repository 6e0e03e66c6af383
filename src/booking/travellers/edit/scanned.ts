import { dayOf } from '@/i18n/times';
import { filled, type CertificateScanResult } from '../scan/recognition';
import type { TravellerForm } from './TravellerForm';

/**
 * The form follows the picture, but keeps what such a certificate does not tell: an identity card has no
 * names in Latin letters, and the next ticket may need them.
 */
export function scanned(read: CertificateScanResult): TravellerForm {
  return {
    Name: read.Name,
    No: read.No,
    ExpiryDate: dayOf(read.ExpiryDate),
    ...filled({
      Sex: read.Sex,
      Birth: dayOf(read.Birth),
      FamilyName: read.ELastname || read.FamilyName,
      FirstName: read.EFirstnames || read.FirstName,
    }),
  };
}

/*
 * Two rows for the Latin surname and given name, which the employee and passenger forms share;
 * both write through the onEdit they are given.
 */
import {
  CertificateText,
  type CertificateRowProps,
} from '@/booking/common/travellers/certificateRows';
import { isOptional } from '@/booking/common/travellers/certificates';
import { locale } from '@/i18n/locale';
import { latinRule } from './rules';

/**
 * Reaches the given name only, since that is the lower row.
 */
interface Props extends CertificateRowProps {
  last?: boolean;
}

/** Surname and given name as tickets have them. */
export function LatinNameRows({ form, onEdit, last }: Props) {
  // The certificate type decides whether the names may stay empty; latinRule is spread last, so
  // its settings would win.
  const row = { form, onEdit, optional: isOptional(form.ProofType), ...latinRule() };
  const example = (name: string) => `${locale.booking_forExample}:${name}`;
  return (
    <>
      <CertificateText {...row} field="FamilyName" placeholder={example('LI')}>
        {locale.passengers_lastName}
      </CertificateText>
      <CertificateText {...row} last={last} field="FirstName" placeholder={example('LEI')}>
        {locale.passengers_firstName}
      </CertificateText>
    </>
  );
}

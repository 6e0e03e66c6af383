/*
 * Lays out the form for a traveller and one certificate. It keeps no state: the rows show `info`,
 * and what they change goes through `onEdit` to the owner, who has to pass the merged `info` back.
 */
import type { CertificateForm } from '@/booking/common/travellers/certificateForm';
import {
  ANY_DAY,
  CertificateDay,
  CertificateText,
  type CertificateTextField,
} from '@/booking/common/travellers/certificateRows';
import { SexRow } from '@/booking/common/travellers/SexRow';
import { FormCard } from '@/components/form/FormCard';
import { LABEL_CHARACTERS } from '@/components/form/formRows';
import { isFemale, type PassportInfo } from './records';

interface Props {
  info: PassportInfo;
  onEdit: (change: CertificateForm) => void;
}

/** What an adviser can correct of a traveller and one certificate. */
export function CertificateFields({ info, onEdit }: Props) {
  // Spread into each row. SexRow replaces `form` after the spread, so it sees only a Sex of 0 or 1
  // worked out by `isFemale`, not the field as it is stored.
  const row = { form: info, onEdit };
  // The aria-label keeps the label in one piece, even where the visible one gets a line break.
  const text = (field: CertificateTextField, label: string, placeholder = label) => (
    <CertificateText {...row} field={field} placeholder={placeholder} aria-label={label}>
      {/* A long label breaks before its bracket, not within. */}
      {label.length > LABEL_CHARACTERS ? label.replace('(', '\n(') : label}
    </CertificateText>
  );
  return (
    <FormCard>
      {text('Name', '中文姓名', '旅客中文姓名')}
      {text('FamilyName', '姓(拼音)', '旅客姓(拼音)')}
      {text('FirstName', '名(拼音)', '旅客名(拼音)')}
      <SexRow {...row} form={{ Sex: isFemale(info) ? 0 : 1 }} />
      {text('No', '证件号')}
      <CertificateDay {...row} field="Birth" title="出生日期" />
      {text('BirthPlace', '出生地点')}
      {text('BirthPlaceEn', '出生地点(英文)')}
      <CertificateDay {...row} field="IssueDate" title="签发日期" />
      <CertificateDay {...row} {...ANY_DAY} field="ExpiryDate" title="有效期至" />
      {text('IssuePlace', '签发机关')}
      {text('IssuePlaceEn', '签发机关(英文)')}
    </FormCard>
  );
}

import dayjs from 'dayjs';
import { LinkRow, LoadedPickerRow, TextRow } from '@/components/form/formRows';
import type { InputItemProps } from '@/components/input';
import type { Loading } from '@/components/load/Loading';
import { DatePicker, type DatePickerProps, type PickerOption } from '@/components/picker';
import { locale } from '@/i18n/locale';
import { dayText, pickerDay } from '@/i18n/times';
import { Alert } from '@/platform/Alert';
import { LIKELY_AGE } from './ages';
import type { CertificateForm } from './certificateForm';
import { isOptional, runsOutBefore } from './certificates';

/** All forms of certificates are made of these rows. Each chooses its own, and says what they are called. */
export interface CertificateRowProps {
  form: CertificateForm;
  onEdit: (change: CertificateForm) => void;
}

export type CertificateTextField =
  'No' | 'Name' | 'FamilyName' | 'FirstName' | `${'Birth' | 'Issue'}Place${'' | 'En'}`;

interface TextProps extends CertificateRowProps, Omit<InputItemProps, 'value' | 'onChange'> {
  field: CertificateTextField;
}

/** The number, a name or a place. Certificates are written in capitals. */
export const CertificateText = ({ field, form, onEdit, ...row }: TextProps) => (
  <TextRow
    type={field === 'No' ? 'document' : undefined}
    autoCapitalize="characters"
    {...row}
    value={form[field] ?? ''}
    onChange={(text) => onEdit({ [field]: text })}
  />
);

interface DayProps
  extends CertificateRowProps, Pick<DatePickerProps, 'minDate' | 'maxDate' | 'optional'> {
  field: 'Birth' | 'IssueDate' | 'ExpiryDate';
  title: string;
  /** Of a trip: the certificate has to be good until then. */
  lastDay?: string;
}

/** Nobody was born, or given a certificate, after today; and nobody travels on one that has run out. */
const rangeOf = (field: DayProps['field']) =>
  field === 'ExpiryDate'
    ? { minDate: dayjs().startOf('day') }
    : { minDate: dayjs('1900-01-01'), maxDate: dayjs() };

/** For those who also enter what has run out. */
export const ANY_DAY = { minDate: dayjs('1900-01-01'), maxDate: dayjs('2099-12-31') };

export function CertificateDay({ field, form, onEdit, title, lastDay, ...picker }: DayProps) {
  const day = pickerDay(form[field]);
  const runsOut = field === 'ExpiryDate' && runsOutBefore(lastDay, form.ExpiryDate);
  return (
    <DatePicker
      mode="date"
      title={title}
      okText={locale.confirm}
      dismissText={locale.cancel}
      optional={field === 'ExpiryDate' && isOptional(form.ProofType)}
      {...rangeOf(field)}
      {...picker}
      defaultDate={field === 'Birth' ? dayjs().subtract(LIKELY_AGE, 'year') : dayjs()}
      value={day}
      onChange={(chosen) => onEdit({ [field]: dayText(chosen) })}
    >
      <LinkRow
        text={day && dayText(day)}
        placeholder={locale.passengers_selectHint}
        error={runsOut}
        validator={() => !runsOut}
        errorInfo={locale.booking_certificateRunsOut}
      >
        {title}
      </LinkRow>
    </DatePicker>
  );
}

interface TypeProps extends CertificateRowProps {
  title: string;
  types: Loading<PickerOption[]>;
  /** The types of his other certificates: nobody has two of a kind. */
  taken: readonly string[];
}

export const CertificateType = ({ form, onEdit, title, types, taken }: TypeProps) => (
  <LoadedPickerRow
    title={title}
    list={types}
    value={form.ProofType}
    onChange={(ProofType: string) => {
      if (taken.includes(ProofType)) Alert.alert('', locale.passengers_duplicateCredentials);
      else onEdit({ ProofType });
    }}
  />
);

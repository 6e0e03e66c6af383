import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { CertificateDay, CertificateText } from '@/booking/common/travellers/certificateRows';
import { FormCard } from '@/components/form/FormCard';
import type { InputItemProps } from '@/components/input';
import type { DatePickerProps } from '@/components/picker';
import { locale } from '@/i18n/locale';
import { CertificateTypeRow, type TypeRowProps } from './CertificateTypeRow';

interface Props extends TypeRowProps {
  /** What the number has to be like. */
  number?: Partial<InputItemProps>;
  validity?: Partial<DatePickerProps>;
  /** Of the trip. */
  lastDay?: string;
  /** Whether the day of birth may stay empty. */
  isBirthOptional?: boolean;
  /** Further rows. */
  children?: ReactNode;
}

/** On what somebody travels, and the day of birth that stands on it. */
export const CertificateCard = observer((props: Props) => {
  const { store, number, validity, lastDay, isBirthOptional, children, ...type } = props;
  const row = { form: store.form, onEdit: store.edit };
  return (
    <FormCard>
      <CertificateTypeRow store={store} {...type} />
      <CertificateText
        {...row}
        {...number}
        field="No"
        placeholder={locale.booking_please_enter_your_identification_number}
      >
        {locale.booking_identification_number}
      </CertificateText>
      <CertificateDay
        {...row}
        {...validity}
        lastDay={lastDay}
        field="ExpiryDate"
        title={locale.booking_term_of_validity}
      />
      <CertificateDay
        {...row}
        field="Birth"
        title={locale.booking_birthday}
        optional={isBirthOptional}
      />
      {children}
    </FormCard>
  );
});

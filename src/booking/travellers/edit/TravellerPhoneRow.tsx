/*
 * Shows the phone number of a traveller form with its dialling code, and hands on an edit of
 * either as a change of that field alone.
 */
import { PhoneRow } from '@/booking/common/travellers/PhoneRow';
import { locale } from '@/i18n/locale';
import type { TravellerForm } from './TravellerForm';

interface Props {
  form: TravellerForm;
  onEdit: (change: TravellerForm) => void;
}

export const TravellerPhoneRow = ({ form, onEdit }: Props) => (
  <PhoneRow
    label={locale.booking_phone_number}
    value={form.Phone ?? ''}
    onChange={(Phone) => onEdit({ Phone })}
    areaCode={form.CountryAreaCode}
    onAreaCode={(CountryAreaCode) => onEdit({ CountryAreaCode })}
  />
);

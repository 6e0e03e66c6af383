import type { PickerOption } from '@/components/picker/options';
import { locale } from '@/i18n/locale';

/** Where somebody would like to sit on his flights. */
export const seatPreferenceInfo = (): PickerOption[] => [
  { value: 1, label: locale.booking_beside_the_window },
  { value: 2, label: locale.booking_aisle },
  { value: 3, label: locale.booking_other },
];

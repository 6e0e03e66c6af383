import { locale } from '@/i18n/locale';
import { settings } from '@/settings';

/** On one line. */
const hotline = settings.servicePhone.replaceAll('-', '\u2011');

/** How those fly whom the app can't book: infants, and children without an adult. */
export const byTelephone = () =>
  locale.flights_byTelephone1 + hotline + locale.flights_byTelephone2;

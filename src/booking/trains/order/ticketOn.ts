import { locale, translate } from '@/i18n/locale';

/** "二等座  成人票": everybody travels on an adult's ticket. */
export const ticketOn = (seatClass: string) =>
  [translate(seatClass).trim(), locale.order_ticketOf.replace('#', locale.adult)].join('  ');

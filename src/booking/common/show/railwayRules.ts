import { locale } from '@/i18n/locale';

/** For changing train tickets and giving them back: the same for all trains. */
export function railwayRules() {
  const { change_changeTicket, change_returnTicket, state_colon } = locale;
  return [
    change_changeTicket + state_colon,
    locale.trains_changeRules,
    '',
    change_returnTicket + state_colon,
    locale.trains_refundRules,
  ].join('\n');
}

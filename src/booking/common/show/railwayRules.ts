import { locale } from '@/i18n/locale';

/** For changing train tickets and giving them back: the same for all trains. */
export const railwayRules = () =>
  [locale.trains_changeRules, locale.trains_refundRules].join('\n\n');

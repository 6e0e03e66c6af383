import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';

/** Tells which rules of the travel policy an order breaks. */
export const showBreach = (rules?: string) =>
  Alert.alert(locale.breachTravelPolicy, rules, [{ text: locale.ok }]);

import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { dial } from './openLink';

/** Nobody is called by a slip of the finger. */
export const askToCall = (phone: string) =>
  Alert.alert(locale.call, phone, [
    { text: locale.cancel, style: 'cancel' },
    { text: locale.ok, onPress: () => void dial(phone) },
  ]);

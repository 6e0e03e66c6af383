import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';

/** So many travel on one order of train tickets; the text names them, too. */
const TRAIN_LIMIT = 5;

/** Whether a further traveller can join so many; tells when not. */
export function hasRoomOnTrain(travellers: number) {
  if (travellers < TRAIN_LIMIT) return true;
  Alert.alert('', locale.booking_trainIsFull);
  return false;
}

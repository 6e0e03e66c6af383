import { Alert } from '@/platform/Alert';

/** So many travel on one order of train tickets. */
const TRAIN_LIMIT = 5;

/** Whether a further traveller can join so many; tells when not. */
export function hasRoomOnTrain(travellers: number) {
  if (travellers < TRAIN_LIMIT) return true;
  Alert.alert('', `火车票下单最多为${TRAIN_LIMIT}名乘客`);
  return false;
}

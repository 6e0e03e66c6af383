import { locale, type TextKey } from '@/i18n/locale';

/** Orders know the classes of trains by their numbers, travel policies by the letters of their names. */
const seats: Partial<Record<string, TextKey>> = {
  0: 'businessSeat',
  1: 'specialSeat',
  2: 'firstClassSeat',
  3: 'secondClassSeat',
  4: 'highGradeSoftBerth',
  5: 'softSleeper',
  6: 'hardSleeper',
  7: 'softSeats',
  8: 'hardSeat',
  9: 'noSeat',
  swz: 'businessSeat',
  tdz: 'specialSeat',
  rz1: 'firstClassSeat',
  rz2: 'secondClassSeat',
  gwx: 'highGradeSoftBerth',
  rwx: 'softSleeper',
  yw: 'hardSleeper',
  rz: 'softSeats',
  yz: 'hardSeat',
  wz: 'noSeat',
  none: 'unableSleepingBerth',
};

/** What a class of seats or berths is called; nothing for one that nobody knows. */
export const seatName = (code?: string) => {
  const key = Object.hasOwn(seats, code ?? '') && seats[code!];
  return key ? locale[key] : undefined;
};

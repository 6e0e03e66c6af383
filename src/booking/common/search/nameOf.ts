import { locale } from '@/i18n/locale';
import type { TravelPlace } from './request';

/** English names are not known for all places. */
export const nameOf = ({ cityName, cityCode }: TravelPlace) =>
  locale.lang === 'EN' ? cityCode : cityName;

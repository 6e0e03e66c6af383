import { locale, translate } from '@/i18n/locale';
import type { AirportPlace } from '../flights';

/** English readers see the codes of airports and cities: their names come in Chinese. */
export const airportOf = ({
  airportCode,
  airportNameCn,
}: Pick<AirportPlace, 'airportCode' | 'airportNameCn'>) =>
  locale.lang === 'EN' ? airportCode : airportNameCn;

/** 8.5折, or 全价; nothing where no rate is known. */
export function discountOf(rate?: number | string | null) {
  const tenths = Number(rate);
  if (!tenths) return '';
  return tenths < 10 ? tenths + locale.flights_discount : locale.flights_fullPrice;
}

/** 经济舱 | 8.5折 */
export const fareOf = (cabin?: string, rate?: number | string | null) =>
  [translate(cabin ?? '').trim(), discountOf(rate)].filter(Boolean).join(' | ');

import { locale, translate } from '@/i18n/locale';
import { joinAddress } from '@/net/address';
import { settings } from '@/settings';
import type { AirportPlace } from '../flights';

export const airlineLogo = (code: string) => joinAddress(settings.airlineLogoUrl, `${code}.png`);

/** English readers see the codes of airports and cities: their names come in Chinese. */
export const airportOf = ({
  airportCode,
  airportNameCn,
}: Pick<AirportPlace, 'airportCode' | 'airportNameCn'>) =>
  locale.lang === 'EN' ? airportCode : airportNameCn;

export const cityOf = ({
  cityIataCode,
  cityNameCn,
}: Pick<AirportPlace, 'cityIataCode' | 'cityNameCn'>) =>
  locale.lang === 'EN' ? cityIataCode : cityNameCn;

/** 8.5折, or 全价; nothing where no rate is known. */
export function discountOf(rate?: number | string | null) {
  const tenths = Number(rate);
  if (!tenths) return '';
  return tenths < 10 ? tenths + locale.flights_discount : locale.flights_fullPrice;
}

/** 经济舱 | 8.5折 */
export const fareOf = (cabin?: string, rate?: number | string | null) =>
  [translate(cabin ?? '').trim(), discountOf(rate)].filter(Boolean).join(' | ');

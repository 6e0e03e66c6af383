import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import { cityOf } from '@/booking/common/show/flightTexts';
import { onlyOnce } from '@/components/load/onlyOnce';
import { locale } from '@/i18n/locale';

type Stops = Pick<AirSummary, 'Segment' | 'StopQuantity'>;

/** 经停1次, 转1次 武汉, or nothing for a flight that goes straight there. */
export function stopsOf(option: Stops) {
  const changes = flightsOf(option).slice(0, -1);
  const count =
    option.StopQuantity > 0
      ? locale.flights_stopOver + option.StopQuantity + locale.flights_frequency
      : changes.length > 0 && locale.flights_turn + changes.length + locale.flights_frequency;
  const places = changes.map(({ ArrivalInfo }) => cityOf(ArrivalInfo)).join('、');
  return [count, places].filter(Boolean).join(' ');
}

/** Sold by one airline, flown by another. */
export const isShared = (option: Pick<AirSummary, 'Segment'>) =>
  flightsOf(option).some(
    ({ OperatingAirline, MarketingAirline }) =>
      !!OperatingAirline && OperatingAirline !== MarketingAirline,
  );

export const serviceIcons: Partial<Record<string, string>> = {
  'AC Power': '0xe620',
  'DC Power': '0xe620',
  Infants: '0xe62e',
  Internet: '0xe73d',
  Video: '0xe629',
  Audio: '0xe62a',
};

/** Those that have an icon; the others aren't shown. Two sockets may have one name. */
export function shownServices(
  { Services = [] }: Pick<AirSummary, 'Services'>,
  icons = serviceIcons,
) {
  const shown = Services.flatMap(({ ServiceName, ServiceCName }) => {
    const icon = icons[ServiceName];
    return icon ? [{ icon, name: locale.lang === 'EN' ? ServiceName : ServiceCName }] : [];
  });
  return onlyOnce(shown, ({ name }) => name);
}

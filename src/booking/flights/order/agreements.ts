import type { FlightOrderProps } from '@/booking/common/screenProps';
import { locale } from '@/i18n/locale';

/** Pages of the airlines' conditions of carriage, on the older mobile website. */
const CONDITIONS: Partial<Record<string, readonly [atHome: string, abroad: string]>> = {
  HU: ['HNADomestic', 'HNAInternational'],
  MU: ['EasternAirlinesDomestic', 'EasternAirlinesInternational'],
  CZ: ['ChinaSouthernDomestic', 'ChinaSouthernInternational'],
  CA: ['AirChinaDomestic', 'AirChinaInternational'],
};

const pathOf = (name: string) => `/Html/AirlineRules/${name}.html`;

/** What somebody agrees to: a page of the mobile website, or of the older one. */
interface Agreement {
  title: string;
  page?: string;
  rules?: string;
}

/** Of the first airline that has told its conditions. */
function airlineConditions({
  param,
  selectedFlights,
}: Pick<FlightOrderProps, 'param' | 'selectedFlights'>) {
  const flight = selectedFlights.find((one) => CONDITIONS[one.MarketingAirline]);
  if (!flight) return [];
  const [atHome, abroad] = CONDITIONS[flight.MarketingAirline]!;
  const isAtHome = param.ticketType === 0;
  const title = isAtHome ? locale.booking_conditionsAtHome : locale.booking_conditionsAbroad;
  const airline = locale.lang === 'EN' ? flight.MarketingAirline : flight.MarketingAirlineName;
  return [{ title: airline + title, rules: pathOf(isAtHome ? atHome : abroad) }];
}

export const getAgreenContent = (
  order: Pick<FlightOrderProps, 'param' | 'selectedFlights'>,
): Agreement[] => [
  { title: locale.booking_batteryRules, rules: pathOf('batteryRule') },
  ...airlineConditions(order),
  { title: locale.booking_ticketAgreement, page: 'member/xieyi/?page=TicketRule' },
  { title: locale.booking_epidemicNote, page: 'member/xieyi/?page=situation' },
];

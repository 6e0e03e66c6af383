/*
 * Sets up a flight search at home in which each answer is read, narrowed to what this search may
 * offer, then merged with the flights found before.
 */
import type { FlightLegProps } from '@/booking/common/screenProps';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { locale } from '@/i18n/locale';
import { FlightShopping } from '@/net/services/FlightShopping';
import { groupFlights, type FoundFlights } from './groupFlights';
import { offersFor } from './narrowing';
import { readReply } from './readReply';
import { shoppingSearch } from './shoppingSearch';

/** The search for one leg at home. */
export function domesticSearch(props: FlightLegProps, request: () => LegSearchRequest) {
  const offers = offersFor(props);
  return shoppingSearch({
    // Language comes after the spread, so it wins over one in the request; the language is read
    // anew at each start.
    request: () => ({ ...request(), Language: locale.lang === 'EN' ? 'EN-US' : null }),
    ask: FlightShopping.getDomesticAir,
    read: readReply,
    take: (options, before?: FoundFlights) => groupFlights(offers(options), before),
  });
}

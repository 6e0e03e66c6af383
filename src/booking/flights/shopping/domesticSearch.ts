import type { FlightSearchRequest, PolicyBreach } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screens';
import { SearchRun } from '@/booking/common/search/SearchRun';
import { locale } from '@/i18n/locale';
import { FlightShopping } from '@/net/services/FlightShopping';
import { groupFlights, type FoundFlights } from './groupFlights';
import { offersFor } from './narrowing';
import { readReply, type ShoppingReply } from './readReply';

interface Found extends FoundFlights {
  /** The rules of the travel policy that the fares were held against. */
  policy: readonly PolicyBreach[];
}

/** The search for one leg at home. What is looked for is asked anew whenever it starts. */
export function domesticSearch(props: FlightLegProps, request: () => FlightSearchRequest) {
  const offers = offersFor(props);
  return new SearchRun<string, ShoppingReply, Found>({
    begin: (signal) =>
      FlightShopping.searchFlight(
        { ...request(), Language: locale.lang === 'EN' ? 'EN-US' : null },
        signal,
      ),
    ask: async (jobID, signal) => {
      const language = locale.lang === 'EN' ? 'en' : 'zh';
      return readReply(await FlightShopping.getDomesticAir({ jobID, language }, signal));
    },
    isComplete: ({ isFinish }) => isFinish,
    take: ({ airSummary, policy }, before) => ({
      ...groupFlights(offers(airSummary), before),
      policy: [...(before?.policy ?? []), ...policy],
    }),
    isToldOnce: true,
  });
}

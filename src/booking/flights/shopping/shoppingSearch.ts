import type { PolicyBreach } from '@/booking/common/flights';
import { SearchRun } from '@/booking/common/search/SearchRun';
import { locale } from '@/i18n/locale';
import { FlightShopping, type Poll } from '@/net/services/FlightShopping';
import type { ShoppingReply } from './readReply';

interface Rows {
  readonly rows: readonly unknown[];
}

/** All that a search has found, and the rules of the travel policy that the fares were held against. */
export type Found<Flights extends Rows = Rows> = Flights & { policy: readonly PolicyBreach[] };

interface Shopping<Option, Flights> {
  /** What is looked for, asked anew whenever the search starts. */
  request: () => object;
  ask: (poll: Poll, signal: AbortSignal) => Promise<unknown>;
  read: (answer: unknown) => ShoppingReply<Option>;
  /** All flights so far, from those that an answer brought and what came before them. */
  take: (options: readonly Option[], before?: Flights) => Flights;
}

/** Looks for flights, at home or abroad. */
export const shoppingSearch = <Option, Flights extends Rows>({
  request,
  ask,
  read,
  take,
}: Shopping<Option, Flights>) =>
  new SearchRun<string, ShoppingReply<Option>, Found<Flights>>({
    begin: (signal) => FlightShopping.searchFlight(request(), signal),
    ask: async (jobID, signal) =>
      read(await ask({ jobID, language: locale.lang === 'EN' ? 'en' : 'zh' }, signal)),
    isComplete: ({ isFinish }) => isFinish,
    take: ({ airSummary, policy }, before) => ({
      ...take(airSummary, before),
      policy: [...(before?.policy ?? []), ...policy],
    }),
    isToldOnce: true,
  });

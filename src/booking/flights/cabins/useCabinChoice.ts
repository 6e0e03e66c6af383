import type { CabinSelectProps } from '@/booking/common/screenProps';
import { useAsk } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { LIMIT_SECONDS } from '@/net/answers';
import { Alert } from '@/platform/Alert';
import { openOrder } from '../afterLists';
import { showRules } from '../fares/CabinRow';
import type { CabinOffer, IntlCabinChoiceStore } from './IntlCabinChoiceStore';

const tell = (message: string, title = '') =>
  Alert.alert(title, message, [{ text: locale.confirm }]);

/** What the two buttons of a price do. */
export function useCabinChoice(
  { data: _data, isSearching: _isSearching, ...leg }: CabinSelectProps,
  store: IntlCabinChoiceStore,
) {
  const page = usePage()!;
  const failure = `${locale.flights_priceCheckFailed},${locale.flights_reFlight}`;
  const askTerms = useAsk({ loading: locale.flights_fetchingRules });
  const check = useAsk({
    loading: () => store.loadingText,
    limitSeconds: LIMIT_SECONDS.read,
    failure,
    tell: (problem) => (problem === failure ? tell(failure) : tell(problem, failure)),
  });
  return {
    book: (offer: CabinOffer) =>
      void check(
        (signal) => store.verifyPrice(offer, signal),
        ({ problem, ...order }) => {
          if (problem) return tell(problem);
          const shownPrice = offer.fare.Price;
          openOrder(page, { ...leg, sequence: leg.sequence + 1, shownPrice, ...order });
        },
      ),
    readTerms: (offer: CabinOffer) =>
      void askTerms(
        (signal) => store.getFlightShoppingTerms(offer, signal),
        (Rule) => showRules({ Rule }),
      ),
  };
}

/*
 * Gives the page a function that has a pressed rate checked and, if that succeeds, goes on to the
 * order form through openSignedIn. useAsk is given the texts, the time limit and the way to tell
 * of a problem.
 */
import { openSignedIn } from '@/booking/common/order/openSignedIn';
import { useAsk } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { screen, usePage, type Given } from '@/navigation';
import { LIMIT_SECONDS } from '@/net/answers';
import { Alert } from '@/platform/Alert';
import { getPolicyViolations } from '../hotels';
import type { HotelDetailProps } from '../pages';
import type { HotelRate } from '../rates';
import type { HotelDetailStore } from './HotelDetailStore';

/**
 * Without data, because the form gets the checked rate under that name.
 */
type Stay = Omit<Given<HotelDetailProps>, 'data'>;

/** What "预订" does: the supplier is asked for the rate, then the form for the order opens. */
export function useBooking(store: HotelDetailStore, stay: Stay) {
  const page = usePage()!;
  const check = useAsk({
    loading: locale.loading,
    failure: locale.hotels_checkFailed,
    limitSeconds: LIMIT_SECONDS.read,
    tell: (problem) => Alert.alert(problem),
  });
  // data is the answer to the check, while shownPrice is what the person saw when pressing; the
  // two may differ. The policy fields come from the pressed rate.
  return (rate: HotelRate) =>
    void check(
      (signal) => store.verifyRoom(rate, signal),
      (data) =>
        openSignedIn(page, {
          component: screen('HotelOrderFillPage'),
          passProps: {
            ...stay,
            detail: { ...store.detail, IsPolicyViolated: rate.IsPolicyViolated },
            data,
            shownPrice: rate.AveragePrice,
            policyViolations: getPolicyViolations(rate.PolicyViolations) || undefined,
          },
        }),
    );
}

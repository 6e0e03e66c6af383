import type { AirSummary, JourneyOffer, PolicyBreach } from '@/booking/common/flights';
import { screen, type Page } from '@/navigation';
import { isProposal, proposeFlights } from '../afterLists';
import { withBreaches } from '../fares/fares';
import { oneChoice } from '../fares/oneChoice';
import { holdAgainstPolicy } from '../fares/policyChoice';
import { sortedAbroad } from '../list/sorting';
import type { IntlFlightListStore } from './IntlFlightListStore';

/**
 * The first fare is the one that is shown. Which fare is booked turns out after the last leg, so the
 * chosen one names no other rules than those that the traveller agreed to break.
 */
const withFirstFare = (flight: AirSummary, agreed: readonly PolicyBreach[] = []): AirSummary => {
  const [fare] = flight.BerthList;
  return { ...flight, selectedCabin: fare && { ...fare, BreachPolicy: [...agreed] } };
};

/** All that happens between a press on the flights of a leg abroad and the next page. */
export const chooseFlight = (page: Page, store: IntlFlightListStore, flight: AirSummary) =>
  oneChoice(page, async () => {
    const offers = sortedAbroad(store.flights, 'direct').map((one) => withFirstFare(one));
    const held = await holdAgainstPolicy(page, store, withFirstFare(flight), offers);
    if (held) goOn(page, store, withFirstFare(held.flight, held.agreed));
  });

/** An application gets one journey, with one price. */
const proposed = ({ source }: JourneyOffer, chosen: readonly AirSummary[]) =>
  source.map((flight, leg) => ({
    ...flight,
    selectedCabin: withBreaches(flight.BerthList[0]!, chosen[leg]!.selectedCabin?.BreachPolicy),
  }));

function goOn(page: Page, store: IntlFlightListStore, chosen: AirSummary) {
  const { search: _, ...leg } = store.passProps;
  const { param, routetrip } = leg;
  const selectedFlights = [...store.earlier, chosen];
  const next = { ...leg, sequence: leg.sequence + 1, selectedFlights };
  if (next.sequence < param.departureDates.length) {
    const passProps = { ...next, search: store.run };
    return page.push({ component: screen('IntlFlightListPage'), passProps });
  }
  const data = () => store.getAirSummaries(selectedFlights);
  const [cheapest] = data();
  if (cheapest && isProposal(routetrip))
    return proposeFlights(page, routetrip, proposed(cheapest, selectedFlights), param);
  const passProps = { ...next, data, isSearching: () => !store.isFinish };
  return page.push({ component: screen('CabinSelectPage'), passProps });
}

/*
 * Carries a pressed fare through the questions and checks before the next page. settle looks at
 * whether the flight can be caught, then at the travel policy, then at a close departure, and
 * gives undefined when the choice ends there. goOn then proposes the flights, opens the order, or
 * pushes the list for the next leg. All of it runs inside oneChoice, so further presses on the
 * page are ignored until it has ended.
 */
import type { AirSummary, Berth } from '@/booking/common/flights';
import { verifyPrice } from '@/booking/common/flights/verifyPrice';
import { totalYuan } from '@/booking/common/money';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { GuardedCall } from '@/components/load/GuardedCall';
import { locale } from '@/i18n/locale';
import { screen, type Page } from '@/navigation';
import { LIMIT_SECONDS } from '@/net/answers';
import { Alert } from '@/platform/Alert';
import { isProposal, openOrder, proposeFlights } from '../afterLists';
import { everyFare, leavesBeforeLanding, leavesSoon, withBreaches, withFare } from './fares';
import type { LegOffers } from './LegOffers';
import { oneChoice } from './oneChoice';
import { holdAgainstPolicy } from './policyChoice';

/** All that happens between "订" and the next page. */
export const chooseFare = (page: Page, offers: LegOffers, flight: AirSummary, fare: Berth) =>
  oneChoice(page, async () => {
    const chosen = await settle(page, offers, withFare(flight, fare));
    if (chosen) await goOn(page, offers.passProps, chosen);
  });

/** Answers whether the user goes on: with one button there is only something to take note of. */
const agrees = (message: string, ...buttons: string[]) =>
  new Promise<boolean>((resolve) =>
    Alert.alert(
      '',
      message,
      buttons.map((text, place) => ({
        text,
        style: !place && buttons.length > 1 ? 'cancel' : 'default',
        // The first button answers false and later ones true, so a lone confirm button gives false
        // too. Dismissal must also resolve, or the page would stay locked for further choices.
        onPress: () => resolve(place > 0),
      })),
      { onDismiss: () => resolve(false) },
    ),
  );

/** The flight that the user wants in the end, knowing what speaks against it. */
async function settle(page: Page, offers: LegOffers, chosen: AirSummary) {
  const earlier = earlierFlights(offers.passProps).at(-1);
  if (leavesBeforeLanding(chosen, earlier)) {
    await agrees(locale.flights_leavesBeforeLanding, locale.confirm);
    return undefined;
  }
  // Alternatives have to be catchable too, or one that leaves before the earlier flight lands
  // could be offered.
  const inReach = offers.flights.filter((one) => !leavesBeforeLanding(one, earlier));
  const held = await holdAgainstPolicy(page, offers, chosen, everyFare(inReach));
  if (!held) return undefined;
  // withFare runs again so that selectedCabin and BerthList both hold the fare with the agreed
  // breaches. The departure is checked after this, since held.flight is what goes on, not chosen.
  const flight = withFare(held.flight, withBreaches(held.flight.selectedCabin!, held.agreed));
  if (!leavesSoon(flight)) return flight;
  const goesOn = await agrees(locale.flights_leavesSoon, locale.cancel, locale.flights_bookAnyway);
  return goesOn ? flight : undefined;
}

/**
 * At sequence 1 only the flight at index 0 stays; choices for this leg and later ones are dropped.
 */
const earlierFlights = ({ selectedFlights = [], sequence }: FlightLegProps) =>
  selectedFlights.slice(0, sequence);

async function goOn(page: Page, leg: FlightLegProps, chosen: AirSummary) {
  const { param, routetrip } = leg;
  const earlier = earlierFlights(leg);
  const sequence = leg.sequence + 1;
  // With two dates, leg 0 gives 1 and leads to another list; leg 1 gives 2 and is the last.
  const isLast = sequence >= param.departureDates.length;
  if (isLast && isProposal(routetrip))
    return proposeFlights(page, routetrip, [...earlier, chosen], param);

  const checked = await check(page, param, chosen);
  // The user may have left the page during the check, and nothing should open over where he is
  // now.
  if (!checked || !page.onTop) return undefined;
  const { flight, problem, ...texts } = checked;
  if (problem) return agrees(problem, locale.confirm);
  // shownPrice adds the price from the list, while selectedFlights takes the flight that the check
  // gave back.
  const next = {
    ...leg,
    sequence,
    selectedFlights: [...earlier, flight],
    shownPrice: totalYuan([leg.shownPrice ?? 0, chosen.Price]),
  };
  if (isLast) return openOrder(page, { ...next, ...texts });
  return page.push({ component: screen('DomesticFlightListPage'), passProps: next });
}

function check(page: Page, param: FlightLegProps['param'], flight: AirSummary) {
  const failure = locale.flights_priceNotChecked;
  return new GuardedCall(page).run((signal) => verifyPrice(param, flight, signal), {
    loading: locale.flights_checkingPrice,
    failure,
    limitSeconds: LIMIT_SECONDS.read,
    // Without a more exact problem the title already says it, so the message stays empty.
    tell: (problem) =>
      Alert.alert(failure, problem === failure ? '' : problem, [{ text: locale.confirm }]),
  });
}

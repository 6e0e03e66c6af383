import type { AirSummary, PolicyBreach } from '@/booking/common/flights';
import type { Page } from '@/navigation';
import { isDirect } from '../list/sorting';
import { getTimeLowTicket } from './fares';
import type { LegOffers } from './LegOffers';
import { askForPolicy } from './PolicyFlightsPopup';

type Rules = readonly PolicyBreach[];

/**
 * What a company would rather pay for than the chosen flight, and the rules that tell it so. Its fares are
 * held against the other rules by the servers; these two depend on what else there is.
 */
export function preferredTo(chosen: AirSummary, offers: readonly AirSummary[], rules: Rules) {
  const lowest = rules.find(({ SysKey }) => SysKey === 'TimeLowTicket');
  const onlyDirect = rules.find(
    ({ SysKey, Value }) => SysKey === 'OnlyDirectFlight' && Value === '1',
  );
  const direct = onlyDirect ? offers.filter(isDirect) : [];
  // Where nobody flies directly, the lowest fare is still wanted.
  const inReach = direct.length ? direct : offers;
  const cheaper = lowest ? getTimeLowTicket(inReach, chosen, parseInt(lowest.Value, 10)) : [];
  const breaksDirect = direct.length > 0 && !isDirect(chosen);
  return {
    data: !cheaper.length && breaksDirect ? direct : cheaper,
    breachPolicy: [
      ...(lowest && cheaper.length ? [lowest] : []),
      ...(onlyDirect && breaksDirect ? [onlyDirect] : []),
    ],
  };
}

interface Held {
  flight: AirSummary;
  /** The rules that he breaks knowingly. */
  agreed: Rules;
}

/**
 * On business his company may want another flight than the chosen one: `offers` are all that he could
 * take, each with its fare. Answers nothing when he thinks again.
 */
export async function holdAgainstPolicy(
  page: Page,
  { passProps: { param }, breachPolicy: rules }: LegOffers,
  chosen: AirSummary,
  offers: readonly AirSummary[],
): Promise<Held | undefined> {
  const asChosen = { flight: chosen, agreed: [] };
  if (param.isPrivate) return asChosen;
  const isAbroad = param.ticketType === 1;
  const offered = preferredTo(
    chosen,
    offers,
    // At home the company's rules say nothing of changes.
    isAbroad ? rules : rules.filter(({ SysKey }) => SysKey !== 'OnlyDirectFlight'),
  );
  if (!offered.data.length) return asChosen;
  const answer = await askForPolicy(page, {
    ...offered,
    flightType: isAbroad ? 'intl' : undefined,
  });
  if (answer === 'stay') return { flight: chosen, agreed: offered.breachPolicy };
  return answer && { flight: answer, agreed: [] };
}

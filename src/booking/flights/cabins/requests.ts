import type { AirSummary } from '@/booking/common/flights';
import { answerOf } from '@/net/answers';
import { restCall } from '@/net/facade';
import { log } from '@/platform/log';

const flightShoppingTerms = restCall<{ TermText?: string }, { Agency: string; ABFareId: string }>(
  'IntlAir.FlightShoppingTerms',
);

/** Whoever books waits for them no longer than that. */
const LIMIT_SECONDS = 10;

/** The rules of a fare for refunds and changes, as HTML; nothing when they can't be had. */
export async function fetchTerms(
  { AgencyCode: Agency, ABFareId }: Pick<AirSummary, 'AgencyCode' | 'ABFareId'>,
  signal: AbortSignal,
) {
  try {
    const ask = () => flightShoppingTerms({ Agency, ABFareId }, signal);
    const { Result } = await answerOf(ask, LIMIT_SECONDS);
    // Its lines are parted by a backslash and an n.
    return Result.TermText?.replaceAll('\\n', '<br>') || undefined;
  } catch (error) {
    log.debug('The rules of the fare are missing', error);
    return undefined;
  }
}

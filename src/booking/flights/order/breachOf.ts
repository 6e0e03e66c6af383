import type { AirSummary } from '@/booking/common/flights';
import { breachText } from '../breachText';
import { getLegTip } from '../legs';

/** What chosen fares break of the travel policy, leg by leg; nothing where they keep to it. */
export const breachOf = (legs: readonly AirSummary[], ticketType: 0 | 1 = 0) =>
  legs
    .flatMap(({ selectedCabin }, leg) => {
      const text = breachText(selectedCabin?.BreachPolicy, ticketType);
      return text ? `${getLegTip({ tripType: legs.length > 2 ? 2 : 1 }, leg)}\n${text}` : [];
    })
    .join('\n\n');

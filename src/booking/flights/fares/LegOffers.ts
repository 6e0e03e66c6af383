import type { AirSummary, PolicyBreach } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screenProps';

/** What the choice of a fare has to know of the list that it is made from. */
export interface LegOffers {
  readonly passProps: FlightLegProps;
  /** All that was found, with all fares of the cabins that were searched for, whatever filters hide. */
  readonly flights: readonly AirSummary[];
  /** The rules of the travel policy that the search was held against. */
  readonly breachPolicy: readonly PolicyBreach[];
}

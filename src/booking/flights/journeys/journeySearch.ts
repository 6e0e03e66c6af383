import type { FlightLegProps } from '@/booking/common/screens';
import { FlightShopping } from '@/net/services/FlightShopping';
import { freed } from '../shopping/narrowing';
import { readReplyAbroad } from '../shopping/readReply';
import { shoppingSearch } from '../shopping/shoppingSearch';
import { takeJourneys, type FoundJourneys } from './journeys';

/** The search for whole journeys abroad, which the lists of all legs share. */
export const journeySearch = ({ param }: Pick<FlightLegProps, 'param'>) =>
  shoppingSearch({
    request: () => param,
    ask: FlightShopping.getInterAir,
    read: readReplyAbroad,
    take: (records, before?: FoundJourneys) => {
      const sold = records.filter(({ BerthList }) => BerthList.length);
      const offered = param.isPrivate ? sold.map(freed) : sold;
      return takeJourneys(offered, param.departureDates.length, before);
    },
  });

export type JourneySearch = ReturnType<typeof journeySearch>;

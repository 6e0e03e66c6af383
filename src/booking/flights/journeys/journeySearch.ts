import type { AirSummary } from '@/booking/common/flights';
import { seatsLeft } from '@/booking/common/flights/seatsLeft';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { FlightShopping } from '@/net/services/FlightShopping';
import { freed } from '../shopping/narrowing';
import { readReplyAbroad } from '../shopping/readReply';
import { shoppingSearch } from '../shopping/shoppingSearch';
import { takeJourneys, type FoundJourneys } from './journeys';

/** A journey lacks the leg that is sold out, and is none. */
const isSold = ({ BerthList: [fare] }: AirSummary) =>
  !!fare && (!fare.Seats || seatsLeft(fare.Seats) > 0);

/** The search for whole journeys abroad, which the lists of all legs share. */
export const journeySearch = ({ param }: Pick<FlightLegProps, 'param'>) =>
  shoppingSearch({
    request: () => param,
    ask: FlightShopping.getInterAir,
    read: readReplyAbroad,
    take: (records, before?: FoundJourneys) => {
      const sold = records.filter(isSold);
      const offered = param.isPrivate ? sold.map(freed) : sold;
      return takeJourneys(offered, param.departureDates.length, before);
    },
  });

export type JourneySearch = ReturnType<typeof journeySearch>;

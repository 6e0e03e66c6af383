import dayjs from 'dayjs';
import { loadAirlineNames } from '@/booking/common/show/airlineNames';
import { countedPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import { getJourneys } from '@/net/services/JourneyInfo';
import { loadUserCode } from '@/net/staffInfo';

const PAGE_SIZE = 10;

interface Period {
  StartDate: string;
  EndDate: string;
  IsDesc?: true;
}

/** With its distance from Greenwich. */
const moment = (time: dayjs.Dayjs) => time.format();

function fetchTrips(AccountNo: string | undefined, periodAt: (now: dayjs.Dayjs) => Period) {
  let period: Period;
  return async (page: number, signal: AbortSignal) => {
    // All pages of a list are of one moment: a trip that begins in between would move the others.
    if (page === 1) period = periodAt(dayjs());
    const asked = period;
    const UserCode = AccountNo || (await loadUserCode());
    const [{ journeys, total }] = await Promise.all([
      getJourneys(
        {
          UserCode,
          ProductCategoryID: '2,3,8,9',
          PageSize: PAGE_SIZE,
          PageCount: page,
          IsPassengerOutTicket: true,
          ...asked,
        },
        signal,
      ),
      // Trips can be read without them.
      loadAirlineNames().catch(() => undefined),
    ]);
    return countedPage(journeys, total, page, PAGE_SIZE);
  };
}

/** The trips to come, and those made, of an adviser's customers. */
export const tripTabs = (AccountNo?: string) =>
  new PagedTabs([
    fetchTrips(AccountNo, (now) => ({
      StartDate: moment(now),
      EndDate: moment(now.add(2, 'year')),
    })),
    fetchTrips(AccountNo, (now) => ({
      StartDate: '2010-01-01',
      EndDate: moment(now),
      IsDesc: true,
    })),
  ]);

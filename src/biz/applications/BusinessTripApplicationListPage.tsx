/*
 * Shows what one account has applied for as a paged list of cards, each with the booking found
 * under it. One `OwnApplications` object per mounted page holds both the list and the map of
 * trades. Loading a page of the list also starts the look-ups of its trades, so cards appear first
 * and their bookings join them later.
 */
import { useEffect, useState } from 'react';
import { adviserOf } from '@/booking/common/order/adviser';
import { HostScreen } from '@/components/HostScreen';
import { PagedListView } from '@/components/load/PagedListView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import type { Trade } from '@/net/services/Trade';
import { forEmployees } from '../forEmployees';
import { ApplicationCard } from './ApplicationCard';
import { OwnApplications } from './OwnApplications';
import { useOpenApplication } from './useOpenApplication';
import { useWithdraw } from './useWithdraw';

interface Props {
  /** The applicant's user code. */
  AccountNo: string;
}

/** What somebody has applied for, and what he has booked under it. */
export const BusinessTripApplicationListPage = forEmployees<Props>(({ navigator, AccountNo }) => {
  const page = usePage();
  // Made once per mount, so a later `AccountNo` would not reach it. The page goes along because
  // its closing aborts the look-ups of trades.
  const [own] = useState(() => new OwnApplications(AccountNo, page));
  const { list, trades } = own;
  // `void` drops the promise, since React takes what an effect returns for its cleanup.
  useEffect(() => void list.start(), [list]);
  const open = useOpen(navigator);
  const openApplication = useOpenApplication(navigator, () => void list.renew());
  const withdraw = useWithdraw(list);

  const openOrder = (application: BusinessTripApplication, trade: Trade) =>
    open('OrderDetailPage', {
      OrderId: trade.TradeID,
      BookerID: AccountNo,
      LoginAccount: '',
      AccountNo,
      ServiceStaffInfo: adviserOf(trade),
      // Looks up the trade of this application alone, so the list keeps its loaded pages. When the
      // look-up fails, the trade already in the map stays.
      RefreshEvent: () => void own.findTrade(application),
    });
  return (
    <HostScreen title={locale.traApplicate_travelApplicate} navigator={navigator}>
      <PagedListView
        list={list}
        keyExtractor={({ ID }) => String(ID)}
        contentContainerStyle={{ paddingBottom: SPACE.s }}
        renderItem={({ item }) => (
          <ApplicationCard
            application={item}
            trades={trades}
            onWithdraw={() => withdraw(item)}
            onOpen={() => openApplication(item)}
            onOpenOrder={(trade) => openOrder(item, trade)}
          />
        )}
      />
    </HostScreen>
  );
});

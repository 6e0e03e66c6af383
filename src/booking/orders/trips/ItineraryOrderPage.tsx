/*
 * Shows an adviser's trips in two tabs, those to come and those made, and opens the sales order of
 * a trip when it is pressed. Both lists are begun as soon as the page mounts, so neither waits for
 * its tab to be chosen. A refresh asked for by the order page is passed on to whoever opened this
 * one.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Press } from '@/components/Press';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { OrderTabsView } from '../list/OrderTabsView';
import { JourneyItem } from './JourneyItem';
import { tripTabs } from './tripTabs';

interface Props extends HostProps {
  /** The adviser's; else that of who is signed in. */
  AccountNo?: string;
  RefreshEvent?: () => void;
}

/**
 * A title's place is the number of its tab, so the order must stay that of the lists in
 * `tripTabs`.
 */
const titles = ['待出行', '已出行'];

/** The trips of an adviser's customers: those to come, and those made. */
export const ItineraryOrderPage = observer(({ navigator, AccountNo, RefreshEvent }: Props) => {
  // Built once for the life of the page: a later change of `AccountNo` would not rebuild the
  // lists.
  const [tabs] = useState(() => tripTabs(AccountNo));
  const open = useOpen(navigator);
  useEffect(() => titles.forEach((_, tab) => tabs.begin(tab)), [tabs]);
  return (
    <HostScreen title={locale.myTrip} navigator={navigator}>
      <OrderTabsView
        tabs={tabs}
        titles={titles}
        loading={locale.loading}
        keyOf={({ PSOShortNr, SeqNr }) => PSOShortNr && `${PSOShortNr}/${SeqNr}`}
        renderOrder={(journey) => (
          <Press
            onPress={() =>
              open('SalesOrderDetailPage', {
                OrderID: journey.SOShortNr,
                BookerID: journey.BookerID,
                RefreshEvent: () => RefreshEvent?.(),
              })
            }
          >
            <JourneyItem OrderInfo={journey} />
          </Press>
        )}
      />
    </HostScreen>
  );
});

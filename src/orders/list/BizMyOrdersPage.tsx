/*
 * Shows the orders of one account in four tabs, with a sheet to filter them. The store is built
 * from the account number and the page, fetches the rows and takes the filter that the sheet hands
 * back; this component itself only remembers whether the sheet is open.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { locale } from '../../i18n/locale';
import { usePage } from '../../navigation';
import { BizMyOrdersStore } from './BizMyOrdersStore';
import { FilterSheet } from '../../booking/common/FilterSheet';
import { OrderTabsView } from './OrderTabsView';
import { SalesOrderCard } from './SalesOrderCard';

interface Props extends HostProps {
  /** The traveller's, whose orders they are. */
  AccountNo: string;
}

/** What a business traveller has booked. He can still close what is neither paid nor issued. */
export const BizMyOrdersPage = observer(({ navigator, AccountNo }: Props) => {
  const page = usePage();
  // Built once: another `AccountNo` on a mounted page would change the cards' `UserInfo` but not
  // the orders that are fetched.
  const [store] = useState(() => new BizMyOrdersStore(AccountNo, page));
  const [isFiltering, setIsFiltering] = useState(false);
  // All four tabs start loading here, not when they are first looked at.
  useEffect(() => store.start(), [store]);
  // The titles stand in the order of `tabs` in the store, so the two have to change together.
  // After a cancellation the card's `RefreshEvent` marks the order in the lists already loaded,
  // and nothing is fetched again.
  return (
    <HostScreen
      title={locale.myOrder}
      navigator={navigator}
      rightIcon="0xe675"
      rightLabel={locale.screen}
      rightDot={store.tabs.isSearched}
      onRightClick={() => setIsFiltering(true)}
    >
      <OrderTabsView
        tabs={store.tabs}
        titles={[locale.allOrder, locale.waitApproval, locale.waitPayment, locale.finished]}
        loading={locale.loading}
        renderOrder={(order) => (
          <SalesOrderCard
            itemInfo={order}
            UserInfo={{ UserCode: AccountNo }}
            navigator={navigator}
            RefreshEvent={() => store.markCancelled(order)}
          />
        )}
      />
      <FilterSheet
        withDates
        visible={isFiltering}
        onClose={() => setIsFiltering(false)}
        filter={store.filtering.filter}
        onApply={(filter) => void store.applyFilter(filter)}
        texts={locale}
        anyProduct={locale.all}
      />
    </HostScreen>
  );
});

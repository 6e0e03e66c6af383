/*
 * Shows one traveller's orders in four tabs and lets him search them. The page makes its store
 * from `AccountNo`, starts the tabs after mounting and hands each filter to the store, which fills
 * the same tabs that the view draws. A card opens the detail page by the order's `TradeID`. After
 * a cancellation the card calls back, and the store marks the order in place.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { OrdersScreen } from '@/booking/common/orderList/OrdersScreen';
import type { HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { BizMyOrdersStore } from './BizMyOrdersStore';
import { OrderTabsView } from './OrderTabsView';
import { SalesOrderCard } from './SalesOrderCard';

interface Props extends HostProps {
  /** The traveller's, whose orders they are. */
  AccountNo: string;
}

/** What a business traveller has booked. He can still close what is neither paid nor issued. */
export const BizMyOrdersPage = observer(({ navigator, AccountNo }: Props) => {
  const page = usePage();
  // The initialiser runs on the first render only, so the store keeps the `AccountNo` it began
  // with; orders of another account need a newly mounted page.
  const [store] = useState(() => new BizMyOrdersStore(AccountNo, page));
  useEffect(() => store.start(), [store]);
  const open = useOpen(navigator);
  return (
    <OrdersScreen
      title={locale.myOrder}
      navigator={navigator}
      isSearched={store.tabs.isSearched}
      withDates
      filter={store.filtering.filter}
      onApply={(filter) => void store.applyFilter(filter)}
      texts={locale}
      anyProduct={locale.all}
    >
      <OrderTabsView
        tabs={store.tabs}
        titles={[locale.allOrder, locale.waitApproval, locale.waitPayment, locale.finished]}
        loading={locale.loading}
        renderOrder={(order) => (
          <SalesOrderCard
            isOwn
            itemInfo={order}
            UserInfo={{ UserCode: AccountNo }}
            navigator={navigator}
            onOpen={() =>
              open('OrderDetailPage', { OrderId: order.TradeID, BookerID: order.BookerID })
            }
            RefreshEvent={() => store.markCancelled(order)}
          />
        )}
      />
    </OrdersScreen>
  );
});

/*
 * Shows the orders that the signed-in adviser follows, in tabs by state and with a search. The
 * store holds the filter and the tabs; applying a filter there loads the tabs anew, and this page
 * draws them again as cards. Each card opens the adviser's own detail page by `SOShortNr`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { hasCriteria } from '@/booking/common/orderList/OrderFilter';
import { OrdersScreen } from '@/booking/common/orderList/OrdersScreen';
import type { HostProps } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { lan } from '@/i18n/LanguageType';
import { useOpen } from '@/navigation';
import type { StaffInfo } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { followedTabs, MyOrderStore } from './MyOrderStore';
import { OrderTabsView } from './OrderTabsView';
import { SalesOrderCard } from './SalesOrderCard';

interface Props extends HostProps {
  AccountNo?: string;
  UserInfo?: StaffInfo;
}

/**
 * Titles and loaders both come from `followedTabs`, in the same order, so a title can't end up
 * above another tab's orders.
 */
const titles = followedTabs.map(({ name }) => name);

/** The orders that the signed-in adviser looks after, whoever has opened the page. */
export const MyOrder = observer(({ navigator }: Props) => {
  const [store] = useState(() => new MyOrderStore());
  // `applyFilter` can be taken off the store because the store binds its methods. Reading `filter`
  // here, inside the observer, is what redraws the page when another one is set.
  const { tabs, filter, applyFilter } = store;
  const open = useOpen(navigator);
  return (
    <OrdersScreen
      title="我的跟单"
      navigator={navigator}
      isSearched={hasCriteria(filter)}
      filter={filter}
      onApply={applyFilter}
      texts={{ ...lan, passenger: '旅客', passengers_name: '请输入旅客姓名' }}
      anyProduct="所有类型"
    >
      <OrderTabsView
        tabs={tabs}
        titles={titles}
        loading="获取数据中..."
        empty={<StateView state="notFound" text="您账户下查无此类型订单！！！" />}
        end="没有更多数据了！！！"
        renderOrder={(order) => (
          <SalesOrderCard
            itemInfo={order}
            UserInfo={UtilFunc.getStaffInfo()}
            navigator={navigator}
            onOpen={() =>
              open('SalesOrderDetailPage', { OrderID: order.SOShortNr, BookerID: order.BookerID })
            }
          />
        )}
      />
    </OrdersScreen>
  );
});

/*
 * Shows the orders that an adviser follows, in tabs, with a sheet to filter them. `MyOrderStore`
 * holds the lists and the filter, and this component holds only whether the sheet is open. The
 * sheet passes its filter straight to the store, whose lists `OrderTabsView` then draws.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { StateView } from '../../components/StateView';
import { lan } from '../../i18n/LanguageType';
import type { StaffInfo } from '../../net/records';
import { UtilFunc } from '../../net/UtilFunc';
import { FilterSheet } from '../../booking/common/FilterSheet';
import { followedTabs, MyOrderStore } from './MyOrderStore';
import { OrderTabsView } from './OrderTabsView';
import { SalesOrderCard } from './SalesOrderCard';

interface Props extends HostProps {
  AccountNo?: string;
  UserInfo?: StaffInfo;
}

/**
 * Taken from `followedTabs`, so a tab's name is changed there. It is worked out once, when the
 * module loads.
 */
const titles = followedTabs.map(({ name }) => name);

/** The orders that the signed-in adviser looks after, whoever has opened the page. */
export const MyOrder = observer(({ navigator }: Props) => {
  const [store] = useState(() => new MyOrderStore());
  const [isFiltering, setIsFiltering] = useState(false);
  // `applyFilter` is taken off the store and later called bare, so it must stay bound to it.
  const { tabs, filter, applyFilter } = store;
  // The adviser's record is read anew whenever a card is rendered, and may still lack a
  // `UserCode`. In `texts` the two passenger entries come after `...lan` because the later ones
  // win.
  return (
    <HostScreen
      title="我的跟单"
      navigator={navigator}
      rightIcon="0xe675"
      rightLabel={lan.screen}
      onRightClick={() => setIsFiltering(true)}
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
          />
        )}
      />
      <FilterSheet
        visible={isFiltering}
        onClose={() => setIsFiltering(false)}
        filter={filter}
        onApply={applyFilter}
        texts={{ ...lan, passenger: '旅客', passengers_name: '请输入旅客姓名' }}
        anyProduct="所有类型"
      />
    </HostScreen>
  );
});

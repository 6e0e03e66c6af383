import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { decideOrder } from '@/booking/common/order/decideOrder';
import { OrdersScreen } from '@/booking/common/orderList/OrdersScreen';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import type { Trade } from '@/net/services/Trade';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { ApprovalTabs, type ApprovalsProps } from './ApprovalTabs';
import { OrderApprovalItem } from './OrderApprovalItem';
import { OrderApprovalsStore } from './OrderApprovalsStore';
import { useDecide } from './useDecide';

const keyOf = ({ TradeID }: Trade) => TradeID;

/** Where companies approve each order. */
export const OrderApprovalListPage = forEmployees<ApprovalsProps>(
  observer(({ navigator, AccountNo, CompanyID, RefreshEvent }: ApprovalsProps & EmployeeProps) => {
    const page = usePage();
    const approver = { account: AccountNo, company: CompanyID };
    const [store] = useState(() => new OrderApprovalsStore(approver, page));
    const { decide, decided } = useDecide(store.tabs, keyOf, RefreshEvent);
    return (
      <OrdersScreen
        title={locale.myApproval}
        navigator={navigator}
        isSearched={store.tabs.isSearched}
        withDates
        withoutTravellers
        filter={store.filtering.filter}
        onApply={(filter) => void store.applyFilter(filter)}
        texts={locale}
        anyProduct={locale.all}
      >
        <ApprovalTabs
          tabs={store.tabs}
          keyOf={keyOf}
          onDecide={(trade, isPass) =>
            decide(trade, isPass, () => decideOrder(approver, trade, isPass))
          }
          renderCard={(trade, onDecide) => (
            <OrderApprovalItem
              itemInfo={trade}
              navigator={navigator}
              RefreshEvent={() => decided(keyOf(trade))}
              onDecide={onDecide}
            />
          )}
        />
      </OrdersScreen>
    );
  }),
);

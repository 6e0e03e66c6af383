import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FilterSheet } from '../../booking/common/FilterSheet';
import { HostScreen } from '../../components/HostScreen';
import { locale } from '../../i18n/locale';
import { usePage } from '../../navigation';
import type { Trade } from '../../net/services/Trade';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { ApprovalTabs } from './ApprovalTabs';
import { OrderApprovalItem } from './OrderApprovalItem';
import { OrderApprovalsStore } from './OrderApprovalsStore';
import { useDecide } from './useDecide';

interface Props {
  /** The approver's user code. */
  AccountNo: string;
  /** The code of his company. */
  CompanyID: string;
  /** After each decision. */
  RefreshEvent: () => void;
}

const keyOf = ({ TradeID }: Trade) => TradeID;

/** Where companies approve each order. */
export const OrderApprovalListPage = forEmployees<Props>(
  observer(({ navigator, AccountNo, CompanyID, RefreshEvent }: Props & EmployeeProps) => {
    const page = usePage();
    const [store] = useState(() => new OrderApprovalsStore(AccountNo, CompanyID, page));
    const [isFiltering, setIsFiltering] = useState(false);
    const refresh = () => {
      RefreshEvent();
      store.tabs.renew();
    };
    const decide = useDecide(store.tabs, keyOf, refresh);
    return (
      <HostScreen
        title={locale.myApproval}
        navigator={navigator}
        rightIcon="0xe675"
        rightLabel={locale.screen}
        onRightClick={() => setIsFiltering(true)}
      >
        <ApprovalTabs
          tabs={store.tabs}
          keyOf={keyOf}
          renderCard={(trade, isWaiting) => (
            <OrderApprovalItem
              itemInfo={trade}
              navigator={navigator}
              RefreshEvent={refresh}
              onDecide={
                isWaiting
                  ? (isPass) => decide(trade, isPass, () => store.decide(trade, isPass))
                  : undefined
              }
            />
          )}
        />
        <FilterSheet
          withDates
          withoutTravellers
          visible={isFiltering}
          onClose={() => setIsFiltering(false)}
          filter={store.filter}
          onApply={(filter) => void store.applyFilter(filter)}
          texts={locale}
          anyProduct={locale.all}
        />
      </HostScreen>
    );
  }),
);

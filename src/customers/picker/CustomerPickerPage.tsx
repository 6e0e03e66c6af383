/*
 * Shows customers in tabs of paged lists and opens the website for the one who is pressed. The
 * code of that customer is added to the given address, so `flights/index` becomes
 * `flights/index?booker=710102`; the address must therefore come without a query of its own.
 */
import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedListView } from '@/components/load/PagedListView';
import { PagedTabsView } from '@/components/load/PagedTabsView';
import { StateView } from '@/components/StateView';
import { useOpen } from '@/navigation';
import { CustomerRow } from './CustomerRow';
import { customerTabs, customerTitles } from './customerTabs';

interface Props extends HostProps {
  /** The website's page on which the booking goes on. */
  url: string;
  booking?: boolean;
  UserInfo?: object;
}

/** The adviser chooses for whom he books; the website then goes on in that customer's name. */
export const CustomerPickerPage = ({ navigator, url }: Props) => {
  // The function is handed over uncalled: React runs it on mounting and keeps the result, where a
  // call here would build new tabs on every redraw.
  const [tabs] = useState(customerTabs);
  const open = useOpen(navigator);
  return (
    <HostScreen title="客户" navigator={navigator}>
      <PagedTabsView tabs={tabs} titles={customerTitles}>
        {(list) => (
          <PagedListView
            list={list}
            keyExtractor={({ UserCode }) => UserCode}
            renderItem={({ item }) => (
              <CustomerRow
                customer={item}
                onPress={() => open('CustomWebView', { url: `${url}?booker=${item.UserCode}` })}
              />
            )}
            loading="获取数据中..."
            empty={<StateView state="empty" text="暂无该类型人员数据！！！" />}
            end="没有更多数据了！！！"
          />
        )}
      </PagedTabsView>
    </HostScreen>
  );
};

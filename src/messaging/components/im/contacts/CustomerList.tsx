/*
 * Shows three lists of customers from `imClient.guestGroup`, one tab each, where the index of the
 * tab picks the key of the list. Drawing and loading are apart: the rows come from the observed
 * client, while `useLoading` runs `reload` and tells how far it is. So rows that are there can be
 * used during a request, and the indicator floats above them without catching taps. A tap leads to
 * the profile or, with `booking`, to a web page that is told the customer's code.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { screen, type Navigator } from '@/navigation';
import { imClient } from '@/messaging/core';
import type { IMUser } from '@/messaging/core/records';
import { go, type Open } from '@/messaging/routes';
import { AntResult, AtActivityIndicator, TabButton } from '../..';
import { Waiting } from '@/components/load/Waiting';
import { WhenStarted } from '../WhenStarted';
import { ContactList } from './ContactList';
import { useLoading } from '@/components/load/Loading';

interface Props {
  routesFriendDetail?: Open<'friendDetail'>;
  /** A tap books for the customer on the page at `url`. */
  booking?: boolean;
  url?: string;
  /** For that page. */
  UserInfo?: unknown;
  navigator?: Navigator;
}

const tabs = [
  ['服务过的', 'ServiceList'],
  ['销售过的', 'SalesList'],
  ['最近联系', 'RecentlyList'],
] as const;

/**
 * The `?` is added here, so `url` must come without a query. With `url` 'order/new' and the code
 * 'U/100' the page opens at 'order/new?bookerID=U%2F100'; a customer without a code gives an empty
 * `bookerID`.
 */
function open(user: IMUser, { booking, url, UserInfo, navigator, routesFriendDetail }: Props) {
  if (!booking) return go(routesFriendDetail, 'friendDetail', user.IMNr);
  const passProps = {
    url: `${url}?bookerID=${encodeURIComponent(user.UserCode ?? '')}`,
    UserInfo,
    user,
  };
  navigator?.push({ name: 'webview', component: screen('CustomWebView'), passProps });
}

/**
 * The group is read after the wait, so the result is what the client holds once the request is
 * done.
 */
async function reload() {
  await imClient.prepareGuestGroup(true);
  return imClient.guestGroup;
}

const Customers = observer((props: Props) => {
  const [current, setCurrent] = useState(0);
  const { guestGroup } = imClient;
  // Who is known from an earlier visit can be tapped while the newest ones come.
  const loading = useLoading(reload, guestGroup.ServiceList && guestGroup);
  // A list that is not there counts as empty. The loading status then decides between the no-data
  // page and the wait.
  const customers = guestGroup[tabs[current]![1]] ?? [];
  return (
    <View style={styles.page}>
      <TabButton tabTitles={tabs.map(([title]) => title)} current={current} onClick={setCurrent} />
      {customers.length > 0 ? (
        <ContactList
          key={current}
          showLetters={false}
          data={customers}
          onContactUserClick={(user) => open(user, props)}
        />
      ) : loading.status === 'ready' ? (
        <AntResult noData />
      ) : (
        <Waiting failure={loading.failure} onRetry={() => void loading.reload()} />
      )}
      {customers.length > 0 && loading.status === 'loading' && (
        <View style={styles.above}>
          <AtActivityIndicator content="加载中..." />
        </View>
      )}
    </View>
  );
});

/** The adviser's customers, by what he has had to do with them. */
export const CustomerList = (props: Props) => (
  <WhenStarted>
    <Customers {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  above: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingBottom: 10,
    borderRadius: 8,
    backgroundColor: '#fff',
    boxShadow: '0 1px 8px rgba(0,0,0,0.2)',
    pointerEvents: 'none',
  },
});

import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { useOpen, usePage } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { loadAirports } from '@/net/airports';
import type { StaffAccount } from '@/net/records';
import { session } from '@/net/session';
import { loadStaffInfo } from '@/net/staffInfo';
import { Alert } from '@/platform/Alert';
import { whenIdle } from '@/platform/whenIdle';
import {
  bookingEntries,
  businessTravel,
  orderItems,
  type BookingEntry,
  type WorkItem,
} from './items';
import { shownWorkItems, toShowPushInfo } from './recommendations';
import { startHeartbeat } from './requests';
import { BookingTile, TileCard, WorkTile } from './Tiles';
import { checkForUpdate } from './updateNotice';
import { useTicketPages } from './useTicketPages';

/** How the version server wants to be asked from here. */
const QUESTION = {
  method: 'POST',
  headers: { 'Content-Type': 'application/x-www-form-urlencode' },
  body: '{}',
};

const BOOKING_HELP =
  '帮助客户进行订票请点击‘为客户订票’，则先跳转选择要帮助订票的人员；为自己订票请点击‘自己订票’进行预订！';

/**
 * What begins with each Workbench that is built, once its tiles are there. The signs of life also end
 * with it.
 */
function useStart() {
  const page = usePage();
  const { userCode } = session;
  useEffect(() => {
    if (!userCode) return undefined;
    let isOver = false;
    let stopHeartbeat: (() => void) | undefined;
    void whenIdle().then(() => {
      if (isOver) return;
      stopHeartbeat = startHeartbeat(userCode);
      if (page) void checkForUpdate(page, QUESTION);
      void loadStaffInfo().then(loadAirports);
    });
    return () => {
      isOver = true;
      stopHeartbeat?.();
    };
  }, [page, userCode]);
}

/** Read when a page is opened with it: at the start it would hold up the tiles. */
const account = (): Promise<StaffAccount> =>
  AccountInfo.getAsyncUserInfo().catch(() => ({ UserCode: session.userCode ?? '' }));

interface Props extends HostProps {
  /** Whether it is the chosen tab. */
  isShown?: boolean;
}

/** The tab that an adviser sees first. */
export const WorkbenchTab = observer(({ navigator, isShown = true }: Props) => {
  const open = useOpen(navigator);
  const openTicketPage = useTicketPages(navigator);
  useStart();
  // Before it is drawn, so that no tile goes while somebody looks for another.
  useLayoutEffect(() => {
    if (isShown) void toShowPushInfo();
  }, [isShown]);

  const bookingEvent = ({ url }: BookingEntry) =>
    Alert.alert(
      '提示',
      BOOKING_HELP,
      [
        { text: '自己订票', onPress: () => open('CustomWebView', { url }) },
        {
          text: '为客户订票',
          onPress: () =>
            void account().then((UserInfo) => open('Customer', { booking: true, url, UserInfo })),
        },
      ],
      { cancelable: true },
    );
  const openBusinessTravel = () =>
    void AccountInfo.getEmployee().then(
      () => open('BizTravelHome'),
      () => open('BizLoginPage'),
    );
  const workItemClick = async ({ go }: WorkItem) =>
    go({ open, openTicketPage, UserInfo: await account() });
  const tileOf = (item: WorkItem) => (
    <WorkTile key={item.name} item={item} onPress={() => void workItemClick(item)} />
  );
  return (
    <HostScreen title="工作台" leftText=" ">
      <ScrollView contentContainerStyle={styles.content}>
        <TileCard title="工作应用">{shownWorkItems().map(tileOf)}</TileCard>
        <TileCard title="订单模块">{orderItems.map(tileOf)}</TileCard>
        <TileCard title="预订入口">
          {bookingEntries.map((entry) => (
            <BookingTile key={entry.name} entry={entry} onPress={() => bookingEvent(entry)} />
          ))}
          <BookingTile entry={businessTravel} onPress={openBusinessTravel} />
        </TileCard>
      </ScrollView>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.s },
});

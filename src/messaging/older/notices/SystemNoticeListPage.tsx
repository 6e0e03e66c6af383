/*
 * Shows notices as a paged list and leads from a notice to its order. The page owns one store,
 * starts its list on mounting and renews it on coming back. A press first marks the notice read in
 * the store, then opens the order.
 */
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedListView } from '@/components/load/PagedListView';
import { useOpen, useReturn } from '@/navigation';
import { SystemNoticeCard } from './SystemNoticeCard';
import { SystemNoticeStore, type SystemNotice } from './SystemNoticeStore';

/** Notices about orders in approval; each leads to its order. */
export function SystemNoticeListPage({ navigator }: HostProps) {
  // Made once by the initialiser: a new store for each render would drop the loaded rows and start
  // the effect again.
  const [store] = useState(() => new SystemNoticeStore());
  const { list, user } = store;
  const open = useOpen(navigator);
  useEffect(() => void list.start(), [list]);
  // The order may have been approved or cancelled there, which brings new notices.
  useReturn(() => void list.renew());

  const openOrder = (notice: SystemNotice) => {
    const { OrderID = '', BookerID = '' } = notice;
    store.setMsgListRead(notice);
    // Who didn't book the order comes to approve it: booker '5' and account '7' give IsApproval
    // true, '5' and '5' false.
    open('OrderDetailPage', {
      OrderId: OrderID,
      BookerID,
      LoginAccount: user?.Phone || user?.Email,
      AccountNo: user?.Account,
      IsApproval: BookerID !== user?.Account,
    });
  };
  return (
    <HostScreen title="系统通知" navigator={navigator}>
      <PagedListView
        list={list}
        keyExtractor={({ Id }) => String(Id)}
        renderItem={({ item }) => (
          <SystemNoticeCard notice={item} onPress={() => openOrder(item)} />
        )}
      />
    </HostScreen>
  );
}

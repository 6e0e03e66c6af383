import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import type { OrderDetailProps } from '@/booking/common/screens';
import { HostScreen } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { locale } from '@/i18n/locale';
import { ApprovalTimeline } from './ApprovalTimeline';
import { OrderDetailStore } from './OrderDetailStore';
import { OrderOperations } from './OrderOperations';

/** One order with all that belongs to it, for whoever booked it, travels on it or approves it. */
export const OrderDetailPage = observer((props: OrderDetailProps) => {
  const [store] = useState(() => new OrderDetailStore(props));
  useEffect(() => {
    void store.load();
    return store.order.clear;
  }, [store]);
  const { trade, order } = store;
  return (
    <HostScreen title={locale.orderDetail} navigator={props.navigator}>
      <ScrollView tabIndex={0}>
        {!trade && (
          <StateView
            state={order.failure ? 'failed' : 'loading'}
            text={order.failure}
            onAction={store.load}
          />
        )}
        {trade && <ApprovalTimeline store={store} />}
      </ScrollView>
      {trade && <OrderOperations store={store} />}
    </HostScreen>
  );
});

/*
 * Shows one order with its adviser, and a bar with two ways to pay while the order is payable. The
 * store does the loading: the page asks for the order on mounting and again on return, and as an
 * observer it renders anew when the result, the staff or the airports change. Until there is an
 * order, the waiting view takes its place and offers the same load as a retry.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Waiting } from '@/components/load/Waiting';
import { SPACE, theme } from '@/components/theme';
import { useOpen, useReturn } from '@/navigation';
import { creditAddress } from '../list/products';
import { AdviserBlock } from './OrderBlocks';
import { OrderView } from './OrderView';
import type { OrderDetail } from './records';
import { SalesOrderDetailStore } from './SalesOrderDetailStore';

interface Props extends HostProps {
  /** The number that people see. */
  OrderID: string;
  BookerID: string;
  RefreshEvent?: () => void;
}

/** One order that an adviser looks after, and the ways to pay for it. */
export const SalesOrderDetailPage = observer(({ navigator, OrderID }: Props) => {
  // The initializer runs once, so one store, with the OrderID of the first render, serves the page
  // until it unmounts.
  const [store] = useState(() => new SalesOrderDetailStore(OrderID));
  useEffect(() => {
    store.getOrderDetail();
    // Returned, not called: React runs it as the cleanup when the page goes.
    return store.order.clear;
  }, [store]);
  // It may have been paid there.
  useReturn(store.getOrderDetail);
  // Undefined until a load succeeds. The adviser block stands outside this choice and so shows
  // during loading and after a failure, too.
  const order = store.orderInfo;
  return (
    <HostScreen title="订单详情" navigator={navigator}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.blocks}>
        {order ? (
          <OrderView order={order} getAirportName={store.getAirportName} />
        ) : (
          <Waiting
            failure={store.order.failure}
            onRetry={store.getOrderDetail}
            texts={{ loading: '获取数据中...', retry: '重试' }}
          />
        )}
        <AdviserBlock staff={store.userInfo} />
      </ScrollView>
      {order?.IsPayable && <PayBar navigator={navigator} order={order} />}
    </HostScreen>
  );
});

/**
 * Mounted only for a payable order. The booker's way hands the whole order to the next page; the
 * credit way needs just an address built from it.
 */
const PayBar = ({ navigator, order }: HostProps & { order: OrderDetail }) => {
  const open = useOpen(navigator);
  const toPayOrder = () => open('PayOrder', { OrderInfo: order });
  const workPay = () => open('CustomWebView', { url: creditAddress(order) });
  return (
    <View style={styles.bar}>
      <Button type="warning" style={styles.button} onClick={toPayOrder}>
        订票人支付
      </Button>
      <Button type="warning" style={styles.button} onClick={workPay}>
        员工信用支付
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  blocks: { paddingBottom: SPACE.m },
  bar: {
    flexDirection: 'row',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.color.border,
    backgroundColor: '#fff',
  },
  button: { flex: 1, borderWidth: 1 },
});

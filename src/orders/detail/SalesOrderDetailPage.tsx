/*
 * Shows one order and, once it is loaded and payable, a bar with two ways to pay. The page keeps
 * one store for its whole life: the store loads the order, the observers draw what it holds, and
 * `PayBar` reads the same store to open the payment pages. Loading, retrying and coming back to
 * the page all go through `getOrderDetail`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { Waiting } from '../../components/load/Waiting';
import { SPACE, theme } from '../../components/theme';
import { useOpen, useReturn } from '../../navigation';
import { AdviserBlock } from './OrderBlocks';
import { OrderView } from './OrderView';
import { SalesOrderDetailStore } from './SalesOrderDetailStore';

interface Props extends HostProps {
  /** The number that people see. */
  OrderID: string;
  BookerID: string;
  RefreshEvent?: () => void;
}

/** One order that an adviser looks after, and the ways to pay for it. */
export const SalesOrderDetailPage = observer(({ navigator, OrderID }: Props) => {
  // Made on the first render only: a later change of `OrderID` would not reach the store, so
  // another order needs a newly mounted page.
  const [store] = useState(() => new SalesOrderDetailStore(OrderID));
  // Loads after the first render and clears the order on leaving. `clear` and `getOrderDetail` are
  // passed on as bare functions, so they must work without being called on their objects.
  useEffect(() => {
    store.getOrderDetail();
    return store.order.clear;
  }, [store]);
  // It may have been paid there.
  useReturn(store.getOrderDetail);
  // `Waiting` stands in for the order as long as there is no `orderInfo`, both while loading and
  // after a failure. The adviser's block does not depend on the order and shows in either case.
  return (
    <HostScreen title="订单详情" navigator={navigator}>
      <ScrollView contentContainerStyle={styles.blocks}>
        {store.orderInfo ? (
          <OrderView order={store.orderInfo} getAirportName={store.getAirportName} />
        ) : (
          <Waiting
            failure={store.order.failure}
            onRetry={store.getOrderDetail}
            texts={{ loading: '获取数据中...', retry: '重试' }}
          />
        )}
        <AdviserBlock staff={store.userInfo} />
      </ScrollView>
      {store.orderInfo?.IsPayable && <PayBar navigator={navigator} store={store} />}
    </HostScreen>
  );
});

const PayBar = observer(({ navigator, store }: HostProps & { store: SalesOrderDetailStore }) => {
  const open = useOpen(navigator);
  // The payment page gets the order as it is at the tap, not as it was when the bar was drawn;
  // without an order nothing opens.
  const toPayOrder = () => store.orderInfo && open('PayOrder', { OrderInfo: store.orderInfo });
  const workPay = () => open('CustomWebView', { url: store.staffCreditPage });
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
});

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

/*
 * Creates the store of one order, loads it, and shows either the waiting view or the order with
 * its actions. The parts below share that store and read the trade from it, so a reload reaches
 * them without props being passed anew. Loading happens on mount, on return to the page and on
 * retry.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { OrderDetailProps } from '@/booking/common/screenProps';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Waiting } from '@/components/load/Waiting';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useReturn } from '@/navigation';
import { ApprovalTimeline } from './ApprovalTimeline';
import { OrderDetailStore } from './OrderDetailStore';
import { OrderOperations } from './OrderOperations';
import { Adviser } from './parts/Adviser';
import { OrderView } from './parts/OrderView';
import { UntoldApprovers } from './UntoldApprovers';

/** One order with all that belongs to it, for whoever booked it, travels on it or approves it. */
export const OrderDetailPage = observer((props: OrderDetailProps) => {
  const { navigator } = props;
  // Made once, from the props of the first render; later props don't reach it.
  const [store] = useState(() => new OrderDetailStore(props));
  const load = () => void store.load();
  // React gets clear itself as the cleanup, so it has to work without being called on the order.
  useEffect(() => {
    void store.load();
    return store.order.clear;
  }, [store]);
  // Tickets may have been changed, given back or paid there.
  useReturn(load);
  return (
    <HostScreen
      title={locale.orderDetail}
      navigator={navigator}
      rightIcon="0xe666"
      rightLabel={locale.home_nav_home}
      onRightClick={() => navigator.popToTop()}
    >
      {store.trade ? (
        <LoadedOrder store={store} navigator={navigator} />
      ) : (
        <Waiting failure={store.order.failure} onRetry={load} />
      )}
    </HostScreen>
  );
});

/**
 * The operations stand outside the ScrollView, so their bar stays at the foot while the cards
 * scroll. The trade is checked again because this observer reads it from the store on its own.
 */
const LoadedOrder = observer(({ store, navigator }: HostProps & { store: OrderDetailStore }) => (
  <>
    <ScrollView tabIndex={0} contentContainerStyle={styles.cards}>
      <UntoldApprovers store={store} />
      {store.trade && <OrderView trade={store.trade} StatusName={store.StatusName} />}
      <Adviser store={store} navigator={navigator} />
      <ApprovalTimeline store={store} />
    </ScrollView>
    <OrderOperations store={store} />
  </>
));

const styles = StyleSheet.create({ cards: { paddingBottom: SPACE.m } });

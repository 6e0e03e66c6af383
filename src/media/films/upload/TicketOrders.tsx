import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/list';
import { SPACE } from '@/components/theme';
import { OrderSheet } from './OrderSheet';
import { OrderLine } from './OrderLine';
import { recordOf } from './orderTexts';
import type { VideoUploadStore } from './VideoUploadStore';

/** The ticket orders that the film is about. */
export const TicketOrders = observer(({ store }: { store: VideoUploadStore }) => (
  <>
    {store.offersOrders && (
      <List style={styles.list}>
        <List.Item arrow="horizontal" onClick={() => store.edit({ openTicketOrder: true })}>
          关联票单
        </List.Item>
        {store.selectTicketOrder.length > 0 && (
          <View style={styles.lines}>
            {store.selectTicketOrder.map((order) => (
              <OrderLine key={recordOf(order)} order={order} />
            ))}
          </View>
        )}
      </List>
    )}
    <OrderSheet store={store} />
  </>
));

const styles = StyleSheet.create({
  list: { marginTop: SPACE.s },
  lines: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.s, gap: SPACE.xs },
});

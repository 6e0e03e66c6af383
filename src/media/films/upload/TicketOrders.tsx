/*
 * Lists the orders attached to the film in a card that opens the search sheet. The card depends on
 * `offersOrders`, but the sheet stands outside that condition: removing the last chosen order can
 * make the card go away, and the sheet must not vanish with it while the adviser is still
 * searching.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FormCard } from '@/components/form/FormCard';
import { ListItem } from '@/components/list';
import { SPACE } from '@/components/theme';
import { OrderLine } from './OrderLine';
import { OrderSheet } from './OrderSheet';
import { recordOf } from './orderTexts';
import type { VideoUploadStore } from './VideoUploadStore';

/** The ticket orders that the film is about. */
export const TicketOrders = observer(({ store }: { store: VideoUploadStore }) => (
  <>
    {store.offersOrders && (
      <FormCard>
        <ListItem arrow="horizontal" onClick={() => store.edit({ openTicketOrder: true })}>
          关联票单
        </ListItem>
        {store.selectTicketOrder.length > 0 && (
          <View style={styles.lines}>
            {store.selectTicketOrder.map((order) => (
              <OrderLine key={recordOf(order)} order={order} />
            ))}
          </View>
        )}
      </FormCard>
    )}
    <OrderSheet store={store} />
  </>
));

const styles = StyleSheet.create({
  lines: { paddingHorizontal: SPACE.m, paddingVertical: SPACE.s, gap: SPACE.xs },
});

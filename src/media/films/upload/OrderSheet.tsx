/*
 * Lets the adviser search ticket orders and tick those that belong to the film. Typing only stores
 * the text; the search starts when the keyboard's search key is pressed. The chosen orders stand
 * above the results and both lists change the same selection in the store, so a tick in one shows
 * at once in the other. The sheet keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Waiting } from '@/components/load/Waiting';
import { Press } from '@/components/Press';
import { PressBox } from '@/components/PressBox';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { StateView } from '@/components/StateView';
import { COLORS, FLEXBOX, SPACE, TEXT, theme } from '@/components/theme';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import type { TicketFile } from '../records';
import { OrderLine } from './OrderLine';
import { recordOf } from './orderTexts';
import type { VideoUploadStore } from './VideoUploadStore';

interface Props {
  store: VideoUploadStore;
}

/**
 * Serves as the accessible name too, because a placeholder is gone as soon as something is typed.
 */
const HINT = '输入标题/票单号/航司名称代码';
/** What the sheet leaves free above it. */
const ABOVE = 90;

/** Searches ticket orders and chooses among them. Each tick counts at once. */
export const OrderSheet = observer(({ store }: Props) => {
  // Closing and "确认" do the same: the ticks are already in the store, so there is nothing left to
  // apply or to take back.
  const close = () => store.edit({ openTicketOrder: false });
  return (
    <Sheet
      visible={store.openTicketOrder}
      onClose={close}
      title="关联票单"
      panelStyle={styles.sheet}
    >
      <SheetHeader
        title="关联票单"
        closeText="关闭"
        onClose={close}
        action="确认"
        onAction={close}
      />
      <TextInput
        value={store.ticketOrderNr}
        placeholder={HINT}
        placeholderTextColor={COLORS.textLight}
        aria-label={HINT}
        returnKeyType="search"
        onChangeText={(ticketOrderNr) => store.edit({ ticketOrderNr })}
        onSubmitEditing={() => void store.getTicketOrder()}
        style={styles.input}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        <Chosen store={store} />
        <Found store={store} />
      </ScrollView>
    </Sheet>
  );
});

/**
 * Reads the selection and not the search result, so an order chosen earlier stays visible and
 * removable when a later search doesn't find it.
 */
const Chosen = observer(({ store }: Props) =>
  store.selectTicketOrder.length ? (
    <View style={styles.chosen}>
      <Text role="heading" style={styles.caption}>
        已选票单
      </Text>
      {store.selectTicketOrder.map((order) => (
        <View key={recordOf(order)} style={styles.row}>
          <OrderLine order={order} />
          <Press aria-label="移除" style={styles.remove} onPress={() => store.toggleOrder(order)}>
            <Icon icon="0xe698" size={20} color={COLORS.textLighter} />
          </Press>
        </View>
      ))}
    </View>
  ) : null,
);

const Found = observer(({ store }: Props) => {
  // The status has to be looked at before the list: `foundOrders` is empty while there is no
  // result, so a search under way would else be shown as one that found nothing.
  const { status, failure } = store.ticketOrders;
  if (status !== 'ready')
    return <Waiting failure={failure} onRetry={() => void store.getTicketOrder()} />;
  // Reached only with an answer, so an empty list here really means that no order matched.
  if (!store.foundOrders.length) return <StateView state="notFound" text="未找到相应票单号数据" />;
  return (
    <>
      <View style={styles.head}>
        <Text style={[TEXT.note, styles.number]}>票单号</Text>
        <Text style={TEXT.note}>票单标题</Text>
      </View>
      {store.foundOrders.map((order) => (
        <Row key={recordOf(order)} store={store} order={order} />
      ))}
    </>
  );
});

/**
 * `isChosen` compares the orders by `recordOf` and not as objects, so an order that came with the
 * stored film is ticked when a search finds it again.
 */
const Row = observer(({ store, order }: Props & { order: TicketFile }) => {
  const isChosen = store.isChosen(order);
  return (
    <PressBox
      role="checkbox"
      aria-checked={isChosen}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => store.toggleOrder(order)}
    >
      <Text style={[TEXT.body, styles.number]}>{order.Nr}</Text>
      <Text style={[TEXT.body, styles.title]}>{order.AirwaysTitle}</Text>
      <Icon icon="0xe676" size={20} color={isChosen ? COLORS.primary : '#ccc'} />
    </PressBox>
  );
});

/**
 * The heading and the rows share the `number` width of 100, which keeps their columns in line. The
 * sheet's height follows from the window: 800 less 90 leaves 710.
 */
const styles = StyleSheet.create({
  sheet: { height: FLEXBOX.height - ABOVE },
  input: {
    height: 40,
    margin: SPACE.s,
    paddingHorizontal: SPACE.s,
    borderRadius: 5,
    fontSize: 15,
    backgroundColor: COLORS.containerBg,
  },
  chosen: { paddingTop: SPACE.s },
  caption: { ...TEXT.note, paddingHorizontal: SPACE.m },
  remove: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
  head: {
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    gap: SPACE.s,
    backgroundColor: COLORS.containerBg,
  },
  row: {
    minHeight: 44,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  number: { width: 100 },
  title: { flex: 1 },
});

/*
 * Shows nothing until the store's sent order has a number, then that number beside the state its
 * trade has by now. The state comes from a Loading that is made once per mount and asked again
 * when the number appears and whenever useReturn or onReturn calls back. All hooks stand above the
 * early return, since React needs the same ones in each render.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/load/Loading';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useReturn } from '@/navigation';
import { answerOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import { onReturn } from '@/platform/onReturn';
import { Text } from '@/platform/Text';
import { OrderState } from '../codes';
import type { BookingStore } from '../order/BookingStore';
import { stateName } from '../trade/orderStates';

/** Above the bar of a form whose order stands: its number, and how it stands by now. */
export const PlacedOrder = observer(({ store }: { store: BookingStore }) => {
  const number = store.sent?.order?.SOShortNr;
  const [state] = useState(
    () =>
      new Loading(async () => {
        // Read when the request goes out, not when the Loading is made: at mount there may be no
        // order yet, and reading its number would throw.
        const request = { TradeID: store.sent!.order!.SOShortNr, BookerID: store.user.Account };
        const { Orders } = (await answerOf(() => OrderInfo.getSimTrade(request))).Result.Trade;
        return Orders.map(({ StatusID }) => StatusID);
      }),
  );
  const look = () => void (store.isPlaced && state.reloadBelow());
  useReturn(look);
  useEffect(() => {
    // The effect runs again once the number arrives, so a form that is still being filled in asks
    // for nothing.
    if (!number) return undefined;
    void state.reloadBelow();
    return onReturn(() => void state.reloadBelow());
  }, [state, number]);

  if (!number) return null;
  // One failed reservation decides for the whole trade, wherever it stands in the list. Otherwise
  // the first order speaks for all, and while stateName gives nothing the text just says that the
  // order was submitted.
  const isLost = state.result?.includes(OrderState.reservationFailed);
  const name = isLost ? stateName(OrderState.reservationFailed) : stateName(state.result?.[0]);
  return (
    <View role="status" style={styles.box}>
      <View style={styles.line}>
        <Text style={styles.number}>{`${locale.orderNum}: ${number}`}</Text>
        <Text style={[styles.state, isLost && styles.lost]}>
          {name || locale.booking_submit_order_successfully}
        </Text>
      </View>
      {isLost && <Text style={TEXT.note}>{locale.booking_orderState15}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    gap: 4,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.s },
  number: { ...TEXT.body, flexGrow: 1 },
  state: { ...TEXT.body, color: COLORS.primary },
  lost: { color: COLORS.textWrong },
});

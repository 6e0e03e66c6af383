/*
 * Draws one application as a card for the person who filed it: a line per trip or other product,
 * its buttons, and the orders booked under it. The orders come from a map that the card shares
 * with its owner, looked up by the application's number. The card changes nothing itself: presses
 * go back through the callbacks.
 */
import type { ObservableMap } from 'mobx';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ApplicationState } from '@/booking/common/order/applicationState';
import { ProductLine } from '@/booking/common/show/ProductLine';
import { productIcon } from '@/booking/common/show/products';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { PressBox } from '@/components/PressBox';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dayAndClock } from '@/i18n/times';
import type { ApplicationContent, BusinessTripApplication } from '@/net/services/BusinessTrip';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { display } from '@/platform/display';
import { Text } from '@/platform/Text';
import { CardButton } from './CardButton';
import { tripDates } from './trips';
import { StateText } from './StateText';

interface Props {
  application: BusinessTripApplication;
  /** By the numbers of the applications under which they were booked. */
  trades: ObservableMap<string, Trade>;
  /**
   * Offered in each state but closed, so the receiver has to cope with applications that are
   * approved or refused as well.
   */
  onWithdraw: () => void;
  onOpen: () => void;
  /**
   * Gets the whole trade, whichever of its orders was pressed.
   */
  onOpenOrder: (trade: Trade) => void;
}

/** An application for whoever filed it. */
export const ApplicationCard = observer((props: Props) => {
  const { application, trades, onWithdraw, onOpen, onOpenOrder } = props;
  const { ApplicantUserName, StatusID, Contents, BTANr } = application;
  // Read from the observable map during render, so the orders appear by themselves when the trade
  // is put there later. Until then it is undefined and the part for orders is left out.
  const trade = trades.get(BTANr);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {display.name(ApplicantUserName)}的差旅申请
        </Text>
        <StateText application={application} />
      </View>
      {Contents.map(({ Content }, place) => (
        <ProductLine
          key={place}
          icon={productIcon(Content.ProductCategoryID)}
          {...describe(Content)}
        />
      ))}
      <View style={styles.buttons}>
        {StatusID !== ApplicationState.closed && (
          <CardButton text={locale.cancel} onPress={onWithdraw} />
        )}
        <CardButton text={locale.traApplicate_orderDetailed} onPress={onOpen} />
      </View>
      {trade && (
        <View style={styles.orders}>
          <Text style={TEXT.note}>{locale.traApplicate_relatedOrders}</Text>
          {trade.Orders.map((order) => (
            <OrderRow key={order.InnerID.ID} order={order} onPress={() => onOpenOrder(trade)} />
          ))}
        </View>
      )}
    </Card>
  );
});

/** Hotels and the like lead nowhere: they have a line of their own. */
function describe({ Segment: segment, Intro = '', DepartureDate = '' }: ApplicationContent) {
  // An empty city name counts like a missing segment. The defaults above stand in for undefined
  // only, a null would pass through them.
  if (!segment?.DepartureCityName) return { title: Intro, lines: [DepartureDate] };
  const { DepartureCityName: from, ArrivalCityName: to, TripType } = segment;
  // The way back is written out as a second leg: from 广州 to 上海 with 'RT' gives 广州-上海、上海-广州, any
  // other type 广州-上海 alone.
  const back = TripType === 'RT' ? `、${to}-${from}` : '';
  return { title: `${from}-${to}${back}`, lines: [tripDates(segment)] };
}

/**
 * Picks its icon by the order's own type, with the same function that serves the trips above, so
 * both show one product alike. The text in the middle takes the free width, which keeps the state
 * and the arrow at the right edge.
 */
const OrderRow = ({ order, onPress }: { order: TradeOrder; onPress: () => void }) => (
  <PressBox
    onPress={onPress}
    style={({ pressed }) => [styles.order, pressed && { backgroundColor: COLORS.containerBg }]}
  >
    <Icon icon={productIcon(order.OrderType)} size={18} color={COLORS.primary} />
    <View style={styles.texts}>
      <Text style={TEXT.body}>{order.Intro}</Text>
      <Text style={TEXT.note}>{dayAndClock(order.DepartureDate)}</Text>
    </View>
    <Text style={TEXT.note}>{order.StatusName}</Text>
    <Icon icon="0xe677" size={14} color={COLORS.textLighter} />
  </PressBox>
);

/**
 * The title's flex pushes the state text to the end of the head, and a hairline sets the orders
 * off from the buttons.
 */
const styles = StyleSheet.create({
  card: { gap: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: SPACE.s },
  orders: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
    paddingTop: SPACE.s,
  },
  order: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  texts: { flex: 1 },
});

/*
 * Draws one order of a list as a card and wires up its buttons. The product rows and the price
 * line take their texts from the products module, and flags on the order decide which buttons
 * stand at the foot. Pages are opened through the navigator; cancelling goes through
 * useCancelOrder, which reports back by way of RefreshEvent. The chat button asks for the booker's
 * number ahead of a press, from a map that the cards share, and opens the chat once there is a
 * number.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarImage } from '../../components/AvatarImage';
import { Card } from '../../components/Card';
import { Icon } from '../../components/Icon';
import { useSubmit } from '../../components/load/useSubmit';
import { Press } from '../../components/Press';
import { COLORS, SPACE, TEXT } from '../../components/theme';
import { Toast } from '../../components/Toast';
import { locale } from '../../i18n/locale';
import { useOpen, type Navigator } from '../../navigation';
import type { StaffInfo } from '../../net/records';
import { UtilFunc } from '../../net/UtilFunc';
import { Text } from '../../platform/Text';
import { chatNumberOf, forgetChatNumber } from './chatNumbers';
import type { ListedOrder } from './listedOrders';
import { ProductRow } from './ProductRow';
import { creditAddress, pricesOf } from './products';
import { useCancelOrder } from './useCancelOrder';

interface Props {
  itemInfo: ListedOrder;
  /** Who is signed in: the adviser, or the one who booked. */
  UserInfo: StaffInfo;
  navigator: Navigator;
  /** Called after the order was cancelled. */
  RefreshEvent: () => void;
}

/** One order of a list: what was booked, for whom, and what can be done about it. */
export function SalesOrderCard({ itemInfo: order, UserInfo, navigator, RefreshEvent }: Props) {
  const { SOShortNr, BookerID, ProductSalesOrders: products } = order;
  const open = useOpen(navigator);
  // Built on each render, though just the credit button uses it. The first product decides the
  // path, so an order without products gets the ordinary booking address.
  const url = creditAddress(order);
  // The nature of the journey is read off the first product alone: an order without products
  // counts as private and shows a single ProductRow that is given no product. The total is the
  // order's own TotalAmount, not a sum of the parts shown beside it.
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.number}>{`${locale.orderNum}:${SOShortNr}`}</Text>
        <Text style={TEXT.note}>
          {products[0]?.TravelNatureCode === 'Public' ? locale.public : locale.private}
        </Text>
      </View>
      {products.length ? (
        products.map((product, place) => <ProductRow key={place} product={product} />)
      ) : (
        <ProductRow />
      )}
      <View style={styles.line}>
        <AvatarImage
          pathType={1}
          imagePath={UtilFunc.getUserPicture(UserInfo.UserCode, 3)}
          imgWidth={30}
          imgHeight={30}
        />
        <Text style={styles.staff}>{order.ServiceStaff.Name}</Text>
        <ChatButton booker={BookerID} user={UserInfo.UserCode} navigator={navigator} />
      </View>
      <View style={styles.price}>
        <Text style={styles.parts}>{pricesOf(products)}</Text>
        <Text style={styles.total}>{`${locale.price}:¥${order.TotalAmount}`}</Text>
      </View>
      <View style={styles.buttons}>
        {order.IsAllowClose && <CancelButton order={order} onCancelled={RefreshEvent} />}
        {order.IsPayable && (
          <>
            <Action
              strong
              text="订票人支付"
              onPress={() => open('PayOrder', { OrderInfo: order })}
            />
            <Action strong text="员工信用支付" onPress={() => open('CustomWebView', { url })} />
          </>
        )}
        <Action
          text={locale.checkOrder}
          onPress={() =>
            open('SalesOrderDetailPage', { OrderID: SOShortNr, BookerID, RefreshEvent })
          }
        />
      </View>
    </Card>
  );
}

interface ChatProps {
  booker: string;
  /** Nobody writes to himself. */
  user?: string;
  navigator: Navigator;
}

/**
 * The hooks stand before the early return, so that React meets the same ones in each render,
 * whether or not the icon can be pressed.
 */
function ChatButton({ booker, user, navigator }: ChatProps) {
  const open = useOpen(navigator);
  const submit = useSubmit();
  // An empty booker is nobody to write to either: no number is looked up, and a grey icon without
  // a press takes the button's place.
  const isOther = !!booker && booker !== user;
  // Catching here keeps a failed early lookup from becoming an unhandled rejection. As
  // chatNumberOf drops failures from its map, a later press asks anew and reports through submit.
  useEffect(() => {
    // A failure is told to those who want to write.
    if (isOther) chatNumberOf(booker).catch(() => undefined);
  }, [isOther, booker]);

  const chat = () =>
    void submit(
      async () => ({ peer: await chatNumberOf(booker) }),
      ({ peer }) => {
        // A found number returns before the line that forgets it and so stays in the map. An empty
        // one is dropped, or else each further press would get the same remembered empty answer.
        if (peer) return open('ChatScreen', { conversationType: 'C2C', peer });
        forgetChatNumber(booker);
        Toast.info('该客户暂无Zimmo聊天账户！！！');
      },
    );
  const icon = <Icon icon="0xe66b" size={24} color={isOther ? COLORS.primary : '#ccc'} />;
  if (!isOther) return icon;
  return (
    <Press aria-label="联系客户" onPress={chat} style={styles.chat}>
      {icon}
    </Press>
  );
}

/** Apart, as most cards have none. */
function CancelButton({ order, onCancelled }: { order: ListedOrder; onCancelled: () => void }) {
  // A hook may not be called under a condition, so it lives in a component that is mounted just
  // where IsAllowClose is set. Pressing opens the confirmation first; onCancelled runs after a
  // successful cancellation.
  return <Action text={locale.cancelOrder} onPress={useCancelOrder(order, onCancelled)} />;
}

interface ActionProps {
  text: string;
  onPress: () => void;
  /** What brings the order forward. */
  strong?: boolean;
}

/**
 * An unset strong puts undefined into the style arrays, which React Native skips. Where it is set,
 * the later style wins and changes the colour alone, so both sorts of button keep one size.
 */
const Action = ({ text, onPress, strong }: ActionProps) => (
  <Press style={[styles.button, strong && styles.strong]} onPress={onPress}>
    <Text style={[styles.action, strong && styles.strongText]}>{text}</Text>
  </Press>
);

/**
 * A button's radius of 17 is half its height of 34, which rounds its ends. The price line may
 * wrap, so that a long sum of parts moves the total to the next line.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: SPACE.s },
  line: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  number: { ...TEXT.body, flex: 1, fontWeight: 'bold' },
  staff: { ...TEXT.body, flex: 1, marginLeft: SPACE.s },
  chat: { height: 40, paddingHorizontal: SPACE.s, justifyContent: 'center' },
  price: { flexDirection: 'row', justifyContent: 'flex-end', flexWrap: 'wrap', columnGap: SPACE.s },
  parts: TEXT.note,
  total: { ...TEXT.body, fontWeight: 'bold' },
  buttons: {
    marginTop: SPACE.s,
    paddingTop: SPACE.s,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  button: {
    height: 34,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 17,
    borderColor: COLORS.line,
  },
  strong: { borderColor: COLORS.btnBg },
  action: { ...TEXT.note, color: COLORS.textBase },
  strongText: { color: COLORS.btnBg },
});

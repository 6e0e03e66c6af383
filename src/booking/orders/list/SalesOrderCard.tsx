/*
 * Draws one order as a card and offers the actions that its state allows. `isOwn` separates the
 * two kinds of user: an adviser gets two ways to have the order paid, the one who booked it gets a
 * single button to pay himself. Buttons that need a hook are components of their own, so the hook
 * runs only where its button stands. After a cancellation `RefreshEvent` tells the page, which
 * decides what changes in its list.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showYuan } from '@/booking/common/money';
import { mayCancel, useCancelOrder } from '@/booking/common/order/useCancelOrder';
import { AvatarImage } from '@/components/AvatarImage';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, forText, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import type { StaffInfo } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';
import { isPay } from '../detail/operations/offered';
import { isMoneyExpected } from '../pay/Payment';
import { useWriteTo } from '../useWriteTo';
import type { ListedOrder } from './listedOrders';
import { ProductRow } from './ProductRow';
import { creditAddress, pricesOf } from './products';
import { useOwnPayment } from './useOwnPayment';

interface Props {
  /**
   * Its `ProductSalesOrders` must be a list, though it may be empty: the card reads its length and
   * first entry without a check.
   */
  itemInfo: ListedOrder;
  /** Who is signed in: the adviser, or the one who booked. */
  UserInfo: StaffInfo;
  navigator: Navigator;
  /** He has booked it himself, and pays himself. */
  isOwn?: boolean;
  /** Bookers and advisers see an order on pages of their own. */
  onOpen: () => void;
  /** Called after the order was cancelled, which only its booker can do. */
  RefreshEvent?: () => void;
}

/** One order of a list: what was booked, for whom, and what can be done about it. */
export const SalesOrderCard = observer((props: Props) => {
  const { itemInfo: order, UserInfo, isOwn, navigator, onOpen, RefreshEvent } = props;
  const { SOShortNr, BookerID, ProductSalesOrders: products } = order;
  const open = useOpen(navigator);
  const url = creditAddress(order);
  // While this holds, the buttons for paying and cancelling are all withheld, for advisers and
  // bookers alike; of the actions below, only looking at the order remains.
  const isPaying = isMoneyExpected(SOShortNr);
  // The first product decides the nature of the whole order, and anything but `Public` reads as
  // private, also when there are no products. Advisers' buttons depend on `IsPayable`, the
  // booker's own on `isPay`. So an adviser with a payable order sees both ways to pay beside the
  // view button, while a booker never sees that pair. The picture falls back to the signed-in
  // user's only when the staff code is null or undefined, not when it is empty.
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.number}>{`${locale.orderNum}:${SOShortNr}`}</Text>
        <Text style={styles.nature}>
          {products[0]?.TravelNatureCode === 'Public' ? locale.public : locale.private}
        </Text>
      </View>
      {products.length ? (
        products.map((product, place) => <ProductRow key={place} product={product} />)
      ) : (
        <ProductRow />
      )}
      <View style={styles.staffLine}>
        <AvatarImage
          pathType={1}
          imagePath={UtilFunc.getUserPicture(order.ServiceStaff.UserCode ?? UserInfo.UserCode, 3)}
          imgWidth={30}
          imgHeight={30}
        />
        <Text style={styles.staff}>{order.ServiceStaff.Name}</Text>
        <ChatButton booker={BookerID} user={UserInfo.UserCode} navigator={navigator} />
      </View>
      <View style={styles.price}>
        <Text style={styles.parts}>{pricesOf(products)}</Text>
        <Text style={styles.total}>{`${locale.price}:${showYuan(order.TotalAmount)}`}</Text>
      </View>
      <View style={styles.actions}>
        {order.IsPayable && !isOwn && !isPaying && (
          <View style={styles.group}>
            <Action
              strong
              text="订票人支付"
              onPress={() => open('PayOrder', { OrderInfo: order })}
            />
            <Action strong text="员工信用支付" onPress={() => open('CustomWebView', { url })} />
          </View>
        )}
        <View style={styles.group}>
          {mayCancel(order) && !isPaying && (
            <CancelButton order={order} onCancelled={RefreshEvent} />
          )}
          <Action text={locale.checkOrder} onPress={onOpen} />
          {isOwn && isPay(order) && !isPaying && <PayButton order={order} onOpen={onOpen} />}
        </View>
      </View>
    </Card>
  );
});

interface ChatProps {
  /**
   * Compared with the booker, so that nobody is offered a chat with himself.
   */
  booker: string;
  /** Whose list it is. */
  user?: string;
  navigator: Navigator;
}

function ChatButton({ booker, user, navigator }: ChatProps) {
  // An empty booker and the user himself both give undefined: with booker and user `500001` there
  // is nobody to write to.
  const other = booker && booker !== user ? booker : undefined;
  // Hooks must run on each render, so the missing partner is passed in as undefined instead of
  // returning before this call.
  const write = useWriteTo(navigator, other, '该客户暂无Zimmo聊天账户！！！');
  const icon = <Icon icon="0xe66b" size={24} color={write ? COLORS.primary : '#ccc'} />;
  // With nobody to write to, the grey icon stands without a `Press`, so it neither reacts to a
  // touch nor is announced as a button.
  if (!write) return icon;
  return (
    <Press aria-label="联系客户" onPress={write} style={styles.chat}>
      {icon}
    </Press>
  );
}

/** Apart, as most cards have none. */
function CancelButton({ order, onCancelled }: { order: ListedOrder; onCancelled?: () => void }) {
  // The hook may stand inside the JSX because it is called on each render of this component. Moved
  // into the card behind `mayCancel`, it would be called on some renders and not on others, which
  // React doesn't allow.
  return <Action text={locale.cancelOrder} onPress={useCancelOrder(order, onCancelled)} />;
}

/**
 * Apart for the same reason as the cancel button: the card shows it under a condition, but its
 * hook must run unconditionally. It gets the same `onOpen` as the view button.
 */
const PayButton = ({ order, onOpen }: { order: ListedOrder; onOpen: () => void }) => (
  <Action strong text={locale.payNow} onPress={useOwnPayment(order, onOpen)} />
);

interface ActionProps {
  text: string;
  onPress: () => void;
  /** What brings the order forward. */
  strong?: boolean;
}

/**
 * The touch area is taller than the button that is seen: `Press` takes a height of 40, scaled by
 * `forText`, around a bordered text with lines of 30.
 */
const Action = ({ text, onPress, strong }: ActionProps) => (
  <Press style={styles.action} onPress={onPress}>
    <Text style={[styles.button, strong && styles.strong]}>{text}</Text>
  </Press>
);

/**
 * The padding of `chat` widens its touch area, and the negative right margin takes the same width
 * back, so the icon still ends where the card's content ends.
 */
const styles = StyleSheet.create({
  card: { paddingTop: SPACE.s, paddingBottom: SPACE.xs },
  line: { minHeight: 30, flexDirection: 'row', alignItems: 'center' },
  number: { ...TEXT.body, flex: 1, fontWeight: 'bold' },
  nature: TEXT.note,
  staffLine: { height: 50, flexDirection: 'row', alignItems: 'center' },
  staff: { ...TEXT.body, flex: 1, marginLeft: SPACE.s },
  chat: { height: 40, marginRight: -SPACE.s, paddingHorizontal: SPACE.s, justifyContent: 'center' },
  price: {
    paddingBottom: SPACE.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: SPACE.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  parts: { ...TEXT.note, textAlign: 'right' },
  total: { ...TEXT.body, fontWeight: 'bold' },
  // The ways to pay stand together when there is no room for all in one line.
  actions: {
    paddingTop: SPACE.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 8,
  },
  group: { flexDirection: 'row', gap: 8 },
  action: { height: forText(40), justifyContent: 'center' },
  button: {
    ...TEXT.note,
    lineHeight: 30,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderRadius: forText(16),
    borderColor: COLORS.line,
    color: COLORS.textBase,
  },
  strong: { borderColor: COLORS.btnBg, color: COLORS.btnBg },
});

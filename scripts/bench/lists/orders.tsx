/*
 * Shows the same 500 orders in two ways: as the app's own cards in a tabbed view, and as rows of
 * plain texts, a picture and buttons to compare them with. The records are read once, when the
 * module loads, and both lists share them. The plain rows do not look into a record; they build
 * their texts again from its place in the list.
 */
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { readOrders } from '../../../src/booking/orders/list/listedOrders';
import { OrderTabsView } from '../../../src/booking/orders/list/OrderTabsView';
import { SalesOrderCard } from '../../../src/booking/orders/list/SalesOrderCard';
import { PagedTabs } from '../../../src/components/load/PagedTabs';
import { EmptyScreen, Navigator } from '../../../src/navigation';
import { settings } from '../../../src/settings';
import { rowsOf } from './plain';

const COUNT = 500;
const HEIGHT = 290;

/**
 * Amounts rise by one from order to order, and 26 bookers take turns: order 27 belongs to 710102
 * and costs 1027. Whoever changes these values must change textsOf too, or the plain rows show
 * other texts than the cards.
 */
const orders = readOrders(
  Array.from({ length: COUNT }, (_, index) => ({
    SOShortNr: `T${index}`,
    BookerID: `${710_101 + (index % 26)}`,
    TotalAmount: 1000 + index,
    IsPayable: true,
    ServiceStaff: { Name: '苏晓雯' },
    ProductSalesOrders: [
      {
        ProductCategoryID: 8,
        Intro: '广州-北京',
        Carrier: 'CZ3101',
        FirstDepartureDate: '2027-03-04T08:00:00',
        CustomerDocStatusCName: '待付款',
        TotalAmount: 1000 + index,
        PSOPassengers: [{ PassengerName: '李静怡' }],
      },
    ],
  })),
);

/** What stands on a card, in its order; the last three are buttons. */
const textsOf = (index: number) => [
  `订单号:T${index}`,
  '因私订单',
  '✈',
  '广州-北京',
  '航班号：CZ3101',
  '出发日期:2027-03-04 08:00',
  '乘机人：李静怡',
  '待付款',
  '苏晓雯',
  '…',
  `机票¥${1000 + index}`,
  `总额:¥${1000 + index}`,
];
const BUTTONS = ['订票人支付', '员工信用支付', '查看订单'];

/**
 * The fixed height must stay the one given to getItemLayout, since the list places its rows by
 * calculation.
 */
const PlainOrder = ({ index }: { index: number }) => (
  <View style={{ height: HEIGHT }}>
    <Image source={{ uri: `${settings.faceUrl}/face.png!60` }} style={{ width: 30, height: 30 }} />
    {textsOf(index).map((text, place) => (
      <Text key={place} numberOfLines={1}>
        {text}
      </Text>
    ))}
    <View style={{ flexDirection: 'row' }}>
      {BUTTONS.map((text) => (
        <Pressable key={text}>
          <Text>{text}</Text>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * With the layout known, the list measures no row: row 10 starts at 10 * 290 = 2900.
 */
export const PlainOrders = () => (
  <FlatList
    data={orders}
    renderItem={({ index }) => <PlainOrder index={index} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={3}
  />
);

const navigator = new Navigator({ component: EmptyScreen });
const user = { UserCode: '200001' };

/**
 * One tab, whose only loader answers all orders at once and calls them complete, so no later page
 * is left to fetch.
 */
const tabs = new PagedTabs([() => Promise.resolve({ rows: orders, complete: true })]);
// Chosen while the module loads, once, and not again each time Orders is drawn.
tabs.choose(0);

export const Orders = () => (
  <OrderTabsView
    tabs={tabs}
    titles={['全部']}
    renderOrder={(order) => (
      <SalesOrderCard
        itemInfo={order}
        UserInfo={user}
        navigator={navigator}
        onOpen={() => undefined}
        RefreshEvent={() => undefined}
      />
    )}
  />
);

/*
 * Shows the card of an order list with made-up orders, one gallery example per entry of a map
 * whose keys are the titles. The orders are spread from one base order, so an entry names just
 * what differs from it. Who is signed in is fixed in the example, and an order counts as own when
 * its BookerID equals that code.
 */
import type { ProductSalesOrder } from '@/booking/common/trade/saleOrder';
import type { AreaExamples } from '@/components/dev/Examples';
import { Toast } from '@/components/Toast';
import { EmptyScreen, Navigator } from '@/navigation';
import type { ListedOrder } from '../list/listedOrders';
import { SalesOrderCard } from '../list/SalesOrderCard';

const flight: ProductSalesOrder = {
  ProductCategoryID: 8,
  Intro: '广州-北京',
  Carrier: 'CZ3101',
  FirstDepartureDate: '2027-03-04T08:00:00',
  CustomerDocStatusCName: '待付款',
  TotalAmount: 1200,
  TravelNatureCode: 'Public',
  PSOPassengers: [{ PassengerName: '张三' }, { PassengerName: '李静怡' }],
};
/**
 * Spreads the flight first, so what isn't replaced stays: product(2, …) still has the flight's
 * carrier, departure date and two passengers.
 */
const product = (ProductCategoryID: number, Intro: string): ProductSalesOrder => ({
  ...flight,
  ProductCategoryID,
  Intro,
  CustomerDocStatusCName: '已完成',
  TotalAmount: 450,
});

const order: ListedOrder = {
  SOShortNr: 'SO27030401',
  TradeID: 'SO27030401',
  BookerID: '710101',
  BookerName: '张三',
  TotalAmount: 1200,
  BalanceAmount: 1200,
  ReceivedAmount: 0,
  IsPayable: true,
  ServiceStaff: { Name: '苏晓雯' },
  ProductSalesOrders: [flight],
};

/**
 * With BookerID '200001' the second order becomes the signed-in user's own; the others keep
 * '710101' and are shown as someone else's.
 */
const orders: Record<string, ListedOrder> = {
  待付款: order,
  '本人的订单，还可以取消': {
    ...order,
    BookerID: '200001',
    IsAllowClose: true,
    PaymentMethodID: 1,
  },
  各种产品: {
    ...order,
    IsPayable: false,
    TotalAmount: 3600,
    ProductSalesOrders: [
      { ...flight, Intro: '广州-东京-洛杉矶-东京-广州，标题长得在一行里怎么也放不下', Carrier: '' },
      product(2, '北京云庭大酒店'),
      product(3, '广州南-深圳北'),
      product(796, '珠江夜游船票'),
      product(809, '白云国际机场-广州塔'),
      product(4, '境外旅行保险'),
      product(5, '日本单次旅游签证'),
    ],
  },
  没有产品: { ...order, IsPayable: false, ProductSalesOrders: [] },
};

/**
 * One navigator serves all the cards.
 */
const navigator = new Navigator({ component: EmptyScreen });

export const lists: AreaExamples = {
  gallery: {
    订单卡片: Object.entries(orders).map(([title, itemInfo]) => ({
      title,
      Example: () => (
        <SalesOrderCard
          itemInfo={itemInfo}
          UserInfo={{ UserCode: '200001' }}
          isOwn={itemInfo.BookerID === '200001'}
          navigator={navigator}
          onOpen={() => undefined}
          RefreshEvent={() => void Toast.info('订单已取消')}
        />
      ),
    })),
  },
  properties: { BizMyOrdersPage: { AccountNo: '500001' } },
};

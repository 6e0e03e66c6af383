import { air } from '../flights/demoFlights';
import { stay } from '../hotels/demoStays';
import type { BookedOrder } from '../orders/bookedOrder';
import { withChange } from '../orders/demoChanges';
import { BY_TELEPHONE, demoOrder, TOO_DEAR } from '../orders/demoOrder';
import { activity, car, insurance, visa } from '../orders/demoProducts';
import type { DemoProduct } from '../orders/demoTravellers';
import { OrderState } from '../orders/states';
import { rail } from '../trains/demoTrains';

/** Business travellers of the company that 苏晓雯 looks after. */
const COMPANY = ['500001', '500002', '500003'];
/** Customers by their place in `customers.ts`. */
const customer = (place: number) => String(710101 + (place % 26));

const cities = ['CAN', 'BJS', 'SHA', 'HGH', 'CTU'];

/** One of the first few, another one for each day. */
const nth = (start: number, count: number) => Math.abs(start) % count;

/** What customers book, in turn; each starts on the given day. */
const wishes: ((start: number) => DemoProduct[])[] = [
  (start) => [air([[nth(start, 6), start]], [0])],
  (start) => [rail(nth(start, 4), start, [0])],
  (start) => [stay(cities[nth(start, 5)]!, nth(start, 5), [start, 2], [0])],
  (start) => [activity('珠江夜游船票', 98, [start, '19:30'], 1)],
  (start) => [car('白云国际机场', '广州塔', [start, '09:30'], 260)],
  (start) => [
    air(
      [
        [6, start],
        [7, start + 6],
      ],
      [0],
    ),
    insurance(start, start + 6, 1),
    visa(1),
  ],
  (start) => [
    air([[0, start]], [0]),
    stay('BJS', 1, [start, 3], [0]),
    insurance(start, start + 3, 1),
  ],
];

const many = (count: number, make: (index: number) => BookedOrder) =>
  Array.from({ length: count }, (_, index) => make(index));

/** One of two travellers flies the same way two days later: the first ticket was exchanged. */
function changed() {
  const order = demoOrder({
    booker: customer(2),
    ordered: 5,
    isPrivate: true,
    travellers: 2,
    products: [air([[2, 7]], [0, 1])],
  });
  return withChange(order, 0, air([[2, 9]], [0]));
}

/** One of each kind that an adviser should know how to read. */
const special = () => [
  demoOrder({
    booker: customer(1),
    ordered: 0,
    isPrivate: true,
    travellers: 2,
    products: [
      air([[0, 1]], [0, 1]),
      stay('BJS', 0, [1, 3], [0, 1]),
      car('大兴国际机场', '北京云庭大酒店', [1, '11:45'], 320),
      insurance(1, 4, 2),
    ],
  }),
  demoOrder({
    booker: customer(0),
    ordered: 0,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    paid: 1000,
    travellers: 2,
    products: [air([[6, 16]], [0, 1]), visa(2)],
  }),
  demoOrder({
    booker: BY_TELEPHONE,
    ordered: 0,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    products: [rail(1, 2, [0])],
  }),
  demoOrder({
    booker: customer(3),
    ordered: 0,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    travellers: 3,
    products: [activity('蜈支洲岛往返船票', 136, [12, '09:00'], 3)],
  }),
  changed(),
];

/** More than two pages of each list: in every tab, and for bookers as well as for their adviser. */
export const customerOrders = (): BookedOrder[] => [
  ...special(),
  ...many(24, (index) =>
    demoOrder({
      booker: COMPANY[index % 2 ? 1 + (index % 4 === 1 ? 1 : 0) : 0],
      others: index % 2 ? undefined : 2 + index,
      ordered: 1 + Math.floor(index / 3),
      state: OrderState.awaitingApproval,
      contrary: index % 3 ? '' : TOO_DEAR,
      products: [air([[index % 6, 6 + index]], [0])],
    }),
  ),
  ...many(28, (index) =>
    demoOrder({
      booker: index % 2 ? customer(index + 4) : '500001',
      others: 3 + index,
      ordered: 1 + Math.floor(index / 4),
      state: OrderState.awaitingPayment,
      isPrivate: true,
      products: wishes[index % wishes.length]!(8 + index),
    }),
  ),
  ...many(30, (index) =>
    demoOrder({
      booker: customer(index + 5),
      ordered: 3 + index,
      isPrivate: true,
      products: wishes[index % wishes.length]!(2 + index),
    }),
  ),
  ...many(18, (index) =>
    demoOrder({
      booker: customer(index + 9),
      ordered: 20 + index * 4,
      isPrivate: true,
      products: wishes[index % wishes.length]!(-12 - index * 4),
    }),
  ),
];

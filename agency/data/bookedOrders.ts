import { air } from '../flights/demoFlights';
import { stay } from '../hotels/demoStays';
import type { BookedOrder } from '../orders/bookedOrder';
import { withChange, withRefund } from '../orders/demoChanges';
import { demoOrder, TOO_DEAR } from '../orders/demoOrder';
import { insurance, visa } from '../orders/demoProducts';
import type { DemoProduct } from '../orders/demoTravellers';
import { OrderState } from '../orders/states';
import { rail } from '../trains/demoTrains';
import { customerOrders } from './customerOrders';
import { exampleOrders } from './exampleOrders';

/** The number of the travel application that an order was booked under. */
export const USED_APPLICATION = 'BTA600003';

/** A product order for each traveller, as the app books domestic flights. */
const each = (travellers: number, product: (traveller: number[]) => DemoProduct) =>
  Array.from({ length: travellers }, (_, index) => product([index]));

/** The traveller comes back from 北京 a day later than he had booked. */
function changed() {
  const order = demoOrder({ ordered: 12, products: [air([[1, 6]], [0])] });
  return withChange(order, 0, air([[1, 7]], [0]));
}

function refunded() {
  const order = demoOrder({ ordered: 15, isPrivate: true, products: [rail(1, 4, [0])] });
  return withRefund(order, 0, 0);
}

/** For each approver of a company: against the policy, two travellers on one flight, an insurance. */
const toApprove = () =>
  [0, 1].flatMap((agreed) => [
    demoOrder({
      ordered: 1,
      state: OrderState.awaitingApproval,
      agreed,
      contrary: TOO_DEAR,
      others: 40 + agreed,
      products: [air([[0, 9 + agreed]], [0])],
    }),
    demoOrder({
      ordered: 1,
      state: OrderState.awaitingApproval,
      agreed,
      travellers: 2,
      others: agreed ? 36 : undefined,
      products: each(2, (who) => air([[3, 12 + agreed]], who)),
    }),
    demoOrder({
      ordered: 1,
      state: OrderState.awaitingApproval,
      agreed,
      others: 2 + agreed,
      products: [
        air(
          [
            [6, 30],
            [7, 35],
          ],
          [0],
        ),
        insurance(30, 35, 1),
      ],
    }),
  ]);

/** Tickets that can still be changed: one way, there and back, on business and privately. */
const changeable = () =>
  [false, true].flatMap((isPrivate) => [
    demoOrder({ ordered: 25, isPrivate, products: [air([[0, isPrivate ? 54 : 40]], [0])] }),
    demoOrder({
      ordered: 25,
      isPrivate,
      products: [
        air(
          [
            [0, isPrivate ? 61 : 47],
            [1, isPrivate ? 64 : 50],
          ],
          [0],
        ),
      ],
    }),
  ]);

/** One of each kind and state that lists and details tell apart. */
const current = () => [
  demoOrder({
    ordered: 1,
    travellers: 2,
    products: each(2, (who) => air([[0, 5]], who)),
  }),
  demoOrder({
    ordered: 1,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    products: [rail(0, 3, [0])],
  }),
  demoOrder({
    ordered: 2,
    state: OrderState.awaitingApproval,
    contrary: TOO_DEAR,
    products: [air([[3, 9]], [0])],
  }),
  demoOrder({
    ordered: 3,
    travellers: 2,
    others: 7,
    products: [
      air(
        [
          [6, 20],
          [7, 26],
        ],
        [0, 1],
      ),
      insurance(20, 26, 2),
      visa(2),
    ],
  }),
  demoOrder({ ordered: 4, travellers: 2, products: [stay('BJS', 2, [5, 2], [0, 1])] }),
  demoOrder({
    ordered: 6,
    state: OrderState.cancelled,
    isPrivate: true,
    products: [stay('SYX', 0, [30, 3], [0])],
  }),
  demoOrder({
    booker: '500004',
    ordered: 8,
    application: USED_APPLICATION,
    products: [air([[2, 4]], [0])],
  }),
  demoOrder({ booker: '500004', ordered: 3, products: [rail(1, 3, [0])] }),
  demoOrder({
    booker: '200001',
    others: 6,
    ordered: 9,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    products: [rail(3, 6, [0])],
  }),
  changed(),
  refunded(),
];

/** Journeys of the last months: flights, trains and hotels in turn. */
const past = () =>
  Array.from({ length: 24 }, (_, index) => {
    const start = -10 - index * 5;
    const travellers = 1 + (index % 2);
    const who = Array.from({ length: travellers }, (_, place) => place);
    const products = [
      () => each(travellers, (one) => air([[index % 6, start]], one)),
      () => [rail(index % 4, start, who)],
      () => [stay(['CAN', 'BJS', 'SHA', 'HGH'][index % 4]!, index % 5, [start, 2], who)],
    ][index % 3]!();
    return demoOrder({
      booker: index % 4 === 3 ? '500004' : '500001',
      ordered: 14 - start,
      isPrivate: index % 5 === 4,
      travellers,
      products,
    });
  });

const approversAndBooker = ['500001', '500002', '500003'];

/** What a company's approvers decided in earlier years; each sixth order was refused. */
export const decidedOrders = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const travellers = 1 + (index % 2);
    const ago = 150 + Math.floor((index * 600) / count);
    return demoOrder({
      booker: approversAndBooker[index % 3],
      ordered: ago,
      state: index % 6 === 5 ? OrderState.refused : undefined,
      contrary: index % 6 === 5 ? TOO_DEAR : '',
      travellers,
      products: each(travellers, (one) => air([[index % 6, 10 - ago]], one)),
    });
  });

/** Newest first. */
export const bookedOrders = (): BookedOrder[] => [
  ...toApprove(),
  ...current(),
  ...exampleOrders(),
  ...customerOrders(),
  ...changeable(),
  ...past(),
  ...decidedOrders(30),
];

/*
 * Assembles demonstration orders, a small function for each situation, such as a refund, a failed
 * change or an open payment. Each describes its order to demoOrder, with products from the flight,
 * rail, hotel and insurance helpers; withChange and withRefund then work on an order that is
 * already complete. The traveller numbers inside products are positions among the order's own
 * travellers, counted from 0, and not the numbers given in friends. exampleOrders runs all the
 * functions on every call.
 */
import { connection } from '../flights/connection';
import { air, bookedFlight, demoFlights, flightOrder } from '../flights/demoFlights';
import { stay } from '../hotels/demoStays';
import type { BookedOrder } from '../orders/bookedOrder';
import { withChange, withRefund } from '../orders/demoChanges';
import { demoOrder, TOO_DEAR } from '../orders/demoOrder';
import { insurance, visa } from '../orders/demoProducts';
import { OrderState } from '../orders/states';
import { rail } from '../trains/demoTrains';
import { trainOrders } from './trainOrders';

/** Three of a family fly there and back, each with a ticket of his own; the last one is a child. */
function family() {
  // The annotation keeps this a pair; the bare literal would be inferred as number[].
  const there: [number, number] = [0, 11];
  const order = demoOrder({
    number: 'T700001',
    ordered: 2,
    isPrivate: true,
    travellers: 0,
    friends: [0, 1, 2],
    remark: '请安排相邻的座位，孩子靠窗。',
    products: [0, 1, 2].map((who) => air([there, [1, 15]], [who], who === 2 ? 1 : 0)),
  });
  // The change comes first and its result goes on to the refund. Traveller 1 gets the return
  // flight of day 16 in place of day 15, while the others keep theirs.
  return withRefund(withChange(order, 1, air([[1, 16]], [1])), 2, 0);
}

/**
 * Every leg gives one product for each of the two travellers, so three legs make six products.
 */
const threeLegs = () =>
  demoOrder({
    number: 'T700002',
    ordered: 2,
    friends: [5],
    products: [
      [0, 17],
      [5, 19],
      [3, 21],
    ].flatMap(([line = 0, days = 0], leg) => {
      // Made once for each leg, outside the inner map, so that both travellers get the same
      // flight. The legs are numbered from 1, and each line must exist in demoFlights.
      const flight = bookedFlight(demoFlights[line]!, days, leg + 1);
      return [0, 1].map((who) => flightOrder([flight], [who]));
    }),
  });

/**
 * Both parts of the connection go into a single flightOrder, unlike threeLegs, where each leg has
 * orders of its own.
 */
const withConnection = () =>
  demoOrder({
    number: 'T700003',
    ordered: 2,
    products: [flightOrder(connection(['CAN', 'WUH', 'BJS'], 23), [0])],
  });

/**
 * The insurance runs from day 25 to day 31, the days of the two flights, and both it and the visa
 * are for two, like the flights. Change these together.
 */
const abroad = () =>
  demoOrder({
    number: 'T700004',
    ordered: 2,
    friends: [7],
    remark: '签证材料下周一送到公司前台。',
    products: [
      air(
        [
          [6, 25],
          [7, 31],
        ],
        [0, 1],
      ),
      insurance(25, 31, 2),
      visa(2),
    ],
  });

/** One of the three takes the train of the next night. */
const nightTrain = () =>
  withChange(
    demoOrder({
      number: 'T700005',
      ordered: 2,
      isPrivate: true,
      travellers: 0,
      friends: [10, 11, 8],
      products: [rail(4, 9, [0, 1, 2])],
    }),
    0,
    rail(4, 10, [2]),
  );

/**
 * Only the first traveller stays in BJS; both stay in SHA. The second stay starts on day 35, which
 * is 33 + 2, just as the first one ends.
 */
const twoHotels = () =>
  demoOrder({
    number: 'T700006',
    ordered: 2,
    friends: [11],
    products: [stay('BJS', 0, [33, 2], [0]), stay('SHA', 1, [35, 2], [0, 1])],
  });

/**
 * An agreement is on record here, yet the state is still awaitingApproval.
 */
const halfApproved = () =>
  demoOrder({
    number: 'T700007',
    ordered: 2,
    state: OrderState.awaitingApproval,
    agreed: 1,
    contrary: TOO_DEAR,
    remark: '客户临时改了会议时间。',
    products: [air([[0, 70]], [0])],
  });

const refused = () =>
  demoOrder({
    number: 'T700008',
    ordered: 3,
    state: OrderState.refused,
    contrary: TOO_DEAR,
    products: [air([[3, 71]], [0])],
  });

/**
 * The last argument gives the change a state of its own, which the other callers of withChange
 * leave out.
 */
const failedChange = () =>
  withChange(
    demoOrder({
      number: 'T700009',
      ordered: 4,
      isPrivate: true,
      products: [air([[5, 73]], [0])],
    }),
    0,
    air([[5, 74]], [0]),
    OrderState.changeFailed,
  );

/**
 * The insurance ends a day after the flight: a start of 78 covers days 78 to 79. Without a payment
 * argument the order gets undefined there.
 */
const toPay = (number: string, start: number, payment?: BookedOrder['payment']) =>
  demoOrder({
    number,
    ordered: 2,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    payment,
    products: [air([[0, start]], [0]), insurance(start, start + 1, 1)],
  });

/** The traveller has checked in already: nobody can tell any more what goes back. */
function checkedIn() {
  const order = demoOrder({
    number: 'T700013',
    ordered: 3,
    isPrivate: true,
    travellers: 0,
    friends: [11],
    products: [air([[5, 1]], [0])],
  });
  // Set on the finished order, which was made just above and belongs to nobody else yet. The order
  // needs at least one product with a passenger, or this line throws.
  order.ProductSalesOrders[0]!.PSOPassengers[0]!.hasCheckedIn = true;
  return order;
}

/** An order of 陈立群's manager: only one approver is left, who has not decided yet. */
const ofManager = () =>
  demoOrder({
    number: 'T700014',
    booker: '500002',
    ordered: 2,
    state: OrderState.awaitingApproval,
    products: [air([[0, 76]], [0]), stay('BJS', 1, [76, 2], [0])],
  });

/** Two orders of a traveller who pays herself: one with her family, one that is still to be paid. */
const ofTraveller = () => [
  demoOrder({
    number: 'T700021',
    booker: '700001',
    ordered: 2,
    isPrivate: true,
    friends: [2],
    products: [0, 1].map((who) =>
      air(
        [
          [0, 12],
          [1, 14],
        ],
        [who],
        who,
      ),
    ),
  }),
  demoOrder({
    number: 'T700022',
    booker: '700001',
    ordered: 2,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    products: [rail(0, 20, [0])],
  }),
];

/**
 * With travellers at 0 the adviser does not travel: positions 0 and 1 are the friends 2 and 4.
 */
const ofAdviser = () => [
  demoOrder({
    number: 'T700031',
    booker: '200001',
    ordered: 2,
    isPrivate: true,
    travellers: 0,
    friends: [2, 4],
    products: [0, 1].map((who) => air([[0, 13]], [who])),
  }),
  demoOrder({
    number: 'T700032',
    booker: '200001',
    ordered: 2,
    state: OrderState.awaitingPayment,
    isPrivate: true,
    travellers: 0,
    friends: [6],
    products: [air([[2, 18]], [0])],
  }),
];

/** One for everything that the page of an order shows. The README has their numbers. */
export const exampleOrders = (): BookedOrder[] => [
  family(),
  threeLegs(),
  withConnection(),
  abroad(),
  nightTrain(),
  twoHotels(),
  halfApproved(),
  refused(),
  failedChange(),
  toPay('T700010', 78),
  toPay('T700011', 80, 'fails'),
  toPay('T700012', 82, 'late'),
  checkedIn(),
  ofManager(),
  ...trainOrders(),
  ...ofTraveller(),
  ...ofAdviser(),
];

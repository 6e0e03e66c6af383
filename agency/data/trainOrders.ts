import { isoTime, moment } from '../dates';
import { demoOrder } from '../orders/demoOrder';
import { rail } from '../trains/demoTrains';

const inMinutes = (minutes: number) => `${isoTime(Date.now(), minutes).slice(0, 16)}:00`;

/** What it costs to give a ticket back hangs on when its train leaves: one order for each of the rules. */
export const trainOrders = () =>
  (
    [
      ['T700041', rail(1, 20, [0, 1]), [0, 1]],
      ['T700042', rail(0, 10, [0]), [13]],
      ['T700043', rail(1, inMinutes(60 * 60), [0]), [9]],
      // As long as possible between one and two days from now.
      ['T700044', rail(2, moment(1, '23:50'), [0]), [10]],
      ['T700045', rail(2, inMinutes(55), [0]), [8]],
      ['T700046', rail(0, -1, [0]), [13]],
    ] as const
  ).map(([number, train, friends]) =>
    demoOrder({
      number,
      ordered: 3,
      isPrivate: true,
      travellers: 0,
      friends: [...friends],
      products: [train],
    }),
  );

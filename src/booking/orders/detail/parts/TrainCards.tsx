/*
 * Draws one card for each train order, with its journeys, price, any failure and the people on it.
 * The cards get all orders of the trade and not just the trains, because prices, the fate of
 * tickets and the mark for an old train depend on how orders relate to each other. A train is
 * marked old when a change that isn't a refund points back to it by number.
 */
import { observer } from 'mobx-react-lite';
import { OrderOrigin, OrderState, Product } from '@/booking/common/codes';
import { CabinPriceRow } from '@/booking/common/show/CabinPriceRow';
import { NoteLine } from '@/booking/common/show/ListBars';
import { OrderPeople } from '@/booking/common/show/OrderPeople';
import { railwayRules } from '@/booking/common/show/railwayRules';
import { Way } from '@/booking/common/show/Way';
import { firstNumber, isDerived, type MergedOrder } from '@/booking/common/trade/mergedTrade';
import { trainPrice } from '@/booking/common/trade/trainPrices';
import { FormCard, Inside } from '@/components/form/FormCard';
import { locale } from '@/i18n/locale';
import { clock, dayMark, shortDay, timeBetween } from '@/i18n/times';
import type { TradeTrain } from '@/net/services/Trade';
import { trainPeople } from './people';

interface Props {
  orders: readonly MergedOrder[];
}

/** Each train with whoever takes it. What tickets were changed to comes before what they were. */
export const TrainCards = observer(({ orders }: Props) => {
  // Splitting the list in two and joining it again moves derived orders to the front, while each
  // group keeps the sequence it came in.
  const trains = orders.filter(({ OrderType }) => OrderType === Product.train);
  const later = trains.filter(isDerived);
  const booked = trains.filter((one) => !isDerived(one));
  return [...later, ...booked].map((order, place) => (
    <TrainCard key={place} orders={orders} order={order} />
  ));
});

/**
 * A change counts from the moment it is under way. One with another status, such as a failed
 * change, doesn't make the first train old.
 */
const CHANGES: readonly number[] = [OrderState.changing, OrderState.changed];

/** Somebody's ticket for it was changed, or is being changed. */
const isOld = (orders: readonly MergedOrder[], { parts }: MergedOrder) =>
  orders
    .flatMap((one) => one.parts)
    .filter(isDerived)
    .filter(({ BusinessTypeID }) => BusinessTypeID !== OrderOrigin.refund)
    .filter(({ StatusID }) => CHANGES.includes(StatusID))
    .some((change) => parts.some(({ OrderID }) => OrderID === firstNumber(change.OrderID)));

/**
 * Functions and not strings, so that the wording is read from locale when a card is drawn. A
 * status without an entry means no failure to report.
 */
const failures: Partial<Record<number, () => string>> = {
  [OrderState.changeFailed]: () => locale.order_changeFailed,
  [OrderState.refundFailed]: () => locale.order_refundFailed,
};

const TrainCard = observer(({ orders, order }: Props & { order: MergedOrder }) => {
  const people = trainPeople(orders, order);
  // An empty list would pass every(), so a train without passengers is kept from looking finished.
  const isOver = people.length > 0 && people.every((one) => one.isOver);
  // Only the first train of each segment is drawn, as trainPeople does for seats. A segment with
  // an empty list adds nothing.
  const trains = (order.EurailP2P?.Segments ?? []).flatMap(({ Trains }) => Trains.slice(0, 1));
  // Compares first numbers: the change G1.1 leads back to G1, so a card that has G1 among its
  // parts is titled as old. Its price row then goes without the colour of a change.
  const old = isOld(orders, order);
  // A merged order can consist of several parts, and the first one with a failed status supplies
  // the note.
  const failed = order.parts.find(({ StatusID }) => failures[StatusID]);
  // The lookup can't miss here, since find() only returns a part whose status has an entry.
  const failure = failed && failures[failed.StatusID]!();
  return (
    <FormCard title={`${locale.trainInfo}${old ? locale.order_old : ''}`}>
      <Inside>
        {trains.map((train, place) => (
          <TrainWay key={place} train={train} isOver={isOver} />
        ))}
        <CabinPriceRow
          data={{ ...trainPrice(orders, order), changeColor: !old }}
          endorseText={order.Policy.EI || railwayRules().replaceAll('\n', '<br />')}
        />
        {failure && <NoteLine icon="0xe711" text={failure} />}
        <OrderPeople people={people} />
      </Inside>
    </FormCard>
  );
});

const TrainWay = observer(({ train, isOver }: { train: TradeTrain; isOver: boolean }) => {
  // Both times are used more than once: for the clock and date at each end, for the day mark on
  // arrival and for the duration.
  const { DepartureTime, ArrivalTime } = train;
  return (
    <Way
      from={{
        time: clock(DepartureTime),
        place: train.DepartureStation.StationName,
        date: shortDay(DepartureTime),
      }}
      to={{
        time: clock(ArrivalTime),
        days: dayMark(DepartureTime, ArrivalTime),
        place: train.ArrivalStation.StationName,
        date: shortDay(ArrivalTime),
      }}
      vehicle={train.TrainNumber}
      duration={timeBetween(DepartureTime, ArrivalTime)}
      isOver={isOver}
    />
  );
});

import { isoTime } from '../dates';
import { refuse } from '../refusal';
import { classesOf, priceIn } from '../trains/kinds';
import { findTrain } from '../trains/offers';
import type { Product } from './submittedOrder';

/** What the agency takes for each ticket. */
const FEE = 10;
/** On one order. */
const MOST_TRAVELLERS = 5;

type Ride = NonNullable<Product['TrainDetails']>[number];

/** A train that somebody can still travel on, at the time that he was told, and what a seat costs. */
export function trainOffer(asked: Ride) {
  const { TrainNr, CabinClass, DepartureDate } = asked;
  const train = findTrain(asked);
  if (!train || train.fate === 'cancelled' || train.departure <= isoTime())
    return refuse(`${TrainNr} 已停售，请重新查询`);
  if (isoTime(DepartureDate) !== train.departure)
    refuse(`${TrainNr} 当日 ${train.departure.slice(11, 16)} 开车，请重新查询`);
  const seats = classesOf(train.code).find(({ name }) => name === CabinClass);
  if (!seats) return refuse(`${TrainNr} 没有所选的席别`);
  return { train, seats, price: priceIn(seats, train.fare) };
}

/** Refuses tickets for trains that do not run like this, or cost something else. */
export function checkTrains({
  TrainDetails = [],
  TrainExpenses = [],
  PSOPassengers = [],
}: Product) {
  if (!TrainDetails.length) return;
  if (PSOPassengers.length > MOST_TRAVELLERS) refuse(`每个订单最多 ${MOST_TRAVELLERS} 位旅客`);
  for (const [place, asked] of TrainDetails.entries()) {
    const { price } = trainOffer(asked);
    const { TicketPrice, OtherFee, Qty } = TrainExpenses[place] ?? refuse('订单缺少票价明细');
    if (Qty !== PSOPassengers.length)
      refuse(`票价明细有 ${Qty} 位旅客，订单有 ${PSOPassengers.length} 位`);
    if (TicketPrice !== price)
      refuse(
        `${asked.TrainNr} 的${asked.CabinClass}现为 ¥${price}，与订单的 ¥${TicketPrice} 不符，请重新查询`,
      );
    if (OtherFee !== FEE) refuse(`服务费为每张 ¥${FEE}`);
  }
}

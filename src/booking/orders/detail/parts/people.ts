import { OrderOrigin } from '@/booking/common/codes';
import type { OrderPerson } from '@/booking/common/show/OrderPeople';
import { changePassengers } from '@/booking/common/trade/changePassengers';
import {
  isDerived,
  isFruitless,
  personKey,
  type MergedOrder,
  type MergedPassenger,
} from '@/booking/common/trade/mergedTrade';
import { fateOf } from '@/booking/common/trade/ticketStates';
import { certificateName } from '@/booking/common/travellers/certificates';
import { locale } from '@/i18n/locale';
import type { TradePassenger, TradeTrain } from '@/net/services/Trade';

type Orders = readonly MergedOrder[];

/** "身份证:440106199004120018" */
const certificateLine = ({ CertType, CertNr }: TradePassenger) =>
  CertNr ? [`${certificateName(CertType)}:${CertNr}`] : [];

const kinds: Partial<Record<string, () => string>> = {
  ADT: () => locale.adult,
  CHD: () => locale.child,
};

/** Whoever flies, each with all his tickets, and what became of the last one that was touched. */
export function flightPeople(orders: Orders, flights: Orders): OrderPerson[] {
  // What a change that failed was for tells less than the ticket that it left.
  const tickets = flights
    .filter(({ BusinessTypeID }) => BusinessTypeID !== OrderOrigin.refund)
    .flatMap(({ Passengers }) => Passengers)
    .filter(({ ownOrder }) => !isDerived(ownOrder) || !isFruitless(ownOrder));
  return changePassengers(flights).map((person) => {
    const own = tickets.filter((one) => personKey(one) === personKey(person));
    const fates = own.flatMap((ticket) => fateOf(orders, ticket) ?? []);
    return {
      ID: person.ID,
      Name: person.Name,
      lines: [...certificateLine(person), ...person.OrderNumArr.map(({ Info }) => Info)],
      state: fates.at(-1)?.state,
      tone: fates.at(-1)?.tone,
      isOver: fates.length === own.length && fates.every(({ hasLeft }) => hasLeft),
    };
  });
}

/** "09车   03号上铺": each has the place in the train that he has in his own order. */
function seatOf({ ID, ownOrder }: MergedPassenger, { CabinCode, Seat }: TradeTrain) {
  const place = ownOrder.Passengers.findIndex((one) => one.ID === ID);
  return CabinCode ? [[CabinCode, Seat.split(',')[place]].join('   ').trim()] : [];
}

/** Whoever takes a train, or took it before his ticket was changed or given back. */
export const trainPeople = (orders: Orders, { Passengers }: MergedOrder): OrderPerson[] =>
  Passengers.map((person) => {
    const fate = fateOf(orders, person);
    const trains = (person.ownOrder.EurailP2P?.Segments ?? []).flatMap(({ Trains }) =>
      Trains.slice(0, 1),
    );
    const seats = fate?.hasLeft ? [] : trains.flatMap((train) => seatOf(person, train));
    const kind = (kinds[person.Type] ?? (() => locale.children))();
    return {
      ID: person.ID,
      Name: person.Name,
      note: `${kind} ${trains[0]?.CabinLevel ?? ''}`.trim(),
      lines: [...certificateLine(person), ...seats],
      state: fate?.state,
      tone: fate?.tone,
      isOver: fate?.hasLeft,
    };
  });

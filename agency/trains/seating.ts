import { chance } from '../flights/chance';
import type { Product } from '../orders/submittedOrder';
import { STANDING } from './kinds';
import { findTrain } from './offers';

/** Everybody on a train sits in the same one. */
export const CARRIAGE = '05';

const letters: Partial<Record<string, string>> = {
  二等座: 'ABCDF',
  一等座: 'ACDF',
  特等座: 'ACF',
  商务座: 'ACF',
};
const beds: Partial<Record<string, string>> = { 硬卧: '下中上', 软卧: '下上', 高级软卧: '下上' };

const two = (number: number) => String(number).padStart(2, '0');

type Booked = Pick<Product, 'TrainDetails'> & { PSOShortNr: string; PSOPassengers: object[] };

type Ride = NonNullable<Product['TrainDetails']>[number];

/** Where people would like to sit, as the row from 1 and the letter; orders have it in one piece: 1A2F. */
export const askedSeats = ({ Seat }: Ride): string[] => Seat?.match(/\d+[A-Z]/g) ?? [];

/** The two last seats of a train are apart. */
function grantedSeats(train: Ride, travellers: number) {
  const asked = askedSeats(train);
  return asked.length === travellers && findTrain(train)?.fate !== 'twoLeft' ? asked : [];
}

/** The places of those who have tickets for a train: 07F号, 03号上铺. */
export function seatsOf({ TrainDetails, PSOShortNr, PSOPassengers }: Booked): string[] {
  const [train] = TrainDetails ?? [];
  if (!train) return [];
  const { CabinClass } = train;
  const first = 1 + chance(PSOShortNr, 9);
  const row = letters[CabinClass];
  const granted = row ? grantedSeats(train, PSOPassengers.length) : [];
  return PSOPassengers.map((_, place) => {
    const wish = granted[place];
    if (wish) return `${two(first + parseInt(wish) - 1)}${wish.slice(-1)}号`;
    if (CabinClass === STANDING) return CabinClass;
    const side = row ?? beds[CabinClass];
    if (!side) return `${two(first * 8 + place)}号`;
    const number = two(first + Math.floor(place / side.length));
    const letter = side[place % side.length]!;
    return row ? `${number}${letter}号` : `${number}号${letter}铺`;
  });
}

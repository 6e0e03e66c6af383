import { groupBy } from '@/components/list/groupBy';
import { onlyOnce } from '@/components/load/onlyOnce';
import type { HotelRate } from '../rates';

/** A kind of room from its lowest price on, and the rates that a press shows below it. */
export interface RoomGroup extends HotelRate {
  _RoomList: readonly HotelRate[];
}

/** One of the cheapest rates, or a kind of room that has others. */
export type RoomRow = HotelRate | RoomGroup;

export const isGroup = (row: RoomRow): row is RoomGroup => '_RoomList' in row;

/** So many rates stand by themselves, on the first screen. */
const CHEAPEST = 3;

/** This supplier's rooms can be had by one adult alone. */
const EAN = 'EAN';

const byPrice = (one: HotelRate, other: HotelRate) => one.AveragePrice - other.AveragePrice;

const keyOfRate = ({ Vendor, VendorHotelID, VendorRateCode, RoomName }: HotelRate) =>
  [Vendor, VendorHotelID, VendorRateCode, RoomName].join('/');

export const keyOf = (row: RoomRow) => (isGroup(row) ? row.RoomName : keyOfRate(row));

/** What people choose by beside the price. */
const termsOf = ({ CancelPolicy, Breakfast }: HotelRate) =>
  `${CancelPolicy.Cancelable} ${Breakfast.Breakfast}`;

/** The cheapest one for each kind of terms, and always one of EAN if there is any at another price. */
function choiceOf(rates: readonly HotelRate[]) {
  const kept = onlyOnce(rates, termsOf);
  const isEan = ({ Vendor }: HotelRate) => Vendor === EAN;
  const ean = rates.find(isEan);
  const isAdded =
    ean && !kept.some((rate) => isEan(rate) || rate.AveragePrice === ean.AveragePrice);
  return isAdded ? [...kept, ean] : kept;
}

/** The same rates by their terms. The second one of the same terms is that of EAN. */
export const placesOf = (rates: readonly HotelRate[]) =>
  rates.reduce((places, rate) => {
    const terms = termsOf(rate);
    return places.set(places.has(terms) ? EAN : terms, rate);
  }, new Map<string, HotelRate>());

/** All of them have the name of one room; the cheapest comes first. */
function groupOf(rates: readonly HotelRate[]): RoomGroup {
  const kept = choiceOf(rates);
  const [cheapest] = kept;
  const head = kept.find(({ Vendor }) => Vendor === EAN) ?? cheapest!;
  return { ...head, AveragePrice: cheapest!.AveragePrice, _RoomList: [...kept].sort(byPrice) };
}

/** The cheapest rates, then all others by their rooms. */
export function getGroupRoomInfoList(rates: readonly HotelRate[]): RoomRow[] {
  // Suppliers may tell one twice.
  const sorted = onlyOnce([...rates].sort(byPrice), keyOfRate);
  const groups = groupBy(sorted.slice(CHEAPEST), ({ RoomName }) => RoomName);
  return [...sorted.slice(0, CHEAPEST), ...[...groups.values()].map(groupOf)];
}

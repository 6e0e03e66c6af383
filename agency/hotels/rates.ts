import { chinaTime } from '../dates';
import type { Hotel } from './catalogue';
import { isFull, roomsOf, type Room } from './rooms';
import type { Stay } from './stays';

/** Who sells the rooms, and the currency and its worth in yuan in which each of them counts abroad. */
export const suppliers = {
  EAN: ['USD', 7.1],
  HB: ['EUR', 7.7],
  QT: ['HKD', 0.91],
  MST: ['CNY', 1],
} as const;
type Supplier = keyof typeof suppliers;
const names = Object.keys(suppliers) as Supplier[];

/** How a room can be had: with or without breakfast, to be cancelled or not. */
const terms = [
  { code: 'RO-NR', hasBreakfast: false, isCancelable: false, share: 1 },
  { code: 'RO-FC', hasBreakfast: false, isCancelable: true, share: 1.04 },
  { code: 'BB-FC', hasBreakfast: true, isCancelable: true, share: 1.1 },
  { code: 'BB-NR', hasBreakfast: true, isCancelable: false, share: 1.07 },
  { code: 'RO-ND', hasBreakfast: false, isCancelable: false, share: 1.02 },
];

/** A room as somebody sells it. */
export interface Offer {
  hotel: Hotel;
  room: Room;
  terms: (typeof terms)[number];
  supplier: Supplier;
  /** Of one room for a night, on average, with taxes: whole yuan, so that totals are exact. */
  price: number;
}

/** The nights of Friday and Saturday are dearer. */
const weekend = (night: string) => ([5, 6].includes(chinaTime(night).day()) ? 1.2 : 1);

/** Children below six sleep in their parents' bed. */
const peopleIn = ({ adults, ages }: Stay) => adults + ages.filter((age) => age > 5).length;

/** All that suit the guests, whether they are still to be had or not. */
function allOffers(hotel: Hotel, stay: Stay): Offer[] {
  const season = stay.nights.reduce((sum, night) => sum + weekend(night), 0) / stay.nights.length;
  return roomsOf(hotel).flatMap((room, place) =>
    room.sleeps < peopleIn(stay)
      ? []
      : terms.map((one, index) => ({
          hotel,
          room,
          terms: one,
          supplier: names[(hotel.house.index + place + index) % names.length]!,
          price: Math.round(hotel.Price * room.share * one.share * season),
        })),
  );
}

/** What can still be had; for measuring as much as somebody wants, in rooms that are numbered. */
export function offersOf(hotel: Hotel, stay: Stay, count?: number): Offer[] {
  const offers = isFull(hotel) ? [] : allOffers(hotel, stay);
  if (!count || !offers.length) return offers;
  return Array.from({ length: count }, (_, index) => {
    const offer = offers[index % offers.length]!;
    const round = Math.floor(index / offers.length);
    const room = { ...offer.room, name: `${offer.room.name} ${round + 1}` };
    return round ? { ...offer, room, price: offer.price + round * 7 } : offer;
  });
}

/** What the list says of a hotel; nothing when no room is large enough. */
export function lowestPrice(hotel: Hotel, stay: Stay) {
  const prices = allOffers(hotel, stay).map(({ price }) => price);
  return prices.length ? Math.min(...prices) : undefined;
}

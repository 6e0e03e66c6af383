import { dayOf } from '@/i18n/times';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { OrderOrigin } from '../../codes';
import type { NewProductOrder } from '../salesOrder';

/** A flight, a train or a stay. */
interface Booked {
  /** The number of a flight or train, or the hotel's name. */
  name: string;
  /** On which it begins, and with hotels that on which it ends. */
  days: string[];
  /** Class or room: lists of orders may have other words for it. */
  place: string;
}

/** What an order is known by: what is booked, and who travels. */
export interface OrderSign {
  category: number;
  booked: Booked[];
  travellers: string[];
}

/** Those parts of what is sent that tell orders apart. */
interface SentProduct {
  TicketDetails?: {
    MarketingAirline: string;
    FlightNr: string;
    TakeOffDate: string;
    CabinCode?: string;
  }[];
  TrainDetails?: { TrainNr: string; DepartureDate: string; CabinClass: string }[];
  PSOHotel?: {
    HotelCName: string;
    CheckInDate: string;
    CheckOutDate: string;
    HotelRoomTypes: { RoomTypeName: string }[];
  } | null;
}

/** Some servers write the airline before the number of a flight. */
const flightName = (airline: string, number: string) =>
  number.startsWith(airline) ? number : airline + number;

const bookedBy = (product: NewProductOrder): Booked[] => {
  const { TicketDetails, TrainDetails, PSOHotel } = product as SentProduct;
  return [
    ...(TicketDetails ?? []).map((one) => ({
      name: flightName(one.MarketingAirline, one.FlightNr),
      days: [dayOf(one.TakeOffDate)],
      place: one.CabinCode ?? '',
    })),
    ...(TrainDetails ?? []).map((one) => ({
      name: one.TrainNr,
      days: [dayOf(one.DepartureDate)],
      place: one.CabinClass,
    })),
    ...(PSOHotel
      ? [
          {
            name: PSOHotel.HotelCName,
            days: [dayOf(PSOHotel.CheckInDate), dayOf(PSOHotel.CheckOutDate)],
            place: PSOHotel.HotelRoomTypes.map(({ RoomTypeName }) => RoomTypeName).join(),
          },
        ]
      : []),
  ];
};

const unique = (texts: readonly string[]) => [...new Set(texts)].sort();

const keyOf = ({ name, days, place }: Booked) => JSON.stringify([name, days, place]);

/** As it goes out: what several tickets are for stands there once. */
export const signOf = (
  category: number,
  order: {
    ProductSalesOrders: readonly NewProductOrder[];
    Passengers: readonly { PassengerName: string }[];
  },
): OrderSign => ({
  category,
  booked: [
    ...new Map(order.ProductSalesOrders.flatMap(bookedBy).map((one) => [keyOf(one), one])).values(),
  ],
  travellers: order.Passengers.map(({ PassengerName }) => PassengerName),
});

/** Servers write names in their own way: "LEI/LI" or "Lei Li". */
export const plainName = (name: string) => name.toUpperCase().replace(/[\s/]/g, '');

const isSame = (some: readonly string[], others: readonly string[]) =>
  unique(some).join() === unique(others).join();

/** The same flights, train or hotel on the same days, in the same class or room, for the same people. */
export const isSameSign = (one: OrderSign, other: OrderSign) =>
  one.category === other.category &&
  isSame(one.booked.map(keyOf), other.booked.map(keyOf)) &&
  isSame(one.travellers.map(plainName), other.travellers.map(plainName));

const onTrade = ({ Ticket, EurailP2P, Hotal }: TradeOrder): Omit<Booked, 'place'>[] => [
  ...(Ticket?.Segments ?? [])
    .flatMap(({ Flights }) => Flights)
    .map((one) => ({
      name: flightName(one.MarketingAirline.Code, one.FlightNumber),
      days: [dayOf(one.DepartureTime)],
    })),
  ...(EurailP2P?.Segments ?? [])
    .flatMap(({ Trains }) => Trains)
    .map((one) => ({ name: one.TrainNumber, days: [dayOf(one.DepartureTime)] })),
  ...(Hotal
    ? [{ name: Hotal.HotelName, days: [dayOf(Hotal.CheckInDate), dayOf(Hotal.CheckOutDate)] }]
    : []),
];

const nameAndDays = ({ name, days }: Omit<Booked, 'place'>) => [name, ...days].join();

/** Whether an order in a list may be it: only its whole record tells. */
export const mayBe = ({ category, booked }: OrderSign, { Orders }: Trade) =>
  Orders.some(
    ({ OrderType, DepartureDate }) =>
      OrderType === category &&
      (!DepartureDate || booked.some(({ days }) => days[0] === dayOf(DepartureDate))),
  );

/** Whether it was placed for this. */
export function isOrderOf({ booked, travellers }: OrderSign, { Orders }: Trade) {
  const first = Orders.filter(({ BusinessTypeID }) => BusinessTypeID === OrderOrigin.booked);
  const names = first.flatMap(({ Passengers }) => Passengers.map(({ Name }) => plainName(Name)));
  return (
    isSame(first.flatMap(onTrade).map(nameAndDays), booked.map(nameAndDays)) &&
    isSame(names, travellers.map(plainName))
  );
}

/** In a few words: "CZ3101 2027-01-20". */
export const signText = ({ booked }: OrderSign) =>
  booked.map(({ name, days }) => `${name} ${days[0]}`).join('、');

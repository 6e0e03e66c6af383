/*
 * Shows journeys in the trip list: usual ones, very long texts and records with almost nothing in
 * them. Each raw journey goes through readJourneys when its example renders, and the result is
 * drawn by JourneyItem. A last example shows JourneyCard without any properties.
 */
import { loadAirlineNames } from '@/booking/common/show/airlineNames';
import type { Example } from '@/components/dev/Examples';
import { readJourneys } from '@/net/services/JourneyInfo';
import { JourneyCard } from '../trips/JourneyCard';
import { JourneyItem } from '../trips/JourneyItem';

// Starts on import and nobody waits for it, so an example can render before the names have
// arrived.
void loadAirlineNames();

/**
 * Ten characters four times make 40, as long as the ticket number of digits in the same example.
 */
const LONG = '这是一个特别长的名字'.repeat(4);
const start = { DepartureDate: '2027-05-06T08:00:00', SeqNr: 1 };
/**
 * The second traveller has no ticket number, to show a name standing alone.
 */
const Tickets = [
  { PassengerName: '李静怡', TicketNrDisplay: '999-2800201001' },
  { PassengerName: 'ALEXANDRA/MONTGOMERY' },
];
/**
 * ElapsedTime is text here and must be kept in step with the times by hand: 08:00 to 11:05 is
 * 3h5m.
 */
const flight = {
  SeqNr: 1,
  CarrierAirline: 'CZ',
  FlightNr: 'CZ3101',
  AirEquipmentType: '321',
  CabinClass: 'Y',
  CabinCode: 'M',
  TakeOffDate: '2027-05-06T08:00:00',
  ArrivalDate: '2027-05-06T11:05:00',
  DepartureAirportName: '广州白云国际机场',
  DepartureTerminal: 'T2',
  ArrivalAirportName: '北京大兴国际机场',
  ElapsedTime: '3h5m',
  Distance: 1890,
};
/**
 * May 6 to May 8 is two nights, the same as DayQty.
 */
const hotel = {
  HotelCName: '北京云庭大酒店',
  CheckInDate: '2027-05-06T00:00:00',
  CheckOutDate: '2027-05-08T00:00:00',
  HotelStreet: '北京人民路 88 号',
  HotelReceptionTel: '400-000-1000',
  RoomTypeName: '高级大床房',
  RoomQty: 2,
  DayQty: 2,
};
const train = {
  TrainNr: 'G80',
  CabinClass: '3',
  ElapsedTime: '8h0m',
  DepartureDate: '2027-05-06T10:00:00',
  ArrivalDate: '2027-05-06T18:00:00',
  DepartureTrainStationName: '广州南',
  ArrivalCity: '北京',
};
const insurance = {
  ProductName: '环球旅行保障计划',
  EffectiveStart: '2027-05-06T00:00:00',
  EffectiveEnd: '2027-05-08T23:59:59',
};

/**
 * Typed as plain objects, so that records may lack fields: the last entry has an empty hotel, an
 * empty train and a flight with just a SeqNr.
 */
const journeys: Record<string, object> = {
  '机票、酒店和保险': {
    ...start,
    ProductCategoryID: 8,
    Flights: [flight],
    Hotels: [hotel],
    Insurances: [insurance],
    Tickets,
  },
  火车票: { ...start, ProductCategoryID: 3, Trains: [train], Tickets },
  长文字: {
    ...start,
    ProductCategoryID: 9,
    Flights: [
      { ...flight, CarrierAirline: 'XX', AirEquipmentType: LONG, ArrivalAirportName: LONG },
    ],
    Hotels: [{ ...hotel, HotelCName: LONG, HotelStreet: LONG }],
    Tickets: [{ PassengerName: LONG, TicketNrDisplay: '1'.repeat(40) }],
  },
  缺少内容: { ...start, ProductCategoryID: 8, Flights: [{ SeqNr: 1 }], Hotels: [{}], Trains: [{}] },
};

export const tripExamples: Example[] = [
  ...Object.entries(journeys).map(([title, journey]) => ({
    title,
    // readJourneys takes and returns a list, so the single journey is wrapped and the example
    // returns an array; that is why the item needs a key.
    Example: () =>
      readJourneys([journey]).map((one) => <JourneyItem key={title} OrderInfo={one} />),
  })),
  { title: '示例卡片', Example: () => <JourneyCard /> },
];

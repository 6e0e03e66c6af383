import { Product } from '@/booking/common/codes';
import { airlineName } from '@/booking/common/show/airlineNames';
import { productIcon } from '@/booking/common/show/products';
import { locale } from '@/i18n/locale';
import { clock, dayOf } from '@/i18n/times';
import { CabinInfo } from '@/net/services/CabinInfo';
import type {
  JourneyFlight,
  JourneyHotel,
  JourneyInfo,
  JourneyInsurance,
  JourneyTrain,
} from '@/net/services/JourneyInfo';
import { seatName } from '@/net/services/seats';

/** One product of a trip as its card shows it. What is left out is not shown. */
export interface JourneyCardInfo {
  /** Which layout it has, by the category of the product. */
  productType: number;
  /**
   * The stripe along the left edge of the card.
   */
  leftBordeColor: string;
  /**
   * The rings and the dotted line between start and end.
   */
  borderViewColor: string;
  productIcon: string;
  /** The code of the airline whose logo is shown. */
  airIcon?: string;
  prodyctName: string;
  /**
   * The first of two small facts beside the name: the type of aircraft, or for a train the class
   * of the seat.
   */
  aircraftType?: string;
  /**
   * The second fact: the cabin of a flight, but for a train how long it travels.
   */
  cabin?: string;
  /**
   * A time and a place for flights and trains; for hotels and insurances just a day. The same
   * holds for `endTime`.
   */
  startTime: string;
  endTime: string;
  timeLong?: string;
  allRoad?: string;
  /**
   * Read for flights and trains, which show a line for each ticket; insurances use `person`
   * instead.
   */
  passenger?: JourneyInfo['Tickets'];
  person?: string;
  address?: string;
  phoneNum?: string;
  roomType?: string;
  count?: string;
}

/**
 * The colours and the icon of each kind, spread into its cards before their own fields.
 */
const looks = {
  flight: {
    leftBordeColor: '#ed7571',
    borderViewColor: '#e9524e',
    productIcon: productIcon(Product.domesticFlight),
  },
  hotel: {
    leftBordeColor: '#ca85d5',
    borderViewColor: '#bd67cd',
    productIcon: productIcon(Product.hotel),
  },
  train: {
    leftBordeColor: '#8587d5',
    borderViewColor: '#6769cb',
    productIcon: productIcon(Product.train),
  },
  insurance: {
    leftBordeColor: '#75bb61',
    borderViewColor: '#52aa39',
    productIcon: productIcon(Product.insurance),
  },
};

const timeOf = (time?: string) => clock(time) || '88:88';

/**
 * Two tickets for 甲 and 乙 give `甲、乙`; no tickets give an empty text.
 */
const namesOf = ({ Tickets }: JourneyInfo) =>
  Tickets.map(({ PassengerName = '' }) => PassengerName).join('、');

/**
 * The category is the journey's own, not a constant as in the other functions. A distance of 0
 * counts as unknown and gives an empty text, which the card leaves out, whereas a missing duration
 * keeps its label. Without a known airline name the blank before the flight number stays, as in `
 * X1`.
 */
const getPlaneTicketView = (one: JourneyFlight, journey: JourneyInfo): JourneyCardInfo => ({
  ...looks.flight,
  productType: journey.ProductCategoryID,
  airIcon: one.CarrierAirline,
  prodyctName: `${airlineName(one.CarrierAirline)} ${one.FlightNr ?? ''}`,
  aircraftType: locale.aircraftType + (one.AirEquipmentType ?? ''),
  cabin: CabinInfo.getCabinName(one.CabinClass) + (one.CabinCode ?? ''),
  startTime: `${timeOf(one.TakeOffDate)} ${one.DepartureAirportName ?? ''}${one.DepartureTerminal ?? ''}`,
  endTime: `${timeOf(one.ArrivalDate)} ${one.ArrivalAirportName ?? ''}${one.ArrivalTerminal ?? ''}`,
  timeLong: `${locale.times}:${one.ElapsedTime ?? ''}`,
  allRoad: one.Distance ? `${locale.distance}:${one.Distance}km` : '',
  passenger: journey.Tickets,
});

/**
 * Missing quantities count as 0, so a hotel without rooms or nights reads `0间0晚`.
 */
const getHotelView = (one: JourneyHotel): JourneyCardInfo => ({
  ...looks.hotel,
  productType: Product.hotel,
  prodyctName: one.HotelCName ?? '',
  startTime: dayOf(one.CheckInDate),
  endTime: dayOf(one.CheckOutDate),
  address: one.HotelStreet,
  phoneNum: one.HotelReceptionTel,
  roomType: one.RoomTypeName,
  count: `${one.RoomQty ?? 0}${locale.jian}${one.DayQty ?? 0}${locale.night}`,
});

/**
 * Stations fall back on the city by `||`, because a station name may come as an empty text: with
 * the city 广州 it then reads `88:88 广州` if the time is missing too. A class that `seatName` doesn't
 * know is shown as `locale.other`.
 */
const getTrainTicketlView = (one: JourneyTrain, journey: JourneyInfo): JourneyCardInfo => ({
  ...looks.train,
  productType: Product.train,
  prodyctName: one.TrainNr ?? '',
  aircraftType: seatName(one.CabinClass) ?? locale.other,
  cabin: one.ElapsedTime,
  startTime: `${timeOf(one.DepartureDate)} ${one.DepartureTrainStationName || (one.DepartureCity ?? '')}`,
  endTime: `${timeOf(one.ArrivalDate)} ${one.ArrivalTrainStationName || (one.ArrivalCity ?? '')}`,
  passenger: journey.Tickets,
});

/**
 * Cover runs by days, so no clock times are shown; the insured are those who hold the journey's
 * tickets.
 */
const getInsuranceView = (one: JourneyInsurance, journey: JourneyInfo): JourneyCardInfo => ({
  ...looks.insurance,
  productType: Product.insurance,
  prodyctName: one.ProductName ?? '',
  startTime: dayOf(one.EffectiveStart),
  endTime: dayOf(one.EffectiveEnd),
  person: namesOf(journey),
});

/** What belongs to a trip, in the order in which it is shown. */
export const cardsOf = (journey: JourneyInfo): JourneyCardInfo[] => [
  // `Flights` may hold those of the whole order.
  ...journey.Flights.filter(({ SeqNr }) => SeqNr === journey.SeqNr).map((one) =>
    getPlaneTicketView(one, journey),
  ),
  ...journey.Hotels.map(getHotelView),
  ...journey.Trains.map((one) => getTrainTicketlView(one, journey)),
  ...journey.Insurances.map((one) => getInsuranceView(one, journey)),
];

import { answerOf } from '../answers';
import { restCall } from '../facade';
import { listOrNone, number, or, record, text, textOrNumber, type Shaped } from '../shapes';

const flight = record(
  {},
  {
    /** Which part of the order it is, as `SeqNr` of the journey. */
    SeqNr: textOrNumber,
    CarrierAirline: text,
    FlightNr: textOrNumber,
    AirEquipmentType: textOrNumber,
    CabinClass: text,
    CabinCode: text,
    TakeOffDate: text,
    ArrivalDate: text,
    DepartureAirportName: text,
    ArrivalAirportName: text,
    DepartureTerminal: textOrNumber,
    ArrivalTerminal: textOrNumber,
    ElapsedTime: textOrNumber,
    /** In kilometres; 0 when it is not known. */
    Distance: number,
  },
);

const hotel = record(
  {},
  {
    HotelCName: text,
    CheckInDate: text,
    CheckOutDate: text,
    HotelStreet: text,
    HotelReceptionTel: textOrNumber,
    RoomTypeName: text,
    RoomQty: number,
    /** Nights. */
    DayQty: number,
  },
);

const train = record(
  {},
  {
    TrainNr: textOrNumber,
    /** "0" to "9". */
    CabinClass: textOrNumber,
    CabinCode: text,
    Seat: text,
    ElapsedTime: textOrNumber,
    DepartureDate: text,
    ArrivalDate: text,
    DepartureTrainStationName: text,
    ArrivalTrainStationName: text,
    DepartureCity: text,
    ArrivalCity: text,
  },
);

const insurance = record({}, { ProductName: text, EffectiveStart: text, EffectiveEnd: text });

/** One way of a customer's order, with what belongs to it. Servers write empty lists as a text. */
const journey = record({
  SOShortNr: or(textOrNumber, ''),
  PSOShortNr: or(textOrNumber, ''),
  BookerID: or(textOrNumber, ''),
  SeqNr: or(textOrNumber, ''),
  DepartureDate: or(text, ''),
  ProductCategoryID: or(number, 0),
  ElapsedTime: or(textOrNumber, ''),
  Flights: listOrNone(flight),
  Hotels: listOrNone(hotel),
  Trains: listOrNone(train),
  Insurances: listOrNone(insurance),
  Tickets: listOrNone(record({}, { PassengerName: text, TicketNrDisplay: textOrNumber })),
});
/** Whatever a server may write in their place. */
export const readJourneys = listOrNone(journey);

export type JourneyInfo = Shaped<typeof journey>;
export type JourneyFlight = Shaped<typeof flight>;
export type JourneyHotel = Shaped<typeof hotel>;
export type JourneyTrain = Shaped<typeof train>;
export type JourneyInsurance = Shaped<typeof insurance>;

/** The adviser who looks after the customers, or one passenger from a company. */
type Whose = { UserCode: string } | { BookerCompanyCode: string; PassengerCode: string };

type JourneyRequest = Whose & {
  /** Joined by commas. */
  ProductCategoryID: string;
  PageSize: number;
  /** From 1. */
  PageCount: number;
  /** Only journeys whose tickets are issued. */
  IsPassengerOutTicket: true;
  StartDate: string;
  EndDate: string;
  IsDesc?: true;
};

const journeysByCondition = restCall<
  { RowCount?: number; JourneyInfos?: unknown } | null,
  JourneyRequest
>('ABIS.CustomerJourneyByConditionGet');

export async function getJourneys(request: JourneyRequest, signal?: AbortSignal) {
  const { Result } = await answerOf((own) => journeysByCondition(request, signal ?? own));
  return { total: Result?.RowCount ?? 0, journeys: readJourneys(Result?.JourneyInfos) };
}

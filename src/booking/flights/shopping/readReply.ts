import type { AirSummary, PolicyBreach } from '@/booking/common/flights';
import {
  amount,
  anyOf,
  code,
  flag,
  listOf,
  listOrNone,
  mapOf,
  number,
  oneOf,
  or,
  orNull,
  record,
  text,
  textOrNumber,
  whole,
  word,
  yes,
  type Shape,
} from '@/net/shapes';

/** Without a day and a clock nobody can compare it. */
const time: Shape<string> = (value) =>
  typeof value === 'string' && /^\d{4}-\d\d-\d\d.\d\d:\d\d/.test(value) ? value : undefined;

const place = whole(
  record({ airportCode: text, airportNameCn: word, cityNameCn: word, cityIataCode: word }),
);

/** Some write these as texts. */
const figure = or(
  anyOf(number, (value) => Number(text(value)) || undefined),
  0,
);

const services = listOrNone(record({ ServiceName: text, ServiceCName: word }));

const way = {
  DepartureDate: time,
  ArrivalDate: time,
  DepartureTerminal: word,
  ArrivalTerminal: word,
  MarketingAirline: text,
  FlightNumber: textOrNumber,
  Equipment: code,
  OnTimeRate: code,
  Services: services,
};

const flight = whole(
  record({
    ...way,
    Departure: text,
    Arrival: text,
    DepartureInfo: place,
    ArrivalInfo: place,
    OperatingAirline: word,
    ElapsedTime: word,
    Seats: code,
  }),
);

const breach = whole(record({ SysKey: text, Value: code, Id: code, Text: word }));

const pricing = whole(
  record({
    PassengerType: oneOf('ADT', 'CHD'),
    SourceBasePrice: number,
    BasePrice: amount,
    Tax: amount,
    TicketFee: amount,
    Commission: amount,
  }),
);

const fare = whole(
  record({
    Price: number,
    Tax: amount,
    Cabin: text,
    FlightCOS: word,
    CabinName: word,
    DiscountRate: figure,
    Seats: code,
    AgencyCode: code,
    AgencyRay: code,
    BigCustomerCode: code,
    IsConformPolicy: or(flag, true),
    BreachPolicy: listOrNone(breach),
    TicketPricing: listOrNone(pricing),
  }),
);

/** One that lacks a flight, or of which nobody knows what to make, is no option at all. */
const segment = whole(
  record({
    SegmentCode: text,
    ClassAvail: (value: unknown) => {
      const flights = listOf(whole(record({ Flight: flight })))(value);
      const isWhole = !!flights?.length && flights.length === (value as unknown[]).length;
      return isWhole ? flights : undefined;
    },
  }),
);

const option = {
  ...way,
  Segment: segment,
  Departure: place,
  Arrival: place,
  MarketingAirlineName: word,
  TotalFlightTime: word,
  StopQuantity: figure,
  Price: amount,
  Tax: amount,
  TotalPrice: amount,
  Score: amount,
  BerthList: listOrNone(fare),
};

const legRecord = whole(
  record({
    ...option,
    Key: textOrNumber,
    HashCode: textOrNumber,
    No: figure,
    // Nobody can choose by a price that isn't there.
    Price: number,
    TotalPrice: number,
    AgencyCode: code,
    AgencyRay: code,
    ABFareId: code,
    FQKey: code,
    JourneyCode: code,
    Brand: orNull(record({ BrandName: word, BrandTexts: word, BrandIcons: word })),
  }),
);

const told = { isFinish: yes, policy: listOrNone(breach) };
const reply = record({ ...told, airSummary: listOrNone(whole(record(option))) });
const replyAbroad = record({
  ...told,
  airSummary: listOrNone(legRecord),
  airSummaries: or(mapOf(listOrNone(legRecord)), {}),
});

/** The flights of one leg of a journey abroad: the journey has one for each, all with its price. */
export type LegRecord = AirSummary & Required<Pick<AirSummary, 'Key' | 'HashCode' | 'No'>>;

/** What a search has found since it was asked last. */
export interface ShoppingReply<Option = AirSummary> {
  /** There is no more. */
  isFinish: boolean;
  airSummary: Option[];
  policy: PolicyBreach[];
}

/** A flight that nobody can show or book is left out; the others count. */
export const readReply = (answer: unknown) => reply(answer) as ShoppingReply;

/** The same abroad, where the flights of the first leg come apart from those that can follow them. */
export function readReplyAbroad(answer: unknown) {
  const { airSummaries, ...reply } = replyAbroad(answer)!;
  const airSummary = [...reply.airSummary, ...Object.values(airSummaries).flat()];
  return { ...reply, airSummary } as ShoppingReply<LegRecord>;
}

import { cityOfAirport, distance } from '../data/cities';
import { airlineName } from './airlines';
import { airportName } from './airports';
import { flight, RULES } from './demoFlights';
import { AIRPORT_TAX } from './fares';

const KILOMETRES_IN_A_MILE = 1.609;

function place(airportCode: string) {
  const city = cityOfAirport(airportCode)!;
  return {
    airportCode,
    airportNameCn: airportName(airportCode),
    cityNameCn: city.Name,
    cityIataCode: city.IATACode,
  };
}

function miles(from: string, to: string) {
  const [departure, arrival] = [cityOfAirport(from)!, cityOfAirport(to)!];
  return String(Math.round(distance(departure, arrival) / KILOMETRES_IN_A_MILE));
}

const pricing = (BasePrice: number) => ({
  PassengerType: 'ADT',
  BasePrice,
  Tax: AIRPORT_TAX,
  TicketFee: 0,
  Commission: 0,
});

/**
 * A flight that somebody has in mind, as the app keeps it in a travel application: the option that he
 * chose in a search, with its fare. The lines are those of the demo flights. Flights abroad have the
 * code and the price of their whole journey.
 */
export function referenceFlight(
  line: number,
  days: number,
  PassengerQty = 1,
  journey?: { HashCode: string; Price: number },
) {
  const one = flight(line, days, 1);
  const Price = journey?.Price ?? one.price;
  const time = `${Math.floor(one.ElapsedMimutes / 60)}h${one.ElapsedMimutes % 60}m`;
  const key = `${one.MarketingAirline}${one.FlightNr}-${one.TakeOffDate.slice(0, 10)}`;
  const source = { AgencyCode: '1E', AgencyRay: '1', ABFareId: `AB${key}`, FQKey: `FQ${key}` };
  const both = {
    DepartureDate: one.TakeOffDate,
    ArrivalDate: one.ArrivalDate,
    DepartureTerminal: one.DepartureTerminal ?? '',
    ArrivalTerminal: one.ArrivalTerminal ?? '',
    MarketingAirline: one.MarketingAirline,
    FlightNumber: one.FlightNr,
    Equipment: one.AirEquipmentType,
    OnTimeRate: '92%',
    Services: [],
  };
  const Departure = place(one.DepartureAirport);
  const Arrival = place(one.ArrivalAirport);
  const Flight = {
    ...both,
    Departure: one.DepartureAirport,
    Arrival: one.ArrivalAirport,
    DepartureInfo: Departure,
    ArrivalInfo: Arrival,
    FlightCOS: one.CabinCode,
    Cabin: one.CabinClass,
    Seats: 'A',
    ElapsedTime: time,
    StopQuantity: 0,
    Miles: miles(one.DepartureAirport, one.ArrivalAirport),
  };
  const adult = pricing(Price);
  const Total = Price + AIRPORT_TAX;
  return {
    ...both,
    ...source,
    Segment: { SegmentCode: key, ClassAvail: [{ Flight, count: 1 }] },
    Departure,
    Arrival,
    MarketingAirlineName: airlineName(one.MarketingAirline),
    TotalFlightTime: time,
    StopQuantity: 0,
    Price,
    Tax: AIRPORT_TAX,
    TotalPrice: Total,
    Score: 90,
    JourneyCode: `J${key}`,
    HashCode: journey?.HashCode,
    PassengerQty,
    selectedCabin: {
      ...source,
      Cabin: one.CabinClass,
      FlightCOS: one.CabinCode,
      CabinName: '经济舱',
      Price,
      Tax: AIRPORT_TAX,
      DiscountRate: 8.5,
      Seats: 'A',
      Rule: RULES,
      IsConformPolicy: true,
      BreachPolicy: null,
      TicketPricing: [{ ...adult, SourceBasePrice: Price }],
    },
    Pricings: [{ ...adult, Price, SalePrice: Price, Total, VendorTotalAmount: Total }],
  };
}

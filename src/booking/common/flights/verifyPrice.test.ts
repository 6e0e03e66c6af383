/*
 * Checks what becomes of a flight at home when the agency answers with new prices, with none or
 * with full flights. `check` puts each answer in the place of the network call. Listed lines have
 * a tax of 50 and no commission, answered ones 60 and 10, so the sums tell where a line came from.
 */
import { FlightInfo } from '@/net/services/FlightInfo';
import type { AirSummary, TicketPricingLine } from '.';
import { pricingsOf } from './pricings';
import { verifyPrice } from './verifyPrice';

const line = (PassengerType: 'ADT' | 'CHD', price: number): TicketPricingLine => ({
  PassengerType,
  SourceBasePrice: price,
  BasePrice: price,
  Tax: 50,
  TicketFee: 0,
  Commission: 0,
});

/** Chosen from the airline's own fares. */
function flightWith(...TicketPricing: TicketPricingLine[]) {
  const Flight = { Departure: 'CAN', Arrival: 'SHA', MarketingAirline: 'CZ', FlightNumber: '1' };
  const selectedCabin = { Price: 800, Tax: 50, FlightCOS: 'E', TicketPricing };
  return {
    AgencyCode: 'CZA',
    AgencyRay: 'b',
    Price: 800,
    selectedCabin,
    Segment: { ClassAvail: [{ Flight }] },
  } as unknown as AirSummary;
}

/**
 * The outer amounts become the flight's own price, those in the details the price of a passenger.
 */
const office = (price: number, AgencyRay = 'b') => {
  const amounts = { SalePrice: price, Tax: 60, Total: price + 60 };
  const TicketDetails = [{ ...amounts, TicketFee: 0, Commision: 10 }];
  return { Agency: 'CZA', AgencyRay, ...amounts, TicketDetails };
};
/**
 * The first office has the right agency but another ray, and asks 1: taking it would show in the
 * prices.
 */
const kinds = (...prices: number[]) =>
  prices.map((price) => ({ MultiOffices: [office(1, 'a'), office(price)] }));

const query = { officeIds: [49], adultQty: 1, childQty: 1 };
const check = (flight: AirSummary, reply: object) => {
  jest.spyOn(FlightInfo, 'verifyPrice').mockResolvedValue({ Result: reply });
  return verifyPrice(query, flight, new AbortController().signal);
};

const both = [line('ADT', 800), line('CHD', 400)];
const pricesOf = ({ Pricings }: AirSummary) =>
  Pricings?.map((one) => [one.PassengerType, one.Price, one.SalePrice, one.VendorTotalAmount]);

// With a ticket the adult's last sum is 840 + 60 - 10 = 890, without one 850 + 60 - 10 = 900. The
// child that is left out keeps 400 + 50 = 450 from the list.
test.each<[string, TicketPricingLine[], object, unknown[]]>([
  [
    'each passenger pays his own price',
    both,
    {
      Pricings: kinds(850, 430),
      IntlTickets: [840, 420].map((SourceBasePrice) => ({ SourceBasePrice, SourceTax: 60 })),
    },
    [
      ['ADT', 850, 840, 890],
      ['CHD', 430, 420, 470],
    ],
  ],
  [
    'a child without a price of its own costs what an adult costs now',
    both.slice(0, 1),
    { Pricings: kinds(850) },
    [
      ['ADT', 850, 850, 900],
      ['CHD', 850, 850, 900],
    ],
  ],
  [
    'a child whom the check leaves out keeps its price',
    both,
    { Pricings: kinds(850) },
    [
      ['ADT', 850, 850, 900],
      ['CHD', 400, 400, 450],
    ],
  ],
])('%s', async (_, lines, reply, prices) => {
  const { flight } = await check(flightWith(...lines), { Status: 0, ...reply });
  expect(pricesOf(flight)).toEqual(prices);
  expect(flight).toMatchObject({ Price: 850, Tax: 60, TotalPrice: 910 });
  expect(flight.selectedCabin).toMatchObject({ Price: 850, Tax: 60 });
  // The new lines of the fare have to add up to the same prices once more.
  expect(pricesOf({ ...flight, Pricings: pricingsOf(flight.selectedCabin!) })).toEqual(prices);
});

test('what the agency cannot price is ordered at the listed price', async () => {
  const flight = flightWith(...both);
  expect((await check(flight, { Status: 1 })).flight).toBe(flight);
});

// One full flight of one is all of them, "C" beside "A" is a part, and seats that nobody tells are
// no problem. `Status` 1 keeps prices out of it.
test.each([
  [[0], '航班无可订座位,请重新选择航班'],
  [['C', 'A'], '航班部分无位,请重新选择航班'],
  [[3], ''],
  [[undefined], ''],
])('%j seats: "%s"', async (seats, problem) => {
  const IntlSegments = [{ IntlFlights: seats.map((Seats) => ({ Seats })) }];
  const reply = { Status: 1, IntlSegments };
  expect((await check(flightWith(...both), reply)).problem).toBe(problem);
});

// `verifyPrice` keeps the listed price for any `Status` but 0, so a refusal, which has none, must
// fail before that, in `answerOf`. The other two throw when prices are read from what isn't there.
test.each([
  ['a refusal', { Msg: '系统维护' }],
  ['no prices', { Status: 0, Pricings: [] }],
  ['an office without a price', { Status: 0, Pricings: [{ MultiOffices: [{}] }] }],
])('%s is no price', async (_, reply) => {
  await expect(check(flightWith(...both), reply)).rejects.toThrow();
});

/*
 * Prices a return journey abroad and looks at the copies that `verifyIntlPrice` answers. The first
 * tests send the request to the agency that `agencyFor` sets up, so they mostly compare prices
 * with each other. The last ones put an answer of their own in the place of
 * `FlightInfo.verifyPrice`. They share one journey, which has to stay as it was built.
 */
import { FlightInfo } from '@/net/services/FlightInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import type { AirSummary, Berth } from '.';
import { verifyIntlPrice } from './verifyIntlPrice';

// Jest lifts this above the imports, so `agencyFor` gets the same empty object as the code that
// imports the settings.
jest.mock('@/settings', () => ({ settings: {} }));

const agency = agencyFor(settings);
const CHECK = 'OpenXSer.IntlAirVerifyPriceV3';

const query = { officeIds: ['C5002'], adultQty: 1, childQty: 0 };
const fare = { FlightCOS: 'Y', Price: 1, CabinName: '经济舱' } as Berth;
const info = (airportCode: string) => ({
  airportCode,
  airportNameCn: '',
  cityNameCn: '',
  cityIataCode: '',
});

/** A flight far ahead, as the search kept it a month ago. */
const flight = (Departure: string, Arrival: string, day: string) => {
  const way = {
    Departure,
    Arrival,
    DepartureDate: `${day} 08:00:00`,
    ArrivalDate: `${day} 12:00:00`,
  };
  // The list says that no seats are left, so the 9 expected below can come from the answer alone.
  // It is looked up by airline, airports, times and flight number; without a match "C" would stay.
  const Flight = {
    ...way,
    DepartureInfo: info(Departure),
    ArrivalInfo: info(Arrival),
    MarketingAirline: 'CZ',
    FlightNumber: '385',
    FlightCOS: 'Y',
    Seats: 'C',
  };
  return {
    AgencyCode: 'A',
    MarketingAirline: 'CZ',
    TotalPrice: 1,
    BerthList: [fare],
    Segment: { SegmentCode: '', ClassAvail: [{ Flight }] },
  } as unknown as AirSummary;
};
const { signal } = new AbortController();
const journey = [flight('CAN', 'NRT', '2099-05-01'), flight('NRT', 'CAN', '2099-05-08')];

test('a journey abroad is booked at what it costs now, with the seats that are left', async () => {
  const [there, back] = (await verifyIntlPrice(query, journey, { signal })).selectedFlights;
  expect(there!.TotalPrice).toBeGreaterThan(1000);
  expect(there!.TotalPrice).toBe(there!.Price + there!.Tax);
  // It is one price for the whole journey.
  expect(back).toMatchObject({ TotalPrice: there!.TotalPrice, Tax: there!.Tax });
  // Orders take their prices from here.
  expect(back!.Pricings).toMatchObject(
    ['ADT', 'CHD'].map((PassengerType) => ({ PassengerType, Total: there!.TotalPrice })),
  );
  // The name is left from the chosen fare, while the price of the office is laid over it.
  expect(there!.selectedCabin).toMatchObject({ CabinName: '经济舱', Price: there!.Price });
  expect(there!.selectedCabin!.Rule).toMatch(
    /^退票规定: .+\n改签规定: .+\n行李规定: .+\n其他: .+$/,
  );
  expect(back!.Segment.ClassAvail[0]!.Flight.Seats).toBe('9');
  expect(journey[0]).toMatchObject({ TotalPrice: 1, BerthList: [fare] });
});

test('children pay their own price', async () => {
  const { selectedFlights } = await verifyIntlPrice({ ...query, childQty: 1 }, journey, { signal });
  const [adult, child] = selectedFlights[0]!.Pricings!;
  expect(child).toMatchObject({ PassengerType: 'CHD' });
  expect(child!.Total).toBeLessThan(adult!.Total);
});

test.each(['refuse', 'drop', 'unreadable'] as const)('%s: there is no new price', async (kind) => {
  await agency.control.fault(CHECK, { kind });
  await expect(verifyIntlPrice(query, journey, { signal })).rejects.toThrow();
});

// An empty list has no first seller, and an office without amounts adds up to NaN: both throw.
// Where a flight is sold out, the seats are looked at first, and the missing prices are never
// read.
test.each([
  ['nobody sells it', [], true],
  ['no price', [{ MultiOffices: [{ TicketDetails: [] }] }], true],
  ['sold out, so that it has no price', [], false],
])('%s', async (_, Pricings, hasSeats) => {
  const IntlSegments = [{ IntlFlights: [{ Seats: 'A' }, { Seats: hasSeats ? 1 : 'C' }] }];
  const Result: object = { Status: 0, IntlSegments, Pricings };
  jest.spyOn(FlightInfo, 'verifyPrice').mockResolvedValueOnce({ Result });
  const check = verifyIntlPrice(query, journey, { signal });
  if (hasSeats) await expect(check).rejects.toThrow();
  else expect((await check).problem).toBe('航班部分无位,请重新选择航班');
});

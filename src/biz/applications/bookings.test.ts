/*
 * Tests what the booking pages are handed for an approved application: the legs and days of a
 * flight search, the flights and prices of a reference order, and the list of travellers. Small
 * builders make the applications, with dates in two spellings on purpose. Price checks are
 * answered by a spy on FlightInfo.verifyPrice, while the code that reads those answers runs for
 * real.
 */
import type { ApplicationContent, BusinessTripApplication } from '@/net/services/BusinessTrip';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { FlightInfo } from '@/net/services/FlightInfo';
import { flightSearch, inOrder, referenceOrder, travellersOf } from './bookings';

type Way = 'OW' | 'RT' | undefined;

/**
 * The flights go in as JSON text, the form in which an application keeps them; without any, the
 * reference journey is left undefined.
 */
const trip = (ProductCategoryID: number, way: Way, air?: object[]): ApplicationContent => ({
  ProductCategoryID,
  Segment: {
    DepartureCityCode: 'CAN',
    DepartureCityName: '广州',
    DepartureDate: '2027-01-05T00:00:00',
    ArrivalCityCode: 'SHA',
    ArrivalCityName: '上海',
    // Servers write their dates in both ways.
    ArrivalDate: '2027/1/7 0:00:00',
    TripType: way,
  },
  ReferenceJourney: air && { Air: JSON.stringify(air) },
});

const application = (...contents: ApplicationContent[]) =>
  ({
    ID: 7,
    BTANr: 'BTA7',
    CostCenterID: 201,
    Reason: '拜访客户',
    Contents: contents.map((Content) => ({ Content })),
  }) as BusinessTripApplication;

// Each row holds the trips, then the expected trip type, legs and days. A lone return flight stays
// one leg with two days, the 5th and the 7th, and type 1. In the last row the train drops out and
// the return flight is split in two, which gives three legs and the days 5, 5 and 7.
test.each([
  ['one return flight', [trip(8, 'RT')], 1, ['CAN-SHA'], [5, 7]],
  ['one flight', [trip(8, 'OW')], 2, ['CAN-SHA'], [5]],
  ['two flights', [trip(8, 'OW'), trip(8, 'OW')], 2, ['CAN-SHA', 'CAN-SHA'], [5, 5]],
  [
    'a flight, a train and a return flight',
    [trip(8, 'OW'), trip(3, undefined), trip(9, 'RT')],
    2,
    ['CAN-SHA', 'CAN-SHA', 'SHA-CAN'],
    [5, 5, 7],
  ],
])('%s: a search has a leg and a day for each', (_, trips, tripType, ways, days) => {
  const { store, BTANr, info } = flightSearch(application(...trips), [], 'C5002');
  const legs = store!.departures.map(
    ({ cityCode }, place) => `${cityCode}-${store!.arrivals[place]!.cityCode}`,
  );
  expect([store!.tripType, legs]).toEqual([tripType, ways]);
  expect(store!.departureDates.map((day) => new Date(day).getDate())).toEqual(days);
  // One trip of category 9 is enough to make the whole search international.
  expect(store!.ticketType).toBe(trips.some((one) => one.ProductCategoryID === 9) ? 1 : 0);
  expect([BTANr, info]).toEqual([
    { ID: 7, BTANr: 'BTA7' },
    { costCenterID: 201, reason: '拜访客户' },
  ]);
});

const airport = { airportCode: 'CAN', cityNameCn: '广州', cityIataCode: 'CAN' };
/**
 * It has a selectedCabin but no BerthList, so a list found in the order can only come from the
 * chosen fare.
 */
const flight = {
  Departure: airport,
  Arrival: airport,
  DepartureDate: '2027-01-05 08:30:00',
  ArrivalDate: '2027-01-05 11:05:00',
  TotalPrice: 1230,
  selectedCabin: { FlightCOS: 'Y' },
  Segment: { ClassAvail: [{ Flight: { DepartureInfo: airport, ArrivalInfo: airport } }] },
};

test('reference flights are booked with the chosen fare as their only one', async () => {
  // Nobody can tell what they cost now.
  jest.spyOn(FlightInfo, 'verifyPrice').mockResolvedValue({ Result: null });
  // The train between them has no flights and must leave no gap: three trips give two flights.
  const trips = [trip(8, 'OW', [flight]), trip(3, undefined), trip(8, 'OW', [flight])];
  const { param, selectedFlights } = await referenceOrder(application(...trips), [], 'C5002');
  expect(selectedFlights.map(({ BerthList }) => BerthList)).toEqual([
    [{ FlightCOS: 'Y' }],
    [{ FlightCOS: 'Y' }],
  ]);
  // Departure dates are empty texts, one for each flight and not for each trip.
  expect(param).toMatchObject({ ticketType: 0, tripType: 1, departureDates: ['', ''] });
});

test('at home each of them costs what it does now', async () => {
  const check = jest.spyOn(FlightInfo, 'verifyPrice');
  // The answers are queued in the order of the flights: the first costs 900 and 950 with tax, the
  // second 700 and 750. Were one answer used for both, or the two swapped, the last check would
  // fail.
  for (const price of [900, 700]) {
    const amounts = { SalePrice: price, Tax: 50, Total: price + 50 };
    const Pricings = [{ MultiOffices: [{ ...amounts, TicketDetails: [amounts] }] }];
    check.mockResolvedValueOnce({ Result: { Status: 0, Pricings } as object });
  }
  const trips = [trip(8, 'RT', [flight, flight])];
  const { selectedFlights } = await referenceOrder(application(...trips), [], 'C5002');
  expect(selectedFlights.map(({ Price, Pricings }) => [Price, Pricings![0]!.Total])).toEqual([
    [900, 950],
    [700, 750],
  ]);
});

test('a journey abroad whose seats are gone is not ordered', async () => {
  const Result: object = {
    Status: 0,
    IntlSegments: [{ IntlFlights: [{ Seats: 0 }] }],
    Pricings: [],
  };
  jest.spyOn(FlightInfo, 'verifyPrice').mockResolvedValueOnce({ Result });
  // Not awaited here, so that the rejection reaches the expectation below instead of ending the
  // test.
  const order = referenceOrder(application(trip(9, 'OW', [flight])), [], 'C5002');
  await expect(order).rejects.toThrow('航班无可订座位,请重新选择航班');
});

test('the applicant comes first, and nobody travels twice', () => {
  const person = (PersonCode: string) => ({ PersonCode, PersonName: PersonCode });
  const Persons = [person('2'), person('1'), person('3')];
  // The applicant 1 is moved to the front and not repeated, which gives 1, 2, 3. The employees
  // found come in another order and with 2 twice; inOrder goes by the codes and takes the first
  // match for each.
  const codes = travellersOf({ ...application(), Persons }, '1');
  const found = ['3', '1', '2', '2'].map((PersonCode) => ({ PersonCode }) as EmployeeRecord);
  expect(inOrder(found, codes).map(({ PersonCode }) => PersonCode)).toEqual(['1', '2', '3']);
});

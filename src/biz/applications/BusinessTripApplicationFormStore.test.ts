/*
 * Checks the form for travel applications from the outside: which policy holds, how days,
 * travellers and reference flights follow a change, what price approvers read, and that filing
 * survives lost answers without doubles. Most tests fill a store through one helper and read its
 * getters. The last one files against the test agency and makes chosen calls fail, so its steps
 * build on each other and have to stay in order.
 */
import { addReferenceFlights } from '@/booking/common/flights/referenceFlights';
import type { CityPickResult } from '@/net/places';
import type { BizAccountRecord } from '@/net/records';
import { BusinessTrip } from '@/net/services/BusinessTrip';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../agency/testing';
import { demoFlight } from '@/booking/common/dev/demoFlight';
import { applicationRequest } from './applicationRequest';
import { PLANE, TRAIN, type ApplicationTrip } from './ApplicationTrip';
import { BusinessTripApplicationFormStore } from './BusinessTripApplicationFormStore';
import { referenceCost } from './referenceCost';

/**
 * Only the last test steers it, by setting faults for single calls.
 */
const agency = agencyFor(settings);

/** 周雨桐, whose journeys a manager and then the head of finance approve. */
const employee = {
  Account: '500004',
  CorpCode: 'C5002',
  PolicyDetail: { PolicyID: 61, PolicyName: '' },
} as BizAccountRecord;

/**
 * The isDomestic flag is what counts here: it decides between ticketType 0 and 1.
 */
const guangzhou: CityPickResult = { cityCode: 'CAN', cityName: '广州', isDomestic: true };
const shanghai: CityPickResult = { cityCode: 'SHA', cityName: '上海', isDomestic: true };
const beijing: CityPickResult = { cityCode: 'BJS', cityName: '北京', isDomestic: true };
const tokyo: CityPickResult = { cityCode: 'TYO', cityName: '东京', isDomestic: false };
/** As found by typing. */
const station: CityPickResult = { cityCode: '5810', cityName: '长沙' };

/**
 * Fills a form with the given trips. A new store has one trip already, so the first entry goes
 * into that one and only later entries add theirs.
 */
function written(
  ...trips: [vehicle: typeof PLANE | typeof TRAIN, from: CityPickResult, to: CityPickResult][]
) {
  const store = new BusinessTripApplicationFormStore(employee);
  trips.forEach(([vehicle, from, to], place) => {
    if (place) store.addTrip();
    const trip = store.trips.at(-1)!;
    // The vehicle has to come before the places: setPlace takes a place without isDomestic for one
    // at home only when the trip goes by train. The other way round, 长沙 would count as abroad.
    trip.edit({ transportation: vehicle });
    trip.setPlace('departures', from);
    trip.setPlace('arrivals', to);
  });
  return store;
}

it.each([
  ['a flight at home', [PLANE, guangzhou, shanghai], 0, ['国内']],
  ['a flight abroad', [PLANE, guangzhou, tokyo], 1, ['国际']],
  ['trains alone', [TRAIN, guangzhou, station], 0, ['火车']],
] as const)('%s stands under its own policy', (_, trip, ticketType, lines) => {
  // The spread makes a copy that can be changed, as the helper doesn't take the readonly rows of
  // the table.
  expect(policyOf(written([...trip]))).toEqual({ ticketType, lines });
});

it('flights stand under the international policy as soon as one trip leads abroad', () => {
  const [flight, train] = [
    [PLANE, guangzhou, shanghai],
    [TRAIN, shanghai, station],
  ] as const;
  expect(policyOf(written([...flight], [...train]))).toEqual({
    ticketType: 0,
    lines: ['火车', '国内'],
  });
  // The flight itself stays at home, and only the train leads to 东京. The whole journey counts, so
  // the flight comes under the international policy too.
  expect(policyOf(written([...flight], [TRAIN, shanghai, tokyo]))).toEqual({
    ticketType: 1,
    lines: ['火车', '国际'],
  });
});

function policyOf(store: BusinessTripApplicationFormStore) {
  // Set by hand instead of loaded, with one telling word per policy.
  store.policy.result = {
    PolicyDomestic: { DepartureTime: '国内' },
    PolicyInternational: { DepartureTime: '国际' },
    PolicyDomesticTrain: { OtherClassLimit: '火车' },
  };
  // Keeps just the telling word, so the wording around it may change. A line without any of them
  // turns into undefined and fails the comparison.
  const lines = store.getPolicies.map((line) => /国内|国际|火车/.exec(line)?.[0]);
  return { ticketType: store.ticketType, lines };
}

it('counts the days from the first trip to the last, unless somebody knows better', () => {
  const store = written([PLANE, guangzhou, shanghai]);
  // The first trip runs from day 20 to day 25 after today, and both ends count: 6 days.
  expect(store.totalDays).toBe('6');
  store.addTrip();
  // The second trip starts on day 25, where the first one ends, and lasts until day 30: 20 to 30
  // makes 11.
  expect(store.totalDays).toBe('11');
  store.typeDays('8');
  expect(store.totalDays).toBe('8');
  store.removeTrip(store.trips[1]!);
  // The 8 was typed for days 20 to 30. Without the second trip the dates are others, so it no
  // longer holds and 6 is counted again.
  expect(store.totalDays).toBe('6');
});

it('everybody flies on flights at home, which add up, or on one journey abroad', () => {
  const store = written([PLANE, guangzhou, shanghai]);
  const [trip] = store.trips;
  // Adds a flight the way the search does, for one adult, as the search doesn't know of
  // companions.
  const choose = (place: CityPickResult, ticketType: 0 | 1) =>
    addReferenceFlights(trip!, [demoFlight(guangzhou, place, '2027-03-01')], {
      ticketType,
      adultQty: 1,
      childQty: 0,
    });
  const flights = () =>
    trip!.referenceTrips.map(({ Arrival, PassengerQty }) => [Arrival.cityNameCn, PassengerQty]);

  choose(shanghai, 0);
  store.edit({ staffData: [{ PersonCode: '1' }, { PersonCode: '2' }] as EmployeeRecord[] });
  choose(shanghai, 0);
  // Two companions and the applicant make 3, both for the flight chosen before they were entered
  // and for the one chosen after.
  expect(flights()).toEqual([
    ['上海', 3],
    ['上海', 3],
  ]);
  choose(tokyo, 1);
  choose(tokyo, 1);
  // A journey abroad replaces what was chosen before, flights at home included, instead of adding
  // to it.
  expect(flights()).toEqual([['东京', 3]]);
  store.edit({ staffData: [] });
  // The count goes down as well when the companions are taken out.
  expect(flights()).toEqual([['东京', 1]]);
});

// The last column says how many flights are left of one. The same city comes as a new object and
// keeps the flight, since city codes are compared and not objects. The vehicle is no part of that
// comparison either, so going by train keeps it too.
it.each<[string, (trip: ApplicationTrip) => void, flights: number]>([
  ['another city', (trip) => trip.setPlace('arrivals', beijing), 0],
  ['the same city', (trip) => trip.setPlace('arrivals', { ...shanghai }), 1],
  [
    'other days',
    (trip) => trip.edit({ departureDates: [new Date(2027, 0), new Date(2027, 1)] }),
    0,
  ],
  ['one way alone', (trip) => trip.edit({ tripType: 0 }), 0],
  ['another vehicle', (trip) => trip.edit({ transportation: TRAIN }), 1],
])('after a change to %s only flights of that journey stay', (_, change, left) => {
  const [trip] = written([PLANE, guangzhou, shanghai]).trips;
  const flight = demoFlight(guangzhou, shanghai, '2027-03-01');
  addReferenceFlights(trip!, [flight], { ticketType: 0, adultQty: 1, childQty: 0 });
  change(trip!);
  expect(trip!.referenceTrips).toHaveLength(left);
});

it.each([
  ['what the chosen fares cost at home', PLANE, 0, [2000, 1230], '¥3230'],
  ['one price for a journey abroad, the last one', PLANE, 1, [4000, 4900], '¥4900'],
  ['the same when he goes by train after all', TRAIN, 1, [4000, 4900], '¥4900'],
] as const)('approvers read %s', (_, vehicle, ticketType, prices, shown) => {
  const store = written([PLANE, guangzhou, shanghai]);
  const [trip] = store.trips;
  // Each cabin costs 50 less than the table says: 2000 and 1230 become 1950 and 1180. The 3230
  // expected at home is thus 50 more per flight than the cabins alone.
  const flights = prices.map((price) => {
    const flight = demoFlight(guangzhou, shanghai, '2027-03-01', ticketType ? price : undefined);
    const fare = { ...flight.selectedCabin!, Price: price - 50 };
    return { ...flight, selectedCabin: fare };
  });
  addReferenceFlights(trip!, flights, { ticketType, adultQty: 1, childQty: 0 });
  // Comes after the flights were added, so the third row checks that they and their price outlast
  // the change to a train.
  trip!.edit({ transportation: vehicle });
  // No approvers and no policy lines are needed, as only the route is read.
  const { BTAJourneys } = applicationRequest(store, [], []);
  expect(referenceCost(BTAJourneys[0]!.Route).price).toBe(shown);
});

/**
 * Asks the agency instead of the store, so the test sees what was really filed. It reads one page
 * of 50.
 */
const filed = async () => {
  const query = { ApplicantUserCode: employee.Account, PageSize: 50, PageCount: 1 };
  return (await BusinessTrip.BTAByApplicantByCondition(query))!.ApplicantUsers;
};

it('files an application once with all of its approvers, whatever gets lost', async () => {
  const store = written([PLANE, guangzhou, shanghai]);
  store.edit({ travelPurposeID: -2, travelPurpose: '签约', costCenterID: 201 });
  // Counted first, so that the test doesn't depend on applications that exist already.
  const earlier = (await filed()).length;

  // Fails once while the approvers are loaded. Filing has to stop there, with nothing sent, and
  // the next attempt loads them again.
  await agency.control.fault('Base.UserRoleByResourceIDAndRoleIDGet', { kind: 'drop', times: 1 });
  await expect(store.createBusinessTripApplication()).rejects.toThrow();
  expect(await filed()).toHaveLength(earlier);

  // Now the application arrives but its answer doesn't. The store has to find it by looking
  // through the filed ones, and still give its number.
  await agency.control.fault('BIZ.BusinessTripApplicationCU', { kind: 'answerLost', times: 1 });
  expect(store.isUnsent).toBe(true);
  const { ID } = (await store.createBusinessTripApplication())!;
  expect(store.isUnsent).toBe(false);
  // An unchanged form gets the number of the earlier application, marked as repeated, and files
  // nothing.
  expect(await store.createBusinessTripApplication()).toEqual({ ID, isRepeated: true });
  const [latest, ...others] = await filed();
  // Three attempts have added exactly one.
  expect(others).toHaveLength(earlier);
  expect(latest).toMatchObject({ ID, Reason: '签约', StatusID: 1 });
  expect(latest!.AApproveUser!.map(({ UserName }) => UserName)).toEqual(['何佩珊', '罗启明']);

  // Another reason makes it another application, so the earlier one must not be taken for it.
  store.edit({ travelPurpose: '再次签约' });
  expect((await store.createBusinessTripApplication())!.ID).not.toBe(ID);
});

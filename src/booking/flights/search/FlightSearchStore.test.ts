/*
 * Drives the store as the form would and checks the request it builds, the alerts it raises and
 * the props it hands to the next page. The signed-in user is a variable that the mocked
 * `bookingUser` reads on each call, so a test can switch users between two stores. Most tests
 * start from `fromTo`, a form with both places filled in. Alerts and the calendar are replaced by
 * spies; dates are counted from today.
 */
import type { FlightSearchProps } from '@/booking/common/screenProps';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { dayOf, dayText, daysLater, timeInChina } from '@/i18n/times';
import { locale } from '@/i18n/locale';
import type { Given } from '@/navigation';
import type { BookingUser } from '@/net/bookingUser';
import { forgetPeople } from '@/net/forgetPeople';
import { EmployeeInfo, type EmployeeRecord } from '@/net/services/EmployeeInfo';
import { session } from '@/net/session';
import { calendarApi } from '@/pickers';
import { Alert } from '@/platform/Alert';
import { FlightSearchStore } from './FlightSearchStore';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockUser: Partial<BookingUser> | undefined;
jest.mock('@/net/bookingUser', () => ({ bookingUser: () => mockUser }));

/**
 * May book domestic flights only and travels under policy 41; the tests on permissions and on
 * colleagues depend on both.
 */
const employee: Partial<BookingUser> = {
  kind: 'employee',
  Account: '500001',
  EmpCode: '600001',
  EmpName: '陈立群',
  Sex: 'M',
  PolicyDetail: { PolicyID: 41, PolicyName: '员工差旅标准' },
  Permission: { DataAccessPermissions: [{ SysKey: 'ProductBooking_DomesticAir' }] },
};
const colleague = (PersonCode: string, PolicyID: number | null) =>
  ({ PersonCode, PersonName: PersonCode, PolicyID }) as EmployeeRecord;

const place = (cityName: string, isDomestic = true) => ({
  cityCode: `C${cityName}`,
  cityName,
  isDomestic,
});
const [guangzhou, beijing, shanghai] = ['广州', '北京', '上海'].map((name) => place(name));
const tokyo = place('东京', false);

/**
 * A plain day by the local clock, from which `inDays` counts.
 */
const today = dayText(new Date());
const inDays = (days: number) => daysLater(today, days);

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
/**
 * The store passes some messages as the title and others as the text below an empty title; this
 * takes whichever is there.
 */
const alerts = () => alert.mock.calls.map(([title, message]) => title || message);

// A test that changes the user need not put him back. Tests also count on an empty history: one
// expects no records, another exactly one.
beforeEach(() => {
  mockUser = employee;
  alert.mockClear();
  session.start('A');
});
afterEach(forgetPeople);

const open = (given: Given<FlightSearchProps> = {}) => new FlightSearchStore(given);

/** A form on which somebody has entered where to. */
function fromTo(from = guangzhou!, to = beijing!, given: Given<FlightSearchProps> = {}) {
  const store = open(given);
  store.setPlace(0, 'departures', from);
  store.setPlace(0, 'arrivals', to);
  return store;
}

const namesOf = (places: LegSearchRequest['departures']) => places.map(({ cityName }) => cityName);

test('employees chosen for a business trip count no longer once it is private', () => {
  const store = fromTo();
  // The quantities entered here matter only for the private search: on business the request
  // carries 1 adult and 0 children, later 3 and 1 again.
  store.edit({ isPrivate: false, adultQty: 3, childQty: 1 });
  expect(store.searchFlight()).toBeUndefined();
  expect(alerts()).toEqual(['请选择员工']);

  store.travellers.choose([colleague('600007', 41)]);
  expect(store.searchFlight()).toMatchObject({
    param: { clientCode: '600007', adultQty: 1, childQty: 0 },
    employee: [{ PersonCode: '600007' }],
  });
  // The colleague stays chosen in `travellers`, but neither the code nor the list of employees
  // goes along.
  store.edit({ isPrivate: true });
  expect(store.searchFlight()).toMatchObject({
    param: { clientCode: null, adultQty: 3, childQty: 1 },
    employee: [],
  });
});

test('an employee who books for himself takes along only colleagues under the same policy', () => {
  const { travellers } = open();
  // Policies 42, 41 and none, against 41 of the booker: only "2" may stay once he joins.
  travellers.choose([colleague('1', 42), colleague('2', 41), colleague('3', null)]);
  travellers.toggleMyself();
  expect(travellers.names).toBe('陈立群、2');
  // Taking himself off again does not bring back the colleagues who were dropped.
  travellers.toggleMyself();
  expect(travellers.names).toBe('2');
});

test('the certificates of the booker come later, into the list that the next pages have been given', async () => {
  // With fake timers the pause before the second request takes no real time.
  jest.useFakeTimers();
  const record = { ...colleague('600001', 41), Proofs: [{ Name: 'ID', Value: '1' }] };
  // The first answer is empty, so the record arrives only with the second request.
  const getList = jest
    .spyOn(EmployeeInfo, 'getList')
    .mockResolvedValueOnce(null)
    .mockResolvedValue({ Code: 0, Result: { EmployeeInfos: [record], RowCount: 1 } } as never);
  const store = fromTo();
  store.edit({ isPrivate: false });
  store.travellers.toggleMyself();
  // Keeps the array itself: the check after the wait shows that its contents were replaced in
  // place.
  const given = store.searchFlight()!.employee;
  expect(given).toMatchObject([{ PersonName: '陈立群', PolicyID: 41, Sex: 1 }]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(given).toEqual([record]);
  expect(getList).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('companies say who of their people may book flights, abroad as well; others need no leave', () => {
  const store = fromTo(guangzhou, tokyo);
  expect(store.request).toMatchObject({ ticketType: 1, berthType: 'Y' });
  // Abroad the list has no entry for all cabins.
  expect(store.cabins).toHaveLength(4);
  expect(store.searchFlight()).toBeUndefined();
  expect(alerts()).toEqual(['抱歉，您没有权限预定此产品']);
  // The permission is checked before the search is remembered, so a refused one leaves no trace.
  expect(store.records).toEqual([]);

  // Anybody but an employee passes without any permissions.
  mockUser = { kind: 'traveller', Account: '1' };
  expect(fromTo(guangzhou, tokyo).searchFlight()).toMatchObject({ param: { ticketType: 1 } });
});

test('several legs: each begins where the last one ends, and takes its day along when it goes', () => {
  const store = fromTo();
  store.setTripType(2);
  store.addLeg();
  // Refused: the second leg starts in Beijing but has no arrival yet, so no third one is added.
  store.addLeg();
  expect(alerts()).toEqual([locale.flights_please_select_arrival]);
  store.setPlace(1, 'arrivals', tokyo);
  store.addLeg();
  store.setPlace(2, 'arrivals', guangzhou!);
  // A new arrival of the first leg moves the departure of the second from Beijing to Shanghai.
  store.setPlace(0, 'arrivals', shanghai!);
  expect(namesOf(store.request.departures)).toEqual(['广州', '上海', '东京']);
  expect(store.request.ticketType).toBe(1);
  const { departureDates } = store.request;
  // One day more than there are legs: three legs at 20, 25 and 30, with 35 behind them.
  expect(departureDates).toEqual([20, 25, 30, 35].map(inDays));

  // The legs abroad are still there, but nobody looks for them.
  store.setTripType(0);
  // Only Guangzhou to Shanghai counts now, which makes the search domestic and resets the cabin.
  expect(store.request).toMatchObject({ ticketType: 0, berthType: 'ALL' });
  store.setTripType(2);
  store.removeLeg(0);
  store.removeLeg(0);
  expect(namesOf(store.request.departures)).toEqual(['东京']);
  // Each removal drops the day of its leg too: 20 and 25 are gone, and Tokyo keeps its 30.
  expect(store.request.departureDates).toEqual([30, 35].map(inDays));
});

test('no day lies before the one before it', () => {
  const calendar = jest.spyOn(calendarApi, 'showCalendar').mockImplementation(() => undefined);
  // Opens the calendar through the store and then answers in its place: the fourth argument is the
  // callback for the chosen days. `store` is declared below, which works because nothing calls
  // this before.
  const choose = (leg: number, isBack: boolean, ...days: [string, string | null]) => {
    store.setDepartureDates(leg, isBack);
    calendar.mock.lastCall![3](...days);
  };
  const store = fromTo();
  choose(0, false, inDays(1), inDays(3));
  choose(0, true, inDays(8), null);
  // The way there starts from today and asks for two days at once; the way back starts from the
  // day just chosen and asks for one.
  expect(calendar.mock.calls.map(([first, , isSingle]) => [first, isSingle])).toEqual([
    [dayOf(timeInChina()), false],
    [inDays(1), true],
  ]);
  expect(store.request.departureDates).toEqual([1, 8].map(inDays));
  store.setTripType(0);
  choose(0, false, inDays(10), null);
  // The kept way back on day 8 would lie before day 10, so it moves to 15.
  expect(store.request.departureDates).toEqual([10, 15].map(inDays));
});

test('an earlier search can be taken up, but replaces nothing that was entered meanwhile', async () => {
  const first = fromTo();
  first.setTripType(0);
  first.searchFlight();
  // The same search twice gives one entry.
  first.searchFlight();
  mockUser = { ...employee, Permission: undefined, kind: 'traveller' };
  const store = open();
  // An edit before the history arrives marks the form as touched, so Shanghai stays.
  store.edit({ departures: [shanghai!] });
  await store.getHistory();
  expect(namesOf(store.request.departures)).toEqual(['上海']);
  expect(store.historyTexts).toHaveLength(1);
  expect(store.historyTexts[0]).toMatch(/^单程 广州-北京 [\d.]+-[\d.]+$/);

  store.setCurrentHistory(0);
  // Nobody asked for a private search here: it becomes one because the user is no employee.
  expect(store.request).toMatchObject({ tripType: 0, isPrivate: true, berthType: 'ALL' });
  // The way back that was kept with it does not count.
  store.setPlace(0, 'arrivals', tokyo);
  store.setPlace(0, 'arrivals', shanghai!);
  expect(store.request.ticketType).toBe(0);

  const other = open();
  // The store is older than the new session, yet must not show the searches of the former one.
  session.start('B');
  mockUser = { kind: 'adviser', Account: 'B' };
  expect(other.historyTexts).toEqual([]);
});

test('an employee finds the last search as a private one; one picked from the history is on business', async () => {
  fromTo().searchFlight();
  const store = open();
  await store.getHistory();
  expect(store.request).toMatchObject({ isPrivate: true, arrivals: [beijing] });
  expect(store.mayChooseNature).toBe(true);
  // An entry picked by hand follows `given.isPrivate`, which is not set here; the automatic start
  // is private regardless.
  store.setCurrentHistory(0);
  expect(store.request.isPrivate).toBe(false);

  // An employee who has to apply for business trips came to book privately.
  const own = open({ isPrivate: true });
  await own.getHistory();
  own.setCurrentHistory(0);
  expect(own.request.isPrivate).toBe(true);
  expect(own.mayChooseNature).toBe(false);
});

test('an approved journey is looked for leg by leg, for those who travel', () => {
  // Dates are given as `Date` objects at local midnight; the store turns them into plain days.
  const trip = {
    tripType: 2 as const,
    ticketType: 0 as const,
    adultQty: 1,
    childQty: 0,
    isPrivate: false,
    berthType: 'Y',
    departures: [guangzhou!, beijing!],
    arrivals: [beijing!, guangzhou!],
    departureDates: [new Date(`${inDays(3)}T00:00`), new Date(`${inDays(5)}T00:00`)],
  };
  const BTANr = { ID: 7, BTANr: 'BTA7' };
  const store = open({ store: trip, BTANr, staffData: [colleague('600007', 41)] });
  // The application itself travels on untouched as `routetrip`, while `param` holds the converted
  // request.
  expect(store.searchFlight()).toMatchObject({
    routetrip: trip,
    param: { BTANr, clientCode: '600007', departureDates: [3, 5].map(inDays), berthType: 'Y' },
    employee: [{ PersonCode: '600007' }],
  });
  store.setTripType(1);
  store.removeLeg(1);
  expect(store.searchFlight()!.param.departureDates).toHaveLength(2);
  // Without staff in the application, the booker is the one who travels.
  expect(open({ store: trip }).travellers.names).toBe('陈立群');
});

// The last column tells whether the ticket also holds a way from the second city to the first.
test.each([
  [
    'there and back',
    [
      ['广州', '北京'],
      ['北京', '广州'],
    ],
    true,
  ],
  ['one way', [['广州', '北京']], false],
])(
  'a ticket %s changes to flights of its own ways, at a child’s price for children',
  (_, ways, maySwap) => {
    const airport = (CityName = '') => ({ CityName, CityCode: `C${CityName}` });
    const Segments = ways.map(([from, to]) => ({
      Flights: [
        {
          DepartureAirport: airport(from),
          ArrivalAirport: airport(to),
          DepartureTime: `${inDays(3)}T08:00:00`,
        },
      ],
    }));
    // The only passenger is a child, and it is the travellers from the ticket that let this
    // business search pass without a choice of employees.
    const Passengers = [{ Name: '韩小宝', Type: 'CHD' }];
    const Orders = [{ TravelNatureCode: 'Public', Passengers, Ticket: { Segments } }];
    const store = open({ toChange: true, orderDetail: { Trade: { Orders } } as never });
    expect(store.maySwap).toBe(maySwap);
    expect(store.searchFlight()!.param).toMatchObject({
      isPrivate: false,
      adultQty: 1,
      childQty: 1,
    });
  },
);

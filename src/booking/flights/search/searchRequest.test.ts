/*
 * Tests how a flight search is made ready: split into legs, checked, given its first possible day,
 * taken up again from an earlier one and derived from an order that is to be changed. Small
 * helpers fill a new request with places and overwrite what a case is about. Apart from the test
 * that sets the clock, days are counted from today, so the expectations don't age.
 */
import type { ChangedOrder } from '@/booking/common/screenProps';
import { legProblem } from '@/booking/common/search/legProblem';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { dayText, daysLater } from '@/i18n/times';
import type { BookingUser } from '@/net/bookingUser';
import { dataTransfer, firstDay, newRequest, takenUp, today } from './searchRequest';
import { changedTravellers, initCondition } from './settledRequests';

/**
 * Domestic unless a test overrides it, which matters to firstDay: one place abroad is enough to
 * change its clock.
 */
const place = (cityName: string) => ({ cityCode: `C${cityName}`, cityName, isDomestic: true });
const [guangzhou, beijing] = [place('广州'), place('北京')];

const inDays = (days: number) => daysLater(dayText(new Date()), days);

const request = (values: Partial<LegSearchRequest> = {}): LegSearchRequest => ({
  ...newRequest(),
  departures: [guangzhou],
  arrivals: [beijing],
  ...values,
});
const namesOf = (places: LegSearchRequest['departures']) => places.map(({ cityName }) => cityName);

test('there and back are two legs; the way back is the way there turned round', () => {
  const { departures, arrivals, departureDates } = dataTransfer(request());
  expect(namesOf(departures)).toEqual(['广州', '北京']);
  expect(namesOf(arrivals)).toEqual(['北京', '广州']);
  // A new search starts 20 days from today, and its second day lies USUAL_DAYS later, here 5.
  expect(departureDates).toEqual([20, 25].map(inDays));
});

test.each([
  ['today', { departureDates: [inDays(0), inDays(0)] }, undefined],
  ['yesterday', { departureDates: [inDays(-1), inDays(0)] }, 'flights_DepartureTimeLtNowTime'],
  ['from nowhere', { departures: [] }, 'flights_please_select_departure'],
  ['to nowhere', { arrivals: [] }, 'flights_please_select_arrival'],
  ['to where one is', { arrivals: [guangzhou] }, 'flights_cityNotTheSame'],
  [
    'between cities without codes',
    {
      departures: [{ cityCode: '', cityName: '广州' }],
      arrivals: [{ cityCode: '', cityName: '北京' }],
    },
    undefined,
  ],
])('%s', (_, values, problem) => {
  expect(legProblem(request(values), today())).toBe(problem);
});

test('a flight at home cannot leave on a day that is over in China; abroad the phone knows', () => {
  // 17:00 UTC is 01:00 on the next day in China, eight hours ahead. The domestic trip therefore
  // begins on 2 January, while the one with an arrival abroad begins on the phone's own day.
  jest.useFakeTimers({ now: Date.parse('2027-01-01T17:00:00Z') });
  expect(firstDay(request())).toBe('2027-01-02');
  expect(firstDay(request({ arrivals: [{ ...beijing, isDomestic: false }] }))).toBe(today());
  // Without this the tests below would count their days from 2027.
  jest.useRealTimers();
});

test('days that are over become those of a new search, and the others follow', () => {
  const days = (...entered: number[]) =>
    takenUp(request({ departureDates: entered.map(inDays) })).departureDates;
  // The first day is over and becomes day 20. Day 2 is still to come, but would now lie before the
  // first flight, so it moves to 25.
  expect(days(-3, 2)).toEqual([20, 25].map(inDays));
  expect(days(1, 2)).toEqual([1, 2].map(inDays));
});

const airport = (CityName: string) => ({ CityCode: `C${CityName}`, CityName });
const flight = (from: string, to: string, day: number) => ({
  DepartureAirport: airport(from),
  ArrivalAirport: airport(to),
  DepartureTime: `${inDays(day)}T08:00:00`,
});
/**
 * The way there changes planes in 武汉 and the way back is a second segment. The new search should
 * take neither: only the first segment counts, from its first departure to its last arrival.
 */
const orderOf = (TravelNatureCode: string) => {
  const Segments = [
    { Flights: [flight('广州', '武汉', 3), flight('武汉', '北京', 3)] },
    { Flights: [flight('北京', '广州', 9)] },
  ];
  const Passengers = [
    { Name: '李静怡', Index: 0, Type: 'ADT' },
    { Name: '李小宝', Index: 1, Type: 'CHD' },
  ];
  const Orders = [{ TravelNatureCode, Passengers, Ticket: { Segments } }];
  return { Trade: { Orders } } as unknown as ChangedOrder;
};

test.each([
  ['Public', { isPrivate: false, clientCode: '600001' }],
  ['Private', { isPrivate: true, clientCode: null }],
])('another ticket in place of a %s one is looked for as the first was booked', (nature, terms) => {
  const order = orderOf(nature);
  // The user's EmpCode is set for both kinds of order; it is dataTransfer that drops it for a
  // private one, hence the null in that row.
  const { clientCode, ...wanted } = initCondition(order, { EmpCode: '600001' } as BookingUser);
  const { departures, arrivals, ...given } = dataTransfer(wanted, clientCode);
  expect(namesOf([...departures, ...arrivals])).toEqual(['广州', '北京']);
  expect(given).toMatchObject({ tripType: 0, departureDates: [inDays(3)], ...terms });
  // toMatchObject wants as many items as are listed, but {} matches any object: the child only has
  // to be there.
  expect(changedTravellers(order)).toMatchObject([{ PersonName: '李静怡', Index: 0 }, {}]);
});

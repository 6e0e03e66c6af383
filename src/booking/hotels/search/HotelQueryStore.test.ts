/*
 * Checks the search form through its store: choosing a destination and days, the history, the
 * travellers, and the limits on a room's guests. The city list and the calendar are replaced by
 * mocks that answer at once, so a choice has reached the store when the setter returns. Dates are
 * relative to today unless a test sets the clock itself.
 */
import { cityListNewApi, type Place } from '@/components/city-list-new';
import { dayText, daysLater } from '@/i18n/times';
import { forgetPeople } from '@/net/forgetPeople';
import { session } from '@/net/session';
import { calendarApi } from '@/pickers';
import { Alert } from '@/platform/Alert';
import { fewerAdults, fewerChildren, moreAdults, moreChildren, type RoomGuests } from './guests';
import { HotelQueryStore } from './HotelQueryStore';
import { cityOf, firstDay } from './searchRequest';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const pickPlace = jest.spyOn(cityListNewApi, 'showCityList');
const pickDay = jest.spyOn(calendarApi, 'showCalendar');

jest.spyOn(console, 'debug').mockImplementation(() => undefined);

const today = () => dayText(new Date());

// Forgets earlier alerts, or a test could pass on the message of the one before.
beforeEach(() => {
  alert.mockClear();
  session.start('A');
});
afterEach(forgetPeople);

const shanghai: Place = { type: 'District', cityCode: 'CNSHA', cityName: '上海' };
const bund: Place = {
  ...shanghai,
  type: 'Location',
  LocationCode: 'CNSHAL1',
  LocationName: '外滩',
  Latitude: 31.24,
  Longitude: 121.49,
};
/**
 * The id is a number here, while the search must give it as text: '10011'.
 */
const hotel = {
  type: 'Hotel',
  HotelID: 10011,
  HotelName: '云庭大酒店',
  DistrictCode: 'CNCAN',
  DistrictName: '广州',
} as Place;

/**
 * Answers just the next opening of the list, so each choice needs its own call. Returns the store
 * to let a search follow directly.
 */
function go(store: HotelQueryStore, place: Place) {
  pickPlace.mockImplementationOnce((_, pick) => pick?.(place as never));
  store.setDistrict();
  return store;
}

test('a city, a place in it, or one hotel', () => {
  const store = new HotelQueryStore();
  expect(store.search()).toBeUndefined();
  expect(alert).toHaveBeenCalledWith('请选择您出差的城市');

  expect(go(store, shanghai).search()).toMatchObject({
    param: { DistrictCode: 'CNSHA', CityCode: 'CNSHA', OfficeID: '21', Nationality: 'CN' },
    isPrivate: true,
    employee: [],
  });
  // A place shows behind its city, and `cityOf` takes the city back out of that name.
  go(store, bund);
  expect([store.request.DistrictName, cityOf(store.request)]).toEqual(['上海 , 外滩', '上海']);
  expect(store.search()!.param).toMatchObject({
    DistrictCode: 'CNSHAL1',
    CityCode: null,
    Location: { Latitude: 31.24, Longitude: 121.49 },
  });
  expect(go(store, hotel).search()).toMatchObject({
    data: { HotelID: '10011' },
    param: { DistrictName: '广州 , 云庭大酒店', Location: null },
  });
  // Whoever then looks for a city gets all of its hotels again.
  expect(go(store, shanghai).search()).not.toHaveProperty('data');
});

test('a stay lasts at least a night', () => {
  const store = new HotelQueryStore();
  // Picks a day in the next calendar that opens, then reads both days and the nights between them.
  const choose = (set: () => void, day: string) => {
    pickDay.mockImplementationOnce((_, __, ___, pick) => pick(day, null));
    set();
    return [store.request.CheckInDate, store.request.CheckOutDate, store.getDiffDays];
  };
  // With days 5, 6 and 9 from now, the steps below give 1 night from 5 to 6, then 4 from 5 to 9,
  // then 3 from 6 to 9.
  const [first, second, last] = [5, 6, 9].map((later) => daysLater(today(), later));
  expect(choose(store.setCheckInDate, first!)).toEqual([first, second, 1]);
  expect(choose(store.setCheckOutDate, last!)).toEqual([first, last, 4]);
  // The calendar for departure was opened with the day after arrival as its first argument.
  expect(pickDay.mock.lastCall![0]).toBe(second);
  expect(choose(store.setCheckInDate, second!)).toEqual([second, last, 3]);
});

test('the next form begins with the last search, unless something was chosen meanwhile', async () => {
  const store = go(new HotelQueryStore(), shanghai);
  store.search();
  store.search();
  // Arrival two days ago makes the search fail, so it must not enter the history. The two equal
  // searches before it count once, which leaves a single text.
  store.edit({ CheckInDate: daysLater(today(), -2), CheckOutDate: daysLater(today(), 3) });
  expect(store.search()).toBeUndefined();
  expect(alert).toHaveBeenCalledWith('入住时间不能早于当前时间');
  await store.getHistory();
  expect(store.historyTexts).toEqual([expect.stringMatching(/^上海 \d+\.\d+-\d+\.\d+$/)]);

  const next = new HotelQueryStore();
  await next.getHistory();
  expect(next.request.DistrictCode).toBe('CNSHA');
  const quick = new HotelQueryStore();
  // Not awaited yet: the place is chosen while the history still loads, and that choice has to
  // survive it.
  const loading = quick.getHistory();
  go(quick, bund);
  await loading;
  expect(quick.request.LocationName).toBe('外滩');
});

test('days that are over become those of a new form', async () => {
  // Searches as if ten days ago, so that the saved days are over when the real clock is back.
  // `setTimeout` stays real, so timers still fire without being advanced by hand.
  jest.useFakeTimers({ now: Date.now() - 10 * 86_400_000, doNotFake: ['setTimeout'] });
  go(new HotelQueryStore(), shanghai).search();
  jest.useRealTimers();
  const store = new HotelQueryStore();
  await store.getHistory();
  expect(store.request.DistrictCode).toBe('CNSHA');
  expect(store.request.CheckInDate > today()).toBe(true);
});

test('in China a day begins with the clock there, wherever the phone is', () => {
  // 17:00 UTC is 01:00 on the next day in China, eight hours ahead. For New York the phone's own
  // day is expected.
  jest.useFakeTimers({ now: new Date('2027-01-01T17:00:00Z') });
  expect(firstDay({ DistrictCode: 'CNSHAL1' })).toBe('2027-01-02');
  expect(firstDay({ DistrictCode: 'USNYC' })).toBe(today());
  jest.useRealTimers();
});

test('on business every adult has a place', () => {
  const store = go(new HotelQueryStore(false), shanghai);
  // One adult in each of 2 rooms makes 2 places, so a single employee is too few. With 1 room the
  // same choice is enough.
  store.edit({ RoomCount: 2 });
  store.travellers.choose([{ PersonCode: '6' } as never]);
  store.search();
  expect(alert).toHaveBeenCalledWith('请选择2员工');
  store.edit({ RoomCount: 1 });
  expect(store.search()).toMatchObject({
    isPrivate: false,
    employee: [{ PersonCode: '6' }],
    param: { StaffCode: '6' },
  });
});

const room = (Adult: number, Children: number): RoomGuests => ({
  Adult,
  Children,
  ChildrenAge: Array<number>(Children).fill(9),
});

// The rows fit a limit of nine guests and of two children for each adult. With 3 adults and 6
// children, for example, nobody can be added, and one adult less would leave 6 children to 2.
test.each([
  [room(1, 0), '+ adults, + children'],
  [room(1, 2), '+ adults, - children'],
  [room(2, 2), '+ adults, - adults, + children, - children'],
  [room(3, 6), '- children'],
  [room(8, 1), '- adults, - children'],
])('%j can change by %s', (guests, changes) => {
  const possible = {
    '+ adults': moreAdults(guests),
    '- adults': fewerAdults(guests),
    '+ children': moreChildren(guests),
    '- children': fewerChildren(guests),
  };
  // Names come in the order of the keys above, so the expected texts have to list them in that
  // order, too.
  const names = Object.entries(possible).flatMap(([name, changed]) => (changed ? [name] : []));
  expect(names.join(', ')).toBe(changes);
  const more = possible['+ children'];
  // A new child goes to the end with an age of 5, which tells it from the others, who are 9.
  if (more) expect(more.ChildrenAge).toEqual([...guests.ChildrenAge, 5]);
});

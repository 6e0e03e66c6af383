/*
 * Runs the search store against mocked alerts and pickers: what it complains about and in which
 * order, how earlier searches come back, and how changes of tickets and business trips differ from
 * private ones. `choose` plays the user by answering the pickers at once, and `alerts` collects
 * what was said.
 */
import type { ChangedTrainOrder, TrainHomeProps } from '@/booking/common/screenProps';
import { cityListModalApi } from '@/components/city-list-modal';
import { daysLater } from '@/i18n/times';
import type { Given } from '@/navigation';
import { forgetPeople } from '@/net/forgetPeople';
import { session } from '@/net/session';
import { calendarApi } from '@/pickers';
import { Alert } from '@/platform/Alert';
import { firstDay } from '../days';
import { fromTo } from '../testing';
import { TrainSearchStore } from './TrainSearchStore';

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
/**
 * The alert about travellers has no title, so its message stands in for it.
 */
const alerts = () => alert.mock.calls.map(([title, message]) => title || message);
const pickCity = jest.spyOn(cityListModalApi, 'showCityList');
const pickDay = jest.spyOn(calendarApi, 'showCalendar');

beforeEach(() => {
  alert.mockClear();
  session.start('A');
});
afterEach(forgetPeople);

const open = (given: Given<TrainHomeProps> = {}) => new TrainSearchStore(given);

function choose(store: TrainSearchStore, from: string, to: string, day?: string) {
  for (const [end, cityName] of [
    ['departures', from],
    ['arrivals', to],
  ] as const) {
    // Answers one call only, so it has to be set before each `setDepartures`, which opens the
    // picker for either end.
    pickCity.mockImplementationOnce((_, pick) => pick({ cityCode: cityName, cityName }));
    store.setDepartures(0, end);
  }
  if (!day) return;
  pickDay.mockImplementationOnce((_, last, __, pick) => {
    // The calendar must end 31 days after the first day.
    expect(last).toBe(daysLater(firstDay(), 31));
    pick(day, null);
  });
  store.setDepartureDates(0);
}

test('what is missing is told, one thing after the other; then the list gets the whole search', () => {
  const store = open();
  store.search();
  // Two things are wrong here, an early day and equal cities. Only the day is told; the cities
  // follow once the day is right.
  choose(store, '北京', '北京', daysLater(firstDay(), -1));
  store.search();
  choose(store, '北京', '北京', firstDay());
  store.search();
  expect(alerts()).toEqual([
    '请选择出发城市',
    '出发时间不能早于当前时间',
    '出发和抵达城市不能相同',
  ]);
  choose(store, '北京', '上海');
  // Turns 北京 to 上海 around, hence 上海 as the departure below.
  store.swapPlaces(0);
  store.setHighSpeed(true);
  expect(store.search()).toMatchObject({
    high_speed: true,
    employee: [],
    param: {
      isPrivate: true,
      departures: [{ cityName: '上海' }],
      arrivals: [{ cityName: '北京' }],
      departureDates: [firstDay()],
    },
  });
});

test('the next form begins with the last search, unless something was chosen meanwhile', async () => {
  const store = open();
  choose(store, '北京', '上海');
  store.search();
  choose(store, '广州', '长沙');
  store.search();
  // The same search again: the history below still holds two entries, the latest first.
  store.search();
  await store.getHistory();
  // Month and day without leading zeros: "2027-01-05" becomes "01-05", then "1-05", then "1.5". It
  // stands twice in the text, since a search with one day has the same first and last day.
  const day = daysLater(firstDay(), 20).slice(5).replace(/^0/, '').replace(/-0?/, '.');
  expect(store.historyTexts).toEqual([`广州-长沙 ${day}-${day}`, `北京-上海 ${day}-${day}`]);

  const next = open();
  await next.getHistory();
  expect(next.request).toMatchObject({ departures: [{ cityName: '广州' }], isPrivate: true });
  const quick = open();
  // Not awaited yet, so the choice of cities comes in before the history has loaded and must win.
  const loading = quick.getHistory();
  choose(quick, '深圳', '厦门');
  await loading;
  expect(quick.request.departures).toMatchObject([{ cityName: '深圳' }]);
  // An entry that is picked by hand replaces the cities although the form was touched.
  quick.setCurrentHistory(1);
  expect(quick.request.departures).toMatchObject([{ cityName: '北京' }]);
});

test('tickets that change begin with their own train; business trips need somebody who travels', async () => {
  const [DepartureStation, ArrivalStation] = ['北京', '上海'].map((CityName) => ({
    CityName,
    CityCode: CityName,
    StationName: `${CityName}南`,
  }));
  // Ten minutes before midnight, and the search must still begin on that very day.
  const ride = { DepartureTime: `${firstDay()}T23:50:00`, DepartureStation, ArrivalStation };
  const order = { Passengers: [], EurailP2P: { Segments: [{ Trains: [ride] }] } };
  const orderDetail = { Trade: { Orders: [order] } } as unknown as ChangedTrainOrder;
  const change = open({ orderDetail, toChange: true });
  await change.getHistory();
  expect([change.isFixed, change.historyTexts]).toEqual([true, []]);
  expect(change.search()).toMatchObject({
    toChange: true,
    orderDetail,
    param: { departures: [{ cityName: '北京' }], departureDates: [firstDay()] },
  });

  const BTANr = { ID: 1, BTANr: 'BT1' };
  // An empty `staffData` differs from a missing one: the store then doesn't put the user in, so
  // nobody travels and the search is refused.
  const business = open({ store: { ...fromTo(), isPrivate: false }, staffData: [], BTANr });
  expect(business.search()).toBeUndefined();
  expect(alerts()).toEqual(['请选择员工']);
  business.travellers.choose([{ PersonCode: '6' } as never]);
  expect(business.search()).toMatchObject({ param: { BTANr }, employee: [{ PersonCode: '6' }] });
});

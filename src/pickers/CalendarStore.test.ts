/*
 * Checks the CalendarStore without drawing anything: which days the limits leave free, when a
 * choice is handed over and how prices get to their days. The tests build a store through open,
 * with a page that has just onTop and pop, and read the outcome from its rows. The clock is set
 * before each test, because the calendar starts from today.
 */
import type { Page } from '@/navigation';
import { isWeek, type CalendarRow } from './calendarData';
import { CalendarStore, type CalendarOptions } from './CalendarStore';
import { toDay } from './days';

// Month 0 is January. So late in the evening, a day wrongly taken from UTC would already be the
// 21st in zones well west of Greenwich.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 20, 23, 30) }));

function open(options: Partial<CalendarOptions> = {}) {
  const callback = jest.fn();
  // Popping clears onTop, which is what makes the store ignore further choices.
  const page = { onTop: true, pop: () => (page.onTop = false) };
  const store = new CalendarStore({ disabled: true, callback, ...options }, page as never as Page);
  return { store, callback, page };
}

/**
 * Leaves out the month headers first and then the empty slots of the weeks.
 */
const daysOf = (rows: readonly CalendarRow[]) =>
  rows.filter(isWeek).flatMap((week) => week.filter((cell) => cell !== null));

/** The months of a calendar, and its first and last day that can be chosen. */
function summary({ rows }: CalendarStore) {
  // With no free day both ends are undefined, as the cases outside the table expect.
  const free = daysOf(rows).filter(({ disabled }) => !disabled);
  const months = rows.flatMap((row) => (isWeek(row) ? [] : row));
  return [
    months.length,
    months[0]?.format('YYYY-MM'),
    free[0]?.date.format('YYYY-MM-DD'),
    free.at(-1)?.date.format('YYYY-MM-DD'),
  ];
}

// The table ends with December, so a minDate in March leaves 10 months. A minDate earlier in the
// current month is kept, the 3rd for one, while one in a past month gives way to today. A minDate
// after the table leaves 12 months without a free day; a maxDate before it leaves no month.
test.each<[string, Partial<CalendarOptions>, unknown[]]>([
  ['no limits', {}, [12, '2027-01', '2027-01-20', '2027-12-31']],
  ['a month of days', { maxDate: '2027-02-20' }, [2, '2027-01', '2027-01-20', '2027-02-20']],
  ['up to a 1st', { maxDate: '2027-03-01' }, [3, '2027-01', '2027-01-20', '2027-03-01']],
  ['beyond the table', { maxDate: '2029-01-01' }, [12, '2027-01', '2027-01-20', '2027-12-31']],
  ['a later month', { minDate: '2027-03-07' }, [10, '2027-03', '2027-03-07', '2027-12-31']],
  ['from the past on', { minDate: '2027-01-03' }, [12, '2027-01', '2027-01-03', '2027-12-31']],
  [
    'from the past to a last day',
    { minDate: '2026-12-03', maxDate: '2027-01-31' },
    [1, '2027-01', '2027-01-20', '2027-01-31'],
  ],
  ['after the table', { minDate: '2028-05-01' }, [12, '2027-01', undefined, undefined]],
  ['before the table', { maxDate: '2026-05-01' }, [0, undefined, undefined, undefined]],
  [
    'moments in place of texts',
    { minDate: new Date(2027, 1, 3, 0, 1), maxDate: new Date(2027, 1, 4, 23, 59) },
    [1, '2027-02', '2027-02-03', '2027-02-04'],
  ],
])('%s', (_, options, expected) => {
  expect(summary(open(options).store)).toEqual(expected);
});

test('one day is handed over once', () => {
  const { store, callback } = open();
  store.choose(toDay('2027-01-20'));
  // The first choice has popped the page, so this one is dropped.
  store.choose(toDay('2027-01-21'));
  expect(callback.mock.calls).toEqual([['2027-01-20', null]]);
});

test('the way back begins on the day of departure, until the choice starts again', () => {
  const { store, callback } = open({ disabled: false });
  const start = summary(store);
  store.choose(toDay('2027-02-10'));
  // The months before the departure stay in the list; their days are merely disabled.
  expect(summary(store)).toEqual([12, '2027-01', '2027-02-10', '2027-12-31']);
  store.restart();
  expect(summary(store)).toEqual(start);
  store.choose(toDay('2027-01-31'));
  // A departure alone is kept back until the second choice, which may be the same day.
  expect(callback).not.toHaveBeenCalled();
  store.choose(toDay('2027-01-31'));
  expect(callback.mock.calls).toEqual([['2027-01-31', '2027-01-31']]);

  // What somebody has chosen leaves no marks in the next calendar.
  expect(summary(open().store)).toEqual(start);
});

test('prices stand below the days that can be chosen', async () => {
  const entry = (TravelDate: string, SalesPrice: number) => ({
    TravelDate,
    SalesPrice,
    StockQty: 9,
  });
  // One price of five gets through. The 19th is past and disabled, and of the two for the 21st the
  // later replaces the earlier. The last two match no day, since the lookup compares whole texts
  // and expects midnight without a zone.
  const getData = async () => [
    entry('2027-01-19T00:00:00', 1),
    entry('2027-01-21T00:00:00', 2),
    entry('2027-01-21T00:00:00', 3),
    entry('2027-01-22T08:00:00', 4),
    entry('2027-01-23T00:00:00Z', 5),
  ];
  const { store } = open({ getData });
  await store.loadPrices();
  const priced = daysOf(store.rows).filter(({ salesPrice }) => salesPrice);
  expect(priced).toEqual([expect.objectContaining({ day: '21', salesPrice: 3, stockQty: 9 })]);
  // Prices belong to the store that loaded them and do not show up in a new one.
  expect(daysOf(open().store.rows).some(({ salesPrice }) => salesPrice)).toBe(false);
});

test.each<[string, CalendarOptions['getData']]>([
  ['fail', () => Promise.reject(new Error('offline'))],
  ['are missing', async () => null],
])('without prices that %s every day can be chosen', async (_, getData) => {
  const { store, callback } = open({ getData });
  // Resolves in both cases: a rejection is caught and turned into null, and null leaves the prices
  // as they were.
  await store.loadPrices();
  store.choose(toDay('2027-01-25'));
  expect(callback).toHaveBeenCalledWith('2027-01-25', null);
});

/*
 * Pins down how chat times, names, picture sizes, face addresses and group names come out, mostly
 * as tables of input and expected result. The time tests freeze the clock, since their results
 * depend on the current day; the calendar that `IMUtils` keeps between calls is renewed when that
 * day changes, so rows with different days can follow one another.
 */
import { imDisplayFormat } from './imDisplayFormat';
import { IMUtils } from './IMUtils';

/**
 * Can be taken off the object because none of these functions uses `this`.
 */
const { compareFn, createCompare, formatChatTime, formatChatTimeSimple } = IMUtils;

describe('chat times', () => {
  afterEach(() => jest.useRealTimers());

  // 2026-03-11 is a Wednesday, 2026-03-09 the Monday before it.
  it.each([
    ['2026-03-11 10:00', '2026-03-11 09:05', '9:05', '9:05'],
    ['2026-03-11 10:00', '2026-03-10 21:30', '昨天 21:30', '昨天'],
    ['2026-03-11 10:00', '2026-03-09 10:00', '周一 10:00', '周一'],
    ['2026-03-11 10:00', '2026-03-09 09:59', '3月9日 9:59', '3月9日'],
    ['2026-03-11 10:00', '2026-03-15 00:07', '周日 0:07', '周日'],
    ['2026-03-11 10:00', '2026-03-16 10:00', '3月16日 10:00', '3月16日'],
    ['2026-03-11 10:00', '2025-12-31 08:00', '12月31日 8:00', '2025-12-31'],
    // On a Monday, yesterday belongs to the week that begins today.
    ['2026-03-09 10:00', '2026-03-08 10:00', '昨天 10:00', '昨天'],
    ['2026-03-09 10:00', '2026-03-07 10:00', '3月7日 10:00', '3月7日'],
    // Over the turn of the year, each side is measured against the nearer Monday.
    ['2026-01-01 10:00', '2025-12-28 10:00', '12月28日 10:00', '12月28日'],
    ['2026-01-01 10:00', '2026-01-05 10:00', '1月5日 10:00', '1月5日'],
  ])('on %s, %s reads %s or %s', (now, time, long, short) => {
    // Neither time names a zone, so both are local and the rows hold in any zone. On Wednesday the
    // 11th at 10:00, the week runs from Monday the 9th at 10:00 up to, but without, the 16th at
    // 10:00. That is why 9:59 on the 9th already shows a date.
    jest.useFakeTimers({ now: new Date(now) });
    expect([formatChatTime(time), formatChatTimeSimple(time)]).toEqual([long, short]);
  });

  it('shows nothing for no time', () => {
    // A missing time is never parsed; '?' is parsed and found invalid.
    expect([formatChatTime(), formatChatTimeSimple(undefined), formatChatTime('?')]).toEqual([
      '',
      '',
      '',
    ]);
  });
});

describe('the order of names', () => {
  type Value = string | number | undefined;
  it.each<[Value, Value]>([
    [undefined, ''],
    ['Z', '中'],
    ['abc', 'abcd'],
    ['a', 'B'],
    ['李', '王'],
    ['王', '张'],
    ['王a', '王李'],
    [2, 10],
    ['10', '2'],
    ['小😀', '小😁'],
  ])('%p comes before %p', (first, second) => {
    // Only the sign counts, as two numbers yield their difference: 2 and 10 give -8. As texts,
    // '10' precedes '2' because the first characters decide. The two emoji differ only in their
    // second code unit, which is no character by itself.
    expect(Math.sign(compareFn(first, second))).toBe(-1);
    expect(Math.sign(compareFn(second, first))).toBe(1);
  });

  // A number and a text are compared as texts, so 7 equals '7'.
  it.each<[Value, Value]>([
    ['王', '王'],
    [7, '7'],
    [undefined, undefined],
  ])('%p and %p are equal', (a, b) => expect(compareFn(a, b)).toBe(0));

  it('holds for a key of the items, also the other way round', () => {
    const rows = [{ Name: '王' }, { Name: 'b' }, { Name: '李' }];
    // `toSorted` leaves `rows` untouched, so both directions start from the same order. Undefined
    // selects the default, ascending.
    const names = (ascending?: boolean) =>
      rows.toSorted(createCompare(({ Name }) => Name, ascending)).map(({ Name }) => Name);
    expect([names(), names(false)]).toEqual([
      ['b', '李', '王'],
      ['王', '李', 'b'],
    ]);
  });
});

it('bounds the width of a picture and keeps its form', () => {
  // 300 is cut to 170, and the height follows: 600 * 170 / 300 = 340. A width of 120 is below the
  // default limit of 200, so even a height of 600 stays.
  expect(IMUtils.calcImageSize(300, 600, 170)).toEqual({ width: 170, height: 340 });
  expect(IMUtils.calcImageSize(120, 600)).toEqual({ width: 120, height: 600 });
});

it.each([
  ['/a/b.jpg', 'https://faces.example/a/b.jpg!60'],
  ['a/b.jpg', 'https://faces.example/a/b.jpg!60'],
  ['', 'https://faces.example/imface.jpg!60'],
  [undefined, 'https://faces.example/imface.jpg!60'],
])('finds the face %p', (path, address) => {
  expect(imDisplayFormat.getFaceImgUrl('https://faces.example', path, '60')).toBe(address);
});

it('calls a group without a name after its first four members', () => {
  // The third member has no name, so its number, 2, stands in; the fifth is left out.
  const Members = ['A', 'B', '', 'D', 'E'].map((Name, index) => ({ IMNr: `${index}`, Name }));
  expect(imDisplayFormat.getGroupName({ Name: '', Members })).toBe('A、B、2、D');
  expect(imDisplayFormat.getGroupName({ Name: '出行', Members })).toBe('出行');
});

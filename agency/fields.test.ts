/*
 * Runs one sample shape through `record` and the checks nested in it, for what comes out of valid
 * arguments and for the text that refuses wrong ones.
 */
import { codes, date, list, number, oneOf, optional, record, text, whole } from './fields';

const order = record({
  Name: text,
  Count: whole,
  Price: optional(number),
  Day: optional(date),
  Kind: optional(oneOf('A', 'B')),
  Owners: optional(codes),
  Rooms: optional(list(record({ Guests: list(text) }))),
});
const valid = { Name: '', Count: 1 };

it('gives only the stated fields', () => {
  // `Price`, `Day`, `Kind` and `Rooms` come out as undefined, which `toEqual` treats as absent.
  expect(order({ ...valid, Price: null, Owners: '1,2', More: 1 }, '')).toEqual({
    Name: '',
    Count: 1,
    Owners: ['1', '2'],
  });
});

it.each([
  [{ Name: undefined }, '参数 Name 应为文本'],
  [{ Count: '1' }, '参数 Count 应为整数'],
  [{ Count: 1.5 }, '参数 Count 应为整数'],
  [{ Day: '2021-13-05' }, '参数 Day 应为日期'],
  [{ Kind: 'C' }, '参数 Kind 应为A、B之一'],
  [{ Rooms: {} }, '参数 Rooms 应为列表'],
  [{ Rooms: [{ Guests: ['a', 2] }] }, '参数 Rooms[0].Guests[1] 应为文本'],
])('refuses %j and names the field', (change, Msg) => {
  // `toThrow` with a text needs only part of the message to match.
  expect(() => order({ ...valid, ...change }, '')).toThrow(Msg);
});

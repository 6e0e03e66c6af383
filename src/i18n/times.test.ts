import { dayMark, hoursAndMinutes, minutesBetween, nightsBetween } from './times';

test.each([
  ['2027-01-05T22:50:00', '2027-01-06T00:55:00', '2h5m'],
  ['2027-01-05T08:00:00', '2027-01-05T08:00:00', '0h0m'],
  // Clocks change that night in some places, such as the one where the phone may be.
  ['2027-03-14T01:00:00', '2027-03-14T05:00:00', '4h0m'],
  ['2027-01-05T08:00:00', '2027-01-05T07:00:00', ''],
  [undefined, '2027-01-05T07:00:00', ''],
])('from %s to %s it takes %s', (from, to, expected) => {
  expect(hoursAndMinutes(minutesBetween(from, to))).toBe(expected);
});

test('nights are counted by days, not by hours', () => {
  expect(nightsBetween('2027-01-05T14:00:00', '2027-01-06T12:00:00')).toBe(1);
  expect(nightsBetween('2027-01-05', undefined)).toBeUndefined();
});

test.each([
  ['2027-01-05 22:50:00', '2027-01-06 00:05:00', '+1'],
  ['2027-01-05 00:05:00', '2027-01-05 23:50:00', ''],
  // East over the date line.
  ['2027-01-05 00:20:00', '2027-01-04 19:40:00', '-1'],
])('who leaves at %s and lands at %s reads "%s"', (from, to, mark) => {
  expect(dayMark(from, to)).toBe(mark);
});

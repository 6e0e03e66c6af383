/*
 * Checks that times are read, counted and written by China's clock. Most cases run in this
 * process, some with a fixed Date.now; the last ones start a second process, because the zone of
 * the machine is part of what they test.
 */
import { execFileSync } from 'node:child_process';
import { daysFrom, happened, isoTime, moment, zonedTime } from './dates';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['a moment by its zone', '2027-01-05T18:30:00Z', '2027-01-06T02:30:00'],
  ['a moment of another zone', '2027-01-05T18:30:00.250-05:00', '2027-01-06T07:30:00'],
  ['a time of China', '2027-01-05 18:30:00', '2027-01-05T18:30:00'],
  ['a day', '2027-01-05', '2027-01-05T00:00:00'],
])('reads %s', (_what, time, told) => {
  expect(isoTime(time)).toBe(told);
  // Written out with its zone and read back, a time must still show the same clock.
  expect(isoTime(zonedTime(time))).toBe(told);
});

it('counts days by the calendar of China', () => {
  // One minute apart, but 23:59 on the 5th and midnight of the 6th in China.
  expect(daysFrom('2027-01-05T15:59:00Z', '2027-01-05T16:00:00Z')).toBe(1);
  expect(daysFrom('2027-01-05T00:00:00', '2027-01-04T23:00:00')).toBe(-1);
});

it('tells of nothing that is still to come as if it had happened', () => {
  // Ten past midnight in China, so 09:15 today is still to come and is cut to now.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-01-05T00:10:00+08:00'));
  expect(happened(0, '09:15')).toBe('2027-01-05T00:10:00');
  expect(happened(-1, '09:15')).toBe('2027-01-04T09:15:00');
  expect(moment(0, '09:15')).toBe('2027-01-05T09:15:00');
});

/** On the nights when clocks there change. */
it.each([
  ['America/New_York', '2027-03-14'],
  ['Pacific/Auckland', '2027-04-04'],
])('a machine in %s writes the same', (TZ, night) => {
  const program = `
    const { isoTime, moment } = require('./agency/dates');
    Date.now = () => Date.parse('${night}T02:10:00+08:00');
    console.log([isoTime(), isoTime('${night}T02:30:00'), isoTime('${night}T01:30:00', 60), moment(1, '02:30')].join());`;
  // TZ is set before the child starts, so this process keeps its own zone.
  const written = execFileSync(process.execPath, ['--import', 'tsx', '-e', program], {
    env: { ...process.env, TZ },
    encoding: 'utf8',
  });
  const next = night.replace(/\d$/, (digit) => String(Number(digit) + 1));
  expect(written.trim().split(',')).toEqual([
    `${night}T02:10:00`,
    `${night}T02:30:00`,
    `${night}T02:30:00`,
    `${next}T02:30:00`,
  ]);
});

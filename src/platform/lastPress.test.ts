/*
 * Checks both ways of telling a double press: by place and control, and by time alone. The rows
 * share the module's memory of the last press, so their times must lie apart.
 */
import { doublePress, isForWhatWasThere, lastPress } from './lastPress';

let time = 0;
const cross = 'a cross';
const city = 'the city that moved to its place';

test.each([
  ['the second half of a double press', city, 100, 60, 302, true],
  ['a double press on one control', cross, 100, 60, 302, false],
  ['a press that took its time', city, 400, 60, 302, false],
  ['a quick press elsewhere', city, 100, 160, 302, false],
  ['a press by key or screen reader', city, 100, 0, 0, false],
])('%s', (_, currentTarget, after, pageX, pageY, isMistaken) => {
  // A second later than the row before, whose last press is then at least 600 ms old and pairs
  // with nothing here.
  const start = (time += 1000);
  const first = pageX ? { pageX: 64, pageY: 300 } : { pageX, pageY };
  isForWhatWasThere({ timeStamp: start, currentTarget: cross, nativeEvent: first });
  const second = { timeStamp: start + after, currentTarget, nativeEvent: { pageX, pageY } };
  expect(isForWhatWasThere(second)).toBe(isMistaken);
});

test.each([
  ['a quick second half', 100, 100, true],
  ['a second half of which a busy app hears late', 100, 900, true],
  ['a press that took its time', 400, 400, false],
])('%s, on one control', (_, made, heard, isSecond) => {
  const isSecondHalf = doublePress();
  const press = (at: number, now: number) => {
    lastPress.made = at;
    jest.setSystemTime(now);
    return isSecondHalf();
  };
  jest.useFakeTimers();
  expect(press(300, 10_000)).toBe(false);
  // In the late row 900 ms lie between the hearings, but only 100 between the presses, which is
  // below the 250 allowed.
  expect(press(300 + made, 10_000 + heard)).toBe(isSecond);
  jest.useRealTimers();
});

import { isForWhatWasThere } from './lastPress';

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
  const start = (time += 1000);
  const first = pageX ? { pageX: 64, pageY: 300 } : { pageX, pageY };
  isForWhatWasThere({ timeStamp: start, currentTarget: cross, nativeEvent: first });
  const second = { timeStamp: start + after, currentTarget, nativeEvent: { pageX, pageY } };
  expect(isForWhatWasThere(second)).toBe(isMistaken);
});

/*
 * Checks both formats on the same inputs: 6,001,000 ms are 6001 s, hence "100:01" and "00:100:01".
 */
import { playerTime, playTime } from './playTime';

test.each([
  [undefined, '00:00'],
  [5999, '00:05'],
  [60_000, '01:00'],
  [75 * 60_000, '75:00'],
  [6_001_000, '100:01'],
])('%s ms are shown as %s', (ms, text) => {
  expect([playTime(ms), playerTime(ms)]).toEqual([text, `00:${text}`]);
});

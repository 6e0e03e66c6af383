/*
 * Checks which countries a typed word finds.
 */
import { findNationalities } from './nationalities';

const list = [
  { Code: 'CN', CName: '中国', EName: 'China' },
  { Code: 'TW', CName: '中国台湾', EName: 'Taiwan, China' },
  { Code: 'US', CName: '美国', EName: 'United States' },
];

// Spaces count unless the word is all blank: ' us' finds none.
test.each([
  ['us', 'US'],
  ['china', 'CN TW'],
  ['中', 'CN TW'],
  [' us', ''],
  ['  ', 'CN TW US'],
])('"%s" finds %s', (word, codes) => {
  const found = findNationalities(list, word).map(({ Code }) => Code);
  expect(found.join(' ')).toBe(codes);
});

/*
 * Checks that cutting loses nothing and that parts stay small enough, for plain text, runs and
 * HTML.
 */
import { htmlParts, runParts, textParts } from './parts';

/**
 * 1622 letters without a blank, so a part that ends inside it can still go on to its end.
 */
const ADDRESS = `https://a.test/?token=${'a1b2'.repeat(400)}`;

test.each([
  ['好的 '.repeat(5000), 8],
  [`${'行程：早餐。'.repeat(300)}${ADDRESS} 完`, 2],
  ['😀'.repeat(5000), 2],
  ['字'.repeat(2100), 1],
  ['短', 1],
])('a text falls into parts of about the same length: %#', (text, count) => {
  const parts = [...textParts(text)];
  expect(parts.join('')).toBe(text);
  // In the first case a part takes 2000 letters and goes on to the blank at 2001; 15000 letters
  // make 8 parts.
  expect(parts).toHaveLength(count);
  // No letter of two halves is cut, and no address.
  expect(parts.join('|')).not.toMatch(/[\ud800-\udbff]\|/);
  if (text.includes(ADDRESS)) expect(parts.join('|')).toContain(ADDRESS);
});

test('of a long line of pieces and of many lines no part has more than can be drawn at once', () => {
  const pieces = Array.from({ length: 1000 }, (_, index) => ({
    text: `第${index}。`,
    color: 'red',
  }));
  const parts = [...runParts([...pieces, { text: '长'.repeat(10_000), color: 'blue' }])];
  expect(parts.length).toBeGreaterThan(5);
  expect(
    parts
      .flat()
      .map(({ text }) => text)
      .join(''),
  ).toBe(`${pieces.map(({ text }) => text).join('')}${'长'.repeat(10_000)}`);
  const lines = [...htmlParts(`<b>a</b><br>${'字'.repeat(5000)}${'<p>b</p>'.repeat(1000)}`)];
  expect(lines.length).toBeGreaterThan(5);
  // A line with one run of one letter costs 10 + 10 + 1 = 21, so 96 such lines fill a part.
  expect(Math.max(...lines.map((part) => part.length))).toBeLessThan(200);
});

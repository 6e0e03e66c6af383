/*
 * Runs splitAtLinks over mixed Chinese and Latin text and checks two things for each row: the
 * pieces joined give the text back, and the pieces with an href are the expected links. A separate
 * case holds a time limit for an address with very many marks inside.
 */
import { splitAtLinks } from './textLinks';

test('an address with a long row of marks is read at once', () => {
  const start = performance.now();
  // The x at the end keeps the 200,000 dots within the address, so none of them may be cut off. A
  // search that began anew at each dot would take far longer than the second allowed.
  const address = `https://a.example/${'.'.repeat(200_000)}x`;
  expect(splitAtLinks(`${address}。`)).toEqual([{ text: address, href: address }, { text: '。' }]);
  expect(performance.now() - start).toBeLessThan(1000);
});

test.each([
  ['请看https://a.example/x?y=1，谢谢', { 'https://a.example/x?y=1': 'https://a.example/x?y=1' }],
  ['(see http://a.example/b).', { 'http://a.example/b': 'http://a.example/b' }],
  [
    '电话13800000001，座机 020-88880001',
    { '13800000001': 'tel:13800000001', '020-88880001': 'tel:020-88880001' },
  ],
  [
    '138 0000 0001或400-000-0000',
    { '138 0000 0001': 'tel:138 0000 0001', '400-000-0000': 'tel:400-000-0000' },
  ],
  ['订单 9138000000012，javascript:alert(1)', {}],
  [
    'https://a.example/13800000001',
    { 'https://a.example/13800000001': 'https://a.example/13800000001' },
  ],
])('the links of %s', (text, links) => {
  const pieces = splitAtLinks(text);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
  // Plain pieces have no href and drop out here; the others become pairs of text and href.
  const found = pieces.flatMap(({ text, href }) => (href ? [[text, href]] : []));
  expect(Object.fromEntries(found)).toEqual(links);
});

/*
 * Pins down how texts are cut into characters, stacked and set in columns, and what passes as a
 * price. The functions are pure, so each case is only input and expected output.
 */
import { charactersOf, columnsOf, isNumber, vertical } from './texts';

/**
 * Three emoji held together by joiners: eight UTF-16 units that must count as one character.
 */
const FAMILY = '👨‍👩‍👧';

test('an emoji stays whole', () => {
  const characters = [
    '去',
    FAMILY,
    '🇨🇳',
    '🇯🇵',
    '👍🏽',
    '1️⃣',
    '🏴󠁧󠁢󠁥󠁮󠁧󠁿',
    '🤷🏻‍♀️',
    '❤️',
    'é',
    '🏖',
    '\r\n',
    ' ',
  ];
  expect(charactersOf(characters.join(''))).toEqual(characters);
  expect(vertical(`三${FAMILY}\r\n亚`)).toBe(`三\n${FAMILY}\n亚\n`);
});

test('a description stands in columns of fourteen characters, blanks and line breaks too', () => {
  const lengths = columnsOf('字'.repeat(30)).map((column) => column.split('\n').length);
  expect(lengths).toEqual([14, 14, 2]);
  // Thirteen characters and the family fill the first column; the blank, 后 and the line break go
  // to the second.
  expect(columnsOf(`${'字'.repeat(13)}${FAMILY} 后\n`)).toEqual([
    `${'字\n'.repeat(13)}${FAMILY}`,
    ' \n后\n\n',
  ]);
  expect(columnsOf('')).toEqual(['']);
});

test.each([
  ['3999', true],
  ['12345678', true],
  [' -1.5e3 ', true],
  ['.5', true],
  ['', true],
  ['  ', true],
  ['3999元', false],
  ['3,999', false],
  ['0x1F', false],
  ['Infinity', false],
  ['.', false],
])('"%s" is a price: %s', (text, expected) => {
  expect(isNumber(text)).toBe(expected);
});

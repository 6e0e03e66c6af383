/*
 * Checks how emoji codes are paged, found in a text and deleted whole, while other words in
 * brackets count as plain text.
 */
import { afterTyping, EmojiKeys, splitAtCodes, withoutLast } from './codes';

test('a page of keys is as long as asked for, the last one holds the rest', () => {
  const pages = EmojiKeys(21);
  // There are 90 codes: four pages take 84, which leaves 6.
  expect(pages.map((page) => page.length)).toEqual([21, 21, 21, 21, 6]);
  expect(pages[4]?.at(-1)).toEqual({ emoji: '[OK]' });
});

test.each([
  ['', []],
  ['你好', ['你好']],
  ['你好[微笑]再见[玫瑰][玫瑰]', ['你好', '[微笑]', '再见', '[玫瑰]', '[玫瑰]']],
  ['[发票]请查收', ['[发票]请查收']],
  ['[[微笑]]', ['[', '[微笑]', ']']],
  ['[微笑', ['[微笑']],
])('%s falls into its pieces', (text, pieces) => expect(splitAtCodes(text)).toEqual(pieces));

test.each([
  ['你好[微笑]', '你好'],
  ['[微笑]你好', '[微笑]你'],
  ['见附件[发票]', '见附件[发票'],
  ['好👍', '好'],
  ['', ''],
])('deleting at the end of %s leaves %s', (text, rest) => expect(withoutLast(text)).toBe(rest));

// Only a text that lost exactly its last character counts as a deletion.
test.each([
  ['好[微笑]', '好[微笑', '好'],
  ['好[微笑]', '好[微笑]啊', '好[微笑]啊'],
  ['好[微笑]', '[微笑]', '[微笑]'],
  ['', '好', '好'],
])('%s typed over with %s gives %s', (before, after, text) =>
  expect(afterTyping(before, after)).toBe(text),
);

/*
 * Checks the shown form of each row type against its limit, and where the cursor lands after an
 * edit.
 */
import { cursorAfterEdit, formatText, lengthLimit } from './format';

// For 'phone' a limit of 13 counts the blanks too, yet the digits are cut at 11. In '好的👍' a cut at
// 3 splits the emoji's two code units, and the half left over is dropped.
test.each([
  ['text', '出差申请单', 3, '出差申'],
  ['text', '好的👍', 3, '好的'],
  ['number', '1 2a3', undefined, '123'],
  ['document', '4403 0019 9001 0112 3x', undefined, '44030019900101123x'],
  ['bankCard', '6222-0212 3456', undefined, '6222 0212 3456'],
  ['bankCard', '6222-0212 3456', 8, '6222 0212'],
  ['bankCard', '6222021234567890123', 19, '6222 0212 3456 7890 123'],
  ['phone', '138', 13, '138'],
  ['phone', '13800', 13, '138 00'],
  ['phone', '138001380009', 11, '138 0013 8000'],
  ['phone', '138001380009', undefined, '138 0013 80009'],
  ['phone', '+86 138-1234-5678', 13, '138 1234 5678'],
  ['phone', '0086 138 1234 5678', undefined, '138 1234 5678'],
  ['password', ' a b ', undefined, ' a b '],
])('%s: "%s" with the limit %s reads "%s"', (type, typed, maxLength, shown) => {
  expect(formatText(type, typed, maxLength)).toBe(shown);
  // The input itself must not cut what the row lets through.
  expect(shown.length).toBeLessThanOrEqual(lengthLimit(type, maxLength) ?? Infinity);
});

// '111' with the cursor at 1 has two characters behind it, so in '1111' it stands at 4 - 2 = 2.
test.each([
  ['a digit typed in the middle, among equal ones', '111', 1, '1111', 2],
  ['a digit deleted in the middle', '6222 0212', 7, '6222 012', 6],
  ['a selection replaced', '6222 0212', 9, '62229', 5],
  ['a digit deleted behind the cursor', '1234', 2, '124', 2],
])('%s leaves the cursor there', (_case, before, selectionEnd, typed, cursor) => {
  expect(cursorAfterEdit(before, selectionEnd, typed)).toBe(cursor);
});

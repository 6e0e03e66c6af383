/*
 * Checks how phone numbers, sign-in names and dialling codes are brought to one form.
 */
import { accountName, diallingCode, phoneDigits } from './phone';

// A leading 86 goes only before eleven digits that start with 1, so '8612345' stays whole.
test.each([
  ['+86 138-1234-5678', '13812345678'],
  ['0086 (138) 1234 5678', '13812345678'],
  ['86', '86'],
  ['8612345', '8612345'],
])('"%s" is the number %s', (text, digits) => {
  expect(phoneDigits(text)).toBe(digits);
});

// '8000-1234' is no such number and keeps its dash.
test.each([
  ['+86 138-1234-5678', '13812345678'],
  [' guwen1 ', 'guwen1'],
  ['8000-1234', '8000-1234'],
  ['13812345678@example.com', '13812345678@example.com'],
])('"%s" signs in as %s', (typed, account) => {
  expect(accountName(typed)).toBe(account);
});

test.each(['86', '0086', '+86', '+ 0086', 86])('the dialling code %j is China', (code) => {
  expect(diallingCode(code)).toBe('86');
});

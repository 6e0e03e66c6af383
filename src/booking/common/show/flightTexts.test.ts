/*
 * Checks the fare text in both languages, with the cabin or the rate missing too.
 */
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { fareOf } from './flightTexts';

// The language is shared by the whole module, so it is put back after each case.
afterEach(() => setLocale(zh_CN));

test.each([
  ['经济舱', 8.5, '经济舱 | 8.5折', 'Economy | 8.5Off'],
  ['经济舱', '10', '经济舱 | 全价', 'Economy | Full price'],
  ['经济舱M', null, '经济舱M', '经济舱M'],
  [undefined, 9, '9折', '9Off'],
])('the fare of %s at %s', (cabin, rate, chinese, english) => {
  expect(fareOf(cabin, rate)).toBe(chinese);
  setLocale(en_US);
  expect(fareOf(cabin, rate)).toBe(english);
});

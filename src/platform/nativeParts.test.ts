/*
 * Checks that only http and https addresses, in capitals too, count as ones for the browser.
 */
import { isWebAddress } from './nativeParts';

it.each([
  ['https://agency.example/app.apk', true],
  ['HTTP://agency.example', true],
  ['javascript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  ['/etc/hosts', false],
  ['', false],
])('the system browser opens %j: %s', (address, expected) => {
  expect(isWebAddress(address)).toBe(expected);
});

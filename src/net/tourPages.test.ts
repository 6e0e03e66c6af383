/*
 * Checks which links count as a ticket of the tour website, and how the address that carries the
 * token is put together.
 */
import { settings } from '@/settings';
import { ticketIdOf, ticketPath, tourPage } from './tourPages';

jest.mock('@/settings', () => ({ settings: { tourUrl: 'https://tour.example.com/site' } }));

const page = `${settings.tourUrl}/ticket/mobile/detail`;
const elsewhere = 'https://example.com/?next=';

test.each([
  ['a ticket', `${page}?id=T800123`, 'T800123'],
  ['further values', `${page}?id=1&orderid=2`, '1'],
  ['an id that leads elsewhere', `${page}?id=1%26redirect_uri=//example.com`, undefined],
  ['no id', page, undefined],
  ['the page in the address of another', elsewhere + page + '?id=1', undefined],
  ['the page as the name of a user', page.replace('//', '//a@example.com/') + '?id=1', undefined],
  ['another page', `${settings.tourUrl}/ticket/mobile/index?id=1`, undefined],
  ['no address', 'id=1', undefined],
])('the ticket of a link: %s', (_, link, id) => {
  expect(ticketIdOf(link)).toBe(id);
});

test('the tour website wants the page unencoded behind the token', () => {
  expect(tourPage('abc', ticketPath('T1'))).toBe(
    `${settings.tourUrl}/redirect?token=abc&redirect_uri=/ticket/mobile/detail?id=T1`,
  );
});

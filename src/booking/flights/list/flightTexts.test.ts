/*
 * Checks shownServices in a locale other than EN: two sockets become one 电源, and the shower drops
 * out.
 */
import { shownServices } from './flightTexts';

test('services of one name show once, and those without an icon not at all', () => {
  const Services = ['AC Power/电源', 'DC Power/电源', 'Internet/上网', 'Shower/淋浴'].map((one) => {
    const [ServiceName = '', ServiceCName = ''] = one.split('/');
    return { ServiceName, ServiceCName };
  });
  expect(shownServices({ Services }).map(({ name }) => name)).toEqual(['电源', '上网']);
});

/*
 * Checks which flights preferredTo offers in place of a chosen one, and which rules it reports as
 * broken, for two rules alone and together. The helpers put a label such as "direct 08:00" into
 * TotalFlightTime, so that results can be compared as short texts.
 */
import type { PolicyBreach } from '@/booking/common/flights';
import { CAN, fare, IST, LHR, option, segment } from '../dev/records';
import { preferredTo } from './policyChoice';

const at = (clock: string) => `2027-03-01 ${clock}:00`;
const direct = (hour: string, price: number) =>
  option([segment('CZ303', [CAN, '', at(hour)], [LHR, '', at('20:05')])], `direct ${hour}`, [
    fare(price),
  ]);
const connecting = (hour: string, price: number) =>
  option(
    [
      segment('TK73', [CAN, '', at(hour)], [IST, '', at('15:00')]),
      segment('TK1979', [IST, '', at('16:00')], [LHR, '', at('20:05')]),
    ],
    `connecting ${hour}`,
    [fare(price)],
  );

const rule = (SysKey: string, Value: string): PolicyBreach => ({ SysKey, Value, Id: '', Text: '' });
const lowest = rule('TimeLowTicket', '60');
const onlyDirect = rule('OnlyDirectFlight', '1');

/**
 * The lowest price, 3000, leaves at 12:00, more than an hour from the rest, so the fare rule must
 * not offer it, while the rule for direct flights does.
 */
const flights = [
  direct('08:00', 5000),
  direct('08:30', 6000),
  connecting('08:10', 5500),
  connecting('08:20', 4000),
  direct('12:00', 3000),
];
const [cheapDirect, dearDirect, connection, cheapConnection] = flights;
const all = [onlyDirect, lowest];

// With both rules only direct flights count as cheaper: for the connection at 5500, 5000 at 08:00
// is offered and the connecting 4000 at 08:20 is passed over. TimeLowTicket is reported first,
// although all lists it second.
test.each([
  ['lowest fare', [lowest], cheapDirect, ['connecting 08:20'], ['TimeLowTicket']],
  ['direct only', [onlyDirect], dearDirect, [], []],
  [
    'direct only',
    [onlyDirect],
    connection,
    ['direct 08:00', 'direct 08:30', 'direct 12:00'],
    ['OnlyDirectFlight'],
  ],
  ['both', all, cheapDirect, [], []],
  ['both', all, dearDirect, ['direct 08:00'], ['TimeLowTicket']],
  ['both', all, connection, ['direct 08:00'], ['TimeLowTicket', 'OnlyDirectFlight']],
  [
    'both, and no direct one is cheaper',
    all,
    cheapConnection,
    ['direct 08:00', 'direct 08:30', 'direct 12:00'],
    ['OnlyDirectFlight'],
  ],
  ['changes allowed', [rule('OnlyDirectFlight', '0')], connection, [], []],
])('%s: %#', (_, rules, chosen, offered, broken) => {
  const { data, breachPolicy } = preferredTo(chosen!, flights, rules);
  expect(data.map(({ TotalFlightTime }) => TotalFlightTime)).toEqual(offered);
  expect(breachPolicy.map(({ SysKey }) => SysKey)).toEqual(broken);
});

test('where nobody flies directly, the lowest fare is still wanted', () => {
  // Neither flight is direct, so OnlyDirectFlight is not reported; 4000 at 08:20 is offered for
  // 5500 at 08:10.
  const { data, breachPolicy } = preferredTo(connection!, [connection!, cheapConnection!], all);
  expect([data, breachPolicy]).toEqual([[cheapConnection], [lowest]]);
});

/*
 * Checks which rules of a travel policy a fare breaks, at home and abroad. The rows start from a
 * cheap fare on a flight at 09:00 in twenty days and vary it; flightRules reads the policy, and
 * the names of the rules that broken returns are compared.
 */
import { day } from '../dates';
import { broken, flightRules } from './breaches';
import { datedFlight } from './datedFlight';
import { demoFlights } from './demoFlights';

const cheap = { Cabin: 'Y', DiscountRate: 5.5 } as const;
/**
 * The change is spread last, so that a row can set a start of its own.
 */
const flight = (change = {}, days = 20) =>
  datedFlight({ ...demoFlights[0]!, start: '09:00', ...change }, day(days));

/** The rules of a policy that a fare breaks. */
test.each([
  ['a cheap seat', 61, cheap, [flight()], []],
  [
    'a small discount',
    61,
    { ...cheap, DiscountRate: 8.5 },
    [flight()],
    ['TicketDiscountUpperLimit'],
  ],
  ['a better cabin', 61, { ...cheap, Cabin: 'C' }, [flight()], ['HighestCabin']],
  ['a start too early', 42, cheap, [flight({ start: '07:55' })], ['DepartureTime']],
  ['a late booking', 41, cheap, [flight({}, 2)], ['LatestBooking']],
  ['another airline', 43, cheap, [flight({ airline: 'HU' })], ['AgreementAirline']],
  ['without a policy', 53, { ...cheap, Cabin: 'F' }, [flight()], []],
] as const)('%s', (_, policy, fare, flights, rules) => {
  // The rows are read-only through "as const", so the flights are copied into a list that an offer
  // accepts.
  const found = broken(flightRules(policy, false), { ...fare, flights: [...flights] });
  expect(found.map(({ SysKey }) => SysKey)).toEqual(rules);
});

test('abroad other rules hold', () => {
  const [change, direct] = [[flight(), flight()], [flight()]].map((flights) =>
    broken(flightRules(43, true), { ...cheap, flights }),
  );
  // The two offers differ only in their number of flights, so the one breach must come from
  // OnlyDirectFlight.
  expect([change?.length, direct?.length]).toEqual([1, 0]);
});

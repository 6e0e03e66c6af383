/*
 * Runs each example against a test agency started for this file, and checks that its answer holds
 * the listed fields. A second check compares the table with the facades' own methods, so an
 * operation added without an example fails.
 */
import { startTestAgency } from '../../../../agency/testing';
import { demoSettings } from '../../../../agency/settings';
import { services } from '@/net/services';
import { settings } from '@/settings';
import { serviceExamples } from '.';

// Starts as an empty object because the agency's port is not known until it runs.
jest.mock('@/settings', () => ({ settings: {} }));

let agency: Awaited<ReturnType<typeof startTestAgency>>;

beforeAll(async () => {
  agency = await startTestAgency();
  // Fills the mocked object in place, so modules that already imported it see the values.
  Object.assign(settings, demoSettings(agency.port));
});
afterAll(() => agency.close());

/** The value at `A.B.C`; of a list, that of its first entry. */
const read = (value: unknown, path: string) =>
  path.split('.').reduce<unknown>((from, name) => {
    // For `{ Users: [{ Name: 'a' }, { Name: 'b' }] }` the path `Users.Name` gives 'a'; an empty
    // list gives undefined.
    const record = Array.isArray(from) ? (from as unknown[])[0] : from;
    // A null or undefined step yields undefined for the rest of the path instead of throwing.
    return (record as Record<string, unknown> | undefined)?.[name];
  }, value);

it.each(Object.entries(serviceExamples))('%s', async (_, [call, ...fields]) => {
  const answer = await call();
  expect(answer).toBeTruthy();
  // Listing `Msg` among the fields marks an example whose refusal is expected.
  if (!fields.includes('Msg')) expect(read(answer, 'Msg') || '').toBe('');
  // Null counts as present; the failure prints the missing paths.
  expect(fields.filter((field) => read(answer, field) === undefined)).toEqual([]);
});

it('has an example for every operation', () => {
  // `getOwnPropertyNames` also finds methods that are not enumerable, such as static methods of a
  // class, which `Object.keys` would pass over.
  const operations = Object.entries(services).flatMap(([name, facade]) =>
    // `AccountInfo` also keeps the session's records, with methods that ask no server.
    (name === 'AccountInfo' ? Object.keys(facade) : Object.getOwnPropertyNames(facade))
      .filter((member) => typeof facade[member as never] === 'function')
      .map((member) => `${name}.${member}`),
  );
  expect(operations.filter((name) => !(name in serviceExamples))).toEqual([]);
});

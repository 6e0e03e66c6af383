/*
 * Checks which variables still point at the device when the environment is empty or filled in, and
 * that the guide and the code know the same settings.
 */
import { readFileSync } from 'node:fs';
import { serversOnDevice, settingsFromEnvironment, variableOf } from './settings';

const withVariables = (variables = {}) =>
  serversOnDevice(settingsFromEnvironment(variables as NodeJS.ProcessEnv));

test('what still needs a server of its own is known by its variable', () => {
  const missing = withVariables();
  expect(missing).toEqual(expect.arrayContaining(['APP_REST_URL', 'APP_DOMAIN']));
  expect(missing).not.toContain('APP_REST_SECRET');
  const given = missing.map((name) => [name, 'https://m.agency.example/']);
  expect(withVariables(Object.fromEntries(given))).toEqual([]);
});

test('the list for whoever uses real servers names every setting', () => {
  const guide = readFileSync('docs/settings.md', 'utf8');
  // A setting counts as named where a table row begins with it in backticks; as sets, order and
  // repeats don't matter.
  const named = [...guide.matchAll(/^\| `(APP_\w+)`/gm)].map(([, name]) => name);
  expect(new Set(named)).toEqual(new Set(Object.keys(settingsFromEnvironment()).map(variableOf)));
});

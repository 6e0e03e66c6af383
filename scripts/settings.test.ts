import { serversOnDevice, settingsFromEnvironment } from './settings';

const withVariables = (variables = {}) =>
  serversOnDevice(settingsFromEnvironment(variables as NodeJS.ProcessEnv));

test('what still needs a server of its own is known by its variable', () => {
  const missing = withVariables();
  expect(missing).toEqual(expect.arrayContaining(['APP_REST_URL', 'APP_DOMAIN']));
  expect(missing).not.toContain('APP_REST_SECRET');
  const given = missing.map((name) => [name, 'https://m.agency.example/']);
  expect(withVariables(Object.fromEntries(given))).toEqual([]);
});

import { serversOnDevice, settingsFromEnvironment } from './settings';

test('what still needs a server of its own is known by its variable', () => {
  const missing = serversOnDevice(settingsFromEnvironment({}));
  expect(missing).toEqual(expect.arrayContaining(['APP_REST_URL', 'APP_DOMAIN']));
  expect(missing).not.toContain('APP_REST_SECRET');
  const given = missing.map((name) => [name, 'https://m.agency.example/']);
  expect(serversOnDevice(settingsFromEnvironment(Object.fromEntries(given)))).toEqual([]);
});

/*
 * Guards the list of Android permissions that the finished app asks for. The test has Expo's
 * command line work out the app's own manifest, adds what the manifests of the direct dependencies
 * declare, takes away what the app marks for removal, and compares the rest with a fixed list. A
 * package that brings a new permission therefore fails the test until the permission is listed or
 * removed.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dependencies } from '../../package.json';
import { expoCli, expoEnvironment } from '../lib/build';

interface Config {
  _internal: {
    modResults: { android: { manifest: { manifest: { 'uses-permission': { $: Permission }[] } } } };
  };
}
type Permission = Record<string, string>;

const PREFIX = 'android.permission.';

/** What the packages add to the app's own manifest. */
const ofPackages = Object.keys(dependencies)
  .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
  .filter(existsSync)
  .flatMap((file) => [
    ...readFileSync(file, 'utf8').matchAll(/uses-permission\s+android:name="([^"]+)/g),
  ])
  .map(([, name]) => name!);

test('no package makes the app ask for more than it needs', () => {
  const args = [expoCli, 'config', '--type', 'introspect', '--json'];
  const env = { ...process.env, ...expoEnvironment };
  const config = JSON.parse(
    execFileSync(process.execPath, args, { env, encoding: 'utf8' }),
  ) as Config;
  const own = config._internal.modResults.android.manifest.manifest['uses-permission'];
  const removed = own
    .filter(({ $ }) => $['tools:node'] === 'remove')
    .map(({ $ }) => $['android:name']);
  // A set, since the app and several packages may declare the same permission. Entries marked for
  // removal are in it too, and the next step drops them by name, whoever declared them.
  const names = new Set([...own.map(({ $ }) => $['android:name']!), ...ofPackages]);
  const asked = [...names].filter((name) => !removed.includes(name));
  expect(asked.map((name) => name.replace(PREFIX, '')).sort()).toEqual([
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'FOREGROUND_SERVICE', // music on a dark phone
    'FOREGROUND_SERVICE_MEDIA_PLAYBACK',
    'INTERNET',
    'READ_EXTERNAL_STORAGE', // up to Android 10, for the album
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

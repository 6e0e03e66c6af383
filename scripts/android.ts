import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { agencyPort } from '../agency/settings';
import { agencyAnswers, howToSignIn, startAgency } from './lib/agency';
import { expoCli, expoEnvironment } from './lib/build';
import { requirePorts, webPort } from './lib/ports';
import { exitCode, runCommand, startNode, whileRunning } from './lib/processes';
import { settingsFromEnvironment } from './settings';

const SDK_FOLDERS = [
  process.env.ANDROID_HOME,
  process.env.ANDROID_SDK_ROOT,
  join(homedir(), 'Android/Sdk'),
  join(homedir(), 'Library/Android/sdk'),
];

function findSdk() {
  const sdk = SDK_FOLDERS.find(
    (folder) => folder && existsSync(join(folder, 'platform-tools/adb')),
  );
  if (sdk) return sdk;
  throw new Error(
    'The Android SDK was not found. Install Android Studio with its "SDK Platform-Tools" and ' +
      'JDK 17, and let ANDROID_HOME name the folder of the SDK.',
  );
}

/** The connected phones and running emulators, by serial number. */
function findDevices(adb: string) {
  const list = execFileSync(adb, ['devices'], { encoding: 'utf8' });
  const devices = [...list.matchAll(/^(\S+)\tdevice$/gm)].map(([, serial]) => serial!);
  if (devices.length > 0) return devices;
  throw new Error(
    'No phone answers. Connect one with USB debugging switched on and allow this computer on it, ' +
      'or start an emulator.',
  );
}

runCommand(async () => {
  const sdk = findSdk();
  const adb = join(sdk, 'platform-tools/adb');
  const devices = findDevices(adb);
  await requirePorts(webPort, agencyPort);
  const agency = startAgency(agencyPort);
  await whileRunning({ 'The local agency': agency }, agencyAnswers(agencyPort));
  // On the phone, too, 127.0.0.1 then leads to the agency here.
  for (const serial of devices)
    for (const port of [agencyPort, agencyPort + 1])
      execFileSync(adb, ['-s', serial, 'reverse', `tcp:${port}`, `tcp:${port}`]);
  console.log(howToSignIn(agencyPort));
  const app = startNode([expoCli, 'run:android', '--port', String(webPort)], {
    env: {
      ...expoEnvironment,
      ANDROID_HOME: sdk,
      EXPO_PUBLIC_SETTINGS: JSON.stringify(settingsFromEnvironment()),
    },
  });
  return whileRunning({ 'The local agency': agency }, exitCode(app));
});

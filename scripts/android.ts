/*
 * Runs the app on connected Android devices against an agency on this computer. The devices are
 * looked for first, then the agency is started and has to answer before its ports are passed on to
 * them and Expo builds the app. The command ends with Expo's exit code.
 */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { agencyPort } from '../agency/settings';
import { agencyAnswers, howToSignIn, startAgency } from './lib/agency';
import { findSdk } from './lib/androidSdk';
import { expoCli, expoEnvironment } from './lib/build';
import { requirePorts, webPort } from './lib/ports';
import { exitCode, runCommand, startNode, whileRunning } from './lib/processes';
import { settingsFromEnvironment } from './settings';

/** The connected phones and running emulators, by serial number. */
function findDevices(adb: string) {
  const list = execFileSync(adb, ['devices'], { encoding: 'utf8' });
  // Takes lines whose state is exactly "device": "emulator-5554", a tab and "device" give
  // emulator-5554, while "unauthorized" or "offline" phones are left out.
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
  // Comes before startAgency, which takes one of these ports itself.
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

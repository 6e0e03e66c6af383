/*
 * Builds a release APK in two steps: Expo's prebuild writes the Android project, then Gradle
 * assembles it. Both get the same environment, and an exit code other than 0 from either ends the
 * command with an error.
 */
import { findSdk } from './lib/androidSdk';
import { expoCli, expoEnvironment } from './lib/build';
import { exitCode, runCommand, start, startNode } from './lib/processes';
import { serversOnDevice, settingsFromEnvironment } from './settings';

/** Makes a file that can be installed on phones, with the settings of the environment inside. */
runCommand(async () => {
  const settings = settingsFromEnvironment();
  // Expo writes EXPO_PUBLIC_ variables into the bundle, so other settings need another build.
  const env = {
    ...expoEnvironment,
    NODE_ENV: 'production',
    ANDROID_HOME: findSdk(),
    EXPO_PUBLIC_SETTINGS: JSON.stringify(settings),
  };
  const prebuild = [expoCli, 'prebuild', '--platform', 'android', '--no-install'];
  if ((await exitCode(startNode(prebuild, { env }))) !== 0)
    throw new Error('The Android project could not be made.');
  if (
    (await exitCode(start('android/gradlew', ['-p', 'android', 'assembleRelease'], { env }))) !== 0
  )
    throw new Error('The build for Android failed.');
  console.log('Install android/app/build/outputs/apk/release/app-release.apk on a phone.');
  // Only a warning: the APK is already made, and the command still ends with 0.
  const missing = serversOnDevice(settings);
  if (missing.length)
    console.log(
      'It looks for servers on the phone itself, where there are none. Set these variables and make it ' +
        `again (docs/settings.md tells what they name), or use npm run android:\n${missing.join(' ')}`,
    );
  return 0;
});

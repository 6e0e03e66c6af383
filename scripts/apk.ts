import { findSdk } from './lib/androidSdk';
import { expoCli, expoEnvironment } from './lib/build';
import { exitCode, runCommand, start, startNode } from './lib/processes';
import { settingsFromEnvironment } from './settings';

/** Makes a file that can be installed on phones, with the settings of the environment inside. */
runCommand(async () => {
  const env = {
    ...expoEnvironment,
    NODE_ENV: 'production',
    ANDROID_HOME: findSdk(),
    EXPO_PUBLIC_SETTINGS: JSON.stringify(settingsFromEnvironment()),
  };
  const prebuild = [expoCli, 'prebuild', '--platform', 'android', '--no-install'];
  if ((await exitCode(startNode(prebuild, { env }))) !== 0)
    throw new Error('The Android project could not be made.');
  if (
    (await exitCode(start('android/gradlew', ['-p', 'android', 'assembleRelease'], { env }))) !== 0
  )
    throw new Error('The build for Android failed.');
  console.log('Install android/app/build/outputs/apk/release/app-release.apk on a phone.');
  return 0;
});

/*
 * Finds the Android SDK: the first candidate folder that holds platform-tools/adb wins, so the two
 * environment variables go before the usual places, and an unset one is passed over.
 */
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

const SDK_FOLDERS = [
  process.env.ANDROID_HOME,
  process.env.ANDROID_SDK_ROOT,
  join(homedir(), 'Android/Sdk'),
  join(homedir(), 'Library/Android/sdk'),
];

export function findSdk() {
  const sdk = SDK_FOLDERS.find(
    (folder) => folder && existsSync(join(folder, 'platform-tools/adb')),
  );
  if (sdk) return sdk;
  throw new Error(
    'The Android SDK was not found. Install Android Studio with its "SDK Platform-Tools" and ' +
      'JDK 17, and let ANDROID_HOME name the folder of the SDK.',
  );
}

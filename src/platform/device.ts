import { getAndroidId, nativeBuildVersion } from 'expo-application';
import { getIpAddressAsync } from 'expo-network';
import { Platform, type PlatformAndroidStatic } from 'react-native';

/**
 * What is known of the device. Each value is read when it is asked for, and the identifying ones may
 * only be asked for once the user has consented.
 */
export interface Device {
  /** The number of this build of the app, which grows with every version. */
  readonly buildNumber: string;
  readonly model: string;
  readonly systemVersion: string;
  /** Decides how the system draws bars. */
  readonly androidLevel: number;
  /** The same for as long as the app is installed. */
  uniqueId(): Promise<string>;
  /** Empty when it cannot be known. */
  ipAddress(): Promise<string>;
}

const android = Platform as PlatformAndroidStatic;

export const device: Device = {
  get buildNumber() {
    return nativeBuildVersion ?? '';
  },
  get model() {
    return android.constants.Model;
  },
  get systemVersion() {
    return android.constants.Release;
  },
  get androidLevel() {
    return android.Version;
  },
  uniqueId: () => Promise.resolve(getAndroidId()),
  ipAddress: () => getIpAddressAsync().catch(() => ''),
};

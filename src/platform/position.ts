import Geolocation from '@react-native-community/geolocation';
import { PermissionsAndroid } from 'react-native';
import { log } from './log';

export interface Position {
  Latitude: number;
  Longitude: number;
}

const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
const LIMIT_MS = 10_000;
/** Nobody gets to another city sooner. */
const FRESH_MS = 10 * 60_000;

/** Where the phone is, if the user lets the app know and it can be found out. */
export async function findPosition(): Promise<Position | undefined> {
  try {
    if (!(await mayAsk())) return undefined;
    // The system itself is asked: many phones in China lack Google's services.
    Geolocation.setRNConfiguration({ locationProvider: 'android', skipPermissionRequests: true });
    // The networks around tell at once, where they know; satellites take their time.
    return await ask(false).catch(() => ask(true));
  } catch (error) {
    log.debug('position', error);
    return undefined;
  }
}

/** About where he is will do, and nobody is asked for more once he has allowed that. */
async function mayAsk() {
  if (await PermissionsAndroid.check(ACCESS_COARSE_LOCATION)) return true;
  const answers = await PermissionsAndroid.requestMultiple([
    ACCESS_COARSE_LOCATION,
    ACCESS_FINE_LOCATION,
  ]);
  return answers[ACCESS_COARSE_LOCATION] === 'granted';
}

const ask = (enableHighAccuracy: boolean) =>
  new Promise<Position>((resolve, reject) => {
    const options = { enableHighAccuracy, timeout: LIMIT_MS, maximumAge: FRESH_MS };
    Geolocation.getCurrentPosition(
      ({ coords }) => resolve({ Latitude: coords.latitude, Longitude: coords.longitude }),
      ({ message }) => reject(new Error(message)),
      options,
    );
  });

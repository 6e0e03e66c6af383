import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { log } from './log';

export interface Position {
  Latitude: number;
  Longitude: number;
}

/** Where the phone is, if the user lets the app know and it can be found out. */
export async function findPosition(): Promise<Position | undefined> {
  try {
    if (!(await requestForegroundPermissionsAsync()).granted) return undefined;
    const { coords } = await getCurrentPositionAsync({ mayShowUserSettingsDialog: false });
    return { Latitude: coords.latitude, Longitude: coords.longitude };
  } catch (error) {
    log.debug('position', error);
    return undefined;
  }
}

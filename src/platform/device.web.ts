import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Device } from './device';

const KEY = 'deviceId';

/** A browser that keeps nothing gets a new id with every visit. */
async function findId() {
  const known = await AsyncStorage.getItem(KEY).catch(() => null);
  if (known) return known;
  // `crypto.randomUUID` is missing on pages that come unencrypted from another machine.
  const bytes = crypto.getRandomValues(new Uint8Array(8));
  const made = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  await AsyncStorage.setItem(KEY, made).catch(() => undefined);
  return made;
}

let id: Promise<string> | undefined;

export const device: Device = {
  // No store numbers the builds for browsers: each counts as the first.
  buildNumber: '1',
  model: 'Browser',
  get systemVersion() {
    return /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '';
  },
  // Bars are drawn as on every phone that is still in use.
  androidLevel: 21,
  uniqueId: () => (id ??= findId()),
  // A page never learns its own address, and nobody else is asked for it.
  ipAddress: () => Promise.resolve(''),
};

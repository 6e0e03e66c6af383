import { device } from './device';

/** Android 11. Every app may add to the library since. */
const FREE_TO_ADD = 30;

/**
 * The phone's pictures, films and songs, where its album and other apps find them. Answers what
 * copies a file of the app's own there; fails when the user keeps the library closed.
 */
export async function openLibrary() {
  const { Asset, requestPermissionsAsync } = await import('expo-media-library');
  if (device.androidLevel < FREE_TO_ADD && !(await requestPermissionsAsync(true)).granted)
    throw new Error('The album may not be used');
  return (file: string) => Asset.create(escaped(file));
}

/** With other signs in its name the system does not see that "7天+5晚.mp4" is a film, and refuses it. */
const escaped = (address: string) =>
  address.replace(/[^\w%./:()-]/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`);

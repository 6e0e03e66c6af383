import { openLibrary } from './mediaLibrary';
import { isWebAddress } from './nativeParts';

/**
 * Puts a picture or a video, from the web or a file of the app, into the album and answers its
 * address there. Fails when it cannot be had, is something else, or the user keeps the album closed;
 * the signal ends the download.
 */
export async function saveToAlbum(
  address: string,
  name?: string,
  signal?: AbortSignal,
): Promise<string> {
  const add = await openLibrary();
  if (!isWebAddress(address)) return (await add(address)).id;

  const { File, Paths } = await import('expo-file-system');
  const wanted = name ?? nameOf(address);
  const place = wanted ? new File(Paths.cache, wanted.replace(/[/\\]/g, '_')) : Paths.cache;
  const file = await File.downloadFileAsync(address, place, { idempotent: true, signal });
  try {
    return (await add(file.uri)).id;
  } finally {
    file.delete();
  }
}

/**
 * The album tells what a file is by the ending of its name. Picture hosts take a size behind that:
 * "face.png!60".
 */
const nameOf = (address: string) => /([^/]+\.\w+)![^/]*$/.exec(new URL(address).pathname)?.[1];

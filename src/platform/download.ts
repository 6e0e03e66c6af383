export interface Download {
  address: string;
  /** Made with `fileName`; a file that is called so already is replaced. */
  name: string;
  /** `shared`: where other apps find it too. `own`: for this one alone. */
  folder: 'shared' | 'own';
  /** Hears how much is there, from 0 to 1, if the server tells how much there will be. */
  onProgress?: (part: number) => void;
  signal?: AbortSignal;
}

export interface DownloadedFile {
  /** As people read it. */
  path: string;
  /** For players and the album. */
  uri: string;
}

/** The only folder of the phone's storage that is open to every app. */
const SHARED = 'file:///sdcard/Download';

let count = 0;

/** Answers a file only when all of it is there; after a failure nothing stays. */
export async function downloadFile(download: Download): Promise<DownloadedFile> {
  const { address, name, folder, onProgress, signal } = download;
  const { Directory, File, Paths } = await import('expo-file-system');
  // Two files of one name may be on their way at once.
  const place = new Directory(Paths.cache, `download-${Date.now()}-${++count}`);
  place.create();
  try {
    const file = await File.downloadFileAsync(address, new File(place, name), {
      signal,
      onProgress: ({ bytesWritten, totalBytes }) => {
        if (totalBytes > 0) onProgress?.(bytesWritten / totalBytes);
      },
    });
    const moveTo = (target: string) => file.move(new Directory(target), { overwrite: true });
    const keep = () => moveTo(Paths.document.uri);
    // Android 10 opens the shared folder to nobody.
    if (folder === 'shared')
      await askForStorage()
        .then(() => moveTo(SHARED))
        .catch(keep);
    else await keep();
    return { path: decodeURIComponent(file.uri.replace('file://', '')), uri: file.uri };
  } finally {
    place.delete();
  }
}

/** Older systems want the user's word before an app writes where others read. */
async function askForStorage() {
  const { requestPermissionsAsync } = await import('expo-media-library');
  await requestPermissionsAsync(true);
}

import { openLibrary } from './mediaLibrary';

export interface Download {
  address: string;
  /** Made with `fileName`. */
  name: string;
  /**
   * `shared`: the phone's album or music, where the user finds it. `own`: for this app alone; a file
   * that is called so already is replaced.
   */
  folder: 'shared' | 'own';
  /** Hears how much is there, from 0 to 1, if the server tells how much there will be. */
  onProgress?: (part: number) => void;
  signal?: AbortSignal;
}

export interface DownloadedFile {
  /** As people read it. */
  path: string;
}

let count = 0;

/** Answers a file only when all of it is there; after a failure nothing stays. */
export async function downloadFile(download: Download): Promise<DownloadedFile> {
  const { address, name, folder, onProgress, signal } = download;
  const { Directory, File, Paths } = await import('expo-file-system');
  const add = folder === 'shared' ? await openLibrary() : undefined;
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
    if (!add) await file.move(Paths.document, { overwrite: true });
    const uri = add ? await (await add(file.uri)).getUri() : file.uri;
    return { path: decodeURIComponent(uri.replace('file://', '')) };
  } finally {
    place.delete();
  }
}

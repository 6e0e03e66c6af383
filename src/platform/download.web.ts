/*
 * Fetches an address piece by piece, so that progress can be told on the way, and hands the joined
 * pieces to the browser's saving under the given name.
 */
import type { downloadFile as DownloadFile } from './download';
import { saveFile } from './saveFile';

export const downloadFile: typeof DownloadFile = async (download) => {
  const { address, name, onProgress, signal } = download;
  const response = await fetch(address, { signal });
  if (!response.ok || !response.body) throw new Error(`No file: ${response.status}`);
  const total = Number(response.headers.get('Content-Length'));
  const reader = response.body.getReader();
  const pieces: Blob[] = [];
  let bytes = 0;
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    // The browser keeps large files on the disk, this page would hold them in memory.
    pieces.push(new Blob([piece.value]));
    bytes += piece.value.length;
    // Without a Content-Length, Number(null) gives 0, and no progress is told.
    if (total) onProgress?.(bytes / total);
  }
  saveFile(new Blob(pieces, { type: response.headers.get('Content-Type') ?? '' }), name);
  return { path: name };
};

import { readFileSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import type { Request } from './serve';

const types: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.m4a': 'audio/mp4',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
};

/** A file of this folder or one below it, if it is there. */
export function readFrom(folder: string, path: string): Buffer | undefined {
  const file = normalize(join(folder, path));
  if (!file.startsWith(normalize(`${folder}/`))) return undefined;
  try {
    return readFileSync(file);
  } catch {
    return undefined;
  }
}

/** Answers with a file, or with the part of it that a player asks for. */
export const sendFile = (request: Request, path: string, bytes: Buffer) =>
  sendPart(
    request,
    types[extname(path).toLowerCase()] ?? 'application/octet-stream',
    bytes.length,
    (from, to) => new Uint8Array(bytes.subarray(from, to + 1)),
  );

/** The same for what is not held in memory: `read` gives the bytes from one to another. */
export function sendPart(
  request: Request,
  type: string,
  length: number,
  read: (from: number, to: number) => Uint8Array<ArrayBuffer> | ReadableStream,
) {
  const end = length - 1;
  const answer = (from: number, to: number, status: 200 | 206, more?: Record<string, string>) =>
    request.body(read(from, to), status, {
      'Content-Type': type,
      'Content-Length': String(to - from + 1),
      'Accept-Ranges': 'bytes',
      'Cache-Control': 'max-age=300',
      ...more,
    });
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(request.req.header('range') ?? '') ?? [];
  if (!first && !last) return answer(0, end, 200);
  // Without a first byte it is the last ones that are wanted.
  const from = first ? Number(first) : Math.max(0, length - Number(last));
  const to = first && last ? Math.min(Number(last), end) : end;
  if (from > to) return request.body(null, 416, { 'Content-Range': `bytes */${length}` });
  return answer(from, to, 206, { 'Content-Range': `bytes ${from}-${to}/${length}` });
}

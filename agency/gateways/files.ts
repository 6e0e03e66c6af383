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
export function sendFile(request: Request, path: string, bytes: Buffer) {
  const headers = {
    'Content-Type': types[extname(path).toLowerCase()] ?? 'application/octet-stream',
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'max-age=300',
  };
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(request.req.header('range') ?? '') ?? [];
  if (!first && !last) return request.body(new Uint8Array(bytes), 200, headers);
  const end = bytes.length - 1;
  // Without a first byte it is the last ones that are wanted.
  const from = first ? Number(first) : Math.max(0, bytes.length - Number(last));
  const to = first && last ? Math.min(Number(last), end) : end;
  if (from > to) {
    return request.body(null, 416, { 'Content-Range': `bytes */${bytes.length}` });
  }
  return request.body(new Uint8Array(bytes.subarray(from, to + 1)), 206, {
    ...headers,
    'Content-Range': `bytes ${from}-${to}/${bytes.length}`,
  });
}

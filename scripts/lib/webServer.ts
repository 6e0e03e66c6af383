import { readdirSync, readFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Settings } from '../../src/settings';
import { withSettings } from '../settings';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.m4a': 'audio/mp4',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
};

/** Pictures, sounds and videos are compressed already. */
const COMPRESSIBLE = /^text|json|svg|wasm|font/;

/** The build writes a hash of the content into a file's name. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** One file of the build; it is compressed once, when it is first asked for. */
class WebFile {
  private readonly headers: Record<string, string>;
  private compressed?: Promise<Buffer>;

  constructor(
    path: string,
    private readonly body: Buffer,
  ) {
    this.headers = {
      'Content-Type': CONTENT_TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream',
      'Cache-Control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      Vary: 'Accept-Encoding',
    };
  }

  async answer(request: IncomingMessage, response: ServerResponse) {
    const accepted = /\bgzip\b/.test(String(request.headers['accept-encoding']));
    const packs = accepted && COMPRESSIBLE.test(this.headers['Content-Type']!);
    const body = packs ? await (this.compressed ??= promisify(gzip)(this.body)) : this.body;
    response.writeHead(200, {
      ...this.headers,
      'Content-Length': body.length,
      ...(packs && { 'Content-Encoding': 'gzip' }),
    });
    response.end(request.method === 'HEAD' ? undefined : body);
  }
}

/** Reads the whole build, so that a newer one takes no file away from the open pages. */
function readBuild(folder: string, settings: Settings) {
  const files = new Map<string, WebFile>();
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const file = join(entry.parentPath, entry.name);
    const path = `/${relative(folder, file).split(sep).join('/')}`;
    const body = readFileSync(file);
    const page = path === '/index.html' && Buffer.from(withSettings(body.toString(), settings));
    files.set(path, new WebFile(path, page || body));
  }
  return files;
}

/** A path without a file's ending is a place inside the app: the page itself finds it. */
function pathOf(request: IncomingMessage) {
  const { pathname } = new URL(request.url ?? '/', 'http://localhost');
  const path = decodeURIComponent(pathname);
  return extname(path) ? path : '/index.html';
}

/** Serves a finished browser build on the loopback address, with these settings for its page. */
export async function serveBuild(folder: string, port: number, settings: Settings) {
  const files = readBuild(folder, settings);
  const server = createServer((request, response) => {
    const refuse = (status: number) => response.writeHead(status).end();
    if (request.method !== 'GET' && request.method !== 'HEAD') return refuse(405);
    let file: WebFile | undefined;
    try {
      file = files.get(pathOf(request));
    } catch {
      return refuse(400);
    }
    if (!file) return refuse(404);
    file.answer(request, response).catch((error: Error) => response.destroy(error));
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  return server;
}

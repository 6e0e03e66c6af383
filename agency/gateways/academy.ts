import { join } from 'node:path';
import { fileOf, songs } from '../music/catalogue';
import { readFrom, sendFile } from './files';
import type { Request } from './serve';

function send(request: Request, folder: string, name: string) {
  const bytes = readFrom(join(__dirname, '..', folder, 'files'), name);
  return bytes ? sendFile(request, name, bytes) : request.notFound();
}

/** What `courses/make.ts` has drawn. */
export const coursePicture = (request: Request) =>
  send(request, 'courses', request.req.param('name')!);

/** What `music/make.ts` has played. */
export const song = (request: Request) => send(request, 'music', request.req.param('name')!);

const all = Object.values(songs).flat();
const BACKGROUND_TRACKS = 41;

/** The background tracks "New Composition001.mp3" to 041 play the songs of the library by turns. */
export function backgroundSong(request: Request) {
  const [, digits] = /^New Composition(\d{3})\.mp3$/.exec(request.req.param('name')!) ?? [];
  const number = Number(digits ?? 0);
  return number >= 1 && number <= BACKGROUND_TRACKS
    ? send(request, 'music', fileOf(all[(number - 1) % all.length]!))
    : request.notFound();
}

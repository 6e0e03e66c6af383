import { join } from 'node:path';
import { readFrom, sendFile } from './files';
import type { Request } from './serve';

/** What `posters/make.ts` has drawn. */
const folder = join(__dirname, '../posters/files');

/**
 * The hosts of posters, articles, travel plans and destinations: the agency's own pictures, and what people have
 * uploaded. A size may follow after a "!", as "!300x200" or "!/fwfh/163x267"; the pictures are small
 * enough to be sent as they are.
 */
export function picture(request: Request) {
  const [, path = ''] = /^\/(?:destinations\/Dest|\w+)\/+([^!]+)/.exec(request.req.path) ?? [];
  const bytes = request.get('sandbox').data.uploads.get(`/${path}`) ?? readFrom(folder, path);
  return bytes ? sendFile(request, path, bytes) : request.notFound();
}

const hotels = join(__dirname, '../hotels/files');

/** What `hotels/make.ts` has drawn. Lists get the whole picture too: on a phone they show most of its points. */
export function hotelPicture(request: Request) {
  const name = request.req.param('name')!.replace(/!.*$/, '');
  const bytes = readFrom(hotels, name);
  return bytes ? sendFile(request, name, bytes) : request.notFound();
}

const icon = join(__dirname, '../../assets');

/** Stands for a missing picture. Its type is told with it, whatever the address ends with. */
export const logo = (request: Request) =>
  sendFile(request, 'icon.png', readFrom(icon, 'icon.png')!);

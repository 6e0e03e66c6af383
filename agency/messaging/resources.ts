import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { readFrom, sendFile } from '../gateways/files';
import type { Request } from '../gateways/serve';
import { demoSettings } from '../settings';

/** What `pictures/make.ts` has made. */
export const fileFolder = join(__dirname, 'files');

/** The address of a file, as chats tell it. */
export const resource = (path: string) => `${demoSettings().imResUrl}${path}`;

/** The resource host: pictures that people have uploaded, and the files of the demo. */
export function resources(request: Request) {
  // "!300w" asks for a smaller picture; any browser or phone makes one itself.
  const path = request.req.path.replace(/^\/resources/, '').replace(/!\d+w$/, '');
  const bytes = request.get('sandbox').data.uploads.get(path) ?? readFrom(fileFolder, path);
  return bytes ? sendFile(request, path, bytes) : request.notFound();
}

/** A pack of pictures to send in place of words; the first one stands for it. */
function pack(name: string) {
  const { length } = readdirSync(join(fileFolder, 'emoji', name));
  const Emojis = Array.from({ length }, (_, index) => ({
    ImgPath: `/emoji/${name}/${index + 1}.png`,
  }));
  return { ImgPath: Emojis[0]!.ImgPath, Emojis };
}

export const emojiPacks = [pack('travel'), pack('cat')];

import type { Person } from '../data/people';
import { pictureType } from '../data/uploads';
import { fileFolder } from '../messaging/resources';
import { readFrom, sendFile } from './files';
import type { Request } from './serve';

const PORTRAITS = 25;

const portraitOf = ({ Sex, UserCode }: Person) =>
  `${Sex ? 'man' : 'woman'}-${Number(UserCode) % PORTRAITS}`;

/** Faces that belong to no person: of those who have none, and of accounts that write by themselves. */
const others: Record<string, string> = {
  'face.png': 'someone',
  'imface.jpg': 'someone',
  'im/100.png': '100',
  'im/101.png': '101',
};

/**
 * The face host. The name of a size may follow after a "!"; the pictures are small enough to be sent
 * as they are.
 */
export function face(request: Request) {
  const [, path = ''] = /^\/faces\/+([^!]+)(?:!(?:60|80|120))?$/.exec(request.req.path) ?? [];
  const { people, uploads } = request.get('sandbox').data;
  const picture = uploads.get(`/${path}`);
  if (picture) {
    return request.body(new Uint8Array(picture), 200, { 'Content-Type': pictureType(picture)! });
  }
  const person = people.find(({ UserLogo }) => UserLogo && UserLogo.replace(/^\//, '') === path);
  const name = person ? portraitOf(person) : others[path];
  const bytes = name && readFrom(fileFolder, `faces/${name}.png`);
  return bytes ? sendFile(request, 'face.png', bytes) : request.notFound();
}

import type { Data } from '../data';
import type { Person } from '../data/people';
import { pictureType } from '../data/uploads';
import { fileFolder } from '../messaging/resources';
import { readFrom } from './files';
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

function pictureAt({ people, uploads }: Data, path: string) {
  const uploaded = uploads.get(`/${path}`);
  if (uploaded) return uploaded;
  const person = people.find(({ UserLogo }) => UserLogo && UserLogo.replace(/^\//, '') === path);
  const name = person ? portraitOf(person) : others[path];
  return name ? readFrom(fileFolder, `faces/${name}.png`) : undefined;
}

const send = (request: Request, picture: Buffer | undefined, caching: string) =>
  picture
    ? request.body(new Uint8Array(picture), 200, {
        'Content-Type': pictureType(picture)!,
        'Cache-Control': caching,
      })
    : request.notFound();

/**
 * The face host. The name of a size may follow after a "!"; the pictures are small enough to be sent
 * as they are.
 */
export function face(request: Request) {
  const [, path = ''] = /^\/faces\/+([^!]+)(?:!(?:60|80|120))?$/.exec(request.req.path) ?? [];
  return send(request, pictureAt(request.get('sandbox').data, path), 'max-age=300');
}

/** Any user's face by his code, as it is now: the address stays when he changes it. */
export function userPicture(request: Request) {
  const { data } = request.get('sandbox');
  const person = data.people.find(({ UserCode }) => UserCode === request.req.param('code'));
  const path = person?.UserLogo.replace(/^\//, '') || 'face.png';
  return send(request, pictureAt(data, path), 'no-cache');
}

import { joinAddress } from '@/net/address';
import { answerOf } from '@/net/answers';
import { settings } from '@/settings';
import { userFaceGet } from '../requests';

/** Nobody waits long for faces. */
const FACES_SECONDS = 5;

interface Person {
  UserCode: string;
  UserFace?: string;
}

/** The same people with their faces, where these can be had. */
export async function withFaces<One extends Person>(people: readonly One[] = []): Promise<One[]> {
  if (!people.length) return [];
  const Accounts = people.map(({ UserCode }) => UserCode);
  const reply = await answerOf((signal) => userFaceGet({ Accounts }, signal), FACES_SECONDS).catch(
    () => undefined,
  );
  const paths = new Map(reply?.UserFaces?.map(({ Account, Path }) => [Account, Path]));
  return people.map((one) => {
    const path = paths.get(one.UserCode);
    return path ? { ...one, UserFace: joinAddress(settings.faceUrl, path) } : one;
  });
}

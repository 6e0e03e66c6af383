import { joinAddress } from '@/net/address';
import { facePathsOf } from '@/net/services/faces';
import { settings } from '@/settings';

interface Person {
  UserCode: string;
  UserFace?: string;
}

/** The same people with their faces, where these can be had. */
export async function withFaces<One extends Person>(people: readonly One[] = []): Promise<One[]> {
  const paths = await facePathsOf(people.map(({ UserCode }) => UserCode));
  return people.map((one) => {
    const path = paths.get(one.UserCode);
    return path ? { ...one, UserFace: joinAddress(settings.faceUrl, path) } : one;
  });
}

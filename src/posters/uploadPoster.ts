import { done } from '@/net/answers';
import type { StaffInfo } from '@/net/records';
import { uploadPicture } from '@/net/services/uploadPicture';
import { session } from '@/net/session';
import { UtilFunc } from '@/net/UtilFunc';
import { PosterCategory } from './records';
import { posterCU, userPosterAdd } from './requests';

/**
 * Puts a poster that the adviser has made among his generation records; the content is that of its PNG
 * file. Fails at the first step that is not done.
 */
export async function uploadPoster(ImageBytes: string, { StaffCode }: StaffInfo) {
  const user = { UserCode: session.userCode, StaffCode };
  const ImagePath = await uploadPicture(ImageBytes);
  const poster = {
    ...user,
    PosterCategoryID: PosterCategory.own,
    ImagePath,
    Title: UtilFunc._getCurrentTime(),
    PlatFormID: 3,
  } as const;
  const { ID } = await done(() => posterCU(poster));
  if (!ID) throw new Error('The poster has no number');
  await done(() => userPosterAdd({ ...user, PosterID: ID }));
}

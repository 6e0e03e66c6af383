import { GuardedCall } from '@/components/load/GuardedCall';
import { componentTexts } from '@/i18n/componentTexts';
import type { Page } from '@/navigation';
import { done } from '@/net/answers';
import type { StaffInfo } from '@/net/records';
import { uploadPicture } from '@/net/services/uploadPicture';
import { session } from '@/net/session';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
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
  return done(() => userPosterAdd({ ...user, PosterID: ID }));
}

/** Has a page upload one; answers nothing, and tells why, when that fails. */
export const uploadFrom = (
  page: Page | null | undefined,
  upload: () => Promise<object>,
  note = '',
) =>
  new GuardedCall(page).run(upload, {
    change: '上传海报',
    failure: componentTexts.state_offline,
    // Each step has its own.
    limitSeconds: Infinity,
    tell: (reason) => Alert.alert('上传失败', [reason, note].filter(Boolean).join('\n')),
  });

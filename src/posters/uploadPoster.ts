import { sure } from '@/components/load/Change';
import { Creation } from '@/components/load/Creation';
import { GuardedCall } from '@/components/load/GuardedCall';
import { componentTexts } from '@/i18n/componentTexts';
import type { Page } from '@/navigation';
import { answerOf, changeOrFail } from '@/net/answers';
import type { StaffInfo } from '@/net/records';
import { uploadPicture } from '@/net/services/uploadPicture';
import { session } from '@/net/session';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
import { PosterCategory, type UserPoster } from './records';
import { posterCU, userPosterAdd, userPosterList } from './requests';

interface Author {
  UserCode?: string;
  StaffCode?: string;
}

/** What the adviser has made himself, as far as the first page tells. */
async function findOwn({ UserCode = '' }: Author, isWanted: (poster: UserPoster) => boolean) {
  const question = { UserCode, PosterUserCode: UserCode, PosterCategoryID: PosterCategory.own };
  const { UserPosterList = [] } = await answerOf(() =>
    userPosterList({ ...question, PageSize: 20, PageCount: 1 }),
  );
  return UserPosterList.find(isWanted);
}

const newPoster = (ImagePath: string) =>
  new Creation(
    async (author: Author) => {
      const { ID } = await changeOrFail(() =>
        posterCU({
          ...author,
          PosterCategoryID: PosterCategory.own,
          ImagePath,
          Title: UtilFunc._getCurrentTime(),
          PlatFormID: 3,
        }),
      );
      if (!ID) throw new Error('The poster has no number');
      return ID;
    },
    async (author) => (await findOwn(author, (poster) => poster.ImagePath === ImagePath))?.ID,
  );

/**
 * Puts posters that the adviser makes on one page among his generation records. Fails at the first step
 * that is not done; the same picture, saved again, goes on from there and gets no second record.
 */
export class PosterUpload {
  private unfinished?: { ImageBytes: string; poster: ReturnType<typeof newPoster> };

  /** The content is that of a PNG file. */
  async run(ImageBytes: string, { StaffCode }: StaffInfo) {
    const author = { UserCode: session.userCode, StaffCode };
    if (this.unfinished?.ImageBytes !== ImageBytes)
      this.unfinished = { ImageBytes, poster: newPoster(await uploadPicture(ImageBytes)) };
    const { made: PosterID } = await this.unfinished.poster.run(author);
    const isRecorded = ({ ID, UserPosterCreateDate }: UserPoster) =>
      ID === PosterID && !!UserPosterCreateDate;
    const reply = await sure(
      () => userPosterAdd({ ...author, PosterID }),
      () => findOwn(author, isRecorded),
    );
    if (reply) this.unfinished = undefined;
    return reply;
  }
}

/** Has a page upload one; answers nothing, and tells why, when that fails. */
export const uploadFrom = (
  page: Page | null | undefined,
  upload: () => Promise<object | null>,
  note = '',
) =>
  new GuardedCall(page).run(upload, {
    change: '上传海报',
    failure: componentTexts.state_offline,
    // Each step has its own.
    limitSeconds: Infinity,
    tell: (reason) => Alert.alert('上传失败', [reason, note].filter(Boolean).join('\n')),
  });

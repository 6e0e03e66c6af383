import { AccountInfo } from '@/net/AccountInfo';
import { changeOrFail } from '@/net/answers';
import { staffFaceUpload } from '@/net/services/faces';
import { uploadPicture } from '@/net/services/uploadPicture';
import { session } from '@/net/session';
import type { ReadPicture } from '@/platform/pictures';
import { staffDYOrginalURL, userLogoCU } from './requests';

/** Gives the adviser a new face. It shows only once the server has it, but then everywhere. */
export async function changeFace(read: ReadPicture) {
  const { userCode: UserCode, number: askedIn } = session;
  const { base64: FaceImageBytes } = await read();
  const { Path } = await changeOrFail(() => staffFaceUpload({ Account: UserCode, FaceImageBytes }));
  if (!Path) throw new Error('The picture has no place');
  await changeOrFail(() => userLogoCU({ UserCode, Logo: Path }));
  AccountInfo.setFace(Path, askedIn);
  return {};
}

/** The same for the picture of the adviser's Douyin code. */
export async function changeDouyinCode(read: ReadPicture) {
  const { number: askedIn, loginUserResult } = session;
  const { PersonCode } = loginUserResult;
  const DYOriginalURL = await uploadPicture((await read()).base64);
  await changeOrFail(() => staffDYOrginalURL({ PersonCode, DYOriginalURL }));
  AccountInfo.changeLoginUserInfo({ DYOriginalURL }, askedIn);
  return {};
}

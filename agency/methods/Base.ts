import { facesOf, findPerson } from '../data/people';
import { permissionOf } from '../data/rights';
import { pictureType } from '../data/uploads';
import { anything, codes, date, oneOf, optional, text, webAddress, whole } from '../fields';
import { airports } from '../flights/airports';
import { qrCodeAddress } from '../gateways/qrCode';
import { newId } from '../ids';
import { storePicture } from '../messaging/uploads';
import { both, rest, service, type Methods } from '../method';
import { refuse } from '../refusal';
import { staffMethods } from './Base.staff';

export const Base: Methods = {
  ...staffMethods,

  'ComparisonTable.Airports': service({}, () => ({ List: airports })),

  AccessPermissionByRoleIDGet: rest({ RoleID: optional(whole) }, ({ RoleID }) =>
    permissionOf(RoleID),
  ),

  /** `Path` answers callers that ask for one face, `UserFaces` those that ask for several. */
  UserFaceGet: rest({ Account: codes }, ({ Account }, { data }) => {
    const UserFaces = facesOf(data.people, Account);
    return { Path: UserFaces[0]?.Path ?? '', UserFaces };
  }),

  /** The picture becomes the account's face; that of staff changes with `CRM.UserLogoCU`. */
  UserFaceUpload: both(
    { Account: text, FaceImageBytes: text, UserIP: optional(text) },
    ({ Account, FaceImageBytes }, { data }) => {
      const person = findPerson(data.people, Account);
      const bytes = Buffer.from(FaceImageBytes, 'base64');
      if (!pictureType(bytes)) refuse('请上传 JPG、PNG 或 WebP 图片');
      const Path = `/uploads/${newId()}`;
      data.uploads.set(Path, bytes);
      if (person.OUSubTypeCode !== 'INCU') person.UserLogo = Path;
      return { Path };
    },
  ),

  /** Answers where the picture stands on the hosts of pictures. */
  ImageUpload: service({ BucketName: text, ImageBytes: text }, ({ ImageBytes }, { data }) =>
    storePicture(data, ImageBytes),
  ),

  /** Has a code drawn that leads to a web page. */
  CreateRoute: rest({ Url: webAddress, CreateQRCode: oneOf(true) }, ({ Url }) => ({
    QRCode: qrCodeAddress(Url),
  })),

  /** What the app reports stands in the log of requests. */
  VelunorComLogs: rest(
    {
      LogTime: date,
      LogMessage: text,
      LogContent: anything,
      Domain: text,
      Sys: anything,
      Remark: optional(anything),
      UserAgent: text,
      LogLevel: whole,
    },
    () => null,
  ),
};

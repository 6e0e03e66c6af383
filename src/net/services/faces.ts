import { answerOf } from '../answers';
import { restCall, serviceCall } from '../facade';

const userFaceGet = serviceCall<
  { UserFaces?: { Account: string; Path: string }[] },
  { Accounts: string[] }
>('CRM.UserFaceGet');

/** Nobody waits long for faces. */
const FACES_SECONDS = 5;

/** The paths of people's face pictures by their user codes, where these can be had. */
export async function facePathsOf(Accounts: string[]): Promise<Map<string, string>> {
  if (!Accounts.length) return new Map();
  const reply = await answerOf((signal) => userFaceGet({ Accounts }, signal), FACES_SECONDS).catch(
    () => undefined,
  );
  return new Map(reply?.UserFaces?.map(({ Account, Path }) => [Account, Path]));
}

/** Makes a picture, in Base64, the face of a member or an employee. */
export const userFaceUpload = restCall<
  { Path?: string },
  { Account: string; FaceImageBytes: string; UserIP: string }
>('Base.UserFaceUpload');

/** The same for an adviser, through the gateway that keeps the staff: his record takes it from there. */
export const staffFaceUpload = serviceCall<
  { Path?: string },
  { Account?: string; FaceImageBytes: string }
>('Base.UserFaceUpload');

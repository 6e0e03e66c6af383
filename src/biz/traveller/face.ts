import { bytesToBase64 } from '@/net/crypto';
import { download } from '@/net/http';
import { userFaceUpload } from '@/net/services/faces';
import { device } from '@/platform/device';

/** Gives an account the picture at an address. Fails only when there is no picture. */
export async function uploadFace(Account: string, address: string) {
  const picture = await download(address);
  if (!picture) return null;
  const FaceImageBytes = bytesToBase64(picture);
  await userFaceUpload({ Account, FaceImageBytes, UserIP: await device.ipAddress() });
  return {};
}

import { bytesToBase64 } from '../../net/crypto';
import { device } from '../../platform/device';
import { userFaceUpload } from './requests';

/** Gives an account the picture at an address. Fails only when there is no picture. */
export async function uploadFace(Account: string, address: string) {
  const response = await fetch(address);
  if (response.status !== 200) return null;
  const FaceImageBytes = bytesToBase64(new Uint8Array(await response.arrayBuffer()));
  await userFaceUpload({ Account, FaceImageBytes, UserIP: await device.ipAddress() });
  return {};
}

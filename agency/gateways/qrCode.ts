import { toBuffer } from 'qrcode';
import { demoSettings } from '../settings';
import type { Request } from './serve';

/**
 * Where the poster host draws the code of a web page. The path alone says which page it is: who shows
 * a picture only has its address.
 */
export const qrCodePath = (url: string) => `codes/${Buffer.from(url).toString('base64url')}.png`;

export const qrCodeAddress = (url: string) => demoSettings().posterUrl + qrCodePath(url);

/** Advisers lay their photograph over the middle: the highest error correction makes up for it. */
export async function qrCode(request: Request) {
  const [name = ''] = /[\w-]+(?=\.png)/.exec(request.req.path) ?? [];
  const url = Buffer.from(name, 'base64url').toString();
  if (!url) return request.notFound();
  const picture = await toBuffer(url, { errorCorrectionLevel: 'H', margin: 4, scale: 8 });
  return request.body(new Uint8Array(picture), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': 'max-age=300',
  });
}

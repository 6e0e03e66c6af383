import readCode from 'jsqr';
// @ts-expect-error The package has no types.
import UPNG from 'upng-js';

interface Png {
  width: number;
  height: number;
}
const { decode, toRGBA8 } = UPNG as {
  decode: (file: ArrayBuffer) => Png;
  toRGBA8: (png: Png) => ArrayBuffer[];
};

/** For tests: what a scanner reads from a PNG picture, if it finds a code there. */
export function qrCodeIn(file: Uint8Array) {
  const png = decode(new Uint8Array(file).buffer);
  const pixels = new Uint8ClampedArray(toRGBA8(png)[0]!);
  return readCode(pixels, png.width, png.height)?.data;
}

import type { captureView as CaptureView } from './capture';
import { dataAddress } from './dataAddress';

/** The copy is drawn elsewhere: what cuts a text after some lines is lost there. */
function keepLineLimit(node: Node) {
  const { style } = node as HTMLElement;
  const lines = style?.getPropertyValue('-webkit-line-clamp');
  if (lines && lines !== 'none') style.display = '-webkit-box';
}

async function contentOf(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error('The picture cannot be had');
  return dataAddress(await response.blob());
}

/** A computer's screen may be too coarse for a QR code that it shows. */
const LEAST_SCALE = 2;

export const captureView: typeof CaptureView = async (view) => {
  const { domToBlob } = await import('modern-screenshot');
  let isWhole = true;
  const file = await domToBlob(view as unknown as HTMLElement, {
    scale: Math.max(devicePixelRatio, LEAST_SCALE),
    onCloneEachNode: keepLineLimit,
    fetchFn: (address) =>
      contentOf(address).catch((error: unknown) => {
        // Left to itself it draws a gap where a picture did not come.
        isWhole = false;
        throw error;
      }),
  });
  if (!isWhole) throw new Error('A picture of the view did not come');
  const uri = await dataAddress(file);
  return { uri, base64: () => Promise.resolve(uri.slice(uri.indexOf(',') + 1)) };
};

import type { captureView as CaptureView } from './capture';

/** The copy is drawn elsewhere: what cuts a text after some lines is lost there. */
function keepLineLimit(node: Node) {
  const { style } = node as HTMLElement;
  const lines = style?.getPropertyValue('-webkit-line-clamp');
  if (lines && lines !== 'none') style.display = '-webkit-box';
}

async function addressOf(file: Blob): Promise<string> {
  const reader = new FileReader();
  return new Promise((resolve, reject) => {
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(new Error('The file cannot be read'));
    reader.readAsDataURL(file);
  });
}

export const captureView: typeof CaptureView = async (view) => {
  const { domToPng } = await import('modern-screenshot');
  let isWhole = true;
  const uri = await domToPng(view as unknown as HTMLElement, {
    scale: devicePixelRatio,
    onCloneEachNode: keepLineLimit,
    // Left to itself it draws a gap where a picture did not come.
    fetchFn: async (address) => {
      try {
        const response = await fetch(address);
        if (response.ok) return await addressOf(await response.blob());
      } catch {
        // Told below.
      }
      isWhole = false;
      return false;
    },
  });
  if (!isWhole) throw new Error('A picture of the view did not come');
  return { uri, base64: () => Promise.resolve(uri.slice(uri.indexOf(',') + 1)) };
};

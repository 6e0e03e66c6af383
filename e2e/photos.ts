import type { Page } from '@playwright/test';

/** As large as phones take them. */
export async function largePhoto(page: Page) {
  const address = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: 4000, height: 3000 });
    return canvas.toDataURL('image/jpeg');
  });
  const buffer = Buffer.from(address.split(',')[1]!, 'base64');
  return { name: 'passport.jpg', mimeType: 'image/jpeg', buffer };
}

/** The agency keeps only the beginning of what it got. */
export function widthOf(jpeg: string) {
  const bytes = Buffer.from(jpeg.slice(0, 2000), 'base64');
  return bytes.readUInt16BE(bytes.indexOf('ffc0', 0, 'hex') + 7);
}

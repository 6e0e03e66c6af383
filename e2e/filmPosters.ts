import type { Page } from '@playwright/test';
import { button, expect, startSignedIn } from './app';

/** From the start of the app to the first frame. */
export async function openComposer(page: Page) {
  await startSignedIn(page);
  await button(page, '海报').click();
  await button(page, '海报视频').click();
  await button(page, '下一步').click();
  await expect(button(page, '选择视频')).toBeVisible();
}

/** From the album: a file by its name, or what stands in one. */
export async function chooseFilm(page: Page, file: string | Buffer) {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    button(page, '选择视频').click(),
  ]);
  const mimeType = 'video/mp4';
  await chooser.setFiles(
    typeof file === 'string' ? file : { name: 'film.mp4', mimeType, buffer: file },
  );
}

/*
 * Opens the library as a signed-in adviser and puts a film into its form. openLibrary has to come
 * first, since chooseFilm presses buttons that the library or its form shows.
 */
import type { Locator, Page } from '@playwright/test';
import { advisers, button, expect, startSignedIn, visibleText } from './app';

export async function openLibrary(page: Page, adviser = advisers.one) {
  await startSignedIn(page, adviser);
  await visibleText(page, '培训学院').click();
  await expect(button(page, '上传')).toBeVisible();
}

type File = Parameters<Locator['setInputFiles']>[0];

/** Presses what asks for a film and takes one from the album. */
export async function chooseFilm(page: Page, press: '上传' | '重选视频', file: File) {
  await button(page, press).click();
  // Not awaited here: the wait must already run when the next click opens the chooser.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从本地相册导入').click();
  await (await chooser).setFiles(file);
}

import type { Page } from '@playwright/test';
import { expect, startSignedIn } from './app';

export async function openDailyPosters(page: Page) {
  await startSignedIn(page);
  await page.getByRole('button', { name: '海报', exact: true }).click();
  await page.getByRole('button', { name: '早中晚报' }).click();
}

/** Saves the poster that is shown, and waits for the app's word about it. */
export async function savePoster(page: Page, outcome: '保存成功' | '保存失败') {
  await page.getByRole('button', { name: '保存', exact: true }).click();
  await page.getByRole('button', { name: '保存到本地' }).click();
  await expect(page.getByRole('alertdialog', { name: outcome })).toBeVisible({ timeout: 15_000 });
  await page.getByRole('button', { name: '确定' }).click();
}

/*
 * Saves a poster ten times on one page and divides its memory after the tenth save by that after
 * the first, so what the first save leaves loaded counts in both readings. Both are taken before
 * the context closes, which ends the page.
 */
import type { Browser } from '@playwright/test';
import { visibleText } from '../../e2e/app';
import { openDailyPosters, savePoster } from '../../e2e/dailyPosters';
import { memoryOf } from './memory';
import { appPage } from './page';

const POSTERS = 10;

/** How much more memory the page has after ten saved posters than after the first. */
export async function measureSaving(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await appPage(browser, baseURL, agencyPort, 3);
  await openDailyPosters(page);
  await visibleText(page, '海报已生成').first().click();
  const save = () => savePoster(page, '保存成功');
  await save();
  const first = await memoryOf(page);
  for (let saved = 1; saved < POSTERS; saved++) await save();
  const last = await memoryOf(page);
  await context.close();
  const ratio = (last / first).toFixed(2);
  return `${ratio} times the memory after the first  (${Math.round(last)} MB to ${Math.round(first)} MB)`;
}

import type { Browser } from '@playwright/test';
import { openSandbox } from '../../agency/client';
import { visibleText } from '../../e2e/app';
import { openDailyPosters, savePoster } from '../../e2e/dailyPosters';
import { memoryOf } from './memory';

const POSTERS = 10;

/** How much more memory the page has after ten saved posters than after the first. */
export async function measureSaving(browser: Browser, baseURL: string, agencyPort: number) {
  const { headers } = openSandbox(`http://127.0.0.1:${agencyPort}`);
  const context = await browser.newContext({
    baseURL,
    extraHTTPHeaders: headers,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 3,
  });
  const page = await context.newPage();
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

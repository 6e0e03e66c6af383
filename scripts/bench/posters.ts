import type { Browser, Page } from '@playwright/test';
import { execFileSync } from 'node:child_process';
import { openSandbox } from '../../agency/client';
import { visibleText } from '../../e2e/app';
import { openDailyPosters, savePoster } from '../../e2e/dailyPosters';

const POSTERS = 10;

/**
 * What the page's process takes once it is cleared up, in megabytes. The script's own memory would not
 * tell: pictures and their texts lie outside of it.
 */
async function memoryOf(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const browser = await page.context().browser()!.newBrowserCDPSession();
  const { processInfo } = await browser.send('SystemInfo.getProcessInfo');
  const pages = processInfo.filter(({ type }) => type === 'renderer').map(({ id }) => `${id}`);
  const sizes = execFileSync('ps', ['-o', 'rss=', '-p', pages.join()], { encoding: 'utf8' });
  return sizes
    .trim()
    .split(/\s+/)
    .reduce((sum, size) => sum + Number(size) / 1000, 0);
}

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

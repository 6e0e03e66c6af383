import type { Page } from '@playwright/test';
import { execFileSync } from 'node:child_process';

/**
 * What the page's process takes once it is cleared up, in megabytes. The script's own memory would not
 * tell: pictures and their texts lie outside of it.
 */
export async function memoryOf(page: Page) {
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

/** How much more memory the page has after the hundredth look at something than after the tenth. */
export async function measureLooks(page: Page, lookAndClose: () => Promise<void>, times = 100) {
  const lookTimes = async (more: number) => {
    for (let time = 0; time < more; time++) await lookAndClose();
    return memoryOf(page);
  };
  const first = times / 10;
  const [before, after] = [await lookTimes(first), await lookTimes(times - first)];
  const ratio = (after / before).toFixed(2);
  return `${ratio} times the memory after ${first}  (${Math.round(after)} MB to ${Math.round(before)} MB)`;
}

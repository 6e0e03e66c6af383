import type { Browser, Page } from '@playwright/test';
import { listsPage } from './page';

/** What the page offers. */
declare const draw: (name: string) => void;
declare const endSearch: () => void;

const TAPS = 30;
/** Comes at another moment between two answers each time. */
const PAUSE_MS = 370;

/** Milliseconds from a press on a kind of room until its rates show, or are gone. */
async function tap(page: Page) {
  const room = page.locator('[aria-expanded]').first();
  const painted = room.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const before = element.ariaExpanded;
        const look = (start: number) => {
          if (element.ariaExpanded === before) requestAnimationFrame(() => look(start));
          else requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        };
        element.addEventListener('click', ({ timeStamp }) => look(timeStamp), { once: true });
      }),
  );
  await page.waitForTimeout(PAUSE_MS);
  const { x, y, width } = (await room.boundingBox())!;
  // Waits for nothing, as a finger does.
  await page.mouse.click(x + width / 2, y + 60);
  return painted;
}

/** On average: an answer holds up only those taps that it meets. */
async function taps(page: Page) {
  let sum = 0;
  for (let count = 0; count < TAPS; count++) sum += await tap(page);
  return sum / TAPS;
}

/** How long a tap takes while 200 rates come in anew every second, as a ratio to one afterwards. */
export async function measureRates(browser: Browser, url: string, slower: number) {
  const { context, page } = await listsPage(browser, url);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  await page.evaluate(() => draw('rates'));
  await page.locator('[aria-expanded]').first().scrollIntoViewIfNeeded();
  // The first one warms up.
  await tap(page);
  const during = await taps(page);
  await page.evaluate(() => endSearch());
  await page.getByText('加载中...').waitFor({ state: 'detached' });
  const after = await taps(page);
  await context.close();
  return `${(during / after).toFixed(2)} times one afterwards  (${Math.round(during)} ms to ${Math.round(after)} ms)`;
}

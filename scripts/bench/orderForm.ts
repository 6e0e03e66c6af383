import type { Browser } from '@playwright/test';
import { listsPage, median } from './page';

/** What the page offers. */
declare const draw: (name: string) => void;

const RUNS = 15;
const TEXT = 'please let us sit side by side';

/** How much a keystroke in the remark of a full form works, as a ratio to one in a form for one traveller. */
export async function measureRemark(browser: Browser, url: string) {
  const { context, page } = await listsPage(browser, url);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scriptMs = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'ScriptDuration')!.value;
  };
  const typeIn = async (form: string) => {
    await page.evaluate((name) => draw(name), form);
    const remark = page.getByPlaceholder('备注');
    await remark.click();
    await page.getByText('身份证：').first().waitFor();
    const before = await scriptMs();
    await remark.pressSequentially(TEXT);
    const ms = (await scriptMs()) - before;
    await page.evaluate(() => draw(''));
    await page.getByText('空白页').waitFor();
    return ms / TEXT.length;
  };
  const times: [full: number, small: number][] = [];
  for (let run = 0; run <= RUNS; run++) {
    const pair = [await typeIn('orderForm'), await typeIn('smallOrderForm')] as const;
    // The first pair warms up.
    if (run) times.push([...pair]);
  }
  await context.close();
  const [full, small] = [0, 1].map((index) => median(times.map((pair) => pair[index]!)));
  return `${(full! / small!).toFixed(2)} times the work beside one traveller and no product  (${full!.toFixed(2)} ms to ${small!.toFixed(2)} ms)`;
}

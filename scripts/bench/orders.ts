import type { Browser, CDPSession, Page } from '@playwright/test';
import { button, expect, startSignedIn, visibleText } from '../../e2e/app';
import { employees, signInEmployee } from '../../e2e/biz';
import { findOrder } from '../../e2e/orderCards';
import { measureLooks } from './memory';
import { appPage, listsPage, median } from './page';

/** What the page offers. */
declare const draw: (name: string) => void;

const RUNS = 40;
/** The browser makes the code faster meanwhile. */
const WARM_UP = 5;
const WORK = ['ScriptDuration', 'LayoutDuration', 'RecalcStyleDuration'];

/** Milliseconds that the processor has worked for the page so far, whatever else the machine does. */
async function workOf(devTools: CDPSession) {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return metrics
    .filter(({ name }) => WORK.includes(name))
    .reduce((sum, { value }) => sum + 1000 * value, 0);
}

async function drawOnce(page: Page, devTools: CDPSession, name: string, lastText: string) {
  const before = await workOf(devTools);
  await page.evaluate((view) => draw(view), name);
  await page.getByText(lastText).waitFor();
  // Until it has been painted.
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(resolve)));
  const ms = (await workOf(devTools)) - before;
  await page.evaluate(() => draw(''));
  await page.getByText('空白页').waitFor();
  return ms;
}

/** An order of nine travellers on six flights, compared with as many plain texts and pictures. */
export async function measureLargeOrder(browser: Browser, url: string) {
  const { context, page } = await listsPage(browser, url);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const times: [plain: number, order: number][] = [];
  for (let run = -WARM_UP; run < RUNS; run++) {
    const plain = await drawOnce(page, devTools, 'plainOrder', '未填写');
    const order = await drawOnce(page, devTools, 'order', '未填写');
    if (run >= 0) times.push([plain, order]);
  }
  await context.close();
  const [plainMs, orderMs] = [0, 1].map((index) => median(times.map((pair) => pair[index]!)));
  return `${(orderMs! / plainMs!).toFixed(2)} times the work for plain texts and pictures  (${orderMs!.toFixed(1)} ms to ${plainMs!.toFixed(1)} ms)`;
}

/** Somebody looks at one order again and again: flights there and back, of which some were changed. */
export async function measureOrder(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page } = await appPage(browser, baseURL, agencyPort);
  await startSignedIn(page);
  await signInEmployee(page, employees.chen.phone);
  await button(page, '我的订单').click();
  await findOrder(page, 'T700001');
  await expect(button(page, '查看订单')).toHaveCount(1);
  const result = await measureLooks(page, async () => {
    await button(page, '查看订单').click();
    await expect(visibleText(page, /^换票号:/).first()).toBeVisible();
    await button(page, '返回').click();
  });
  await context.close();
  return result;
}

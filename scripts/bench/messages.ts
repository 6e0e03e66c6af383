import type { Browser, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';
import { openSandbox } from '../../agency/client';
import { startSignedIn, tab } from '../../e2e/app';
import { appPage } from './page';

const CHATS = 2000;
const STEPS = 50;
const STEP_MS = 1000 / STEPS;
/** Each writes in a conversation of his own. */
const CUSTOMERS = ['10101', '10102', '10103', '10104', '10105', '10106', '10107', '10108'];

/** Brings all chats within a second. */
async function sendChats({ messaging }: ReturnType<typeof openSandbox>) {
  const start = performance.now();
  for (let step = 0; step < STEPS; step++) {
    const from = CUSTOMERS[step % CUSTOMERS.length]!;
    await messaging.write({ from, to: '1001', text: '询问', count: CHATS / STEPS });
    await wait(start + (step + 1) * STEP_MS - performance.now());
  }
}

/** Goes from tab to tab meanwhile; answers how long the page took from each tap to the next picture. */
async function tapDuring(page: Page, begin: () => Promise<unknown>): Promise<number[]> {
  await page.evaluate(() => {
    const taps: number[] = [];
    Object.assign(globalThis, { taps });
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) if (name === 'click') taps.push(duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });
  const places = await Promise.all(
    ['工作台', '消息'].map(async (name) => (await tab(page, name).boundingBox())!),
  );
  let isOver = false;
  void begin().then(() => (isOver = true));
  while (!isOver)
    for (const { x, y, width } of places) {
      await page.mouse.click(x + width / 2, y + 20);
      await wait(30);
    }
  return page.evaluate(() => (globalThis as unknown as { taps: number[] }).taps);
}

const badgeOf = async (page: Page) =>
  Number((await tab(page, '消息').innerText()).replace(/\D/g, ''));

/** How the page keeps up with many chats at once, for somebody who uses it meanwhile. */
export async function measureMessages(
  browser: Browser,
  baseURL: string,
  agencyPort: number,
  slower: number,
) {
  const { agency, context, page } = await appPage(browser, baseURL, agencyPort);
  await startSignedIn(page);
  await tab(page, '消息').click();
  while (!(await badgeOf(page))) await wait(100);
  const before = await badgeOf(page);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  await tapDuring(page, () => wait(500)); // the tabs draw for the first time
  const quiet = await tapDuring(page, () => wait(1000));
  const busy = await tapDuring(page, () => sendChats(agency));
  await wait(1000);
  const counted = (await badgeOf(page)) - before;
  await context.close();
  return `${counted} of ${CHATS} in a second counted, taps answered within ${summary(busy)}  (without chats: ${summary(quiet)})`;
}

function summary(taps: number[]) {
  const sorted = [...taps].sort((a, b) => a - b);
  return `${sorted[Math.floor(sorted.length / 2)]} ms, the slowest ${sorted.at(-1)} ms`;
}

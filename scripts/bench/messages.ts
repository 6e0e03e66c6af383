import type { Browser, Page } from '@playwright/test';
import { setTimeout as wait } from 'node:timers/promises';
import { write } from '../../agency/messaging/connections';
import { textChat } from '../../agency/messaging/content';
import type { Sandbox } from '../../agency/sandbox';
import { tab } from '../../e2e/app';
import { openSignedIn } from './signedIn';

const CHATS = 2000;
const STEPS = 50;
const STEP_MS = 1000 / STEPS;
const ADVISER = '1001';
/** Each writes in a conversation of his own. */
const CUSTOMERS = ['10101', '10102', '10103', '10104', '10105', '10106', '10107', '10108'];

/** Brings all chats within a second. */
async function sendChats(sandbox: Sandbox) {
  const start = performance.now();
  for (let step = 1; step <= STEPS; step++) {
    for (let chat = 0; chat < CHATS / STEPS; chat++) {
      const sender = CUSTOMERS[chat % CUSTOMERS.length]!;
      write(sandbox, { sender, type: 'C2C', peer: ADVISER, content: textChat(`第${step}次询问`) });
    }
    await wait(start + step * STEP_MS - performance.now());
  }
}

/** Goes from tab to tab meanwhile; answers how long the page took from each tap to the next picture. */
async function tapDuring(page: Page, work: Promise<unknown>): Promise<number[]> {
  await page.evaluate(() => {
    const taps: number[] = [];
    Object.assign(globalThis, { taps });
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) if (name === 'click') taps.push(duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });
  let isOver = false;
  void work.then(() => (isOver = true));
  while (!isOver) {
    for (const name of ['工作台', '消息']) {
      const { x, y, width } = (await tab(page, name).boundingBox())!;
      await page.mouse.click(x + width / 2, y + 20);
      await wait(30);
    }
  }
  return page.evaluate(() => (globalThis as unknown as { taps: number[] }).taps);
}

const badgeOf = async (page: Page) =>
  Number((await tab(page, '消息').innerText()).replace(/\D/g, ''));

/** How the page keeps up with many chats at once, for somebody who uses it meanwhile. */
export async function measureMessages(browser: Browser, slower: number) {
  const { page, sandbox, close } = await openSignedIn(browser);
  await tab(page, '消息').click();
  while (!(await badgeOf(page))) await wait(100);
  const before = await badgeOf(page);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  await tapDuring(page, wait(500)); // the tabs draw for the first time
  const quiet = await tapDuring(page, wait(1000));
  const busy = await tapDuring(page, sendChats(sandbox));
  await wait(1000);
  const counted = (await badgeOf(page)) - before;
  await close();
  return `${counted} of ${CHATS} counted, taps answered within ${Math.max(...busy)} ms  (chats of one second; ${Math.max(...quiet)} ms without them)`;
}

/*
 * Takes two measurements of train lists. The first draws 300 trains on the page of lists, sorts
 * them, and compares the median times of both. The second signs in an adviser and an employee in
 * the app, searches a route and hands measureLooks a step that changes the day.
 */
import type { Browser, Page } from '@playwright/test';
import { button, expect, startSignedIn } from '../../e2e/app';
import { employees, signInEmployee } from '../../e2e/biz';
import { choosePlace } from '../../e2e/flights';
import { measureLooks } from './memory';
import { appPage, listsPage, median } from './page';

/** What the page offers. */
declare const draw: (name: string) => void;
declare const sortTrains: () => void;

/** Milliseconds until a change has brought the row with this text. */
const timeUntil = (page: Page, change: 'draw' | 'sort', text: string) =>
  page.evaluate(
    ([wanted, row]) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        // Looks once per frame for the row's text. When it is there, one more frame and a task
        // pass before the clock is read, so that the painting is included.
        const look = () => {
          if (document.body.innerText.includes(row!))
            requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
          else requestAnimationFrame(look);
        };
        if (wanted === 'draw') draw('trains');
        else sortTrains();
        look();
      }),
    [change, text],
  );

/** How long 300 trains take in another order, as a ratio to their first rows. */
export async function measureSort(browser: Browser, url: string, runs: number, slower: number) {
  const times: [list: number, sort: number][] = [];
  const { context, page } = await listsPage(browser, url);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  for (let run = 0; run <= runs; run++) {
    const pair = [
      await timeUntil(page, 'draw', 'G1005'),
      await timeUntil(page, 'sort', 'G1294'),
    ] as const;
    // The first pair warms up.
    if (run) times.push([...pair]);
    // Rows left from this run would already hold the text that the next draw waits for, and its
    // time would end at once.
    await page.evaluate(() => draw(''));
    await page.getByText('空白页').waitFor();
  }
  await context.close();
  // Takes the medians column by column: draws of 100, 120 and 140 ms count as 120, and with sorts
  // around 300 ms the ratio is 2.50.
  const [list, sort] = [0, 1].map((place) => median(times.map((pair) => pair[place]!)));
  return `${(sort! / list!).toFixed(2)} times their first rows  (${Math.round(sort!)} ms to ${Math.round(list!)} ms)`;
}

/** Searches the trains of fifty days, one after the other. */
export async function measureDays(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page, agency } = await appPage(browser, baseURL, agencyPort);
  await agency.addMany({ trains: 300 });
  await startSignedIn(page);
  await signInEmployee(page, employees.chen.phone);
  await button(page, '火车票').click();
  await choosePlace(page, '出发地', '北京');
  await choosePlace(page, '目的地', '上海');
  await button(page, '搜索').click();
  // The s flag lets the dot cross line breaks between price and number of seats.
  const train = button(page, /¥.*张/s).first();
  await expect(train).toBeVisible();
  let isLater = false;
  const result = await measureLooks(
    page,
    async () => {
      // Turns first to the following day and then back, so the steps alternate between two dates.
      isLater = !isLater;
      await button(page, isLater ? '后一天' : '前一天').click();
      await expect(train).toBeVisible();
    },
    50,
  );
  await context.close();
  return result;
}

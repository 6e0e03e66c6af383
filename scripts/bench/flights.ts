import type { Browser } from '@playwright/test';
import { button, expect, startSignedIn } from '../../e2e/app';
import { employees, signInEmployee } from '../../e2e/biz';
import { choosePlace } from '../../e2e/flights';
import { framesPerSecond } from './longChat';
import { measureLooks } from './memory';
import { appPage, listsPage, median } from './page';

const RUNS = 7;
const ANSWERS = 10;

/** What the page offers. */
declare const draw: (name: string) => void;
declare const answer: () => Promise<number>;
declare const letAnswer: () => void;

async function openSearch(browser: Browser, url: string, slower: number) {
  const { context, page } = await listsPage(browser, url);
  await page.evaluate(() => draw('growingFlights'));
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  return { page, devTools, close: () => context.close() };
}

/** How long the tenth answer of a search takes until its flights show, compared with the third. */
export async function measureAnswers(browser: Browser, url: string, slower: number) {
  const times: number[][] = [];
  for (let run = 0; run < RUNS; run++) {
    const { page, close } = await openSearch(browser, url, slower);
    const each: number[] = [];
    while (each.length < ANSWERS) each.push(await page.evaluate(() => answer()));
    times.push(each);
    await close();
  }
  const [third, tenth] = [2, 9].map((place) => median(times.map((each) => each[place]!)));
  return `${(tenth! / third!).toFixed(2)} times the third  (${Math.round(tenth!)} ms to ${Math.round(third!)} ms)`;
}

/** How smoothly the list scrolls while answers come, one a second. */
export async function measureGrowing(browser: Browser, url: string, slower: number) {
  const frames: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const { page, devTools, close } = await openSearch(browser, url, slower);
    // So many flights are more than the wheel gets to see.
    for (let told = 0; told < ANSWERS / 2; told++) await page.evaluate(() => answer());
    await page.evaluate(() => letAnswer());
    frames.push(await framesPerSecond(page, devTools, -12_000));
    await close();
  }
  return `${Math.round(median(frames))} frames a second at a fast wheel`;
}

/** Looks at 300 flights again and again. */
export async function measureFlightList(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page, agency } = await appPage(browser, baseURL, agencyPort);
  await agency.addMany({ flights: 300, answers: ANSWERS });
  await startSignedIn(page);
  await signInEmployee(page, employees.chen.phone);
  await button(page, '机票').click();
  await choosePlace(page, '出发地', '广州');
  await choosePlace(page, '目的地', '北京');
  const result = await measureLooks(page, async () => {
    await button(page, '搜索').click();
    await expect(button(page, /¥\d+ 起/).first()).toBeVisible();
    await button(page, '返回').click();
  });
  await context.close();
  return result;
}

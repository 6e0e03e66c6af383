import type { Browser, Page } from '@playwright/test';
import { button, expect, startSignedIn, visibleText } from '../../e2e/app';
import { employees, signInEmployee } from '../../e2e/biz';
import { choosePlace, fares } from '../../e2e/flights';
import { framesPerSecond } from './longChat';
import { measureLooks } from './memory';
import { appPage, listsPage, median } from './page';

const RUNS = 7;
const ANSWERS = 10;

/** What the page offers. */
declare const draw: (name: string) => void;
declare const answer: () => Promise<number>;
declare const letAnswer: () => void;

type Search = 'growingFlights' | 'growingJourneys';

async function openSearch(
  browser: Browser,
  url: string,
  slower: number,
  search: Search = 'growingFlights',
) {
  const { context, page } = await listsPage(browser, url);
  await page.evaluate((name) => draw(name), search);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  return { page, devTools, close: () => context.close() };
}

/** How long each answer of a search takes until its flights show. */
async function answerTimes(
  browser: Browser,
  url: string,
  slower: number,
  search?: Search,
  answers = ANSWERS,
) {
  const { page, close } = await openSearch(browser, url, slower, search);
  const times: number[] = [];
  while (times.length < answers) times.push(await page.evaluate(() => answer()));
  await close();
  return times;
}

const medianAt = (place: number, times: number[][]) => median(times.map((each) => each[place]!));

const compared = (ms: number, other: number, name: string) =>
  `${(ms / other).toFixed(2)} times ${name}  (${Math.round(ms)} ms to ${Math.round(other)} ms)`;

const tenthToThird = (times: number[][]) =>
  compared(medianAt(9, times), medianAt(2, times), 'the third');

/** The tenth answer of a search, compared with the third. */
export async function measureAnswers(browser: Browser, url: string, slower: number) {
  const times: number[][] = [];
  while (times.length < RUNS) times.push(await answerTimes(browser, url, slower));
  return tenthToThird(times);
}

/** The same with 2,000 journeys abroad, and their first answer compared with that of as many flights at home. */
export async function measureJourneys(browser: Browser, url: string, slower: number) {
  const atHome: number[][] = [];
  const abroad: number[][] = [];
  while (abroad.length < RUNS) {
    atHome.push(await answerTimes(browser, url, slower, 'growingFlights', 1));
    abroad.push(await answerTimes(browser, url, slower, 'growingJourneys'));
  }
  const first = compared(medianAt(0, abroad), medianAt(0, atHome), 'that with flights at home');
  return `first answer ${first}, tenth ${tenthToThird(abroad)}`;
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

/** On the form for several legs: where the last one of them leads. */
async function chooseNext(page: Page, place: string) {
  await button(page, /^目的地/).click();
  await page.getByRole('tab', { name: /^国际/ }).click();
  await button(page, place).first().click();
  await button(page, '添加航段').click();
}

/** Chooses flights for three legs abroad and goes back, again and again. */
export async function measureLegs(browser: Browser, baseURL: string, agencyPort: number) {
  const { context, page, agency } = await appPage(browser, baseURL, agencyPort);
  await agency.addMany({ flights: 300, answers: ANSWERS });
  await startSignedIn(page);
  await signInEmployee(page, employees.chen.phone);
  await button(page, '机票').click();
  // No rules of his company hold him up then.
  await page.getByRole('tab', { name: '因私' }).click();
  await page.getByRole('tab', { name: '多航段' }).click();
  await choosePlace(page, '出发地', '广州');
  await chooseNext(page, '东京');
  await chooseNext(page, '首尔');
  await choosePlace(page, '目的地', '广州');
  await button(page, '搜索').click();

  const card = button(page, /^\d\d:\d\d.*¥\d/s).first();
  await card.click();
  await expect(visibleText(page, '加载中...')).toHaveCount(0, { timeout: 60_000 });
  // Open ones are chosen by a press; those of the legs before stand above them.
  const opened = button(page, /^\d\d:\d\d/).filter({ hasNotText: '¥' });
  const chooseAll = async () => {
    await opened.first().click();
    for (const leg of [1, 2]) {
      await expect(opened).toHaveCount(leg);
      await card.click();
      await opened.nth(leg).click();
    }
    await expect(fares(page).first()).toBeVisible();
    for (const title of ['(第3程)', '(第2程)', '(第1程)']) {
      await button(page, '返回').click();
      await expect(visibleText(page, title)).toBeVisible();
    }
  };
  const result = await measureLooks(page, chooseAll, 50);
  await context.close();
  return result;
}

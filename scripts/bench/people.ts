import type { Browser, Page } from '@playwright/test';
import { measureLooks, memoryOf } from './memory';
import { listsPage, median } from './page';

/** What the page offers. */
declare const draw: (name: string) => void;

/** For each list of many the same with 20. */
const lists = { employees: 'fewEmployees', passengers: 'fewPassengers' } as const;
type Many = keyof typeof lists;

const open = async (page: Page, list: Many | (typeof lists)[Many]) => {
  await page.evaluate((name) => draw(name), list);
  await page.getByRole('checkbox').nth(3).waitFor();
};

const close = async (page: Page) => {
  await page.evaluate(() => draw(''));
  await page.getByText('空白页').waitFor();
};

/** Milliseconds from a press on a row until its tick, or that it has none any more, is painted. */
async function tick(page: Page, place: number) {
  const row = page.getByRole('checkbox').nth(place);
  const painted = row.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const before = element.ariaChecked;
        const look = (start: number) => {
          if (element.ariaChecked === before) requestAnimationFrame(() => look(start));
          else requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
        };
        element.addEventListener('click', ({ timeStamp }) => look(timeStamp), { once: true });
      }),
  );
  // Sooner it would count as the second half of the press on the list before.
  await page.waitForTimeout(300);
  await row.click();
  return painted;
}

/** How long a tick takes among many people, as a ratio to one among few. */
export async function measureTick(
  browser: Browser,
  url: string,
  list: Many,
  runs: number,
  slower: number,
) {
  const { context, page } = await listsPage(browser, url);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  const times: [many: number, few: number][] = [];
  const timeIn = async (name: Parameters<typeof open>[1]) => {
    await open(page, name);
    const ms = await tick(page, 2);
    await close(page);
    return ms;
  };
  for (let run = 0; run <= runs; run++) {
    const pair = [await timeIn(list), await timeIn(lists[list])] as const;
    // The first pair warms up.
    if (run) times.push([...pair]);
  }
  await context.close();
  const [many, few] = [0, 1].map((index) => median(times.map((pair) => pair[index]!)));
  return `${(many! / few!).toFixed(2)} times one beside 20  (${Math.round(many!)} ms to ${Math.round(few!)} ms)`;
}

/** What is left of many employees in the page's memory, as a ratio to what it took before. */
export async function measureClosing(browser: Browser, url: string) {
  const { context, page } = await listsPage(browser, url);
  // The code stays.
  await open(page, 'fewEmployees');
  await close(page);
  const before = await memoryOf(page);
  await open(page, 'employees');
  const opened = await memoryOf(page);
  await tick(page, 2);
  await close(page);
  const after = await memoryOf(page);
  await context.close();
  return `${(after / before).toFixed(2)} times the memory from before  (${Math.round(before)} MB, ${Math.round(opened)} MB while open, ${Math.round(after)} MB)`;
}

/** Whether the form of a traveller leaves something behind each time that it is closed. */
export async function measureEditor(browser: Browser, url: string) {
  const { context, page } = await listsPage(browser, url);
  const result = await measureLooks(page, async () => {
    await page.evaluate(() => draw('editor'));
    await page.getByText('国籍').waitFor();
    await close(page);
  });
  await context.close();
  return result;
}

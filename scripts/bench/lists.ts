import type { Browser } from '@playwright/test';
import dayjs from 'dayjs';
import { TRANSITION_MS } from '../../src/navigation/Navigator';
import { listsPage, median } from './page';

/** What the page offers. */
declare const draw: (name: string) => void;

/**
 * Beside each list the one with plain rows, and the text that comes when the rows fill the screen. A
 * page that draws its list once it has slid in also has the time that this takes.
 */
const pairs: Record<string, [plain: string, lastRow: string, slideMs?: number]> = {
  conversations: ['plainList', '客户10'],
  chat: ['plainChat', '第 9989 条'],
  calendar: ['plainCalendar', dayjs().add(1, 'month').format('YYYY年MM月')],
  orders: ['plainOrders', '订单号:T2'],
  films: ['plainFilms', '第7部影片'],
  certificates: ['plainCertificates', 'E00000012'],
  employees: ['plainEmployees', '员工10'],
  passengers: ['plainPassengers', '旅客9'],
  flights: ['plainFlights', '1004'],
  trains: ['plainTrains', 'G1005'],
  hotels: ['plainHotels', '第5家酒店'],
  cities: ['plainCities', '鞍山', TRANSITION_MS],
};

/** Drawn once before the clock starts: what is measured are rows, not the code of the long lists. */
const DRAWN_BEFORE = [
  'orders',
  'plainOrders',
  'films',
  'plainFilms',
  'employees',
  'plainEmployees',
  'passengers',
  'plainPassengers',
  'flights',
  'plainFlights',
  'hotels',
  'plainHotels',
  'trains',
  'plainTrains',
];

/** Milliseconds from the wish to see a list until its first rows fill the screen. */
async function timeOf(
  browser: Browser,
  url: string,
  list: string,
  lastRow: string,
  slower: number,
) {
  const { context, page } = await listsPage(browser, url);
  if (DRAWN_BEFORE.includes(list)) {
    await page.evaluate((name) => draw(name), list);
    await page.getByText(lastRow).first().waitFor();
    await page.evaluate(() => draw(''));
    await page.getByText('空白页').waitFor();
  }
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  const ms = await page.evaluate(
    ([name, text]) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        const look = () => {
          if (document.body.innerText.includes(text!))
            requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
          else requestAnimationFrame(look);
        };
        draw(name!);
        look();
      }),
    [list, lastRow],
  );
  await context.close();
  return ms;
}

/** How long the first rows of a list take, as a ratio to plain rows in the toolkit's list. */
export async function measureList(
  browser: Browser,
  url: string,
  list: string,
  runs: number,
  slower: number,
) {
  const [plain, lastRow, slideMs = 0] = pairs[list]!;
  const times: [plain: number, list: number][] = [];
  for (let run = 0; run <= runs; run++) {
    const pair = [
      await timeOf(browser, url, plain, lastRow, slower),
      (await timeOf(browser, url, list, lastRow, slower)) - slideMs,
    ] as const;
    // The first pair warms up browser and server.
    if (run) times.push([...pair]);
  }
  const [plainMs, listMs] = [0, 1].map((index) => median(times.map((pair) => pair[index]!)));
  const ratio = (listMs! / plainMs!).toFixed(2);
  return `${ratio} times plain rows with the same parts  (${Math.round(listMs!)} ms to ${Math.round(plainMs!)} ms)`;
}

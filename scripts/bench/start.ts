import type { Browser, BrowserContextOptions } from '@playwright/test';
import { startSignedIn } from '../../e2e/app';
import { median } from './page';

interface Start {
  ms: number;
  scriptBytes: number;
}

/** Opens the page in a new context and waits until the text is painted. */
async function start(
  browser: Browser,
  url: string,
  text: string,
  slower: number,
  storageState?: BrowserContextOptions['storageState'],
): Promise<Start> {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ viewport, storageState });
  // What runs in the page was compiled for this program, which has a helper of that name.
  await context.addInitScript('globalThis.__name = (value) => value');
  await context.addInitScript((wanted) => {
    // As after an earlier consent.
    localStorage.setItem('storage:FIRSTKEY', JSON.stringify([null, '"noFirst"']));
    const look = () => {
      if (document.body?.innerText.includes(wanted))
        requestAnimationFrame(() => performance.mark('usable'));
      else requestAnimationFrame(look);
    };
    look();
  }, text);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  await page.goto(url);
  const result = await page.evaluate(async () => {
    const usable = () => performance.getEntriesByName('usable')[0];
    while (!usable()) await new Promise((resolve) => setTimeout(resolve, 10));
    const ms = usable()!.startTime;
    // What the page fetches ahead for later has another initiator.
    const scripts = (
      performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    ).filter(({ initiatorType, startTime }) => initiatorType === 'script' && startTime < ms);
    const sizes = scripts.map(({ encodedBodySize }) => encodedBodySize);
    return { ms, scriptBytes: sizes.reduce((sum, size) => sum + size, 0) };
  });
  await context.close();
  return result;
}

const toForm = (browser: Browser, url: string, slower: number) =>
  start(browser, url, 'Ormida管理系统', slower);

const medianOf = (starts: Start[]) => median(starts.map(({ ms }) => ms));
const kilobytesOf = ([first]: Start[]) => Math.round(first!.scriptBytes / 1000);

/** How long the app takes to its sign-in form, as a ratio to an empty page of the same toolkit. */
export async function measureStart(
  browser: Browser,
  appUrl: string,
  emptyUrl: string,
  runs: number,
  slower: number,
) {
  const app: Start[] = [];
  const empty: Start[] = [];
  for (let run = 0; run <= runs; run++) {
    const pair = [
      await toForm(browser, appUrl, slower),
      await start(browser, emptyUrl, '空白页', slower),
    ] as const;
    // The first pair warms up browser and servers.
    if (run === 0) continue;
    app.push(pair[0]);
    empty.push(pair[1]);
  }
  const [appMs, emptyMs] = [medianOf(app), medianOf(empty)];
  return `${(appMs / emptyMs).toFixed(2)} times an empty page  (${Math.round(appMs)} ms to ${Math.round(emptyMs)} ms; its scripts have ${kilobytesOf(app)} KB to ${kilobytesOf(empty)} KB, compressed)`;
}

/** How long a signed-in adviser waits for his tiles, compared with others who wait for the form. */
export async function measureWorkbench(
  browser: Browser,
  baseURL: string,
  runs: number,
  slower: number,
) {
  const context = await browser.newContext({ baseURL });
  await startSignedIn(await context.newPage());
  const stored = await context.storageState();
  await context.close();

  const tiles: Start[] = [];
  const form: Start[] = [];
  // By turns, so that both meet the same machine; the first pair warms up.
  for (let run = 0; run <= runs; run++) {
    const pair = [
      await start(browser, baseURL, '音乐列表', slower, stored),
      await toForm(browser, baseURL, slower),
    ] as const;
    if (run === 0) continue;
    tiles.push(pair[0]);
    form.push(pair[1]);
  }
  const [tilesMs, formMs] = [medianOf(tiles), medianOf(form)];
  return `${(tilesMs / formMs).toFixed(2)} times the start up to the form  (${Math.round(tilesMs)} ms to ${Math.round(formMs)} ms)`;
}

import { chromium, type Browser, type BrowserContextOptions } from '@playwright/test';
import { measureApplication, measureDecided, measureHome } from './bench/business';
import { measureContacts } from './bench/contacts';
import {
  measureAnswers,
  measureFlightList,
  measureGrowing,
  measureJourneys,
  measureLegs,
} from './bench/flights';
import { measureList } from './bench/lists';
import { measureFrames, measureScrolling } from './bench/longChat';
import { measureMessages } from './bench/messages';
import { measureMusic } from './bench/music';
import { measureRemark } from './bench/orderForm';
import { measureLargeOrder, measureOrder } from './bench/orders';
import { median, servePage } from './bench/page';
import { measureClosing, measureEditor, measureTick } from './bench/people';
import { measureSaving } from './bench/posters';
import { measureRates } from './bench/rates';
import { measureDays, measureSort } from './bench/trains';
import { measureUpload } from './bench/upload';
import { measureComposing } from './bench/filmPosters';
import { measureWorkbench } from './bench/workbench';
import { build } from './lib/build';
import { chromiumOptions, requireChromium } from './lib/chromium';
import { freePorts } from './lib/ports';
import { startPreview } from './lib/preview';
import { runCommand } from './lib/processes';
import { settingsFromEnvironment } from './settings';

const RUNS = 15;
/** The measuring machine is several times faster than a phone. */
const SLOWER = 4;

interface Start {
  ms: number;
  scriptBytes: number;
}

/** Opens the page in a new context and waits until the text is painted. */
async function start(
  browser: Browser,
  url: string,
  text: string,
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
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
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

/**
 * Prints what the app costs at its start, as a ratio to an empty page of the same toolkit, and how it
 * keeps up with many messages.
 */
runCommand(async () => {
  await requireChromium();
  await build('web');
  const ports = await freePorts();
  const preview = await startPreview(ports.webPort, ports.agencyPort);
  const settings = settingsFromEnvironment(process.env, ports.agencyPort);
  const empty = await servePage('empty', settings);
  const lists = await servePage('lists', settings);
  const browser = await chromium.launch(chromiumOptions());

  const app: Start[] = [];
  const page: Start[] = [];
  for (let run = 0; run <= RUNS; run++) {
    const pair = [
      await start(browser, preview.url, 'Ormida管理系统'),
      await start(browser, empty.url, '空白页'),
    ] as const;
    // The first pair warms up browser and servers.
    if (run === 0) continue;
    app.push(pair[0]);
    page.push(pair[1]);
  }
  const journeys = await measureJourneys(browser, lists.url, SLOWER);
  const [appMs, pageMs] = [app, page].map((starts) => median(starts.map(({ ms }) => ms)));
  const [appKB, pageKB] = [app, page].map((starts) => Math.round(starts[0]!.scriptBytes / 1000));
  console.log(`
Start up to the sign-in form   ${(appMs! / pageMs!).toFixed(2)} times an empty page  (median of ${RUNS}: ${Math.round(appMs!)} ms to ${Math.round(pageMs!)} ms, processor slowed ${SLOWER} times)
Script of the first screen     ${appKB} KB compressed  (empty page: ${pageKB} KB)
Signed in, up to the tiles     ${await measureWorkbench(browser, preview.url, RUNS, (text, stored) => start(browser, preview.url, text, stored))}
First of 5,000 conversations   ${await measureList(browser, lists.url, 'conversations', RUNS, SLOWER)}
Last of 10,000 chats           ${await measureList(browser, lists.url, 'chat', RUNS, SLOWER)}
First of 500 orders            ${await measureList(browser, lists.url, 'orders', RUNS, SLOWER)}
Scrolling through them         ${await measureFrames(browser, lists.url, 'orders', '订单号:T0', SLOWER)}
Nine travellers on six flights ${await measureLargeOrder(browser, lists.url)}
A hundred looks at an order    ${await measureOrder(browser, preview.url, ports.agencyPort)}
A key in an order’s remark     ${await measureRemark(browser, lists.url)}
First letters of the cities    ${await measureList(browser, lists.url, 'cities', RUNS, SLOWER)}
First of 1,000 films           ${await measureList(browser, lists.url, 'films', RUNS, SLOWER)}
First of 1,000 certificates    ${await measureList(browser, lists.url, 'certificates', RUNS, SLOWER)}
First of 2,000 employees       ${await measureList(browser, lists.url, 'employees', RUNS, SLOWER)}
A tick beside them             ${await measureTick(browser, lists.url, 'employees', RUNS, SLOWER)}
Once they are closed           ${await measureClosing(browser, lists.url)}
First of 1,000 travellers      ${await measureList(browser, lists.url, 'passengers', RUNS, SLOWER)}
A tick beside them             ${await measureTick(browser, lists.url, 'passengers', RUNS, SLOWER)}
A hundred looks at a traveller ${await measureEditor(browser, lists.url)}
First of 300 flights           ${await measureList(browser, lists.url, 'flights', RUNS, SLOWER)}
The tenth answer with flights  ${await measureAnswers(browser, lists.url, SLOWER)}
Scrolling while they come      ${await measureGrowing(browser, lists.url, SLOWER)}
A hundred looks at them        ${await measureFlightList(browser, preview.url, ports.agencyPort)}
First of 300 trains            ${await measureList(browser, lists.url, 'trains', RUNS, SLOWER)}
In another order               ${await measureSort(browser, lists.url, RUNS, SLOWER)}
The trains of fifty days       ${await measureDays(browser, preview.url, ports.agencyPort)}
First of 500 hotels            ${await measureList(browser, lists.url, 'hotels', RUNS, SLOWER)}
A tap while 200 rates come in  ${await measureRates(browser, lists.url, SLOWER)}
First of 2,000 journeys abroad ${journeys.first}
The tenth answer with journeys ${journeys.tenth}
Fifty choices of three legs    ${await measureLegs(browser, preview.url, ports.agencyPort)}
First months of a calendar     ${await measureList(browser, lists.url, 'calendar', RUNS, SLOWER)}
Scrolling through the chats    ${await measureScrolling(browser, lists.url, SLOWER)}
Many messages at once          ${await measureMessages(browser, preview.url, ports.agencyPort, SLOWER)}
5,000 contacts                 ${await measureContacts(browser, preview.url, ports.agencyPort, SLOWER)}
A song beside 1,000 tracks     ${await measureMusic(browser, preview.url, ports.agencyPort)}
Ten saved posters              ${await measureSaving(browser, preview.url, ports.agencyPort)}
A film of 200 MB               ${await measureUpload(browser, preview.url, ports.agencyPort)}
A film in its frame            ${await measureComposing(browser, preview.url, ports.agencyPort)}
Page 100 of decided orders     ${await measureDecided(browser, preview.url, ports.agencyPort)}
A hundred looks at a home      ${await measureHome(browser, preview.url, ports.agencyPort)}
… and at a journey to approve  ${await measureApplication(browser, preview.url, ports.agencyPort)}
`);
  await browser.close();
  empty.close();
  lists.close();
  await preview.stop();
  return 0;
});

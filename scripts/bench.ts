import { chromium, type Browser } from '@playwright/test';
import { rmSync } from 'node:fs';
import { agencyPort } from '../agency/settings';
import { measureContacts } from './bench/contacts';
import { measureMessages } from './bench/messages';
import { build, expoCli, expoEnvironment } from './lib/build';
import { chromiumOptions, requireChromium } from './lib/chromium';
import { freePorts } from './lib/ports';
import { startPreview } from './lib/preview';
import { exitCode, runCommand, startNode } from './lib/processes';
import { serveBuild } from './lib/webServer';
import { settingsFromEnvironment } from './settings';

const RUNS = 15;
/** The measuring machine is several times faster than a phone. */
const SLOWER = 4;
const EMPTY = 'scripts/bench/empty';

interface Start {
  ms: number;
  scriptBytes: number;
}

/** Opens the page in a new context and waits until the text is painted. */
async function start(browser: Browser, url: string, text: string): Promise<Start> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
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
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime < ms);
    const sizes = (scripts as PerformanceResourceTiming[]).map(
      ({ encodedBodySize }) => encodedBodySize,
    );
    return { ms, scriptBytes: sizes.reduce((sum, size) => sum + size, 0) };
  });
  await context.close();
  return result;
}

const median = (numbers: number[]) =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!;

async function buildEmptyPage(folder: string) {
  const args = [expoCli, 'export', '--platform', 'web', '--output-dir', folder, EMPTY];
  if ((await exitCode(startNode(args, { env: { ...expoEnvironment, CI: '1' } }))) !== 0)
    throw new Error('The empty page could not be built.');
}

/**
 * Prints what the app costs at its start, as a ratio to an empty page of the same toolkit, and how it
 * keeps up with many messages.
 */
runCommand(async () => {
  await requireChromium();
  await build('web');
  await buildEmptyPage('dist');
  const ports = await freePorts();
  const preview = await startPreview(ports.webPort, ports.agencyPort);
  const { webPort: emptyPort } = await freePorts();
  const settings = settingsFromEnvironment(process.env, agencyPort);
  const empty = await serveBuild(`${EMPTY}/dist`, emptyPort, settings);
  const browser = await chromium.launch(chromiumOptions());

  const app: Start[] = [];
  const page: Start[] = [];
  for (let run = 0; run <= RUNS; run++) {
    const pair = [
      await start(browser, preview.url, 'Ormida管理系统'),
      await start(browser, `http://127.0.0.1:${emptyPort}/`, '空白页'),
    ] as const;
    // The first pair warms up browser and servers.
    if (run === 0) continue;
    app.push(pair[0]);
    page.push(pair[1]);
  }
  const [appMs, pageMs] = [app, page].map((starts) => median(starts.map(({ ms }) => ms)));
  const [appKB, pageKB] = [app, page].map((starts) => Math.round(starts[0]!.scriptBytes / 1000));
  console.log(`
Start up to the sign-in form   ${(appMs! / pageMs!).toFixed(2)} times an empty page  (median of ${RUNS}: ${Math.round(appMs!)} ms to ${Math.round(pageMs!)} ms, processor slowed ${SLOWER} times)
Script of the first screen     ${appKB} KB compressed  (empty page: ${pageKB} KB)
Many messages at once          ${await measureMessages(browser, preview.url, ports.agencyPort, SLOWER)}
5,000 contacts                 ${await measureContacts(browser, preview.url, ports.agencyPort, SLOWER)}
`);
  await browser.close();
  empty.close();
  empty.closeAllConnections();
  await preview.stop();
  rmSync(`${EMPTY}/dist`, { recursive: true, force: true });
  return 0;
});

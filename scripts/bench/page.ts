import type { Browser, BrowserContext } from '@playwright/test';
import { rmSync } from 'node:fs';
import { openSandbox } from '../../agency/client';
import type { Settings } from '../../src/settings';
import { expoCli, expoEnvironment } from '../lib/build';
import { freePorts } from '../lib/ports';
import { exitCode, outputOf, startNode } from '../lib/processes';
import { serveBuild } from '../lib/webServer';

/** Builds and serves one of the small pages in this folder that the app is compared with. */
export async function servePage(name: string, settings: Settings) {
  const root = `scripts/bench/${name}`;
  const args = [expoCli, 'export', '--platform', 'web', '--output-dir', 'dist', root];
  const child = startNode(args, {
    env: { ...expoEnvironment, CI: '1' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const output = outputOf(child);
  if ((await exitCode(child)) !== 0)
    throw new Error(`${await output()}\nThe page "${name}" could not be built.`);
  const { webPort } = await freePorts();
  const server = await serveBuild(`${root}/dist`, webPort, settings);
  return {
    url: `http://127.0.0.1:${webPort}/`,
    close: () => {
      server.close();
      server.closeAllConnections();
      rmSync(`${root}/dist`, { recursive: true, force: true });
    },
  };
}

/** What runs in a page was compiled for this program, which has a helper of that name. */
const withHelper = async (context: BrowserContext) => {
  await context.addInitScript('globalThis.__name = (value) => value');
  return { context, page: await context.newPage() };
};

/** A page for the app, which finds fresh demo data. */
export async function appPage(
  browser: Browser,
  baseURL: string,
  agencyPort: number,
  deviceScaleFactor = 1,
) {
  const agency = openSandbox(`http://127.0.0.1:${agencyPort}`);
  const context = await browser.newContext({
    baseURL,
    extraHTTPHeaders: agency.headers,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor,
  });
  return { agency, ...(await withHelper(context)) };
}

/** The page of lists, before it draws one. */
export async function listsPage(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 390, height: 728 } });
  const opened = await withHelper(context);
  await opened.page.goto(url);
  await opened.page.getByText('空白页').waitFor();
  return opened;
}

export const median = (numbers: number[]) =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)]!;

/*
 * Starts an agency in this process, serves the web build with settings for its port, and signs an
 * adviser in on a new page. The sandbox comes through a promise, which the wrapped hub resolves
 * when a client connects. The caller gets page and sandbox together and has to call close at the
 * end.
 */
import type { Browser, Page } from '@playwright/test';
import { chatHub } from '../../agency/messaging/hub';
import type { Sandbox } from '../../agency/sandbox';
import { startAgency } from '../../agency/server';
import { startSignedIn } from '../../e2e/app';
import { folderOf } from '../lib/build';
import { freePorts } from '../lib/ports';
import { serveBuild } from '../lib/webServer';
import { settingsFromEnvironment } from '../settings';

/**
 * Opens the finished build with an adviser at work. Its agency runs in this program: what a
 * measurement needs there, it takes from or puts into the sandbox.
 */
export async function openSignedIn(browser: Browser): Promise<{
  page: Page;
  sandbox: Sandbox;
  close: () => Promise<void>;
}> {
  const { webPort, agencyPort } = await freePorts();
  let connected: (sandbox: Sandbox) => void;
  const sandbox = new Promise<Sandbox>((resolve) => (connected = resolve));
  const hub: typeof chatHub = {
    ...chatHub,
    // The hub's own hook still runs first. Later connections call resolve again without effect, so
    // the sandbox stays that of the first one.
    connected(connection) {
      chatHub.connected?.(connection);
      connected(connection.sandbox);
    },
  };
  const agency = await startAgency({ port: agencyPort, hubs: [hub] });
  const server = await serveBuild(
    folderOf.web,
    webPort,
    settingsFromEnvironment(process.env, agencyPort),
  );
  const context = await browser.newContext({
    baseURL: `http://127.0.0.1:${webPort}`,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  await startSignedIn(page);
  return {
    page,
    sandbox: await sandbox,
    close: async () => {
      await context.close();
      server.close();
      server.closeAllConnections();
      await agency.close();
    },
  };
}

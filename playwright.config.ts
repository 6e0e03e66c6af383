import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { quickBrowser } from './e2e/browser';

// Not the ports of `npm start`, so that it can go on running. The tests read them here too.
process.env.WEB_PORT ??= '8181';
process.env.AGENCY_PORT ??= '8190';
const address = `http://127.0.0.1:${process.env.WEB_PORT}/`;

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/signEverybodyIn.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Raw touches and timings depend on the machine; a real fault fails twice.
  retries: 1,
  // More browsers than cores hold each other up: on small machines tests then run out of time.
  workers: Math.min(availableParallelism(), 24),
  // Only a test that hangs meets these, however slow or busy the machine is.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    baseURL: address,
    // What a test left in the browser is cleared for the next one. A second try has a new browser.
    reuseContext: true,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    screenshot: 'only-on-failure', // a trace of every test (--trace on) takes a third longer
    launchOptions: quickBrowser,
  },
  webServer: {
    command: 'node --import tsx scripts/preview.ts test',
    url: address,
    reuseExistingServer: false,
    timeout: 120_000,
    gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
  },
});

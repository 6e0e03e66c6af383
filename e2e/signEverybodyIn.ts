/*
 * Signs in all advisers and employees at the same time before the tests and writes their
 * `localStorage` entries to a temporary file, keyed by account or phone number. The file's path
 * travels in `SIGN_INS`, and the function returned at the end deletes the folder when the run is
 * over.
 */
import { chromium, type FullConfig, type Page } from '@playwright/test';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openSandbox } from '../agency/client';
import { advisers, button, startAnew } from './app';
import { employees, enterBizPassword, expectAtHome } from './biz';
import { quickBrowser } from './browser';

async function signEmployeeIn(page: Page, phone: string) {
  await page.goto('/dev/biz');
  await button(page, 'BizLoginPage').click();
  await enterBizPassword(page, phone);
  await expectAtHome(page);
}

/**
 * Signs everybody in once, each on a device of his own. What these keep of it lets the tests begin with
 * people who are signed in already.
 */
export default async function signEverybodyIn({ projects }: FullConfig) {
  // The first project's settings are used because `localStorage` belongs to an origin: entries
  // kept under another `baseURL` would not fit the tests.
  const { baseURL, locale, timezoneId } = projects[0]!.use;
  const browser = await chromium.launch(quickBrowser);
  const signIn = async (account: string, item: string, enter: (page: Page) => Promise<void>) => {
    // Each sign-in gets a sandbox of its own, and `browser.newPage` opens a new context, so
    // parallel sign-ins share neither server data nor storage.
    const extraHTTPHeaders = openSandbox().headers;
    const page = await browser.newPage({ baseURL, locale, timezoneId, extraHTTPHeaders });
    await enter(page);
    // The entry can be written a little after the screen has changed; reading the storage earlier
    // could miss it.
    await page.waitForFunction((name) => name in localStorage, `storage:${item}`);
    const { origins } = await page.context().storageState();
    // As after any sign-in, the app asks for an adviser's latest data.
    const kept = origins[0]!.localStorage.filter(({ name }) => name !== 'storage:STAFFINFO');
    return [account, kept] as const;
  };
  const kept = await Promise.all([
    ...Object.values(advisers).map((adviser) =>
      signIn(adviser.account, 'LOGINUSERINFO', (page) => startAnew(page, adviser)),
    ),
    ...Object.values(employees).map(({ phone }) =>
      signIn(phone, 'EMPLOYEEACCOUNTINFO', (page) => signEmployeeIn(page, phone)),
    ),
  ]);
  await browser.close();

  const folder = mkdtempSync(join(tmpdir(), 'sign-ins-'));
  // Set in the main process before the tests begin, so that the worker processes started later
  // inherit it.
  process.env.SIGN_INS = join(folder, 'sign-ins.json');
  writeFileSync(process.env.SIGN_INS, JSON.stringify(Object.fromEntries(kept)));
  return () => rmSync(folder, { recursive: true });
}

import { readFileSync } from 'node:fs';
import { expect, test as base, type Locator, type Page } from '@playwright/test';
import { openSandbox } from '../agency/client';
import { drawingBrowser, stayOnOneCore } from './browser';

interface Fixtures {
  agency: ReturnType<typeof openSandbox>;
  /** Whether pages are seen to slide. Else they stand at once, which costs less to draw. */
  motion: boolean;
  /** Whether pictures of pages show them. Else nothing is drawn, which costs less still. */
  drawn: boolean;
}

const STILL = 'still';

/**
 * All stands at once where it moves to: a press that met it on its way would miss. What goes out of sight
 * does so only when it would have gone, as people can't go back any sooner.
 */
function holdStill(id: string) {
  document.addEventListener('DOMContentLoaded', () => {
    const style = document.head.appendChild(document.createElement('style'));
    style.id = id;
    style.textContent = `* {
      transition-timing-function: step-start, step-end, step-end !important;
      animation-timing-function: step-start !important;
      animation-iteration-count: 1 !important;
    }`;
  });
  // What runs without end, as long names do, would have the page drawn again and again.
  const { animate } = Element.prototype;
  Element.prototype.animate = function (...how) {
    const animation = animate.apply(this, how);
    if (animation.effect?.getTiming().iterations === Infinity) animation.pause();
    return animation;
  };
}

/**
 * Each test gets a browser in which nobody has been and, in `agency`, an agency of its own with fresh
 * demo data: what one test signs, books or breaks, no other sees.
 */
export const test = base.extend<Fixtures, { core: void }>({
  core: [
    async ({}, run, { parallelIndex }) => {
      stayOnOneCore(parallelIndex);
      await run();
    },
    { scope: 'worker', auto: true },
  ],
  motion: [false, { option: true }],
  drawn: [false, { option: true }],
  // A second try is drawn, too: its picture shows what went wrong.
  context: async ({ context, drawn, playwright }, run, { retry }) => {
    if (!drawn && !retry) return run(context);
    const browser = await playwright.chromium.launch(drawingBrowser);
    const other = await browser.newContext();
    await run(other);
    await other.close();
    await browser.close();
  },
  page: async ({ page }, run) => {
    // Else the back key would lead on, to the pages of earlier tests.
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Page.resetNavigationHistory');
    await devTools.detach();
    await run(page);
  },
  agency: [
    async ({ context, motion }, run) => {
      const agency = openSandbox();
      await context.setExtraHTTPHeaders(agency.headers);
      if (!motion) await context.addInitScript(holdStill, STILL);
      await run(agency);
    },
    { auto: true },
  ],
});
export { expect };

/** The advisers of the demo data. */
export const advisers = {
  one: { account: '13800000001', name: '苏晓雯', phone: '020-88880001' },
  two: { account: '13800000002', name: '方志远', phone: '020-88880002' },
};
const PASSWORD = 'demo1234';

/** The agency's websites. */
export const site = `http://127.0.0.1:${Number(process.env.AGENCY_PORT) + 1}`;

export const openApp = (page: Page) => page.goto('/');

/** Answers the question that the first start asks. */
export const agree = (page: Page) =>
  page
    .getByRole('dialog', { name: '服务协议与隐私政策' })
    .getByText('同意', { exact: true })
    .click();

export const acceptTerms = (page: Page) => page.getByRole('checkbox').click();

/** Fills the sign-in form and presses the button; what comes of it is for the caller to see. */
export async function enterPassword(page: Page, account: string, password = PASSWORD) {
  await page.getByPlaceholder('输入员工账号/手机号码/邮箱').fill(account);
  await page.getByPlaceholder('输入密码').fill(password);
  await page.getByRole('button', { name: '登录', exact: true }).click();
}

/** From the sign-in form to the tabs. */
export async function signIn(page: Page, { account } = advisers.one) {
  await acceptTerms(page);
  await enterPassword(page, account);
  await expect(tab(page, '工作台')).toBeVisible();
}

/** On a device where nobody has used the app yet. */
export async function startAnew(page: Page, adviser: typeof advisers.one) {
  await openApp(page);
  await agree(page);
  await signIn(page, adviser);
}

type Kept = Record<string, { name: string; value: string }[]>;
let allKept: Kept | undefined;

/** What a device keeps of somebody who has signed in there. */
function keptOf(account: string) {
  allKept ??= JSON.parse(readFileSync(process.env.SIGN_INS!, 'utf8')) as Kept;
  const kept = allKept[account];
  if (!kept) throw new Error(`${account} has to sign in by the form.`);
  return kept;
}

/** Opens a page of the app on a device where these have signed in before. */
export async function openFor(page: Page, path: string, ...accounts: string[]) {
  const prepared = await page.addInitScript(
    (kept) => kept.forEach(({ name, value }) => localStorage.setItem(name, value)),
    accounts.flatMap(keptOf),
  );
  await page.goto(path);
  await prepared.dispose();
}

export const openSignedIn = (page: Page, path = '/', { account } = advisers.one) =>
  openFor(page, path, account);

/** Most tests begin here: the app is open and an adviser at work. */
export async function startSignedIn(page: Page, adviser = advisers.one) {
  // Scripts that measure and draw have signed nobody in before.
  if (!process.env.SIGN_INS) return startAnew(page, adviser);
  await openSignedIn(page, '/', adviser);
  await expect(tab(page, '工作台')).toBeVisible();
}

/** Signs a traveller in where somebody has to before he can go on. */
export async function signInToBook(page: Page) {
  await tab(page, '账号密码登录').click();
  await acceptTerms(page);
  await input(page, '账号').fill('13600000001');
  await input(page, '密码').fill(PASSWORD);
  await button(page, '登录').click();
  await page.getByRole('dialog', { name: '账号身份' }).getByText('个人会员').click();
}

/** Once nothing slides or fades any more: what is measured sooner may stand elsewhere. */
export const untilItStands = (page: Page) =>
  page.waitForFunction(
    () =>
      document
        .getAnimations()
        .every(({ effect }) => effect?.getComputedTiming().iterations === Infinity),
    undefined,
    { polling: 50 },
  );

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** The tab "我的" tells who is signed in. */
export async function expectSignedIn(page: Page, { name } = advisers.one) {
  await tab(page, '我的').click();
  await expect(visibleText(page, name)).toBeVisible();
}

/** What lies on hidden tabs and covered pages is there too, but nobody sees it. */
export const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true });

/** By its whole name, or by a pattern. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

export const input = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });

/** A website on top, once it has slid in: until then no press reaches it. */
export async function websiteOn(page: Page) {
  await page.locator('iframe').click({ trial: true });
  return page.frameLocator('iframe');
}

let isAside = false;

/** Turns the wheel once over the middle of the page. */
export async function turnWheel(page: Page, down: number) {
  // It goes on with what it moved last, or did not move, unless it has been taken elsewhere.
  isAside = !isAside;
  await page.mouse.move(isAside ? 180 : 210, 500);
  await page.mouse.wheel(0, down);
}

/** Turns the wheel until the text has come into view; `meanwhile` runs before each turn. */
export async function scrollTo(page: Page, text: string, meanwhile = async () => {}) {
  await expect(async () => {
    await meanwhile();
    await turnWheel(page, 300);
    await expect(visibleText(page, text)).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [50], timeout: 60_000 });
}

export const LONGER_THAN_A_DOUBLE_PRESS_MS = 300;

/** Two touches, as an impatient finger makes them: the second comes while the next page slides. */
export async function doubleTap(page: Page, target: Locator) {
  await page.evaluate((id) => document.getElementById(id)?.remove(), STILL); // the next page slides
  await page.waitForTimeout(250); // else it would go on with an earlier press
  await target.click({ trial: true }); // not before it can be pressed
  const { x, y, width, height } = (await target.boundingBox())!;
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const finger = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  // To wait for the page's answer would take too long for a double tap. A busy browser hears of it late.
  const tap = (timestamp: number) =>
    Promise.all([
      finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp }),
      finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp }),
    ]);
  const first = tap(start);
  await page.waitForTimeout(100);
  await Promise.all([first, tap(start + 0.1)]);
}

/** A file of one colour. */
export async function picture(page: Page, width = 90, height = 90) {
  const size = { width, height };
  const address = await page.evaluate(
    (given) => Object.assign(document.createElement('canvas'), given).toDataURL(),
    size,
  );
  return {
    name: 'me.png',
    mimeType: 'image/png',
    buffer: Buffer.from(address.split(',')[1]!, 'base64'),
  };
}

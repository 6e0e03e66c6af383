/** Takes the pictures of the README from the app itself, beside a local agency of its own. */
import { writeFileSync } from 'node:fs';
import type { Browser, Page } from '@playwright/test';
import { input, startSignedIn, tab, visibleText } from '../e2e/app';
import { employees, signInEmployee } from '../e2e/biz';
import { withBrowser } from './lib/drawing';
import { withPalette } from './lib/png';
import { freePorts } from './lib/ports';
import { startPreview } from './lib/preview';
import { runCommand } from './lib/processes';

const FOLDER = 'docs/pictures';
/**
 * The app's page and the sheet around its picture share this size and SCALE, so each file measures
 * 585 × 1134 pixels.
 */
const SIZE = { width: 390, height: 756 };
/** They stand side by side, each a third of the page wide. */
const SCALE = 1.5;

/** Pages slide in, and their pictures come a little later. */
const SETTLED_MS = 1500;

/** Customers take up to three seconds. */
const ANSWERED_MS = 3500;

/**
 * The picture travels inside the HTML, so the sheet needs no file or server. `border-box` keeps
 * the border within the viewport, where it would otherwise be cut off at the right and the bottom.
 */
const frame = (source: string) => `
<style>
  body { margin: 0 }
  img { display: block; box-sizing: border-box; width: 100vw; height: 100vh;
        border: 1px solid #c8d0cd; border-radius: 20px }
</style>
<img src="data:image/png;base64,${source}">`;

/**
 * Photographs twice: first the app's page, then that picture on a fresh sheet, which adds the
 * border and the round corners.
 */
async function take(name: string, page: Page, browser: Browser) {
  await page.waitForTimeout(SETTLED_MS);
  const source = (await page.screenshot()).toString('base64');
  const sheet = await browser.newPage({ viewport: SIZE, deviceScaleFactor: SCALE });
  await sheet.setContent(frame(source));
  // `omitBackground` leaves the corners outside the border clear instead of white.
  const picture = withPalette(await sheet.screenshot({ omitBackground: true }), 128);
  await sheet.close();
  writeFileSync(`${FOLDER}/${name}.png`, picture);
  console.log(`${FOLDER}/${name}.png: ${picture.length} bytes`);
}

/**
 * One page serves all three pictures, so the order counts: each begins where the one before it
 * left the app.
 */
async function takeAll(browser: Browser, baseURL: string) {
  const page = await browser.newPage({
    baseURL,
    viewport: SIZE,
    deviceScaleFactor: SCALE,
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
  });
  await startSignedIn(page);
  await take('workbench', page, browser);
  await tab(page, '消息').click();
  await visibleText(page, '李静怡').click();
  await input(page, '消息').fill('要不要顺便看看富士山下的酒店？');
  await page.keyboard.press('Enter');
  // With the 1500 ms that `take` adds, the picture comes about five seconds after the message,
  // when the answer is there.
  await page.waitForTimeout(ANSWERED_MS);
  await take('chat', page, browser);
  await page.goBack();
  await signInEmployee(page, employees.chen.phone);
  await take('company', page, browser);
}

runCommand(async () => {
  const { webPort, agencyPort } = await freePorts();
  const preview = await startPreview(webPort, agencyPort);
  await withBrowser((browser) => takeAll(browser, preview.url));
  return 0;
});

import { writeFileSync } from 'node:fs';
import { chromium, type Browser, type Page } from '@playwright/test';
import { chromiumOptions } from './chromium';

/** Lends the Chromium of the browser tests to whoever draws, and closes it in any case. */
export async function withBrowser(draw: (browser: Browser) => Promise<void>) {
  const browser = await chromium.launch(chromiumOptions());
  try {
    await draw(browser);
  } finally {
    await browser.close();
  }
}

/** Draws an SVG text as a photograph, in the best quality whose file is small enough. */
export async function drawPhoto(page: Page, svg: string, path: string, kilobytes: number) {
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
  const drawn = page.locator('svg').first();
  for (const quality of [80, 74, 68, 62, 56, 50]) {
    const file = await drawn.screenshot({ type: 'jpeg', quality });
    writeFileSync(path, file);
    if (file.length < kilobytes * 1024) return;
  }
}

/**
 * Draws the pictures of the library and the daily posters. Run it after changing a drawing or a text:
 * `node --import tsx agency/posters/make.ts`, with the names of those to draw anew, or none for all.
 * It needs the Chromium of the browser tests.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Page, chromium } from '@playwright/test';
import { chromiumOptions } from '../../scripts/lib/chromium';
import { dailyPosters, places } from './catalogue';
import { picture } from './pictures/picture';
import { posterPicture } from './pictures/posters';

const FILES = join(__dirname, 'files');
const LIBRARY = { width: 750, height: 1100, above: 880 };

interface Drawing {
  path: string;
  svg: () => string;
  /** Of the screen that it is drawn on. */
  scale: number;
  kilobytes: number;
}

const drawings: Drawing[] = [
  ...places.flatMap(({ key }) =>
    [`${key}-1`, `${key}-2`].map((name) => ({
      path: `library/${name}.jpg`,
      svg: () => picture(name, LIBRARY),
      scale: 1,
      kilobytes: 60,
    })),
  ),
  ...dailyPosters.map((poster) => ({
    path: `daily/${poster.file}.jpg`,
    svg: () => posterPicture(poster),
    scale: 2,
    kilobytes: 120,
  })),
];

/** Takes the best quality whose file is small enough. */
async function draw(page: Page, { path, svg, kilobytes }: Drawing) {
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg()}`);
  const drawn = page.locator('svg').first();
  for (const quality of [80, 74, 68, 62, 56, 50]) {
    const file = await drawn.screenshot({ type: 'jpeg', quality });
    writeFileSync(join(FILES, path), file);
    if (file.length < kilobytes * 1024) return;
  }
}

async function makeAll(names: string[]) {
  for (const folder of ['library', 'daily']) mkdirSync(join(FILES, folder), { recursive: true });
  const browser = await chromium.launch(chromiumOptions());
  try {
    for (const scale of [1, 2]) {
      const viewport = { width: 750, height: 1200 };
      const page = await browser.newPage({ viewport, deviceScaleFactor: scale });
      for (const drawing of drawings.filter((one) => one.scale === scale))
        if (names.length === 0 || names.some((name) => drawing.path.endsWith(`/${name}.jpg`)))
          await draw(page, drawing);
      await page.close();
    }
  } finally {
    await browser.close();
  }
}

void makeAll(process.argv.slice(2));

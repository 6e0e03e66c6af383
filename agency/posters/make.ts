/**
 * Draws the pictures of the library and the daily posters. Run it after changing a drawing or a text:
 * `node --import tsx agency/posters/make.ts`, with the names of those to draw anew, or none for all.
 * It needs the Chromium of the browser tests.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { drawPhoto, withBrowser } from '../../scripts/lib/drawing';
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

async function makeAll(names: string[]) {
  for (const folder of ['library', 'daily']) mkdirSync(join(FILES, folder), { recursive: true });
  await withBrowser(async (browser) => {
    for (const scale of [1, 2]) {
      const viewport = { width: 750, height: 1200 };
      const page = await browser.newPage({ viewport, deviceScaleFactor: scale });
      for (const { path, svg, kilobytes } of drawings.filter((one) => one.scale === scale))
        if (names.length === 0 || names.some((name) => path.endsWith(`/${name}.jpg`)))
          await drawPhoto(page, svg(), join(FILES, path), kilobytes);
      await page.close();
    }
  });
}

void makeAll(process.argv.slice(2));

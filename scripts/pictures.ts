/**
 * Exports the app's drawn pictures, or the one that is named: each SVG file becomes PNG files beside it, one
 * for each screen density, or a single one where the drawing names its `data-scale`. `data-colours` gives the
 * files a palette, which keeps large ones small, and `data-format` makes a JPEG file instead.
 */
import { copyFileSync, readFileSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { Browser } from '@playwright/test';
import { withBrowser } from './lib/drawing';
import { withPalette } from './lib/png';
import { runCommand } from './lib/processes';

const FOLDERS = ['src', 'assets'];

/** All of them, or those with this name: `exam2` or `exam2.svg`. */
function drawings(name?: string) {
  const found = FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.svg'))
      .map((file) => `${folder}/${file}`),
  )
    .filter((file) => !name || basename(file, '.svg') === basename(name, '.svg'))
    .sort();
  if (!found.length) throw new Error(`There is no drawing "${name}".`);
  return found;
}

async function exportPicture(browser: Browser, drawing: string) {
  const svg = readFileSync(drawing, 'utf8');
  const size = /width="(\d+)" height="(\d+)"/.exec(svg);
  if (!size) throw new Error(`${drawing} has no size`);
  const viewport = { width: Number(size[1]), height: Number(size[2]) };
  const colours = /data-colours="(\d+)"/.exec(svg)?.[1];
  const isPhoto = svg.includes('data-format="jpeg"');
  const onlyScale = /data-scale="(\d)"/.exec(svg)?.[1];
  for (const scale of onlyScale ? [Number(onlyScale)] : [1, 2, 3]) {
    const page = await browser.newPage({ viewport, deviceScaleFactor: scale });
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
    const suffix = onlyScale || scale === 1 ? '' : `@${scale}x`;
    const path = drawing.replace('.svg', isPhoto ? '.jpg' : `${suffix}.png`);
    const picture = await page.screenshot(
      isPhoto ? { type: 'jpeg', quality: 85 } : { omitBackground: true },
    );
    writeFileSync(path, colours ? withPalette(picture, Number(colours)) : picture);
    await page.close();
    console.log(
      `${path}: ${viewport.width * scale}×${viewport.height * scale}, ${statSync(path).size} bytes`,
    );
  }
}

runCommand(async () => {
  const wanted = drawings(process.argv[2]);
  await withBrowser(async (browser) => {
    for (const drawing of wanted) await exportPicture(browser, drawing);
  });
  // The page shows this one before any script runs.
  copyFileSync('src/images/launch_bg.svg', 'public/launch_bg.svg');
  return 0;
});

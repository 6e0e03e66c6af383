/**
 * Exports the app's drawn pictures: each SVG file becomes PNG files beside it, one for each screen
 * density, or a single one where the drawing names its `data-scale`. `data-colours` gives the files a
 * palette, which keeps large ones small, and `data-format` makes a JPEG file instead. The browser that draws them is
 * CHROMIUM_PATH or the Chromium on the PATH.
 */
import { execFileSync } from 'node:child_process';
import { copyFileSync, readFileSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { withPalette } from './lib/png';

const FOLDERS = ['src', 'assets'];

const drawings = FOLDERS.flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.svg'))
    .map((name) => `${folder}/${name}`),
).sort();

const browserPath = () =>
  process.env.CHROMIUM_PATH ??
  execFileSync('sh', ['-c', 'command -v chromium-headless-shell || command -v chromium'], {
    encoding: 'utf8',
  }).trim();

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

async function exportAll() {
  const browser = await chromium.launch({ executablePath: browserPath(), args: ['--no-sandbox'] });
  try {
    for (const drawing of drawings) await exportPicture(browser, drawing);
    // The page shows this one before any script runs.
    copyFileSync('src/images/launch_bg.svg', 'public/launch_bg.svg');
  } finally {
    await browser.close();
  }
}

void exportAll();

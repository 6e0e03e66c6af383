/**
 * Makes the files that people of the demo send and show: faces, stickers, photographs, a voice and a
 * film. Run it after changing a drawing: `node --import tsx agency/messaging/pictures/make.ts`. It
 * needs ffmpeg, and the Chromium of the browser tests.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { chromiumOptions } from '../../../scripts/lib/chromium';
import { portrait } from './portraits';
import { badges, film, scenes } from './scenes';
import { packs } from './stickers';

const FILES = join(__dirname, '../files');
const SEXES = ['man', 'woman'] as const;
const PORTRAITS = 25;
const FILM = { seconds: 8, rate: 12 };

/**
 * The page is shared and setContent replaces the drawing before it, so calls have to be awaited
 * one after another.
 */
async function draw(page: Page, svg: string, path: string) {
  mkdirSync(dirname(path), { recursive: true });
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
  const picture = page.locator('svg').first();
  const isPhotograph = path.endsWith('.jpg');
  // JPEG knows no transparency, so only the PNG files leave out the page's background.
  await picture.screenshot({
    path,
    ...(isPhotograph ? { type: 'jpeg', quality: 82 } : { omitBackground: true }),
  });
}

/** What begins with "-" is a row of options; files and formulas stand by themselves. */
function ffmpeg(...parts: string[]) {
  // "-f lavfi -i" becomes three arguments, while a formula or a path stays whole even with spaces
  // in it. No shell is involved, so nothing needs quoting for one.
  const options = parts.flatMap((part) => (part.startsWith('-') ? part.split(' ') : [part]));
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...options], { stdio: 'inherit' });
}

/** Vowels of a sort, in the rhythm of somebody who speaks. */
function makeVoice() {
  // The sound fades anew every 0.24 seconds, down to about 12%, which makes the syllables. After
  // 1.3 of every 1.7 seconds it drops to 15%, as a pause for breath. The backslash keeps ffmpeg
  // from taking a comma as the end of the filter.
  const syllable = 'exp(-9*mod(t\\,0.24))*(1-0.85*gt(mod(t\\,1.7)\\,1.3))';
  const pitch = '(170+30*sin(2*t)+12*sin(17*t))';
  // The pitch, its double and its fivefold; the weights add up to 0.95, so the wave stays within 1
  // and is not clipped.
  const sound = `${syllable}*(0.5*sin(2*PI*${pitch}*t)+0.3*sin(4*PI*${pitch}*t)+0.15*sin(10*PI*${pitch}*t))`;
  const source = `aevalsrc=${sound}:d=6:s=16000`;
  ffmpeg('-f lavfi -i', source, '-c:a aac -b:a 32k', `${FILES}/voice.m4a`);
}

async function makeFilm(page: Page) {
  const frames = mkdtempSync(join(tmpdir(), 'film-'));
  // 8 seconds at 12 a second give 96 pictures, 000 to 095. The three digits must agree with %03d
  // below.
  for (let frame = 0; frame < FILM.seconds * FILM.rate; frame++) {
    await draw(page, film(frame / FILM.rate), `${frames}/${String(frame).padStart(3, '0')}.png`);
  }
  const chord = [262, 330, 392].map((hertz) => `0.1*sin(2*PI*${hertz}*t)`).join('+');
  // The chord is struck again every two seconds and lasts as long as the pictures do.
  const music = `aevalsrc=(${chord})*exp(-1.5*mod(t\\,2)):d=${FILM.seconds}:s=22050`;
  ffmpeg(
    `-framerate ${FILM.rate} -i`,
    `${frames}/%03d.png`,
    '-f lavfi -i',
    music,
    '-c:v libx264 -preset veryslow -crf 30 -pix_fmt yuv420p -c:a aac -b:a 24k -movflags +faststart',
    `${FILES}/film.mp4`,
  );
  rmSync(frames, { recursive: true });
}

async function makeAll() {
  const browser = await chromium.launch(chromiumOptions());
  try {
    // Large enough for the biggest scenes, which are up to 900 wide and 1300 tall.
    const page = await browser.newPage({ viewport: { width: 1000, height: 1400 } });
    for (const sex of SEXES) {
      for (let index = 0; index < PORTRAITS; index++) {
        await draw(page, portrait(sex, index), `${FILES}/faces/${sex}-${index}.png`);
      }
    }
    for (const [name, svg] of Object.entries(badges)) {
      await draw(page, svg, `${FILES}/faces/${name}.png`);
    }
    for (const [name, stickers] of Object.entries(packs)) {
      // File names count from 1, the entries from 0.
      for (const [index, svg] of stickers.entries()) {
        await draw(page, svg, `${FILES}/emoji/${name}/${index + 1}.png`);
      }
    }
    // The sign is taken out because it becomes a PNG outside the photos folder; the rest are
    // written as JPEG.
    const { share, ...photographs } = scenes;
    await draw(page, share, `${FILES}/share.png`);
    for (const [name, svg] of Object.entries(photographs)) {
      await draw(page, svg, `${FILES}/photos/${name}.jpg`);
    }
    await draw(page, film(1), `${FILES}/film.jpg`);
    await makeFilm(page);
  } finally {
    await browser.close();
  }
  // Needs ffmpeg alone, so it can wait until the browser is closed.
  makeVoice();
}

void makeAll();

/**
 * Films the views of the poster library, with music: the academy's demo films. Run it after changing
 * one: `node --import tsx agency/films/make.ts`, with the ids of those to make anew, or none for all.
 * It needs ffmpeg, and the Chromium of the browser tests.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { ModuleKind, ScriptTarget, transpileModule } from 'typescript';
import { chromiumOptions } from '../../scripts/lib/chromium';
import { layers } from '../posters/pictures/picture';
import { raised } from '../posters/pictures/raised';
import { DRAWN, lengthOf, type Script } from './camera';
import { films } from './catalogue';
import { compose, RATE } from './music';

const FILES = join(__dirname, 'files');
const FRAMES = 24;
/**
 * Both sides are even, which H.264 needs with yuv420p, since its colour is stored at half size.
 */
const [LONG, SHORT] = [848, 480];

const SNOW = '#ffffffd0';
const LEAVES = '#e0562fd0';
const PETALS = '#ffd5e2e0';
/**
 * A view that is not listed gives undefined, and then the camera draws nothing falling.
 */
const falling: Record<string, string> = {
  'HRB-1': SNOW,
  'HRB-2': SNOW,
  'KEF-2': SNOW,
  'ZRH-2': SNOW,
  'OSA-1': LEAVES,
  'OSA-2': LEAVES,
  'BJS-2': LEAVES,
  'TYO-1': PETALS,
  'PAR-2': PETALS,
};

type Film = (typeof films)[number];

/**
 * The script goes to the page as JSON text, so it may hold only plain data; fields that are
 * undefined drop out on the way.
 */
const scriptOf = ({ title, shots, upright }: Film): Script => ({
  width: upright ? SHORT : LONG,
  height: upright ? LONG : SHORT,
  title,
  shots: shots.map(({ view, caption }) => ({
    caption,
    layers: layers(view, DRAWN),
    falling: falling[view],
    raised: raised[view],
  })),
});

/** The camera runs in the page, which knows no TypeScript. */
const camera = transpileModule(readFileSync(join(__dirname, 'camera.ts'), 'utf8'), {
  compilerOptions: { module: ModuleKind.ESNext, target: ScriptTarget.ES2022 },
}).outputText;
/**
 * Base64 spares any escaping of the source inside the quoted import. A module at a data address
 * cannot resolve relative imports, so the camera has to stay free of them.
 */
const cameraAddress = `data:text/javascript;base64,${Buffer.from(camera).toString('base64')}`;

const startCamera = (page: Page, script: Script) =>
  page.evaluateHandle<(second: number) => string>(
    `import('${cameraAddress}').then(({ film }) => film(${JSON.stringify(script)}))`,
  );

async function make(page: Page, film: Film, number: number) {
  const seconds = lengthOf(film.shots.length);
  const place = mkdtempSync(join(tmpdir(), 'film-'));
  // Raw samples without a header: the `f32le`, rate and two channels given to ffmpeg below must
  // match what `compose` returns, left and right by turns.
  writeFileSync(join(place, 'music'), Buffer.from(compose(number, seconds).buffer));
  const sound = ['-f', 'f32le', '-ar', `${RATE}`, '-ac', '2', '-i', join(place, 'music')];
  const pictures = ['-f', 'image2pipe', '-c:v', 'mjpeg', '-framerate', `${FRAMES}`, '-i', '-'];
  const options =
    '-vf scale=out_range=tv,format=yuv420p -c:v libx264 -preset slow -tune animation -crf 33 ' +
    '-g 100 -c:a aac -b:a 40k -movflags +faststart -shortest';
  const encoder = spawn(
    'ffmpeg',
    ['-y', '-loglevel', 'error', ...pictures, ...sound, ...options.split(' ')].concat(
      join(FILES, `${film.id}.mp4`),
    ),
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  // Listened for before the first frame, because `once` misses a close that has already happened.
  const ended = once(encoder, 'close');
  const shoot = await startCamera(page, scriptOf(film));
  // Four shots last 4 × 4.1 + 0.9 = 17.3 seconds, which at 24 frames a second makes 415.2, so
  // frames 0 to 415 are drawn.
  for (let frame = 0; frame < seconds * FRAMES; frame++) {
    const picture = await shoot.evaluate((draw, second) => draw(second), frame / FRAMES);
    const bytes = Buffer.from(picture.slice(picture.indexOf(',') + 1), 'base64');
    // Waits when the pipe is full; otherwise frames would pile up in memory faster than ffmpeg
    // encodes them.
    if (!encoder.stdin.write(bytes)) await once(encoder.stdin, 'drain');
  }
  // The end of the input tells ffmpeg that no more pictures come; without it the wait below would
  // not finish.
  encoder.stdin.end();
  await ended;
  rmSync(place, { recursive: true });
}

async function makeAll(ids: string[]) {
  mkdirSync(FILES, { recursive: true });
  const browser = await chromium.launch(chromiumOptions());
  try {
    for (const [number, film] of films.entries()) {
      // Skipped films still count, so `number` is the place in the whole catalogue and a film made
      // alone keeps the music it has in a full run.
      if (ids.length > 0 && !ids.includes(film.id)) continue;
      const page = await browser.newPage();
      await make(page, film, number);
      await page.close();
    }
  } finally {
    await browser.close();
  }
}

void makeAll(process.argv.slice(2));

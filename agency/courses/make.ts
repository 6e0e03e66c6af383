/**
 * Draws the pictures of the courses. Run it after changing a view or the catalogue:
 * `node --import tsx agency/courses/make.ts`. It needs the Chromium of the browser tests.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { chromiumOptions } from '../../scripts/lib/chromium';
import { picture } from '../posters/pictures/picture';
import { raised } from '../posters/pictures/raised';
import { courses } from './catalogue';

const FILES = join(__dirname, 'files');
/**
 * Serves the scenes and the browser window alike. The view box of `plain` repeats these numbers by
 * hand, so change them together.
 */
const SIZE = { width: 750, height: 422 };

/**
 * Views that `raised` doesn't list get 325; one listed with 20 would get 345.
 */
const scene = (view: string) => picture(view, { ...SIZE, above: 325 + (raised[view] ?? 0) });

/** Of a course that has no picture of its own: an open book before the hills. */
const plain = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE.width}" height="${SIZE.height}" viewBox="0 0 750 422">
  <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#cfeee2"/><stop offset="1" stop-color="#f4fbf7"/></linearGradient></defs>
  <rect width="750" height="422" fill="url(#sky)"/>
  <circle cx="560" cy="112" r="38" fill="#ffe2a0"/>
  <path d="M0 300C90 210 170 200 260 270C330 190 430 170 540 268C620 214 690 214 750 250V422H0Z" fill="#a9dcc7"/>
  <path d="M0 346C130 276 270 300 390 332C520 286 640 296 750 330V422H0Z" fill="#7fc8ab"/>
  <g stroke-linejoin="round">
    <path d="M375 190C330 160 270 154 214 166V318C270 306 330 312 375 342C420 312 480 306 536 318V166C480 154 420 160 375 190Z" fill="#159e7d"/>
    <path d="M375 178C334 150 280 144 228 154V298C280 290 334 296 375 324Z" fill="#fff"/>
    <path d="M375 178C416 150 470 144 522 154V298C470 290 416 296 375 324Z" fill="#f0f7f4"/>
    <path d="M375 178V324" stroke="#c9ddd5" stroke-width="3"/>
    <g fill="none" stroke="#c9ddd5" stroke-width="6" stroke-linecap="round">
      <path d="M254 188Q302 184 348 204M254 218Q302 214 348 234M254 248Q302 244 348 264"/>
    </g>
    <path d="M424 196L484 228L424 262Z" fill="#f79d10" stroke="#f79d10" stroke-width="10"/>
  </g>
</svg>`;

async function makeAll() {
  mkdirSync(FILES, { recursive: true });
  const browser = await chromium.launch(chromiumOptions());
  try {
    const page = await browser.newPage({ viewport: SIZE });
    // Each call replaces the content of the one page, so the drawings have to be awaited in turn.
    // Without the styles, the browser's default body margin would shift the picture and cut it off
    // at the right and bottom. The window is as large as the picture, so the screenshot holds just
    // that.
    const draw = async (name: string, svg: string) => {
      await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
      await page.screenshot({ path: join(FILES, `${name}.jpg`), type: 'jpeg', quality: 72 });
    };
    await draw('course', plain);
    // Courses without a view are skipped, as `course.jpg` is there for them. Courses that share a
    // view write the same file again.
    for (const { view } of courses) if (view) await draw(view, scene(view));
  } finally {
    // Also reached when a drawing fails; otherwise the browser would keep running.
    await browser.close();
  }
}

void makeAll();

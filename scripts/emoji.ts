/**
 * Draws the pictures of the emoji codes from the Noto set (Apache 2.0). `emoji.json` tells which
 * emoji stands for which code; "mirrored" turns it round.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { type Page, chromium } from '@playwright/test';
import noto from '@iconify-json/noto/icons.json';
import nameOfChars from '@iconify-json/noto/chars.json';
// @ts-expect-error The package has no types.
import UPNG from 'upng-js';
import { emojiCodes } from '../src/im/emoji/codes';
import emojiOfCode from './emoji.json';
import { chromiumOptions } from './lib/chromium';

const FILE = 'src/im/emoji/face/pictures.json';
const SIZE = 72;
const COLOURS = 48;

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

/**
 * Turns an entry such as "🚗 mirrored" into an SVG: the characters lead to a name in the set, and
 * the name to a drawing. Any second word after the space mirrors it.
 */
function drawing(emoji: string) {
  const [chars = '', mirrored] = emoji.split(' ');
  // Joins the code points in hexadecimal, as the set's table has them: 👍🏽 becomes 1f44d-1f3fd.
  const points = Array.from(chars, (char) => char.codePointAt(0)!.toString(16)).join('-');
  const name = (nameOfChars as Record<string, string>)[points] ?? '';
  const { icons, aliases } = noto as IconSet;
  // An alias has no drawing of its own, so its parent's is taken.
  const body = (icons[name] ?? icons[aliases?.[name]?.parent ?? ''])?.body;
  if (!body) throw new Error(`The set has no ${emoji}`);
  // The scaling alone would move the drawing left of the view box; the shift brings it back, so x
  // = 10 lands on 118.
  const turn = mirrored ? 'translate(128) scale(-1 1)' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
    width="${SIZE}" height="${SIZE}" viewBox="0 0 128 128"><g transform="${turn}">${body}</g></svg>`;
}

/** The picture's pixels, four numbers each. */
const pixels = (page: Page, svg: string) =>
  page.evaluate(
    async ({ source, size }) => {
      const image = new Image();
      image.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
      // Without this wait the picture could be drawn before it is ready, and the canvas would stay
      // empty.
      await image.decode();
      const canvas = new OffscreenCanvas(size, size).getContext('2d')!;
      canvas.drawImage(image, 0, 0);
      return [...canvas.getImageData(0, 0, size, size).data];
    },
    { source: svg, size: SIZE },
  );

/**
 * Draws the codes one after the other in a single page. The file is written only after the last,
 * so an emoji that the set lacks stops the run and leaves the earlier file as it was.
 */
async function drawAll() {
  const browser = await chromium.launch(chromiumOptions());
  const page = await browser.newPage();
  const pictures: Record<string, string> = {};
  for (const code of emojiCodes) {
    const svg = drawing((emojiOfCode as Record<string, string>)[code] ?? '');
    const data = new Uint8Array(await pixels(page, svg));
    // Reduces the picture to a palette of at most COLOURS, which keeps the PNG small.
    const png = UPNG.encode([data.buffer], SIZE, SIZE, COLOURS) as ArrayBuffer;
    pictures[code] = Buffer.from(png).toString('base64');
  }
  await browser.close();
  mkdirSync('src/im/emoji/face', { recursive: true });
  const text = `${JSON.stringify(pictures, null, 2)}\n`;
  writeFileSync(FILE, text);
  console.log(`${FILE}: ${emojiCodes.length} pictures, ${text.length} bytes`);
}

void drawAll();

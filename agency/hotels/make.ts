/**
 * Draws the pictures that the demo hotels share, in the light and colours of the poster library. Run it
 * after changing a drawing: `node --import tsx agency/hotels/make.ts`, with the beginnings of the
 * names of those to draw anew, or none for all. It needs the Chromium of the browser tests.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { drawPhoto, withBrowser } from '../../scripts/lib/drawing';
import { front } from './pictures/fronts';
import { bathroom, lobby } from './pictures/halls';
import { balcony, pool } from './pictures/leisure';
import { family, king, suite, twin, type Palette } from './pictures/rooms';
import { breakfast } from './pictures/table';

/**
 * The folder sits beside this script, so the working directory of the caller has no influence on
 * where the pictures land.
 */
const FILES = join(__dirname, 'files');

/**
 * The check with satisfies holds each entry to the shape of Palette and still keeps the five keys
 * known to the compiler, so a misspelt name in the destructuring below fails to compile instead of
 * yielding undefined.
 */
const palettes = {
  oak: { wall: '#f1e9df', wood: '#b98a5e', floor: '#c99f74', cloth: '#2f8573', soft: '#d9cbb8' },
  walnut: { wall: '#e6dcd0', wood: '#7a5440', floor: '#9c7458', cloth: '#c8623f', soft: '#cdbda8' },
  sea: { wall: '#eef3f2', wood: '#c9a887', floor: '#d8bd9c', cloth: '#2f7fa6', soft: '#bcd3d6' },
  rose: { wall: '#f5e9e4', wood: '#a8785c', floor: '#bf9474', cloth: '#b8586a', soft: '#e0c4bb' },
  ink: { wall: '#d5d6da', wood: '#4d4650', floor: '#77686a', cloth: '#c99a4a', soft: '#8f97a8' },
} satisfies Record<string, Palette>;

const { oak, walnut, sea, rose, ink } = palettes;

/** Each kind has its pictures in a row; a hotel takes one of each that suits it. */
const kinds: Record<string, ((name: string) => string)[]> = {
  front: [
    (n) => front(n, 'tower', { hour: 'day', wall: '#eef0ee', accent: '#2f8573' }),
    (n) => front(n, 'tower', { hour: 'blue', wall: '#d8d3da', accent: '#c99a4a' }),
    (n) => front(n, 'tower', { hour: 'gold', wall: '#f3e6d6', accent: '#b8586a' }),
    (n) => front(n, 'grand', { hour: 'autumn', wall: '#f1e2c8', accent: '#b8483c' }),
    (n) => front(n, 'grand', { hour: 'blue', wall: '#efe0cc', accent: '#2f7fa6' }),
    (n) => front(n, 'resort', { hour: 'tropic', wall: '#fbf6ec', accent: '#f26a55' }),
    (n) => front(n, 'resort', { hour: 'gold', wall: '#f8ead6', accent: '#2f8fa6' }),
    (n) => front(n, 'inn', { hour: 'dusk', wall: '#f7f0e4', accent: '#d8452f' }),
    (n) => front(n, 'inn', { hour: 'autumn', wall: '#f7f0e4', accent: '#d8452f' }),
    (n) => front(n, 'urban', { hour: 'day', wall: '#f4efe6', accent: '#e8913c' }),
    (n) => front(n, 'urban', { hour: 'night', wall: '#e6e2e0', accent: '#3f8f86' }),
    (n) => front(n, 'urban', { hour: 'dawn', wall: '#f3ebe2', accent: '#4a7fb0' }),
    (n) => front(n, 'lodge', { hour: 'blue', wall: '#b87a4c', accent: '#e0564c' }),
    (n) => front(n, 'lodge', { hour: 'day', wall: '#c08a5a', accent: '#e0564c' }),
  ],
  lobby: [
    (n) => lobby(n, { hour: 'gold', outlook: 'garden', palette: oak }),
    (n) => lobby(n, { hour: 'blue', outlook: 'city', palette: walnut }),
    (n) => lobby(n, { hour: 'tropic', outlook: 'sea', palette: sea }),
    (n) => lobby(n, { hour: 'dusk', outlook: 'city', palette: ink }),
  ],
  king: [
    (n) => king(n, { hour: 'gold', outlook: 'city', palette: oak }),
    (n) => king(n, { hour: 'blue', outlook: 'city', palette: walnut }),
    (n) => king(n, { hour: 'tropic', outlook: 'sea', palette: sea }),
    (n) => king(n, { hour: 'dawn', outlook: 'garden', palette: rose }),
    (n) => king(n, { hour: 'night', outlook: 'peaks', palette: ink }),
  ],
  twin: [
    (n) => twin(n, { hour: 'day', outlook: 'garden', palette: oak }),
    (n) => twin(n, { hour: 'blue', outlook: 'city', palette: ink }),
    (n) => twin(n, { hour: 'tropic', outlook: 'sea', palette: sea }),
    (n) => twin(n, { hour: 'gold', outlook: 'city', palette: walnut }),
  ],
  family: [
    (n) => family(n, { hour: 'day', outlook: 'peaks', palette: walnut }),
    (n) => family(n, { hour: 'dusk', outlook: 'sea', palette: rose }),
  ],
  suite: [
    (n) => suite(n, { hour: 'dusk', outlook: 'city', palette: ink }),
    (n) => suite(n, { hour: 'day', outlook: 'peaks', palette: rose }),
    (n) => suite(n, { hour: 'blue', outlook: 'city', palette: oak }),
  ],
  bath: [
    (n) => bathroom(n, { hour: 'dusk', outlook: 'city', palette: ink }),
    (n) => bathroom(n, { hour: 'day', outlook: 'garden', palette: oak }),
    (n) => bathroom(n, { hour: 'tropic', outlook: 'sea', palette: sea }),
  ],
  breakfast: [
    (n) => breakfast(n, 'west', { hour: 'tropic', outlook: 'sea', palette: sea }),
    (n) => breakfast(n, 'east', { hour: 'autumn', outlook: 'garden', palette: oak }),
    (n) => breakfast(n, 'west', { hour: 'dawn', outlook: 'city', palette: rose }),
  ],
  pool: [
    (n) => pool(n, { hour: 'tropic', wall: '#ffffff', accent: '#f26a55' }, 'sea'),
    (n) => pool(n, { hour: 'blue', wall: '#ffffff', accent: '#f0b04c' }, 'city'),
    (n) => pool(n, { hour: 'gold', wall: '#ffffff', accent: '#2f8573' }, 'garden'),
  ],
  view: [
    (n) => balcony(n, { hour: 'dusk', wall: '#e6d2b8', accent: '#2f8573' }, 'sea'),
    (n) => balcony(n, { hour: 'day', wall: '#dcc4a4', accent: '#c8623f' }, 'peaks'),
    (n) => balcony(n, { hour: 'blue', wall: '#cfc4be', accent: '#c99a4a' }, 'city'),
  ],
};

/**
 * A name comes from the kind and the place in its row, counted from 1: the first front is front-1,
 * the last front-14. New pictures therefore belong at the end of a row. One put in the middle
 * shifts the names of those after it, and the files on disk then show other pictures than their
 * names stand for until the whole kind is drawn anew.
 */
const drawings = Object.entries(kinds).flatMap(([kind, list]) =>
  list.map((picture, index) => ({ name: `${kind}-${index + 1}`, picture })),
);

/**
 * Pixels of the finished picture, used both for the browser's viewport and for the outer svg, so
 * the drawing fills the page exactly. The shape is 7 to 5.
 */
const [WIDTH, HEIGHT] = [840, 600];
const KILOBYTES = 64;

/**
 * Lets the pictures draw in a space 1000 units wide whatever the size in pixels: the height
 * becomes 1000 * 600 / 840, about 714.3 units. The fronts bring an inner svg of 714 units, so a
 * change of the proportions here has to be carried over there.
 */
const framed = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 1000 ${(1000 * HEIGHT) / WIDTH}">${content}</svg>`;

/**
 * Draws the pictures whose names begin with one of the given words. An empty list selects all of
 * them, and a word that fits none is passed over without a message. The match is on the beginning
 * alone, so front-1 also draws front-10 to front-14, while king draws the five king rooms.
 */
async function makeAll(names: string[]) {
  // With recursive, a folder that already exists is no error and missing parents are made as well.
  mkdirSync(FILES, { recursive: true });
  await withBrowser(async (browser) => {
    const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
    // The pictures share one page, so each is awaited before the next begins; drawn side by side
    // they would replace one another's content.
    for (const { name, picture } of drawings)
      if (names.length === 0 || names.some((one) => name.startsWith(one)))
        await drawPhoto(page, framed(picture(name)), join(FILES, `${name}.jpg`), KILOBYTES);
  });
}

// The first two arguments are the paths of Node and of this script, the rest are the wanted names.
// Nothing awaits the promise, so a failure surfaces as an unhandled rejection.
void makeAll(process.argv.slice(2));

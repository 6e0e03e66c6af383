/**
 * Builds the app's icon font from Phosphor icons (MIT). `iconfont.json` maps a code point to its
 * icon: "house", "fill/star" for another weight, "seal+bold/x" for a mark inside a frame.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
// @ts-expect-error The package has no types.
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import iconOfCode from './iconfont.json';

const EM = 1024;
const ASCENT = 896; // the rest lies below the base line, so that a glyph sits in the middle of a line
const GRID = 256; // Phosphor's drawing size
const MARK_SCALE = 0.6;

const ICONS = 'node_modules/@phosphor-icons/core/assets';
const FONTS = 'assets/fonts';

function outline(icon: string) {
  const [name, weight = 'regular'] = icon.split('/').reverse();
  const file = weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`;
  const svg = readFileSync(`${ICONS}/${weight}/${file}`, 'utf8');
  const paths = [...svg.matchAll(/<path d="([^"]+)"/g)].map((match) => match[1]);
  if (!paths.length) throw new Error(`${file} has no path`);
  return svgpath(paths.join(''));
}

function glyph(code: string, icon: string) {
  const [frame = '', mark] = icon.split('+');
  const inset = (GRID * (1 - MARK_SCALE)) / 2;
  const parts = [outline(frame)];
  if (mark) parts.push(outline(mark).scale(MARK_SCALE).translate(inset, inset));
  const shape = parts.map((part) =>
    part
      .scale(EM / GRID, -EM / GRID)
      .translate(0, ASCENT)
      .round(0),
  );
  return `<glyph glyph-name="u${code}" unicode="&#x${code};" d="${shape.join('')}"/>`;
}

const glyphs = Object.entries(iconOfCode).map(([code, icon]) => glyph(code, icon));
const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="iconfont" horiz-adv-x="${EM}">
<font-face font-family="iconfont" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
<missing-glyph/>${glyphs.join('\n')}</font></defs></svg>`;

const { buffer }: { buffer: Uint8Array } = svg2ttf(font, { ts: 0 }); // no date: the same icons give the same file
mkdirSync(FONTS, { recursive: true });
writeFileSync(`${FONTS}/iconfont.ttf`, buffer);
console.log(`iconfont.ttf: ${glyphs.length} glyphs`);

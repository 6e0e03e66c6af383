/*
 * Turns one poster record into a complete SVG string, 569 units wide. The category decides which
 * of four layout functions runs. That function sizes the text, fetches the scenery from picture as
 * a nested SVG and returns bare markup, which the exported function wraps together with the foot.
 * The layout record supplies the heights, so the same functions serve the standard and the tall
 * format. Later markup paints over earlier markup, so the order of the parts within each template
 * matters.
 */
import { type DailyPoster, places } from '../catalogue';
import { type Light, lights, mix } from './colours';
import { picture } from './picture';
import { times } from './scene';
import { views } from './views';

/**
 * The family name has single quotes because write puts this string into an attribute with double
 * quotes.
 */
const SERIF = "'Noto Serif CJK SC', serif";
const INK = '#26433f';
/** The colour in which the app writes the adviser's name on the poster. */
const GREEN = '#237164';

/** The measures of the band that the app fills, in the units of a poster 569 wide. */
const STANDARD = { height: 1000, band: 826, code: { middle: 448, low: 954 }, name: 170 };
const TALL = { height: 1182.8, band: 1000.9, code: { middle: 441, low: 1136 }, name: 161 };
type Layout = typeof STANDARD;

interface Text {
  size: number;
  fill: string;
  serif?: boolean;
  bold?: boolean;
  /**
   * Centres the text on x instead of starting it there.
   */
  middle?: boolean;
  spacing?: number;
  /**
   * Further attributes as raw markup, such as the shadow filter or another text anchor.
   */
  more?: string;
}

/**
 * Letter spacing also follows the last letter, which would push centred text to the left by half a
 * space. The start is therefore moved by spacing / 2: at x 284.5 with spacing 5 the text is
 * anchored at 287.
 */
const write = (
  x: number,
  y: number,
  text: string,
  { size, fill, serif, bold, middle, spacing = 0, more = '' }: Text,
) =>
  `<text x="${x + (middle ? spacing / 2 : 0)}" y="${y}" font-size="${size}" fill="${fill}" ${serif ? `font-family="${SERIF}" style="font-feature-settings:'halt'"` : ''} ${bold ? 'font-weight="700"' : ''} ${middle ? 'text-anchor="middle"' : ''} letter-spacing="${spacing}" ${more}>${text}</text>`;

/**
 * The view must be a key of views; an unknown one throws here.
 */
const lightOf = (poster: DailyPoster) => lights[views[poster.view]!.light];
const paperOf = (poster: DailyPoster) => {
  const { haze, isNight }: Light = lightOf(poster);
  return isNight ? '#f7f4f6' : mix('#fffdf8', haze, 0.16);
};

/**
 * Takes the first place whose key begins the view's name, so the order of places counts when one
 * key is the beginning of another. A place named like its district is written once.
 */
function placeOf(poster: DailyPoster) {
  const place = places.find(({ key }) => poster.view.startsWith(key));
  if (!place) return '在路上';
  return place.name === place.district ? place.name : `${place.district} · ${place.name}`;
}

/** What stands around the adviser's photo, name and code, which the app draws into the free places. */
function foot({ height, band, code, name }: Layout) {
  // Baseline of the lowest text, 980 on the standard poster. The thin rule lies 21 above it, at
  // 959, and ends at 364, which is 84 short of the middle of the code.
  const low = height - 20;
  return `${write(name, band + 36, '想去哪儿，问我就好', { size: 15, fill: '#7d8a84', spacing: 1 })}
    <path d="M32 ${low - 21}H${code.middle - 84}" stroke="${GREEN}" stroke-width="1" opacity=".25"/>
    ${write(32, low, 'Velunor®国际机票网', { size: 13, fill: GREEN, bold: true, spacing: 1 })}
    ${write(code.middle, low, '长按识别，马上聊聊', { size: 13, fill: '#7d8a84', middle: true })}`;
}

/**
 * Drawn around the origin, as report moves them into place. In the second, the five rays stand at
 * -80, -40, 0, 40 and 80 degrees.
 */
const marks: Record<number, string> = {
  1: `<circle r="6"/>${times(8, (ray) => `<path transform="rotate(${ray * 45})" d="M-1.2-13h2.4v4h-2.4z"/>`)}`,
  2: `<path d="M-8 4a8 8 0 0 1 16 0zM-14 6.5h28V9h-28z"/>${times(5, (ray) => `<path transform="translate(0 4) rotate(${ray * 40 - 80})" d="M-1.2-15h2.4v4h-2.4z"/>`)}`,
  3: '<path d="M3-11a11 11 0 1 0 8 15A9 9 0 0 1 3-11z"/>',
};

/** The lines of a poster: a word on a ground of its own, and what it says. */
function list(lines: string[], x: number, y: number, step: number, colour: string, paper: string) {
  return lines
    .map((line, index) => {
      // Only the first two pieces are used, so a line must be a word, one space, and a text that
      // has no space itself.
      const [word = '', text = ''] = line.split(' ');
      // The pill grows by 17 for each letter of the word: two letters make it 54 wide, and the
      // text then starts 67 to the right of x.
      const wide = 20 + word.length * 17;
      const low = y + index * step;
      return `<rect x="${x}" y="${low - 20}" width="${wide}" height="27" rx="13.5" fill="${mix(paper, colour, 0.14)}"/>${write(x + wide / 2, low - 0.5, word, { size: 16, fill: colour, bold: true, middle: true })}${write(x + wide + 13, low, text, { size: 20, fill: INK })}`;
    })
    .join('');
}

/**
 * Points to the filter by its fixed id, so a layout that uses this must also put shadow() into its
 * defs.
 */
const SHADOW = 'filter="url(#shadow)"';
const shadow = (colour: string) =>
  `<filter id="shadow" x="-.2" y="-.5" width="1.4" height="2"><feDropShadow dx="0" dy="1.5" stdDeviation="5" flood-color="${colour}" flood-opacity=".55"/></filter>`;

/**
 * Strongest at from and clear at to, both in poster units. From may be the greater of the two, as
 * in journey, where the lower veil fades upwards.
 */
const veil = (id: string, colour: string, from: number, to: number, strength: number) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${from}" y2="${to}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>`;

const ACCENTS: Record<number, string> = { 1: '#1f86a6', 2: '#cf6a33', 3: '#5458a0' };

/** The news of the morning, noon and evening: the picture above, and a sheet with what is good to know. */
function report(poster: DailyPoster, layout: Layout, name: string) {
  const light: Light = lightOf(poster);
  const paper = paperOf(poster);
  const accent = ACCENTS[poster.category]!;
  // The sheet is measured upwards from the band, 46 for each line. Four lines on the standard
  // poster put it at 826 - 52 - 184 = 590, so more lines leave less picture.
  const sheet = layout.band - 52 - poster.lines.length * 46;
  const horizon = sheet - (poster.tall ? 252 : 186);
  // Long titles shrink to stay on one line: ten letters give 50, while eight would give 62.5 and
  // are held at 56.
  const size = Math.min(56, 500 / poster.title.length);
  // Frame.above counts in thousandths of the width, hence the division: a horizon at 404 becomes
  // about 710. The extra 30 of height lets the picture reach beneath the curved edge of the sheet.
  const scene = picture(poster.view, { width: 569, height: sheet + 30, above: horizon / 0.569 });
  // A pale sky takes dark letters without a shadow, and the veil behind them is then switched off
  // by dim.
  const words = light.isPale ? { fill: INK } : { fill: '#ffffff', more: SHADOW };
  const dim = light.isPale ? 0 : 0.62;
  // The sheet must follow the scene, whose lower edge it hides. The place is aligned to the right
  // through more and leaves middle unset, since that would write a second text-anchor.
  return `<defs>${shadow(mix(light.sky[0], '#000000', 0.35))}${veil('top', mix(light.sky[0], '#12304a', 0.25), 0, 250, dim)}</defs>
    ${scene}<rect width="569" height="250" fill="url(#top)"/>
    <g transform="translate(46 50)" fill="${words.fill}">${marks[poster.category]}</g>
    ${write(70, 57, name, { ...words, size: 20, bold: true, spacing: 4 })}
    ${write(537, 56, placeOf(poster), { ...words, size: 15, more: `${words.more ?? ''} text-anchor="end"`, spacing: 1 })}
    ${write(32, 74 + size, poster.title, { ...words, size, serif: true, bold: true, spacing: 1 })}
    <path d="M0 ${sheet + 8}Q150 ${sheet - 18} 300 ${sheet + 2}T569 ${sheet - 4}V${layout.height}H0z" fill="${paper}"/>
    ${list(poster.lines, 32, sheet + 52, 46, accent, paper)}`;
}

/** A journey on offer: the picture fills the poster, with its stations at the foot. */
function journey(poster: DailyPoster, layout: Layout) {
  const light = lightOf(poster);
  const dark = mix(light.shade, '#0c1a2c', 0.45);
  const edge = layout.band - 24;
  const size = Math.min(64, 470 / poster.title.length);
  const white = { fill: '#ffffff', more: SHADOW };
  const stations = poster.lines.map((line, index) => {
    const [word = '', text = ''] = line.split(' ');
    // With edge at 802 the baselines are 690, 730 and 770, and the dots lie 7 higher. The dashed
    // line below runs from 683 to 763, exactly from the first to the third dot, so it fits three
    // stations.
    const y = edge - 112 + index * 40;
    // Words of up to three letters count as three, so their texts align at 139; a longer word
    // pushes its own text to the right.
    return `<circle cx="46" cy="${y - 7}" r="5" fill="#ffd98a"/>${write(64, y, word, { size: 20, fill: '#ffe3a8', bold: true })}${write(64 + Math.max(3, word.length) * 21 + 12, y, text, { size: 20, fill: '#ffffff' })}`;
  });
  // The lower veil keeps its full strength below edge - 134, because a gradient holds its end
  // colour beyond its stops. The paper comes last and covers the 10 units by which picture and
  // veil pass the edge.
  return `<defs>${shadow(mix(light.sky[0], '#000000', 0.4))}${veil('top', mix(light.sky[0], '#12304a', 0.25), 0, 300, 0.6)}${veil('low', dark, edge - 134, edge - 270, 0.97)}</defs>
    ${picture(poster.view, { width: 569, height: edge + 10, above: 840 })}
    <rect width="569" height="300" fill="url(#top)"/><rect y="${edge - 270}" width="569" height="280" fill="url(#low)"/>
    ${write(284.5, 64, placeOf(poster), { ...white, size: 17, middle: true, spacing: 5 })}
    <path d="M262 82h45" stroke="#fff" stroke-width="1.5" opacity=".8"/>
    ${write(284.5, 100 + size, poster.title, { ...white, size, serif: true, bold: true, middle: true, spacing: 2 })}
    ${write(284.5, 136 + size, poster.summary.replace(/。$/, ''), { ...white, size: 18, middle: true, spacing: 1 })}
    <path d="M46 ${edge - 119}v80" stroke="#ffd98a" stroke-width="1.5" stroke-dasharray="3 4"/>${stations.join('')}
    <rect y="${edge}" width="569" height="300" fill="${paperOf(poster)}"/>`;
}

/** Quiet places to stay: a window in a white wall. */
function window(poster: DailyPoster, layout: Layout) {
  const paper = paperOf(poster);
  const gold = '#9c7a4a';
  // The opening is 401 wide, from 84 to 485, and its top is at 372 - 200.5 = 171.5. The picture
  // placed at 84, 152 must keep covering it; the gold outline repeats the shape 10 units further
  // out.
  const arch = 'M84 640V372a200.5 200.5 0 0 1 401 0v268z';
  const lines = poster.lines.map((line, index) => {
    const [word = '', text = ''] = line.split(' ');
    const y = 692 + index * 37;
    return `${write(118, y, word, { size: 17, fill: gold, bold: true, spacing: 2 })}<path d="M168 ${y - 13}v15" stroke="${gold}" opacity=".5"/>${write(182, y, text, { size: 18.5, fill: INK })}`;
  });
  return `<defs><clipPath id="arch"><path d="${arch}"/></clipPath></defs><rect width="569" height="${layout.height}" fill="${paper}"/>
    ${write(284.5, 62, 'Lumbra', { size: 25, fill: gold, serif: true, middle: true, spacing: 9 })}
    ${write(284.5, 122, poster.title, { size: 44, fill: INK, serif: true, bold: true, middle: true, spacing: 5 })}
    <g clip-path="url(#arch)">${picture(poster.view, { width: 401, height: 490, above: 760 }, 'x="84" y="152"')}</g>
    <path d="${arch}" fill="none" stroke="#fff" stroke-width="9"/><path d="M74 649V372a210.5 210.5 0 0 1 421 0v277z" fill="none" stroke="${gold}" stroke-width="1.2" opacity=".7"/>
    ${lines.join('')}`;
}

/** Travelling with those one loves: a picture postcard. */
function postcard(poster: DailyPoster, layout: Layout) {
  const light = lightOf(poster);
  const paper = mix('#fffaf0', paperOf(poster), 0.7);
  const red = '#c8503c';
  const size = Math.min(48, 480 / poster.title.length);
  // Four wavy lines in one path, 9 apart and 60 long. Moved by -34 they run from -100 to -40, to
  // the left of the postmark's middle.
  const waves = times(4, (row) => `M-66 ${-14 + row * 9}q10-7 20 0t20 0 20 0`);
  return `<defs>${shadow(mix(light.shade, '#5a4030', 0.5))}</defs><rect width="569" height="${layout.height}" fill="${paper}"/>
    <g transform="rotate(-2 284 300)"><rect x="36" y="42" width="497" height="520" rx="3" fill="#fff" ${SHADOW}/>${picture(poster.view, { width: 465, height: 460, above: 640 }, 'x="52" y="58"')}
    ${write(54, 548, placeOf(poster), { size: 17, fill: '#7d7468', serif: true, spacing: 2 })}</g>
    <g transform="translate(470 520) rotate(-12)" fill="none" stroke="${red}" stroke-width="2.4" opacity=".85"><circle r="43" fill="${paper}" fill-opacity=".82"/><circle r="36" stroke-width="1.2"/><path d="${waves}" transform="translate(-34 0)" stroke-width="1.6" opacity=".8"/><g stroke="none">${write(0, -3, '同行', { size: 20, fill: red, bold: true, middle: true, spacing: 2 })}${write(0, 19, '天地', { size: 20, fill: red, bold: true, middle: true, spacing: 2 })}</g></g>
    ${write(34, 590 + size, poster.title, { size, fill: INK, serif: true, bold: true, spacing: 1 })}
    ${list(poster.lines, 34, 694, 42, red, paper)}`;
}

/**
 * Having a name here is what makes a category a report, so a new entry also needs one in marks and
 * in ACCENTS.
 */
const NAMES: Record<number, string> = { 1: '航旅午报', 2: '航旅早报', 3: '航旅晚报' };

/** A daily poster, 569 wide. */
export function posterPicture(poster: DailyPoster) {
  const layout = poster.tall ? TALL : STANDARD;
  const name = NAMES[poster.category];
  // Any category other than 4 and 6 falls to the postcard; for a named category this choice is not
  // used.
  const draw = poster.category === 4 ? journey : poster.category === 6 ? window : postcard;
  const content = name ? report(poster, layout, name) : draw(poster, layout);
  // The outer height is a whole number while the viewBox keeps the exact one: 1183 and 1182.8 on
  // the tall poster.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="569" height="${Math.round(layout.height)}" viewBox="0 0 569 ${layout.height}" font-family="'Noto Sans CJK SC', sans-serif">${content}${foot(layout)}</svg>`;
}

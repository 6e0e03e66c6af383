/*
 * Draws a breakfast table by a window as SVG text, with one of two sets of dishes. The small
 * functions draw each dish around its own origin, mostly its foot or middle, and at places and
 * scales it on the table. Breakfast makes the scene, paints the blurred view, the table top and
 * its cloth, and then adds the chosen set. One Scene is shared throughout, so its random numbers
 * are used up in drawing order and its definitions are read at the end.
 */
import { mix } from '../../posters/pictures/colours';
import { FOLIAGE, leaves } from '../../posters/pictures/nature';
import { type Scene, at, times } from '../../posters/pictures/scene';
import type { Inside } from './rooms';
import { across, dark, inside, shine } from './room';
import { outdoors } from './windows';

/** Plates are seen from above at this slope. */
const SLOPE = 0.4;

/**
 * From below upwards: a blurred shadow, the edge 4 units lower, the white top, the coloured rim
 * and the sunken middle. A radius of 138 gives a top 138 × 0.4 = 55.2 high from its centre. The
 * content is laid on last around that centre and is not clipped, so it has to fit the radius.
 */
const plate = (s: Scene, radius: number, content = '', rim = '#c9d8d4') =>
  `<ellipse cy="${radius * 0.1}" rx="${radius * 1.06}" ry="${radius * SLOPE * 1.12}" fill="#2a1d22" opacity=".26" filter="${s.blur(5)}"/><ellipse cy="4" rx="${radius}" ry="${radius * SLOPE}" fill="${s.tone('#d9d0c6')}"/><ellipse rx="${radius}" ry="${radius * SLOPE}" fill="${s.tone('#ffffff')}"/><ellipse rx="${radius * 0.93}" ry="${radius * SLOPE * 0.93}" fill="none" stroke="${s.tone(rim)}" stroke-width="2.4"/><ellipse cy="2" rx="${radius * 0.72}" ry="${radius * SLOPE * 0.7}" fill="${s.tone('#f1ebe4')}"/>${content}`;

/** Its dough lies in rolls, the thickest in the middle. */
const croissant = (s: Scene, x: number, y: number, turn: number) => {
  // Made once outside the loop, so the rolls share one gradient definition.
  const crust = s.fade(-34, 20, s.tone('#f3bd6a'), s.tone('#b8692c'));
  // The rolls run from the tips inwards so that the middle one lies on top. Roll 0 has size 1 and
  // radii 22 and 26; roll 3 has size 0.4 and radii 10.6 and 10.4, and sits at x 51, y 23.4, turned
  // by 39 degrees, which bends the row into a crescent.
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${[-3, 3, -2, 2, -1, 1, 0]
    .map((roll) => {
      const size = 1 - Math.abs(roll) * 0.2;
      return `<ellipse cx="${roll * 17}" cy="${roll * roll * 2.6}" rx="${19 * size + 3}" ry="${26 * size}" transform="rotate(${roll * 13} ${roll * 17} ${roll * roll * 2.6})" fill="${crust}" stroke="${s.tone('#a85c26')}" stroke-width="1.6"/><path d="M${roll * 17 - 5}${roll * roll * 2.6 - 14 * size}q5-4 10 0" stroke="#fff2cf" stroke-width="3" fill="none" opacity=".6" stroke-linecap="round"/>`;
    })
    .join('')}</g>`;
};

/**
 * Two wavy lines, 24 units apart, rise 84 units from the given y. The second half of each repeats
 * the curve mirrored, so callers pass a y just above the drink or the food.
 */
const steam = (s: Scene, x: number, y: number) =>
  `<path d="M${x - 12} ${y}q-12-22 0-42t0-42M${x + 12} ${y + 2}q-12-22 0-42t0-42" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".3" filter="${s.blur(5)}"/>`;

/**
 * The handle comes before the body, which hides its ends. The drink's ellipse is smaller than the
 * white one under it, and the difference shows as the lip of the cup. The given colour paints both
 * the band and the rim of the saucer.
 */
const cup = (s: Scene, colour: string, drink = '#6b3f2a') =>
  `${plate(s, 66, '', colour)}<path d="M40-40q30-4 28 16t-36 16" fill="none" stroke="${s.tone('#f4eee6')}" stroke-width="8"/><path d="M-46-54Q-44 4-16 8H16Q44 4 46-54z" fill="${across(s, -46, 46, s.tone('#ffffff'), s.tone('#ffffff'), s.tone(dark(s, '#e2d8ce', 0.22)))}"/><path d="M-45-34Q0-14 45-34l-2 11Q0-4-43-23z" fill="${s.tone(colour)}"/><ellipse cy="-54" rx="46" ry="15" fill="${s.tone('#ffffff')}"/><ellipse cy="-52" rx="40" ry="11.5" fill="${s.tone(drink)}"/><path d="M-15-54q15-11 30 0-6 7-15 10-9-3-15-10z" fill="${s.tone(mix(drink, '#fff1dc', 0.72))}"/>${steam(s, 0, -70)}`;

/**
 * The juice starts at -88 and the glass at -112, so the top 24 units stay empty. The gradient's
 * ends at -25 and 25 are in the glass's own units and still fit after at has moved and scaled it,
 * as across defines it in user space.
 */
const juice = (s: Scene, colour: string) =>
  `<ellipse cy="2" rx="30" ry="9" fill="#2a1d22" opacity=".25" filter="${s.blur(4)}"/><path d="M-27-112L-21 0Q0 8 21 0L27-112z" fill="#fff" opacity=".4"/><path d="M-25-88L-20-3Q0 4 20-3L25-88z" fill="${across(s, -25, 25, s.tone(mix(colour, '#ffffff', 0.25)), s.tone(colour))}"/><ellipse cy="-88" rx="25" ry="7" fill="${s.tone(mix(colour, '#ffffff', 0.4))}"/><ellipse cy="-112" rx="27" ry="8" fill="none" stroke="#fff" stroke-width="2.5" opacity=".8"/><path d="M8-96L24-150" stroke="${s.tone('#e8604c')}" stroke-width="5"/><circle cx="-22" cy="-108" r="19" fill="${s.tone('#f6a83c')}"/><circle cx="-22" cy="-108" r="14" fill="${s.tone('#ffd27a')}"/><path d="M-22-121v26M-34-108h24M-31-117l18 18M-13-117l-18 18" stroke="${s.tone('#f6a83c')}" stroke-width="1.8"/>`;

const fruit = (s: Scene) => {
  // Rows of eight, 12 units apart, each piece shifted a little at random. Index 17 falls in column
  // 1 of row 2: x is -44 + 12.5 = -31.5 and y is -38 - 24 = -62 before the shift. The third row
  // stays short, which rounds off the heap.
  const heap = times(22, (index) => {
    const x = -44 + (index % 8) * 12.5 + s.random(-3, 3);
    const y = -38 - Math.floor(index / 8) * 12 + s.random(-2, 2);
    const colour = s.pick(['#d63b4c', '#5a4a9c', '#8fbf4c', '#f0863c', '#e0566a']);
    return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="11" fill="${s.tone(colour)}"/><circle cx="${(x - 3).toFixed(1)}" cy="${(y - 4).toFixed(1)}" r="3" fill="#fff" opacity=".55"/>`;
  });
  // The bowl is painted after the heap so that its front hides the lower part of the bottom row;
  // the leaf goes on top of all.
  return `<ellipse cy="2" rx="52" ry="12" fill="#2a1d22" opacity=".26" filter="${s.blur(5)}"/>${heap}<path d="M-62-40Q-54 4-24 6H24Q54 4 62-40q-62 20-124 0z" fill="${across(s, -62, 62, s.tone('#ffffff'), s.tone(dark(s, '#d8d2ca', 0.25)))}"/><path d="M-10-76q10-16 26-10-8 14-26 10z" fill="${s.tone('#5a9a58')}"/>`;
};

/**
 * Reaches to x 99 on the right, where the second tomato ends, so the plate beneath needs a larger
 * radius than that.
 */
const egg = (s: Scene) =>
  `<path d="M-62 0q-6-22 26-21 16-12 40-4 38-4 40 14 16 16-18 22-24 12-46 3-38 5-42-14z" fill="${s.tone('#fffdf6')}" stroke="${s.tone('#ecdcc4')}" stroke-width="2"/><ellipse cx="-4" cy="-7" rx="21" ry="12" fill="${s.tone('#f8ab2e')}"/><ellipse cx="-10" cy="-11" rx="7" ry="3" fill="#fff" opacity=".7"/><path d="M58-8q26-18 44 2-20 16-44-2z" fill="${s.tone('#6fa84f')}"/><circle cx="66" cy="12" r="12" fill="${s.tone('#dc4a3c')}"/><circle cx="88" cy="16" r="11" fill="${s.tone('#e86450')}"/>`;

/**
 * The three larger clusters sit on the ends of the three stems, and two smaller ones fill the
 * gaps; move a stem and its cluster together. The vase comes last, as its mouth at -66 has to
 * cover the stems, which start at -60.
 */
const flowers = (s: Scene, colours: [string, string, string]) =>
  `<ellipse cy="2" rx="28" ry="8" fill="#2a1d22" opacity=".25" filter="${s.blur(4)}"/><path d="M-4-60Q-30-100-44-130M0-60v-92M4-60q26-40 42-62" fill="none" stroke="${s.tone('#5a8a52')}" stroke-width="4"/>${leaves(
    s,
    [
      [-44, -136, 26],
      [0, -160, 30],
      [44, -130, 27],
      [-14, -118, 18],
      [22, -112, 18],
    ],
    colours,
  )}<path d="M-15-66q-22 34-8 64h46q14-30-8-64z" fill="${across(s, -26, 26, s.tone('#dcebe6'), s.tone('#7fa8a0'))}"/>`;

/** Bamboo baskets with buns. */
const steamer = (s: Scene) => {
  // One basket wall, 34 units high, with its front curved as the lower half of an ellipse.
  const ring = (y: number) =>
    `<path d="M-104 ${y}v34a104 41 0 0 0 208 0v-34z" fill="${across(s, -104, 104, s.tone('#e6bd7c'), s.tone('#f0cf96'), s.tone('#b07c42'))}"/><path d="M-104 ${y + 20}a104 41 0 0 0 208 0" fill="none" stroke="${s.tone('#9a6835')}" stroke-width="4"/>`;
  const bun = (x: number, y: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="31" ry="23" fill="${s.tone('#fffaf2')}"/><path d="M${x - 27} ${y + 8}q27 20 54 0-4 17-27 17t-27-17z" fill="${s.tone('#e2d3c2')}" opacity=".8"/><path d="M${x} ${y - 14}q-9 3-16 13M${x} ${y - 14}q-2 7-3 15M${x} ${y - 14}q8 4 15 13" fill="none" stroke="${s.tone('#cdb9a2')}" stroke-width="2.4" stroke-linecap="round"/>`;
  // The rings are placed at 8 and -26, exactly one wall height apart, so the upper basket rests on
  // the lower. The ellipse at -26 has the same radii as the wall's curve and closes the top. The
  // front bun follows the two behind it.
  return `<ellipse cy="52" rx="112" ry="40" fill="#2a1d22" opacity=".3" filter="${s.blur(6)}"/>${ring(8)}${ring(-26)}<ellipse cy="-26" rx="104" ry="41" fill="${s.tone('#d9a964')}"/><ellipse cy="-24" rx="92" ry="34" fill="${s.tone('#f5e2ba')}"/>${bun(-42, -38)}${bun(40, -40)}${bun(-2, -24)}${steam(s, -30, -64)}${steam(s, 36, -66)}`;
};

/**
 * Bits are given in the bowl's own units and lie on the food, whose surface is centred at y -48
 * with radii 64 and 20. They are painted over the food but under the steam.
 */
const bowl = (s: Scene, colour: string, content: string, bits = '') =>
  `<ellipse cy="3" rx="52" ry="14" fill="#2a1d22" opacity=".28" filter="${s.blur(5)}"/><path d="M-72-50Q-62 2-26 6H26Q62 2 72-50z" fill="${across(s, -72, 72, s.tone('#ffffff'), s.tone(dark(s, '#dcd4cb', 0.2)))}"/><path d="M-70-36Q0-8 70-36l-4 13Q0 4-66-23z" fill="${s.tone(colour)}"/><ellipse cy="-50" rx="72" ry="25" fill="${s.tone('#ffffff')}"/><ellipse cy="-48" rx="64" ry="20" fill="${s.tone(content)}"/>${bits}${steam(s, 0, -64)}`;

/**
 * Each stick turns about its own middle, as the shift comes before the rotation. The farther one,
 * at y -20, is drawn first.
 */
const dough = (s: Scene) =>
  [-20, 6]
    .map(
      (y, index) =>
        `<g transform="translate(0 ${y}) rotate(${index ? 5 : -6})"><path d="M-84-12q10-9 24-4 16-7 32 0 18-6 34 0 16-6 32 1 22-3 24 10t-20 13q-18 5-36 0-16 5-34 0-18 5-34-1-26 2-28-9z" fill="${s.fade(-18, 12, s.tone('#f2bd68'), s.tone('#b86c2c'))}"/><path d="M-70-5q60 8 146-1" fill="none" stroke="${s.tone('#8f5222')}" stroke-width="2.4" opacity=".5"/></g>`,
    )
    .join('');

/**
 * The keys are also the kinds that breakfast accepts, so a new set added here can be asked for at
 * once.
 */
const served = {
  // Listed by the y of their place, from 440 to 650, so that nearer dishes overlap farther ones.
  // Scales differ because each dish is drawn in a size of its own.
  west: (s: Scene, cloth: string) =>
    at(846, 440, 1.15, flowers(s, FOLIAGE.cherry)) +
    at(640, 462, 1.3, juice(s, '#f79a2c')) +
    at(176, 470, 1.5, fruit(s)) +
    at(440, 562, 1.5, plate(s, 138, croissant(s, -44, -18, -8) + croissant(s, 52, 4, 10), cloth)) +
    at(818, 628, 1.32, plate(s, 136, egg(s), cloth)) +
    at(146, 650, 1.5, cup(s, cloth)),
  // The small plate comes after the right bowl though it lies slightly higher; at 1.1 × 74 units
  // either side of x 492 it stays clear of both bowls.
  east: (s: Scene, cloth: string) =>
    at(160, 450, 1.15, flowers(s, FOLIAGE.maple)) +
    at(482, 480, 1.62, steamer(s)) +
    at(828, 486, 1.25, plate(s, 124, dough(s), cloth)) +
    at(166, 650, 1.6, bowl(s, cloth, '#fbf3e2')) +
    at(
      826,
      668,
      1.55,
      bowl(
        s,
        cloth,
        '#f7efe0',
        `<g fill="${s.tone('#6fa84f')}">${times(9, (index) => `<circle cx="${-38 + index * 9}" cy="${-50 + (index % 3) * 5}" r="3.4"/>`)}</g><ellipse cx="10" cy="-50" rx="16" ry="6" fill="${s.tone('#e89a4c')}"/>`,
      ),
    ) +
    at(
      492,
      660,
      1.1,
      plate(
        s,
        74,
        `<path d="M-34 2q14-15 30-3 12-14 34-1-10 13-32 10-18 6-32-6z" fill="${s.tone('#8f3f2c')}"/><path d="M-20-4l38 6M-6-8l24 14" stroke="${s.tone('#d8754c')}" stroke-width="3"/>`,
        cloth,
      ),
    ),
};

/** The table by the window, in the morning. */
export function breakfast(
  name: string,
  kind: keyof typeof served,
  { hour, outlook, palette }: Inside,
) {
  const s = inside(hour, name);
  const { wood, soft, cloth } = palette;
  const top = s.fade(330, 714, s.tone(mix(wood, '#ffffff', 0.3)), s.tone(wood));
  // Lines of grain spread apart towards the viewer: row 1 lies at 345.6 and row 10 at 504. Each
  // bends by up to 7 units one way and then the other.
  const grain = times(
    16,
    (row) => `M0 ${344 + row * row * 1.6}q260 ${s.random(-7, 7).toFixed(0)} 500 0t500 0`,
  );
  const frame = s.tone('#7d6a5c');
  // The view runs past the table's edge at 322, so the table hides its blurred lower border. The
  // glow is added before the table because it lightens what is already drawn. The cloth widens
  // from 500 to 800 units to follow the slope of the table, and the patch of sunlight falls on it
  // but under the dishes.
  const content = `<g filter="${s.blur(2.2)}">${outdoors(name, { outlook, hour, above: 0.7 }, [-10, -10], [1020, 350])}</g>
    <path d="M330 0V330M670 0V330" stroke="${frame}" stroke-width="12"/>${shine(s, 760, 80, 420, 0.7)}
    <rect y="322" width="1000" height="400" fill="${top}"/><path d="M0 322h1000" stroke="${s.tone(mix(wood, '#ffffff', 0.6))}" stroke-width="6"/><path d="${grain}" fill="none" stroke="${s.tone(dark(s, wood, 0.5))}" stroke-width="2" opacity=".22"/>
    <path d="M250 325H750L900 720H100z" fill="${s.tone(mix(soft, '#ffffff', 0.5))}" opacity=".92"/><path d="M268 325L130 720M732 325L870 720" stroke="${s.tone(cloth)}" stroke-width="5" opacity=".7"/>
    <path d="M560 325H1000V560L700 720H300z" fill="#fff3d0" opacity=".3" filter="${s.blur(14)}" style="mix-blend-mode:soft-light"/>${served[kind](s, cloth)}`;
  // Content has to be built first: read any earlier, defs would lack the gradients and filters
  // that the dishes refer to.
  return s.defs + content;
}

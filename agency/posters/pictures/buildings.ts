/*
 * Draws buildings and what belongs to them as strings of SVG, for a scene that supplies light,
 * colours, gradients and chance. The larger shapes are put together from smaller ones: a skyline
 * from walls and windows, an old town from pagodas of one storey. Shapes without a position of
 * their own stand on y = 0 around x = 0 and grow into negative y, so the caller has to move them
 * into place. What comes later in a string covers what comes before, so the order of the parts
 * matters.
 */
import { mix } from './colours';
import { type Point, type Scene, shape, times } from './scene';

/**
 * Gives text with one decimal, for use in markup only; adding to it would join strings.
 */
const round = (value: number) => value.toFixed(1);
export const LAMP = '#ffd98a';

/** A wall whose side away from the sun is darker. */
export function block(
  s: Scene,
  x: number,
  low: number,
  width: number,
  height: number,
  colour: string,
  distance = 0,
) {
  const fill = s.define(
    (id) =>
      `<linearGradient ${id}><stop offset="${s.light.sun.x < 500 ? 0 : 1}" stop-color="${s.tone(colour, distance)}"/><stop offset="${s.light.sun.x < 500 ? 1 : 0}" stop-color="${s.tone(mix(colour, s.light.shade, 0.38), distance)}"/></linearGradient>`,
  );
  // SVG measures y downwards, so the upper edge is the foot less the height: a foot at 2 and a
  // height of 100 start the wall at -98.
  return `<rect x="${round(x)}" y="${round(low - height)}" width="${round(width)}" height="${round(height)}" fill="${fill}"/>`;
}

/** Rows of windows: at night some are lit. */
export function windows(
  s: Scene,
  x: number,
  low: number,
  width: number,
  height: number,
  step = 13,
  share = 0.55,
) {
  const panes: string[] = [];
  // With a step of 13, a foot at 0 and a height of 100, rows run from -90.9 to -12.9, which makes
  // seven. The margins keep panes off the edges. The step must be above zero, or the loop would
  // not end.
  for (let row = low - height + step * 0.7; row < low - step * 0.6; row += step)
    for (let column = x + step * 0.5; column < x + width - step * 0.5; column += step * 0.8)
      if (s.random() < share)
        panes.push(
          `M${round(column)} ${round(row)}h${round(step * 0.4)}v${round(step * 0.5)}h${round(-step * 0.4)}z`,
        );
  const glass = s.light.isNight ? LAMP : s.tone('#5f7f9c');
  return `<path d="${panes.join('')}" fill="${glass}" opacity="${s.light.isNight ? 0.9 : 0.4}"/>`;
}

/** A city on the horizon, behind everything that has a name. */
export function skyline(
  s: Scene,
  from: number,
  to: number,
  height: number,
  distance = 0.4,
  colour = '#7d93ad',
) {
  let x = from;
  const houses: string[] = [];
  while (x < to) {
    const width = s.random(26, 62);
    // Chance is multiplied by a slow wave between 0.4 and 1, so the city rises and falls instead
    // of being evenly jagged. For a height of 100 the houses are between 14 and 100 high.
    const high = height * s.random(0.35, 1) * (0.7 + 0.3 * Math.sin((x - from) / 90));
    houses.push(
      block(
        s,
        x,
        2,
        width,
        high,
        s.pick([colour, mix(colour, '#ffffff', 0.18), mix(colour, '#334a66', 0.2)]),
        distance,
      ),
    );
    // About one house in four gets a mast. It reaches down to 2 - high, just where the wall
    // begins, since the walls have their foot at 2.
    if (s.random() < 0.25)
      houses.push(
        `<rect x="${round(x + width / 2)}" y="${round(-high - 24)}" width="2.5" height="26" fill="${s.tone(colour, distance)}"/>`,
      );
    houses.push(windows(s, x + 2, 0, width - 4, high, 11, s.light.isNight ? 0.4 : 0.5));
    // Neighbours may overlap by up to 6 or leave a gap of up to 5. The narrowest house still moves
    // on by 20, so the loop ends, though the last house can reach beyond `to`.
    x += width + s.random(-6, 5);
  }
  return houses.join('');
}

/** A light that makes the air around it shine, at night. */
export const halo = (
  s: Scene,
  x: number,
  y: number,
  radius: number,
  colour = LAMP,
  strength = 0.6,
) =>
  s.light.isNight
    ? `<circle cx="${x}" cy="${y}" r="${radius}" fill="${s.glow(colour, strength)}"/>`
    : '';

/** What floodlights shine on keeps its colour at night. */
export const flood = (s: Scene, colour: string, distance = 0) =>
  s.light.isNight
    ? mix(s.tone(colour, distance), mix(colour, LAMP, 0.35), 0.72)
    : s.tone(colour, distance);

/** An eastern roof with raised corners, its eaves at the height given. */
function roof(s: Scene, y: number, half: number, height: number, colour: string, ridge = 0.45) {
  // The corners sit this much above the eaves' lowest line, and the curves sweep up to them.
  const lift = height * 0.42;
  const top = half * ridge;
  const [tiles, edge] = [s.tone(colour), s.tone(mix(colour, s.light.shade, 0.5))];
  // One line of tiles for about every 7 units of half the width, running from the narrow ridge out
  // to the eaves: a half of 70 gives ten.
  const rows = times(Math.round(half / 7), (index) => {
    const share = (index + 0.5) / Math.round(half / 7) - 0.5;
    return `M${round(share * 2 * top)} ${round(y - height)}L${round(share * 1.86 * half)} ${round(y - 2)}`;
  });
  // The tiles come first, then their lines, the dark edge under the eaves and last the ridge,
  // which is never thinner than 3.
  return `<path d="M${-half} ${round(y - lift)}Q${-half * 0.72} ${round(y - height * 0.25)} ${-top} ${round(y - height)}H${top}Q${half * 0.72} ${round(y - height * 0.25)} ${half} ${round(y - lift)}Q${half * 0.8} ${y} ${half * 0.6} ${y}H${-half * 0.6}Q${-half * 0.8} ${y} ${-half} ${round(y - lift)}z" fill="${tiles}"/>
    <path d="${rows}" stroke="${edge}" stroke-width="1.3" opacity=".55"/>
    <path d="M${-half} ${round(y - lift)}Q${-half * 0.8} ${y} ${-half * 0.6} ${y}H${half * 0.6}Q${half * 0.8} ${y} ${half} ${round(y - lift)}l-3 6Q${half * 0.8} ${y + 6} ${half * 0.6} ${y + 6}H${-half * 0.6}Q${-half * 0.8} ${y + 6} ${-half + 3} ${round(y - lift + 6)}z" fill="${edge}"/>
    <path d="M${-top - 4} ${round(y - height)}h${top * 2 + 8}" stroke="${edge}" stroke-width="${round(Math.max(3, height * 0.1))}"/>`;
}

export interface Tower {
  tiers: number;
  width: number;
  /** Of one storey with its roof. */
  storey: number;
  roof: string;
  wall: string;
  /** How much narrower each storey is. */
  shrink?: number;
  /**
   * Width of the roof against the wall beneath it: at 1.45 a wall of 100 carries a roof of 145.
   */
  eaves?: number;
  spire?: boolean;
}

/** Storeys with a roof each: pagodas, castles, gates and halls. */
export function pagoda(
  s: Scene,
  { tiers, width, storey, roof: tiles, wall, shrink = 0.84, eaves = 1.45, spire = false }: Tower,
) {
  let y = 0;
  const parts: string[] = [];
  for (let tier = 0; tier < tiers; tier++) {
    // Both width and height shrink with each storey. At 0.84, a first storey 100 wide and 60 high
    // is followed by one of 84 by 50.4.
    const scale = shrink ** tier;
    const [half, high] = [(width / 2) * scale, storey * scale];
    // At night the wall is mixed half with lamplight and drawn flat, as if lit evenly; by day
    // `block` shades it.
    const paint = s.light.isNight ? mix(s.tone(wall), LAMP, 0.5) : wall;
    parts.push(
      s.light.isNight
        ? `<rect x="${-half}" y="${y - high * 0.62}" width="${half * 2}" height="${high * 0.62}" fill="${paint}"/>`
        : block(s, -half, y, half * 2, high * 0.62, paint),
      `<path d="${times(Math.max(3, Math.round(half / 9)), (index) => {
        const count = Math.max(3, Math.round(half / 9));
        const left = -half + ((index + 0.25) / count) * half * 2;
        return `M${round(left)} ${round(y)}v${round(-high * 0.38)}h${round(half / count)}v${round(high * 0.38)}z`;
      })}" fill="${s.light.isNight ? '#fff0c0' : s.tone('#4a3540')}" opacity=".75"/>`,
      roof(
        s,
        y - high * 0.56,
        half * eaves,
        high * 0.52,
        tiles,
        tier === tiers - 1 && spire ? 0.06 : shrink * 0.62,
      ),
    );
    // The roof ends 1.08 storeys up, but the next storey starts at 0.94, so its wall is painted
    // over the ridge below and no gap shows. This is why storeys are drawn from the ground up.
    y -= high * 0.94;
  }
  // The spire starts a little below the topmost ridge, which joins the two. Its height follows the
  // first storey, not the shrunken last one.
  if (spire)
    parts.push(
      `<path d="M-3 ${round(y)}L0 ${round(y - storey * 0.9)}L3 ${round(y)}z" fill="${s.tone('#b08d4a')}"/>`,
    );
  return parts.join('');
}

/** Stone under a castle or a wall, wider at its foot. */
export const plinth = (s: Scene, half: number, height: number, colour: string, lines = true) =>
  `${shape(
    [
      [-half * 1.18, 0],
      [-half, -height],
      [half, -height],
      [half * 1.18, 0],
    ],
    s.fade(-height, 0, flood(s, colour), s.tone(mix(colour, s.light.shade, 0.3))),
  )}
  ${lines ? `<path d="${times(Math.floor(height / 12), (row) => `M${round(-half * 1.08)} ${-6 - row * 12}h${round(half * 2.16)}`)}" stroke="${s.tone('#5d5f66')}" stroke-width="1.2" opacity=".35" stroke-dasharray="17 3"/>` : ''}`;

/** A dome on its drum, with a lantern on top. */
export function dome(s: Scene, radius: number, colour: string, wall: string, finial = '#c9a45a') {
  // The bright spot moves towards the sun: left of the middle when the sun stands at x below 500,
  // otherwise right of it.
  const fill = s.define(
    (id) =>
      `<radialGradient ${id} cx="${s.light.sun.x < 500 ? 0.3 : 0.7}" cy=".25" r=".9"><stop offset="0" stop-color="${flood(s, mix(colour, '#ffffff', 0.35))}"/><stop offset=".55" stop-color="${flood(s, colour)}"/><stop offset="1" stop-color="${s.tone(mix(colour, s.light.shade, 0.5))}"/></radialGradient>`,
  );
  // The dome begins at 0.4 of the radius, slightly under the top of its drum at 0.42, so they meet
  // without a seam. With a radius of 100 the dome reaches 150 and the lantern 195.
  return `${block(s, -radius * 0.94, 0, radius * 1.88, radius * 0.42, s.light.isNight ? mix(wall, LAMP, 0.4) : wall)}<path d="M${-radius} ${-radius * 0.4}C${-radius} ${-radius * 1.2} ${-radius * 0.4} ${-radius * 1.45} 0 ${-radius * 1.5}S${radius} ${-radius * 1.2} ${radius} ${-radius * 0.4}z" fill="${fill}"/><path d="M0 ${-radius * 1.45}v${-radius * 0.5}" stroke="${s.tone(finial)}" stroke-width="${radius * 0.07}"/>`;
}

/** A hut with a thatched roof on stilts. */
export const waterVilla = (s: Scene, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-38 0v26M-13 0v28M13 0v28M38 0v26" stroke="${s.tone('#6d5544')}" stroke-width="4"/><rect x="-46" y="-3" width="92" height="7" fill="${s.tone('#a9825f')}"/>${block(s, -34, -2, 68, 32, s.light.isNight ? '#ffd28a' : '#d8b48a')}<path d="M-20-2v-22h16v22zM6-22h16v11H6z" fill="${s.light.isNight ? '#fff0c4' : s.tone('#6a5147')}"/><path d="M-52-28Q-24-44 0-84 24-44 52-28 0-20-52-28z" fill="${s.fade(-84, -20, s.tone('#c99a62'), s.tone('#8b6340'))}"/></g>`;

/** Old town roofs, row behind row. */
export function oldTown(
  s: Scene,
  from: number,
  to: number,
  y: number,
  size: number,
  colour: string,
  wall: string,
) {
  let x = from;
  const houses: string[] = [];
  while (x < to) {
    const half = size * s.random(0.75, 1.15);
    const low = y + s.random(-0.12, 0.16) * size;
    // The roof is 1.92 times `half` wide, but the next house follows after 1.55, so roofs overlap
    // like those in a crowded street. `size` must be above zero for the row to get to its end.
    houses.push(
      `<g transform="translate(${round(x + half * 0.8)} ${round(low)})">${pagoda(s, { tiers: 1, width: half * 1.5, storey: size * 1.05, roof: colour, wall, eaves: 1.28 })}</g>`,
    );
    x += half * 1.55;
  }
  const back = s.fade(
    y - size,
    y + size,
    s.tone(mix(colour, s.light.shade, 0.4)),
    s.tone(mix(wall, s.light.shade, 0.5)),
  );
  // The plain strip comes first, so that it lies behind the houses and fills the gaps between
  // them.
  return `<rect x="${from}" y="${y - size * 0.62}" width="${to - from}" height="${size * 1.7}" fill="${back}"/>${houses.join('')}`;
}

/** A stone bridge with round arches. */
export function archBridge(s: Scene, half: number, arches: number, colour = '#d9cdb8') {
  // Bridges with more than four arches are flatter and have smaller openings for their span.
  const rise = half * (arches > 4 ? 0.1 : 0.16);
  const span = (half * 2) / arches;
  const holes = times(arches, (index) => {
    // Arches are centred in equal spans: a half of 200 with four arches puts them at -150, -50, 50
    // and 150, with a radius of 36.
    const x = -half + span * (index + 0.5);
    const radius = span * (arches > 4 ? 0.32 : 0.36);
    return `M${round(x - radius)} 6v${round(-radius * 0.35)}a${round(radius)} ${round(radius)} 0 0 1 ${round(radius * 2)} 0v${round(radius * 0.35)}z`;
  });
  // The curve passes halfway between its ends and its control point, so the crown is 2.5 times the
  // rise: 80 for a half of 200 with four arches.
  const deck = `M${-half * 1.2} 6V${-rise * 1.4}Q0 ${-rise * 3.6} ${half * 1.2} ${-rise * 1.4}V6z`;
  // Deck and holes share one path, and the even-odd rule leaves the holes open. The shade drawn
  // beforehand shows through them.
  return `<path d="${holes}" fill="${s.tone(s.light.shade)}" opacity=".55"/><path d="${deck}${holes}" fill-rule="evenodd" fill="${s.fade(-rise * 3.4, 0, flood(s, colour), s.tone(mix(colour, s.light.shade, 0.25)))}"/><path d="M${-half * 1.2} ${-rise * 1.4}Q0 ${-rise * 3.6} ${half * 1.2} ${-rise * 1.4}" transform="translate(0 -9)" fill="none" stroke="${flood(s, mix(colour, '#ffffff', 0.4))}" stroke-width="6" stroke-dasharray="9 4"/>`;
}

/** A cabin whose window is lit. */
export const cabin = (s: Scene) =>
  `${halo(s, -16, -34, 170, '#ffbf66', 0.7)}${block(s, -70, 0, 140, 66, '#a0543c')}<path d="${times(9, (row) => `M-70 ${-row * 7.4}h140`)}" stroke="${s.tone('#5d2f2a')}" stroke-width="1.5" opacity=".6"/><path d="M-42-14v-34h38v34zM22 0v-46h26V0z" fill="#ffd98a"/><path d="M-23-14v-34M-42-31h38" stroke="#7a4a2c" stroke-width="3"/><path d="M-92-58L0-124l92 66-10 10L0-106l-82 58z" fill="${s.tone('#eef3fb')}"/><path d="M-70-66L0-114l70 48z" fill="${s.tone('#84422f')}"/><path d="M36-98v-34h16v46z" fill="${s.tone('#6c6470')}"/><path d="M44-136q-16-20 4-36t-4-40" fill="none" stroke="#dfe8f4" stroke-width="9" stroke-linecap="round" opacity=".3"/>`;

/** A string of lanterns. */
export function lanterns(s: Scene, from: Point, to: Point, count: number, size = 1) {
  const drop = Math.abs(to[0] - from[0]) * 0.1;
  const spots = Array.from({ length: count }, (_, index) => {
    // The half keeps lanterns away from both ends: four of them hang at 0.125, 0.375, 0.625 and
    // 0.875 of the way.
    const share = (index + 0.5) / count;
    return [
      from[0] + (to[0] - from[0]) * share,
      from[1] + (to[1] - from[1]) * share + drop * 4 * share * (1 - share),
    ] as const;
  });
  const one = ([x, y]: Point) =>
    `<g transform="translate(${round(x)} ${round(y)}) scale(${size})">${halo(s, 0, 24, 74, '#ff7a3c', 0.7)}<path d="M0 0v10" stroke="#6a3a2a" stroke-width="2"/><ellipse cy="26" rx="21" ry="17" fill="${s.light.isNight ? '#ff5a36' : s.tone('#d83a2c')}"/><ellipse cy="26" rx="9" ry="17" fill="#ffb45c" opacity=".65"/><path d="M-9 8H9v5H-9zM-9 40H9v5H-9z" fill="#e8b04a"/><path d="M0 45v16" stroke="#e8a03c" stroke-width="4"/></g>`;
  // The control point lies twice the drop below the middle, which gives the same curve as the
  // lanterns' positions. Changing one without the other would leave them hanging off the string.
  return `<path d="M${from.join(' ')}Q${(from[0] + to[0]) / 2} ${(from[1] + to[1]) / 2 + drop * 2} ${to.join(' ')}" fill="none" stroke="${s.tone('#4a352f')}" stroke-width="2.5"/>${spots.map(one).join('')}`;
}

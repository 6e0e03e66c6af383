/*
 * Builds landscapes as strings of SVG around a Scene, which carries the light, a repeatable source
 * of chance and the collected definitions. The drawing functions take the Scene, draw numbers from
 * it, register gradients and filters in it and return markup that refers to them. Chance is one
 * running sequence, so adding, removing or reordering a call that uses it changes what is drawn
 * afterwards. The definitions must be read after the drawing is done, or late ones are missing.
 * Water comes after the land, because it mirrors the finished markup.
 */
import { type Light, lit, mix } from './colours';

export type Point = readonly [x: number, y: number];

/** A picture is 1000 wide. Its horizon lies at 0, and the sky goes up into the negative. */
export const WIDTH = 1000;
/**
 * Upper end of the painted sky; a frame that begins higher shows nothing there.
 */
const ZENITH = -1300;
/**
 * Lower end of sky and water, measured down from the horizon.
 */
const NEAR = 700;

/** What a drawing needs: its light, chance that is the same at every run, and gradients and filters. */
export class Scene {
  /**
   * Grows as things are drawn; the position in this list gives each definition its id.
   */
  private readonly definitions: string[] = [];
  private state: number;

  constructor(
    readonly light: Light,
    readonly name: string,
  ) {
    // Turns the name into a starting number, letter by letter: 'a' gives 7 * 31 + 97 = 314. The
    // same name therefore leads to the same picture.
    this.state = Array.from(name).reduce(
      (sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99991,
      7,
    );
  }

  random(from = 0, to = 1) {
    // The product stays below 2 ** 53, so it is exact and the sequence is the same everywhere. The
    // state stays below the divisor, so the result does not reach to.
    this.state = (this.state * 48271) % 2147483647;
    return from + (this.state / 2147483647) * (to - from);
  }

  pick<Item>(items: readonly Item[]) {
    // The list must not be empty, or the result is undefined in spite of the type.
    return items[Math.floor(this.random(0, items.length))]!;
  }

  /** A colour in this light, the paler the further away. */
  tone(colour: string, distance = 0) {
    // The lamp colours the thing first and the haze is laid over it afterwards, so distant things
    // approach the haze of the light.
    return mix(lit(colour, this.light.lamp), this.light.haze, distance);
  }

  /** Adds a gradient, filter or clip, and answers how to refer to it. */
  define(content: (id: string) => string) {
    // The name keeps the ids of different views apart within one document. The number is taken
    // before content runs, so content must not call define itself: the inner definition would get
    // the same id.
    const id = `${this.name}-${this.definitions.length}`;
    this.definitions.push(content(`id="${id}"`));
    return `url(#${id})`;
  }

  /** Colours from one height to another; a stop may have its opacity after a slash. */
  fade(from: number, to: number, ...colours: string[]) {
    // Stops are spread evenly, three colours at 0, 0.5 and 1. At least two are needed, as a single
    // one would divide 0 by 0.
    const stops = colours.map((colour, at) => {
      const [paint, opacity = '1'] = colour.split('/');
      return `<stop offset="${at / (colours.length - 1)}" stop-color="${paint}" stop-opacity="${opacity}"/>`;
    });
    // The heights count in the coordinates of the element that is filled, so a thing drawn through
    // at gives heights in its own units.
    return this.define(
      (id) =>
        `<linearGradient ${id} gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${from}" y2="${to}">${stops.join('')}</linearGradient>`,
    );
  }

  glow(colour: string, strength = 1) {
    // Without units of its own the gradient fits the box of whatever it fills, so one glow suits a
    // circle of any size.
    return this.define(
      (id) =>
        `<radialGradient ${id}><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset=".35" stop-color="${colour}" stop-opacity="${strength * 0.35}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
    );
  }

  filter(content: string, box = 'x="-.1" y="-.1" width="1.2" height="1.2"') {
    return this.define(
      (id) => `<filter ${id} ${box} color-interpolation-filters="sRGB">${content}</filter>`,
    );
  }

  blur(size: number) {
    // The box is three times the size of the thing, since a blur spreads outwards and would be cut
    // off at the usual margin.
    return this.filter(
      `<feGaussianBlur stdDeviation="${size}"/>`,
      'x="-1" y="-1" width="3" height="3"',
    );
  }

  /** Frays the edges of what it is put on, as leaves and rocks have them. */
  fray(size: number, grain = 0.05) {
    // The noise has a fixed seed and uses no chance from the scene. A point moves by at most half
    // of size in each direction.
    return this.filter(
      `<feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="3" seed="5"/><feDisplacementMap in="SourceGraphic" scale="${size}" xChannelSelector="R" yChannelSelector="G"/>`,
    );
  }

  get defs() {
    return `<defs>${this.definitions.join('')}</defs>`;
  }
}

/** Numbers that belong together, as '1 2 3, 4 5 6'. */
export const rows = (text: string) =>
  text.split(', ').map((part) => part.split(' ').map(Number) as [number, number, number, number]);

/**
 * Keeps the first two numbers of each group: '10 -20, 30 -40' gives two points. The separator must
 * be a comma with one space.
 */
export const points = (text: string) => rows(text).map(([x, y]): Point => [x, y]);

export const path = (points: readonly Point[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

export const shape = (points: readonly Point[], fill: string, more = '') =>
  `<path d="${path(points)}z" fill="${fill}" ${more}/>`;

/**
 * The content is drawn around its own origin, which lands on x and y. The turn applies first, then
 * the scale, then the shift, so things rotate about that origin.
 */
export const at = (x: number, y: number, size: number, content: string, turn = '') =>
  `<g transform="translate(${x} ${y}) scale(${size}) ${turn}">${content}</g>`;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * Gain and cut for the noise: opacity is gain * noise + cut. Few clouds appear where the noise
 * exceeds 1.32 / 2.4 = 0.55, many already from 0.92 / 2.3 = 0.4.
 */
const CLOUDS = {
  few: [2.4, -1.32],
  some: [2.6, -1.2],
  many: [2.3, -0.92],
} as const;
export type Clouds = keyof typeof CLOUDS;

export function clouds(s: Scene, amount: Clouds, from = ZENITH, to = -60) {
  const [gain, cut] = CLOUDS[amount];
  // The matrix turns noise into opacity, and the last step keeps the fill only where that is
  // present. The frequency across is a third of that upwards, which stretches the clouds sideways.
  const noise = s.filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".0022 .0066" numOctaves="5" seed="${Math.floor(s.random(1, 90))}"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 ${gain} 0 0 0 ${cut}"/><feComposite in="SourceGraphic" operator="in"/>`,
    'x="0" y="0" width="1" height="1"',
  );
  const fill = s.fade(
    from,
    to,
    `${s.light.cloud}/.75`,
    `${s.light.cloud}/.9`,
    `${s.light.cloud}/0`,
  );
  return `<rect y="${from}" width="${WIDTH}" height="${to - from}" fill="${fill}" filter="${noise}"/>`;
}

const stars = (s: Scene) =>
  times(90, () => {
    const [x, y] = [s.random(0, WIDTH), s.random(ZENITH, -220)];
    return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${s.random(0.8, 2.4).toFixed(1)}" fill="#fff" opacity="${s.random(0.25, 0.9).toFixed(2)}"/>`;
  });

export function sky(s: Scene, amount: Clouds = 'few') {
  const { sun, isNight } = s.light;
  const reach = isNight ? 7 : 11;
  // Painted from back to front, so the clouds pass before the sun. The rectangle goes on below the
  // horizon in the last sky colour, so no gap opens behind the land.
  return `<rect y="${ZENITH}" width="${WIDTH}" height="${NEAR - ZENITH}" fill="${s.fade(-1050, 0, ...s.light.sky)}"/>
    ${isNight ? stars(s) : ''}
    <circle cx="${sun.x}" cy="${sun.y}" r="${sun.size * reach}" fill="${s.glow(sun.colour, 0.75)}"/>
    <circle cx="${sun.x}" cy="${sun.y}" r="${sun.size}" fill="${sun.colour}"/>
    ${clouds(s, amount)}`;
}

/** The midpoints of a line, moved by chance again and again: the edge of a mountain. */
function broken(s: Scene, from: Point, to: Point, rough: number): Point[] {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  // Answers the start without the end, so that neighbouring pieces do not repeat their common
  // point.
  if (length < 7) return [from];
  // The shift is a share of the length, so large pieces bend widely and small ones only fray. At
  // length 100 and rough 0.13 it is up to 3.9 sideways and 13 in height.
  const middle: Point = [
    (from[0] + to[0]) / 2 + s.random(-0.3, 0.3) * rough * length,
    (from[1] + to[1]) / 2 + s.random(-1, 1) * rough * length,
  ];
  return [...broken(s, from, middle, rough), ...broken(s, middle, to, rough)];
}

/**
 * Breaks each stretch on its own, so the given points stay where they are; the last must be added
 * because broken leaves it out.
 */
export const brokenLine = (s: Scene, points: readonly Point[], rough: number): Point[] => [
  ...points.slice(1).flatMap((point, index) => broken(s, points[index]!, point, rough)),
  points.at(-1)!,
];

export interface Ground {
  /**
   * From 0, near, to 1, where the haze is strongest.
   */
  distance?: number;
  rough?: number;
  /**
   * Height of the foot. The default of 4 reaches just under the horizon and leaves no slit.
   */
  base?: number;
  /** How much of the height is covered with snow. */
  snow?: number;
}

/** A wedge of shadow that runs down a slope. */
function gully(s: Scene, [x, y]: Point, length: number, lean: number, wide: number): Point[] {
  const steps = 7;
  const side = (sign: number) =>
    Array.from({ length: steps }, (_, step): Point => {
      const share = (step + 1) / (steps + 1);
      // Narrow at the top and widest a little past the middle, with chance making both sides
      // ragged.
      const half = wide * Math.sin(Math.PI * Math.min(1, share * 0.9)) * s.random(0.4, 1);
      return [x + lean * length * share + sign * half, y + length * share];
    });
  // Down one side, through the tip and up the other; without the reversal the outline would cross
  // itself.
  return [[x, y], ...side(1), [x + lean * length, y + length], ...side(-1).reverse()];
}

function gullies(s: Scene, edge: Point[], base: number, fill: string) {
  const away = (x: number) => (s.light.sun.x < x ? 1 : -1);
  // Starts a gully at one edge point in nine, beginning with the fifth, and leans it away from the
  // sun.
  return edge
    .filter((_, index) => index % 9 === 4)
    .map((point) => {
      const height = base - point[1];
      const lean = away(point[0]) * s.random(0.1, 0.5);
      return shape(gully(s, point, height * s.random(0.25, 0.6), lean, height * 0.06), fill);
    })
    .join('');
}

/** The side of each peak that the sun does not reach. */
function darkSides(s: Scene, tops: readonly Point[], edge: Point[], base: number, fill: string) {
  // A peak is higher than both neighbours, and height is negative, hence the smaller y. The two
  // end points do not count, which also guarantees that the neighbour looked up below exists.
  return tops
    .filter(
      ([, y], at) => at > 0 && at < tops.length - 1 && y < tops[at - 1]![1] && y < tops[at + 1]![1],
    )
    .map((peak) => {
      const side = s.light.sun.x < peak[0] ? 1 : -1;
      const next = tops[tops.indexOf(peak) + side]!;
      const slope = edge.filter(([x]) => (x - peak[0]) * side >= 0 && (next[0] - x) * side >= 0);
      // The edge runs from left to right, but the outline must start at the peak, so a slope on
      // the left is turned round.
      if (side < 0) slope.reverse();
      const height = base - peak[1];
      const foot: Point = [peak[0] + side * height * 0.12, base];
      const ridge = brokenLine(
        s,
        [foot, [peak[0] + side * height * 0.02, peak[1] + height * 0.45], peak],
        0.16,
      );
      return shape([...slope, [next[0], base], ...ridge], fill);
    })
    .join('');
}

/** Mountains through the given tops and valleys, paler towards their feet. */
export function mountains(s: Scene, line: string, colour: string, ground: Ground = {}) {
  const { distance = 0, rough = 0.13, base = 4, snow = 0 } = ground;
  const tops = points(line);
  const edge = brokenLine(s, tops, rough);
  // The two corners at the foot must stay last, since the bare rock below reuses them through
  // slice(-2).
  const outline: Point[] = [...edge, [edge.at(-1)![0], base], [edge[0]![0], base]];
  const clip = s.define((id) => `<clipPath ${id}>${shape(outline, '#000')}</clipPath>`);
  const top = Math.min(...edge.map(([, y]) => y));
  const far = Math.min(1, distance + 0.35);
  const body = s.fade(top, base, s.tone(snow ? '#ffffff' : colour, distance), s.tone(colour, far));
  const shade = mix(s.light.shade, s.light.haze, distance);
  const dark = s.fade(top, base, `${shade}/.62`, `${shade}/0`);
  // Lower limit of the snow, following every fourth edge point in waves. With snow 0.4, a top at
  // -200, base 4 and wave 1 it lies at -200 + 204 * 0.4 = -118.4; it never sinks below the base.
  const rock = edge
    .filter((_, index) => index % 4 === 0)
    .map(([x, y], at): Point => {
      const wave =
        1 + 0.22 * Math.sin(at * 0.9) + 0.16 * Math.sin(at * 0.37 + 1) + s.random(-0.07, 0.07);
      return [x, Math.min(base, y + (base - y) * snow * wave)];
    });
  const bare = s.fade(top, base, s.tone(colour, distance), s.tone(colour, far));
  // With snow the body is white at the top and the bare rock is painted over its lower part. The
  // clip keeps the shadows inside the outline.
  return `${shape(outline, body)}<g clip-path="${clip}">
    ${snow ? shape([...rock, ...outline.slice(-2)], bare) : ''}
    ${darkSides(s, tops, edge, base, dark)}${gullies(s, edge, base, dark)}</g>`;
}

/** Soft hills: a smooth line through the points. */
export function hills(s: Scene, line: string, colour: string, distance = 0) {
  const tops = points(line);
  const top = Math.min(...tops.map(([, y]) => y));
  const fill = s.fade(
    top,
    4,
    s.tone(colour, distance),
    s.tone(colour, Math.min(1, distance + 0.3)),
  );
  return `<path d="${smooth(tops)}V4H${tops[0]![0]}z" fill="${fill}"/>`;
}

/** A smooth line through points. */
export function smooth(points: readonly Point[]) {
  const parts = points.slice(1).map((to, index) => {
    const from = points[index]!;
    const before = points[index - 1] ?? from;
    const after = points[index + 2] ?? to;
    // The curve leaves a point along the line between its neighbours, a sixth of that distance
    // away. Through 0 0, 60 0 and 120 60 the first piece has its handles at 10 0 and 40 -10. At
    // the ends the point stands in for its missing neighbour.
    const leave = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const arrive = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    return `C${[...leave, ...arrive, ...to].map((value) => value.toFixed(1)).join(' ')}`;
  });
  return `M${points[0]!.join(' ')}${parts.join('')}`;
}

/** Fog that lies across the picture. */
export const fog = (s: Scene, y: number, height: number, strength = 0.8) =>
  `<rect x="-50" y="${y - height}" width="1100" height="${height * 2}" fill="${s.fade(y - height, y + height, `${s.light.haze}/0`, `${s.light.haze}/${strength}`, `${s.light.haze}/0`)}"/>`;

export interface Water {
  /** How far the reflection is torn. */
  waves?: number;
  /**
   * First the colour at the horizon, then the one at the front; without them the light decides.
   */
  colours?: readonly [string, string];
  /** How much of the land the water shows. */
  mirror?: number;
}

/** The water before what stands on the horizon, which it reflects. */
export function water(s: Scene, land: string, { waves = 22, colours, mirror = 0.75 }: Water) {
  const [far, near] = colours ?? s.light.water;
  const id = `${s.name}-land`;
  // The filter covers just the box of its content. The unfilled rectangle below keeps that box
  // from shrinking to the land alone.
  const ripple = s.filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".004 .07" numOctaves="3" seed="2"/><feDisplacementMap in="SourceGraphic" scale="${waves}" xChannelSelector="R" yChannelSelector="G"/><feGaussianBlur stdDeviation="1.5 2.5"/>`,
    'x="0" y="0" width="1" height="1"',
  );
  const clip = s.define(
    (name) => `<clipPath ${name}><rect width="${WIDTH}" height="${NEAR}"/></clipPath>`,
  );
  // Hides more of the reflection towards the viewer: with mirror 0.75 the cover goes from 0.25 to
  // about 0.81.
  const cover = s.fade(0, NEAR * 0.8, `${far}/${1 - mirror}`, `${near}/${1 - mirror * 0.25}`);
  // The land is drawn once and used again upside down, so a top at -100 shows at 100. The clip
  // stops torn parts from rising above the horizon.
  return `<g id="${id}">${land}</g>
    <g clip-path="${clip}"><rect width="${WIDTH}" height="${NEAR}" fill="${s.fade(0, NEAR, far, near)}"/>
      <g filter="${ripple}"><rect x="-20" y="-4" width="1040" height="${NEAR}" fill="none"/><use href="#${id}" transform="scale(1 -1)"/></g>
      <rect width="${WIDTH}" height="${NEAR}" fill="${cover}"/>
      ${sparkles(s)}</g>`;
}

/** The way of the sun or moon on the water. */
function sparkles(s: Scene) {
  const { sun, isNight } = s.light;
  // A high sun by day leaves no path on the water.
  if (sun.y < -500 && !isNight) return '';
  const strokes = times(70, (index) => {
    // The power crowds the strokes near the horizon: the 35th of 70 lies at about 152, not
    // halfway. Strokes further down are wider and scatter more.
    const y = 4 + (index / 70) ** 1.7 * 480;
    const wide = s.random(6, 26) * (0.5 + y / 260);
    const x = sun.x + s.random(-1, 1) * (26 + y * 0.22);
    return `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${wide.toFixed(0)}" ry="${(1 + y / 200).toFixed(1)}"/>`;
  });
  return `<g fill="${sun.colour}" opacity="${isNight ? 0.3 : 0.55}">${strokes}</g>`;
}

/*
 * Builds natural scenery as strings of SVG markup, which the caller joins into a picture. The
 * Scene passed in gives the chance values, the colours toned for a distance, and the gradients and
 * filters that the markup refers to. Larger plants reuse smaller pieces: a wood gathers conifer
 * outlines into one path, while trees, branches and willows hand their crown spots to the same
 * heaping routine. Later markup covers earlier markup, so the order of joining decides what stands
 * in front. Chance values are drawn as the strings are built, so moving a call changes which shape
 * gets which value.
 */
import { mix } from './colours';
import {
  type Point,
  type Scene,
  at,
  brokenLine,
  path,
  points,
  shape,
  smooth,
  times,
} from './scene';

/**
 * Gives a string with one decimal, which keeps long paths short; finish the arithmetic before
 * calling it, since adding to the result would join text.
 */
const round = (value: number) => value.toFixed(1);

/** A conifer as part of a path, its foot at the point. */
function conifer(s: Scene, x: number, y: number, height: number) {
  // Walks up one flank, with sign 1 for the right and -1 for the left. The flanks draw their own
  // widths, so a tree is not quite symmetrical.
  const side = (sign: number) =>
    Array.from({ length: 5 }, (_, tier): Point[] => {
      // For a height of 100 the tips sit 8, 26, 44, 62 and 80 above the foot, and the notch 10
      // above a tip still lies below the next one, so the outline keeps climbing.
      const low = y - height * (0.08 + tier * 0.18);
      const wide = height * (0.2 - tier * 0.034) * s.random(0.85, 1.15);
      return [
        [x + sign * wide, low],
        [x + sign * wide * 0.45, low - height * 0.1],
      ];
    }).flat();
  // The left flank is reversed so that the outline goes up the right, over the top and down the
  // left; unreversed, it would cross itself.
  return `${path([...side(1), [x, y - height], ...side(-1).reverse()])}z`;
}

/** A wood of conifers along a line. */
export function firs(s: Scene, along: string, size: number, colour: string, distance = 0) {
  const line = points(along);
  const trees = line.slice(1).flatMap((to, index) => {
    const from = line[index]!;
    // One tree for about 0.22 of the size in horizontal run: a run of 200 at size 50 gives 200 /
    // 11, rounded to 18. The minimum of 1 keeps a tree on a vertical stretch.
    const count = Math.max(1, Math.round(Math.abs(to[0] - from[0]) / (size * 0.22)));
    return Array.from({ length: count }, (_, tree) => {
      // The draw stays within the tree's own slot, so trees are uneven but keep their order along
      // the line.
      const share = (tree + s.random(0.1, 0.9)) / count;
      const [x, y] = [0, 1].map((axis) => from[axis]! + (to[axis]! - from[axis]!) * share);
      // The foot sinks 0.12 of the size below the line, so even the lowest tips, 0.08 of the
      // tree's height further up, end under it and leave no gap.
      return conifer(s, x!, y! + size * 0.12, size * s.random(0.55, 1.1));
    });
  });
  // Smaller y is higher. The tallest tree ends 0.98 of the size above its point on the line, so
  // these bounds hold the whole wood in one gradient.
  const top = Math.min(...line.map(([, y]) => y)) - size;
  const low = Math.max(...line.map(([, y]) => y)) + size * 0.1;
  const fill = s.fade(
    top,
    low,
    s.tone(colour, distance),
    s.tone(colour, Math.min(1, distance + 0.18)),
  );
  // One path with one fill merges overlapping trees into a single silhouette. Their outlines run
  // the same way round, so SVG's default fill rule leaves no holes.
  return `<path d="${trees.join('')}" fill="${fill}"/>`;
}

/** Heaps of leaves or blossom: dark below, bright where the light falls. */
export function leaves(
  s: Scene,
  spots: readonly (readonly [x: number, y: number, radius: number, ...unknown[]])[],
  colours: [string, string, string],
  distance = 0,
) {
  // Scatters count circles around every spot. The square root spreads them evenly over the disc
  // instead of crowding its centre, and 0.72 flattens the heap. The shift moves a layer up and
  // left: at radius 100, a shift of 0.24 means 24 left and 31.2 up.
  const layer = (colour: string, shift: number, size: number, count: number) =>
    `<g fill="${s.tone(colour, distance)}">${spots
      .map(([x, y, radius]) =>
        times(count, () => {
          const angle = s.random(0, 6.28);
          const far = Math.sqrt(s.random()) * radius * 0.85;
          return `<circle cx="${round(x + Math.cos(angle) * far - shift * radius)}" cy="${round(y + Math.sin(angle) * far * 0.72 - shift * radius * 1.3)}" r="${round(radius * size * s.random(0.6, 1.2))}"/>`;
        }),
      )
      .join('')}</g>`;
  const [dark, middle, bright] = colours;
  // The first spot sets the grain for the whole group, so the list must not be empty and its order
  // matters. A radius of 10 would give 3 and is raised to 4.
  const grain = Math.max(4, spots[0]![2] * 0.3);
  // Dark goes down first and bright last, with ever smaller but more numerous circles, so the
  // lower tones still show between the upper ones.
  return `<g filter="${s.fray(grain, 0.09)}">${layer(dark, 0, 0.34, 16)}${layer(middle, 0.12, 0.2, 18)}${layer(bright, 0.24, 0.11, 20)}</g>`;
}

/**
 * Each triple runs from dark through middle to bright, the order in which leaves unpacks it. The
 * satisfies check keeps the exact keys and makes the arrays tuples rather than plain string lists.
 */
export const FOLIAGE = {
  green: ['#2f5d45', '#4f8a58', '#8dba6c'],
  fresh: ['#4a7d4f', '#7aae5e', '#bcd67c'],
  willow: ['#4f7d54', '#7fa860', '#b5cf82'],
  maple: ['#9c2f25', '#d2492c', '#f2874a'],
  ginkgo: ['#b97a1c', '#e3a92e', '#f8d467'],
  cherry: ['#c9839a', '#efb3c2', '#ffe3e8'],
  flower: ['#a32a6c', '#d6468f', '#f590bd'],
} satisfies Record<string, [string, string, string]>;

/** A tree with its trunk; `size` is its height. */
export function tree(
  s: Scene,
  x: number,
  y: number,
  size: number,
  colours: [string, string, string],
  distance = 0,
) {
  // The largest heap comes first because leaves takes its grain from there: a size of 200 gives a
  // radius of 68 and a grain of 20.4.
  const crown = [
    [x, y - size * 0.68, size * 0.34],
    [x - size * 0.25, y - size * 0.52, size * 0.24],
    [x + size * 0.26, y - size * 0.55, size * 0.25],
  ] as const;
  const bark = s.tone('#5a4238', distance);
  // The trunk forks into three limbs that end 0.5, 0.64 and 0.48 of the size above the foot, each
  // inside one of the heaps. It is drawn before the crown so that the leaves hide the ends.
  return `<path d="M${x - size * 0.035} ${y}q${size * 0.02} ${-size * 0.3} ${-size * 0.09} ${-size * 0.5}l${size * 0.1} ${size * 0.16} ${size * 0.02} ${-size * 0.3} ${size * 0.03} ${size * 0.3} ${size * 0.11} ${-size * 0.14}q${-size * 0.1} ${size * 0.2} ${-size * 0.1} ${size * 0.48}z" fill="${bark}"/>${leaves(s, crown, colours, distance)}`;
}

/** A branch that comes in from the edge, with heaps of blossom or leaves on it. */
export function branch(
  s: Scene,
  from: Point,
  to: Point,
  size: number,
  colours: [string, string, string],
) {
  // Lifting the midpoint by 0.6 of the size arches the branch, even between two points at equal
  // height.
  const middle: Point = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 - size * 0.6];
  const line = [from, middle, to];
  const spots = Array.from({ length: 9 }, (_, index) => {
    // Runs from 0.15 to 1, so the start of the branch stays bare and the last heap sits around its
    // end.
    const share = 0.15 + (index / 8) * 0.85;
    const a = share < 0.5 ? from : middle;
    const b = share < 0.5 ? middle : to;
    // Turns the share of the whole branch into a share of one leg: 0.575 lies on the second leg,
    // at 0.15 of its length.
    const part = share < 0.5 ? share * 2 : share * 2 - 1;
    const swing = s.random(-0.6, 0.8) * size;
    return [
      a[0] + (b[0] - a[0]) * part,
      a[1] + (b[1] - a[1]) * part + swing,
      size * s.random(0.45, 0.8) * (1.25 - share * 0.6),
    ] as const;
  });
  // The heaps follow the straight legs while the stroke is smoothed, so the two differ a little;
  // the leaves are painted over the wood.
  return `<path d="${smooth(line)}" fill="none" stroke="${s.tone('#4a352f')}" stroke-width="${size * 0.13}" stroke-linecap="round"/>${leaves(s, spots, colours)}`;
}

/** A frond of a palm: a rib that bends under its weight, with leaflets on both sides. */
function frond(s: Scene, angle: number, length: number) {
  const across = Math.cos(angle);
  // Keeps a minimum sideways reach of 0.42, so a frond that points almost straight up still arches
  // to its side.
  const out = Math.sign(across) * Math.max(0.42, Math.abs(across));
  const droop = s.random(0.3, 0.55) + 0.42 * Math.abs(across);
  // The fall grows with the square of the share, so the rib leaves the crown along its angle and
  // bends most at the tip. At angle 0 with a droop of 0.8, the tip ends 0.8 of the length below
  // the crown.
  const rib = (share: number): Point => [
    out * length * share,
    length * (Math.sin(angle) * share * 0.85 + droop * share * share),
  ];
  const leaflets = Array.from({ length: 26 }, (_, index) => {
    // Goes from 0.06 to 0.96, so the look-ahead of 0.02 in the next step stays on the rib.
    const share = 0.06 + index * 0.036;
    const [x, y] = rib(share);
    const [ahead, below] = rib(share + 0.02);
    const size = Math.hypot(ahead - x, below - y);
    // A unit vector along the rib, taken from two nearby points; turning it by a right angle gives
    // the sideways direction of the leaflets.
    const [along, down] = [(ahead - x) / size, (below - y) / size];
    // The sine makes leaflets longest at a share of about 0.42, with shorter ones at the base and
    // the shortest at the tip.
    const long = length * 0.2 * Math.sin(Math.PI * (0.2 + share * 0.72)) * s.random(0.85, 1.1);
    const leaf = (side: number) => {
      // Mixes 0.6 forward with 0.75 sideways, then adds 0.3 downwards on both sides so that the
      // leaflets hang.
      const [dx, dy] = [along * 0.6 - down * side * 0.75, down * 0.6 + along * side * 0.75 + 0.3];
      return `M${round(x)} ${round(y)}q${round(dx * long * 0.5)} ${round(dy * long * 0.3)} ${round(dx * long)} ${round(dy * long)}`;
    };
    return leaf(1) + leaf(-1);
  });
  return `${smooth(Array.from({ length: 6 }, (_, index) => rib(index / 5)))}${leaflets.join('')}`;
}

/** A palm that leans by so much of its height. */
export function palm(
  s: Scene,
  x: number,
  y: number,
  height: number,
  lean = 0.2,
  distance = 0,
  crown = 1,
) {
  const top: Point = [x + lean * height, y - height];
  const wide = height * 0.016;
  // The control point takes just 0.15 of the lean, so the trunk starts nearly upright and leans
  // more towards the top.
  const bend = x + lean * height * 0.15;
  const trunk = `M${x - wide * 1.7} ${y}Q${bend} ${y - height * 0.6} ${top[0] - wide} ${top[1]}h${wide * 2}Q${bend + wide * 3} ${y - height * 0.58} ${x + wide * 1.9} ${y}z`;
  // The angles sweep 3.5 radians, a little more than a half circle, from left over the top to
  // right. The count must be at least 2, because the step divides by count - 1.
  const fronds = (colour: string, turn: number, count: number) =>
    `<path d="${Array.from({ length: count }, (_, index) => frond(s, -3.35 + turn + (index / (count - 1)) * 3.5, height * crown * s.random(0.33, 0.42))).join('')}" fill="none" stroke="${s.tone(colour, distance)}" stroke-width="${height * crown * 0.0085}" stroke-linecap="round"/>`;
  const bark = s.define(
    (id) =>
      `<linearGradient ${id}><stop offset="0" stop-color="${s.tone('#a08a70', distance)}"/><stop offset="1" stop-color="${s.tone('#5f4a3c', distance)}"/></linearGradient>`,
  );
  // Fronds are drawn around the origin and moved to the trunk's top. The three layers are turned
  // by different amounts, so brighter fronds do not simply cover darker ones.
  return `<path d="${trunk}" fill="${bark}"/>
    <g transform="translate(${top[0]} ${top[1]})">${fronds('#245748', 0.12, 6)}${fronds('#3a7d54', -0.08, 6)}${fronds('#6aa860', 0.05, 4)}
    <g fill="${s.tone('#7a4f30', distance)}"><circle cx="${-wide}" cy="${wide * 1.4}" r="${wide}"/><circle cx="${wide * 1.2}" cy="${wide * 1.6}" r="${wide}"/></g></g>`;
}

/** A willow on the bank, whose strands hang down to the water. */
export function willow(s: Scene, x: number, y: number, height: number) {
  const reach = height * 0.52;
  // The side stays within about 0.98 either way, so the square root never gets a negative number.
  // Strands start at full height in the centre and at about 0.73 of it at the edges, which rounds
  // the crown.
  const strands = (colour: string, shift: number, wide: number) =>
    `<path d="${times(44, (index) => {
      const side = (index - 21.5) / 22;
      const start = y - height * (0.66 + 0.34 * Math.sqrt(1 - side * side));
      const long = height * s.random(0.35, 0.78) * (1 - 0.25 * Math.abs(side));
      const left = x + side * reach + s.random(-6, 6) + shift;
      return `M${round(left)} ${round(start)}q${round(side * 26)} ${round(long * 0.4)} ${round(side * 22 + s.random(-5, 8))} ${round(long)}`;
    })}" fill="none" stroke="${colour}" stroke-width="${wide}" stroke-dasharray="${wide * 2.6} ${wide * 0.9}" stroke-linecap="round"/>`;
  const crown = Array.from({ length: 9 }, (_, index) => {
    const side = (index - 4) / 4.4;
    return [
      x + side * reach,
      y - height * (0.62 + 0.33 * Math.sqrt(1 - side * side)),
      height * 0.1,
    ] as const;
  });
  // The stroke unit is 1 at a height of 120; the dashes derive from the stroke width, so they
  // scale along with it.
  const size = height / 120;
  // Strands go from dark to bright, and the heaps come last to cover the places where they begin.
  return `<path d="M${x - height * 0.03} ${y}q${height * 0.05} ${-height * 0.3} ${-height * 0.03} ${-height * 0.8}h${height * 0.03}q${height * 0.06} ${height * 0.4} ${height * 0.05} ${height * 0.8}z" fill="${s.tone('#5a4a40')}"/>${strands(s.tone('#4f7d54'), -4, size * 1.1)}${strands(s.tone('#7fa860'), 3, size)}${strands(s.tone('#b5cf82'), 8, size * 0.8)}${leaves(s, crown, FOLIAGE.willow)}`;
}

/** Stems of bamboo with their leaves. */
export function bamboo(
  s: Scene,
  from: number,
  to: number,
  low: number,
  high: number,
  distance = 0,
) {
  // One stem for 34 units, so 0 to 340 gives 10; a range that is too narrow or empty still gives
  // one.
  return times(Math.max(1, Math.round((to - from) / 34)), (index) => {
    const x = from + index * 34 + s.random(-10, 10);
    const colour = s.tone(s.pick(['#5f9152', '#7cab5c', '#4b7d4e']), distance);
    const leaf = times(16, () => {
      // Leaves keep to the upper three quarters: with low at 600 and high at 200, y falls between
      // 200 and 500.
      const y = s.random(high, low - (low - high) * 0.25);
      const side = s.random() < 0.5 ? -1 : 1;
      return `<path d="M${round(x)} ${round(y)}q${side * 20} ${-8} ${side * s.random(40, 66)} ${round(s.random(8, 26))}q${side * -34} 0 ${side * -52} ${-10}z"/>`;
    });
    // The short gaps in the dashes read as the joints of the stem, counted from the foot because
    // the line is drawn upwards.
    return `<path d="M${round(x)} ${low}V${high}" stroke="${colour}" stroke-width="9" stroke-dasharray="64 2.5"/><g fill="${colour}">${leaf}</g>`;
  });
}

/** A steep green tower of limestone, as by the rivers of the south. */
export function karst(
  s: Scene,
  x: number,
  width: number,
  height: number,
  distance = 0,
  colour = '#3f7466',
) {
  const half = width / 2;
  // The outline runs from left to right on a baseline of y = 0, with the feet 4 below it and the
  // summit slightly left of the centre. The shading further down relies on this order.
  const outline = brokenLine(
    s,
    [
      [x - half, 4],
      [x - half * 0.82, -height * 0.45],
      [x - half * 0.42, -height * 0.9],
      [x - half * 0.06, -height],
      [x + half * 0.38, -height * 0.87],
      [x + half * 0.72, -height * 0.42],
      [x + half, 4],
    ],
    0.07,
  );
  const fill = s.fade(
    -height,
    0,
    s.tone(colour, distance),
    s.tone(colour, Math.min(1, distance + 0.42)),
  );
  // The shaded side faces away from the sun: with the sun to the left of x, it is the right one.
  const side = s.light.sun.x < x ? 1 : -1;
  const dark = s.fade(
    -height,
    0,
    `${mix(s.light.shade, s.light.haze, distance)}/.45`,
    `${s.light.shade}/0`,
  );
  const ridge = brokenLine(
    s,
    [
      [x + side * half * 0.25, 4],
      [x + side * half * 0.2, -height * 0.5],
      [x - half * 0.06, -height],
    ],
    0.12,
  );
  // Keeps the outline from the summit outwards on the shaded side. For x = 500 and half = 100 the
  // summit is near 494, so a shaded right side keeps points from there on.
  const slope = outline.filter(([px]) => (px - x + half * 0.06) * side >= 0);
  // The slope has to lead from the summit down to the foot, where the ridge takes over and climbs
  // back. On the left the outline runs the other way, so it is turned round.
  if (side < 0) slope.reverse();
  return shape(outline, fill) + shape([...slope, ...ridge], dark);
}

/** A dune: its lit and its dark side meet in a sharp, winding crest. */
export function dune(
  s: Scene,
  line: string,
  base: number,
  distance = 0,
  colour = s.light.isNight ? '#c4b4e0' : '#e0a566',
) {
  const crest = points(line);
  const foot = crest.at(-1)!;
  const start = crest[0]!;
  const top = Math.min(...crest.map(([, y]) => y));
  const bright = s.fade(
    top,
    base,
    s.tone(mix(colour, '#ffffff', 0.15), distance),
    s.tone(colour, distance + 0.08),
  );
  const dark = s.fade(
    top,
    base,
    s.tone(mix(colour, s.light.shade, 0.52), distance),
    s.tone(mix(colour, s.light.shade, 0.22), distance),
  );
  // The first of several equally high points wins. The lookup cannot miss, since top was taken
  // from the same points.
  const peak = crest.find(([, y]) => y === top)!;
  const rest = crest.slice(crest.indexOf(peak));
  // The edge between light and dark swings 20 right, 50 left and 60 right of the peak. With top
  // 100 and base 600 it passes y = 250 and 410.
  const fall = [
    peak,
    [peak[0] + 20, top + (base - top) * 0.3],
    [peak[0] - 50, top + (base - top) * 0.62],
    [peak[0] + 60, base],
  ] as const;
  // The dark side lies over the full bright shape. The falling edge is reversed to climb back to
  // the peak, and its M becomes L so that it continues the path instead of starting a new one.
  return `<path d="${smooth(crest)}L${foot[0]} ${base}L${start[0]} ${base}z" fill="${bright}"/>
    <path d="${smooth(rest)}L${foot[0]} ${base}L${peak[0] + 60} ${base}${smooth([...fall].reverse()).replace('M', 'L')}z" fill="${dark}"/>`;
}

/** Northern lights: curtains that hang from a winding line. */
export function aurora(s: Scene, colours: [string, string]) {
  // The noise changes far faster across than down, which gives upright streaks. The matrix turns
  // red into opacity as 3.2 times the value less 1.05, so values below about 0.33 vanish; the
  // composite then cuts the curtains to these rays.
  const rays = s.filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".011 .0006" numOctaves="4" seed="${Math.floor(s.random(1, 60))}" result="noise"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 3.2 0 0 0 -1.05" result="rays"/><feComposite in="SourceGraphic" in2="rays" operator="in"/><feGaussianBlur stdDeviation="3 9"/>`,
    'x="-.2" y="-.2" width="1.4" height="1.4"',
  );
  const curtain = (low: Point[], height: number, colour: string, strength: number) => {
    const top = Math.min(...low.map(([, y]) => y)) - height;
    const bottom = Math.max(...low.map(([, y]) => y));
    // The upper edge is the lower one raised by the height and moved 40 right, reversed so that
    // both join into one closed band.
    const upper = low.map(([x, y]): Point => [x + 40, y - height]).reverse();
    // The light is strongest at the lower edge and fades to nothing at the top.
    const fill = s.fade(
      top,
      bottom,
      `${colour}/0`,
      `${colour}/${strength * 0.45}`,
      `${colour}/${strength}`,
    );
    return `<path d="${smooth(low)}${smooth(upper).replace('M', 'L')}z" fill="${fill}"/>`;
  };
  const [main, edge] = colours;
  return `<g filter="${rays}">
    ${curtain(
      [
        [-80, -230],
        [170, -330],
        [420, -250],
        [640, -390],
        [860, -330],
        [1080, -470],
      ],
      560,
      main,
      0.95,
    )}
    ${curtain(
      [
        [-80, -520],
        [250, -600],
        [520, -500],
        [800, -640],
        [1080, -560],
      ],
      480,
      edge,
      0.6,
    )}</g>`;
}

/** People seen from behind, small, with their shadow. */
export function person(
  s: Scene,
  x: number,
  y: number,
  height: number,
  coat: string,
  kind: 'man' | 'woman' = 'man',
) {
  // The figure is drawn about 100 units high with its feet at the origin, so scaling by height /
  // 100 makes the height fit.
  const dress = 'M-12-63q12-8 24 0l1 20 12 25q-25 8-50 0l12-25z';
  const jacket = 'M-14-64q14-8 28 0l3 40q-17 4-34 0z';
  const arms = 'M-13-60q-9 14-8 34M13-60q9 14 8 34';
  const hair = s.tone('#3b2c2a');
  // Shadow, legs, arms, clothes and head follow in this order, so the clothes cover the shoulders.
  // The shadow moves 12 units away from the sun.
  return at(
    x,
    y,
    height / 100,
    `<ellipse cx="${s.light.sun.x < x ? 12 : -12}" cy="1" rx="26" ry="4" fill="${s.tone(s.light.shade)}" opacity=".4"/><path d="M-10 0l2-42H8l2 42H3L0-28-3 0z" fill="${s.tone(kind === 'man' ? '#46506a' : '#e8c0a0')}"/><path d="${arms}" fill="none" stroke="${s.tone(kind === 'man' ? coat : '#e8c0a0')}" stroke-width="6" stroke-linecap="round"/><path d="${kind === 'man' ? jacket : dress}" fill="${s.tone(coat)}"/><circle cy="-78" r="10.5" fill="${hair}"/>${kind === 'woman' ? `<path d="M-10-80q10-16 20 0l3 24q-13 5-26 0z" fill="${hair}"/>` : ''}`,
  );
}

/**
 * Each bird is two equal arcs, so its span is twice the drawn wing: 18 to 40 units at size 1. The
 * size also widens the flock.
 */
export const birds = (s: Scene, x: number, y: number, count: number, colour: string, size = 1) =>
  `<path d="${times(count, () => {
    const wing = s.random(9, 20) * size;
    return `M${round(x + s.random(-90, 90) * size)} ${round(y + s.random(-50, 50) * size)}q${round(wing * 0.5)} ${round(-wing * 0.6)} ${round(wing)} 0q${round(wing * 0.5)} ${round(-wing * 0.6)} ${round(wing)} 0`;
  })}" fill="none" stroke="${s.tone(colour)}" stroke-width="${2.6 * size}" stroke-linecap="round"/>`;

/** The shore before the water: its sand, and the foam that runs up to it. */
export function beach(s: Scene, shore: string, colour = '#f0d9ae') {
  const edge = points(shore);
  const line = smooth(edge);
  const low = edge.at(-1)!;
  const top = Math.min(...edge.map(([, y]) => y));
  // Closes the shoreline into an area by going down to 760 under its last point and back under its
  // first.
  const close = `L${low[0]} 760L${edge[0]![0]} 760z`;
  const wet = s.tone(mix(colour, s.light.water[1], 0.35));
  // The dry sand is the same shape moved 34 down, which leaves a strip of wet sand below the foam.
  // It must come last, or the wet colour would cover it.
  return `<g transform="translate(0 -26)"><path d="${line}" fill="none" stroke="#fff" stroke-width="7" opacity=".55"/></g>
    <path d="${line}${close}" fill="${wet}"/><path d="${line}" fill="none" stroke="#fff" stroke-width="13" opacity=".92" filter="${s.fray(14, 0.03)}"/>
    <g transform="translate(0 34)"><path d="${line}${close}" fill="${s.fade(top, 700, s.tone(colour), s.tone(mix(colour, '#c08a58', 0.3)))}"/></g>`;
}

/** Grass and flowers, the larger the nearer. */
export function meadow(s: Scene, y: number, colour: string, flowers: readonly string[], size = 1) {
  // The scale grows with the distance below the horizon: 0.7 at y, 1 at 90 below it and 1.7 at 300
  // below.
  const near = (low: number) => size * (0.7 + (low - y) / 300);
  const blades = (row: number) => {
    // Rows start 0, 26, 104, 234 and 416 below y, wider apart towards the viewer, and hold fewer
    // but longer blades.
    const low = y + row * row * 26;
    const tone = s.tone(
      mix(colour, row % 2 ? '#f4f0a0' : s.light.shade, row % 2 ? 0.22 : row * 0.05),
    );
    return `<path d="${times(Math.round(170 / (1 + row * 0.5)), () => {
      const x = s.random(-20, 1020);
      const foot = low + s.random(0, 30);
      const long = s.random(24, 50) * near(foot);
      return `M${round(x)} ${round(foot)}q${round(s.random(-6, 6))} ${round(-long * 0.5)} ${round(s.random(-0.3, 0.3) * long)} ${round(-long)}l${round(long * 0.13)} ${round(long)}z`;
    })}" fill="${tone}"/>`;
  };
  // The power of 1.5 crowds the flowers towards the horizon, and sorting paints the far ones
  // first. Without flower colours the count is 0, so nothing is picked from an empty list.
  const heads = Array.from({ length: flowers.length ? 150 : 0 }, () => s.random() ** 1.5)
    .sort((a, b) => a - b)
    .map((share) => {
      const low = y - 26 + share * 560;
      const radius = s.random(4, 7.5) * near(low);
      const [x, hue] = [s.random(0, 1000), s.tone(s.pick(flowers))];
      const petals = times(
        5,
        (petal) =>
          `<circle cx="${round(x + Math.cos(petal * 1.257) * radius * 0.62)}" cy="${round(low + Math.sin(petal * 1.257) * radius * 0.5)}" r="${round(radius * 0.52)}"/>`,
      );
      // Small heads become one dot, larger ones five petals around a centre. At size 1 and 254
      // below y the scale is about 1.55, so a drawn 5 stays a dot and a 6 gets petals.
      return radius < 8
        ? `<circle cx="${round(x)}" cy="${round(low)}" r="${round(radius)}" fill="${hue}"/>`
        : `<g fill="${hue}">${petals}</g><circle cx="${round(x)}" cy="${round(low)}" r="${round(radius * 0.3)}" fill="${s.tone('#f4c23c')}"/>`;
    });
  return `<rect x="-20" y="${y}" width="1040" height="760" fill="${s.fade(y, 700, s.tone(colour), s.tone(mix(colour, s.light.shade, 0.35)))}"/>
    ${times(5, blades)}${heads.join('')}`;
}

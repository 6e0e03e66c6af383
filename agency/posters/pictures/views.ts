/*
 * Holds a table of landscape pictures, each made of a light, clouds, optional water and functions
 * that return SVG markup for the horizon and the foreground. The helpers above the table build
 * scenery from the imported drawing functions, and the table joins their strings. SVG paints later
 * markup over earlier, so the order of the joined calls decides what hides what, and far things
 * mostly come first. The horizon is y 0, heights above it are negative and the lower edge is 760;
 * x runs from about 0 to 1000, with shapes spilling past both sides.
 */
import {
  type Tower,
  archBridge,
  block,
  brickCathedral,
  cabin,
  clockTower,
  colosseum,
  dome,
  halo,
  harbourBridge,
  hillPalace,
  iceCastle,
  ironTower,
  lanterns,
  longWall,
  lookout,
  mosque,
  needle,
  oldTown,
  opera,
  pagoda,
  plinth,
  pyramid,
  sailHotel,
  skyPark,
  skyline,
  superTree,
  towerBridge,
  twinTowers,
  waterVilla,
  whiteVillage,
} from './buildings';
import { lights, mix } from './colours';
import {
  FOLIAGE,
  aurora,
  bamboo,
  beach,
  birds,
  branch,
  dune,
  firs,
  karst,
  leaves,
  meadow,
  palm,
  person,
  tree,
  willow,
} from './nature';
import {
  type Clouds,
  type Point,
  type Scene,
  type Water,
  at,
  brokenLine,
  fog,
  hills,
  mountains,
  shape,
  smooth,
  rows,
  times,
} from './scene';
import {
  balloon,
  bicycle,
  car,
  caravan,
  cloudSea,
  felucca,
  ferry,
  flags,
  gull,
  longTail,
  lotus,
  panda,
  raft,
  sailingBoat,
  train,
  wing,
} from './things';

/**
 * One picture. The two drawing members are functions rather than finished strings because their
 * colours, random numbers and shared definitions come from the Scene they are handed. That also
 * lets several views use one function, as the three SKY views do. Those three have no land and no
 * water, so code that reads a view must expect both to be absent.
 */
export interface View {
  /**
   * Tied to the keys of lights, so a misspelt light name in the table fails to compile instead of
   * failing when the picture is drawn.
   */
  light: keyof typeof lights;
  clouds?: Clouds;
  /** What stands on the horizon. */
  land?: (s: Scene) => string;
  /** Left out where there is no water. */
  water?: Water;
  /** What lies before it. */
  front?: (s: Scene) => string;
}

/**
 * Measurements handed to pagoda, in units before any scaling by the caller: kyoto has storeys of
 * 88 but is placed at size 1.06, which makes about 93. The closing satisfies checks each entry
 * against Tower while keeping the exact keys, so TOWERS.kyoto is known to exist and a mistyped
 * name is a compile error. In all entries shrink stays below 1 and eaves above 1.
 */
const TOWERS = {
  shrine: {
    tiers: 5,
    width: 110,
    storey: 56,
    roof: '#3b2f3f',
    wall: '#a0523c',
    shrink: 0.82,
    eaves: 1.7,
  },
  meru: {
    tiers: 7,
    width: 100,
    storey: 52,
    roof: '#3b2f3f',
    wall: '#a0523c',
    shrink: 0.86,
    eaves: 1.7,
  },
  kyoto: {
    tiers: 5,
    width: 170,
    storey: 88,
    roof: '#4b4350',
    wall: '#c8553a',
    shrink: 0.88,
    eaves: 1.7,
    spire: true,
  },
  palaceGate: {
    tiers: 2,
    width: 380,
    storey: 130,
    roof: '#4a5a6e',
    wall: '#b8483c',
    shrink: 0.78,
    eaves: 1.26,
  },
  lakeTower: {
    tiers: 5,
    width: 110,
    storey: 66,
    roof: '#5a4a4c',
    wall: '#b0674a',
    shrink: 0.88,
    eaves: 1.6,
    spire: true,
  },
  lakePavilion: {
    tiers: 2,
    width: 150,
    storey: 86,
    roof: '#4a5560',
    wall: '#b85a42',
    shrink: 0.66,
    eaves: 1.5,
    spire: true,
  },
  bridgeWing: {
    tiers: 2,
    width: 150,
    storey: 70,
    roof: '#3a3f58',
    wall: '#c8603c',
    shrink: 0.7,
    eaves: 1.3,
  },
  bridgeHall: {
    tiers: 3,
    width: 230,
    storey: 80,
    roof: '#3a3f58',
    wall: '#c8603c',
    shrink: 0.7,
    eaves: 1.25,
  },
  oasis: {
    tiers: 3,
    width: 150,
    storey: 74,
    roof: '#5c6b62',
    wall: '#b8543c',
    shrink: 0.74,
    eaves: 1.5,
    spire: true,
  },
  cornerTower: {
    tiers: 3,
    width: 250,
    storey: 92,
    roof: '#e3a43a',
    wall: '#b5392c',
    shrink: 0.68,
    eaves: 1.36,
  },
  castle: {
    tiers: 5,
    width: 236,
    storey: 76,
    roof: '#3f7f76',
    wall: '#fbf7ee',
    shrink: 0.82,
    eaves: 1.3,
  },
} satisfies Record<string, Tower>;

/** Level land, from the height given down to the lower edge. */
const ground = (s: Scene, y: number, far: string, near: string) =>
  `<rect x="-20" y="${y}" width="1040" height="${760 - y}" fill="${s.fade(y, 600, s.tone(far), s.tone(near))}"/>`;

/** A row of bushes or crowns across the picture. */
function hedge(
  s: Scene,
  y: number,
  radius: number,
  colours: [string, string, string],
  distance = 0,
) {
  // Crowns stand 1.25 radii apart, and rounding up makes the row reach the right side. With radius
  // 62 the division gives 13.4, so 14 crowns are set and the last centre lies at 13 × 77.5 =
  // 1007.5. A radius of zero would ask for an endless row, so it must be positive.
  const count = Math.ceil(1040 / radius / 1.25);
  // Only height and size vary by chance; the even step along x stays fixed so that no wide gap can
  // open between neighbours. A crown moves at most 0.35 radii up or down and measures 0.8 to 1.15
  // of the radius.
  const spots = Array.from(
    { length: count },
    (_, index) =>
      [
        index * radius * 1.25,
        y + s.random(-0.35, 0.35) * radius,
        radius * s.random(0.8, 1.15),
      ] as const,
  );
  // This local string hides the function ground inside hedge. The strip is 1.9 radii deep and does
  // not run to the lower edge by itself, so whatever lies beneath must be covered by a later
  // hedge, meadow or other shape, or the radius must be large enough: at y 560 with radius 170 it
  // ends at 883, past 760.
  const ground = `<rect x="-20" y="${y}" width="1040" height="${radius * 1.9}" fill="${s.tone(colours[0], distance)}"/>`;
  // The crowns come after the strip so that their round outlines break its straight upper edge.
  // Both use the same distance, which keeps the body and the crowns matching in tone.
  return ground + leaves(s, spots, colours, distance);
}

/**
 * Everything is measured in halves of the island's width, so one number scales it all. For x 210
 * and half 200 the sand runs from 10 to 410, the seven bushes from 80 to 340 and the six palms
 * from 90 to 330, which keeps the plants off the thin ends. The sand starts at y 3, a little below
 * the horizon, and its curve rises only to about -14.5, half as far as the control point suggests.
 */
const island = (s: Scene, x: number, half: number) =>
  `<path d="M${x - half} 3Q${x} ${-half * 0.16} ${x + half} 3z" fill="${s.tone('#f6e6c2')}"/>${leaves(
    s,
    Array.from(
      { length: 7 },
      (_, index) => [x + (index / 6 - 0.5) * half * 1.3, -half * 0.12, half * 0.17] as const,
    ),
    FOLIAGE.green,
    0.1,
  )}${times(6, (index) => palm(s, x + (index / 5 - 0.5) * half * 1.2, -4, half * s.random(0.42, 0.62), s.random(-0.25, 0.3), 0.1))}`;

/**
 * The walkway is one curve stroked twice: a wide dark line for the side and, 5 to 9 units higher,
 * a narrow light one for the deck. The villas are listed from far to near, with y and size growing
 * together from 18 and 0.62 to 84 and 1.5, so that a nearer villa covers its neighbour. Keep that
 * order when adding one, and keep the points near the curve.
 */
const jetty = (s: Scene) =>
  `<path d="M1010 150Q760 96 560 74 400 58 300 34" fill="none" stroke="${s.tone('#a9825f')}" stroke-width="13"/><path d="M1010 141Q760 88 560 67 400 52 300 29" fill="none" stroke="${s.tone('#e2c39c')}" stroke-width="5"/>${rows(
    '318 18 0.62, 402 34 0.74, 502 46 0.92, 628 62 1.16, 790 84 1.5',
  )
    .map(([x, y, size]) => waterVilla(s, x, y, size))
    .join('')}`;

/**
 * The second figure is placed in fractions of size, so the pair keeps its spacing at any scale.
 * With x 470, y 425 and size 100 it stands at 506, 427 and is 93 tall in the same measure; being
 * drawn later and 2 lower, it overlaps the first.
 */
const couple = (s: Scene, x: number, y: number, size: number) =>
  person(s, x, y, size, '#f4f1ea') +
  person(s, x + size * 0.36, y + 2, size * 0.93, '#e8604c', 'woman');

/**
 * The small middle figure stands 4 units lower than the outer two, which brings it forward. At x
 * 600 and size 88 the three stand at 600, about 637 and about 670, with sizes 88, 52.8 and 82.7.
 * The last figure is painted over the small one where they touch.
 */
const family = (s: Scene, x: number, y: number, size: number) =>
  person(s, x, y, size, '#3f86a8') +
  person(s, x + size * 0.42, y + 4, size * 0.6, '#f2b134') +
  person(s, x + size * 0.8, y, size * 0.94, '#e8604c', 'woman');

/**
 * Drawn around the foot of the pole at 0, 0, with the top of the canopy at -130, so x and y say
 * where it stands on the sand. The order matters: the coloured canopy hides the top of the pole,
 * the white panel lies over the canopy, and the seat with its two legs comes last.
 */
const umbrella = (s: Scene, x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    size,
    `<path d="M-2-96h5V0h-5z" fill="${s.tone('#a88a68')}"/><path d="M-74-74Q-50-128 0-130 50-128 74-74 36-86 0-74-36-86-74-74z" fill="${s.tone(colour)}"/><path d="M-26-80Q-20-122 0-130 20-122 26-80 12-82 0-74-12-82-26-80z" fill="${s.tone('#ffffff')}"/><path d="M20-8l70-26 8 8-66 30zM30 4v10M78-14v12" fill="${s.tone('#ffffff')}" stroke="${s.tone('#c9a57a')}" stroke-width="3"/>`,
  );

/**
 * Fifteen stepped fields, painted from the horizon towards the viewer. Each is filled right down
 * to y 760 and the next one covers its lower part, so what remains visible is a band between two
 * edges. Reversing the rows would leave the first field covering nearly everything.
 */
const terraces = (s: Scene) =>
  times(15, (row) => {
    // The square term widens the steps towards the viewer. The first two edges lie at 2 and 13.7,
    // only 11.7 apart, while the last two lie at 575.3 and 657.2, a step of 81.9.
    const y = 2 + row * 9 + row * row * 2.7;
    // Nine points 131 apart run from -20 to 1028, past both sides of the picture. The waves grow
    // with the row, from 5 units at the horizon to at most about 65 in the last one, and the row
    // also shifts the phase of the first wave so that neighbouring edges do not run parallel.
    const line = Array.from({ length: 9 }, (_, index): Point => [
      -20 + index * 131,
      y + Math.sin(index * 1.1 + row * 0.55) * (5 + row * 3.1) + Math.sin(index * 2.3) * row * 1.2,
    ]);
    const field = s.pick(['#b4d468', '#8fc25a', '#6fae54', '#a5cc7c', '#cfdc7c']);
    // Rows 2, 6, 10 and 14 are flooded: they fade from a colour of the sky to a pale green, like
    // water that reflects it. The other rows get an empty string, which the next two steps use as
    // the sign for a dry field.
    const wet = row % 4 === 2 ? s.fade(y - 30, y + 60, s.light.sky[2]!, s.tone('#9fc4a8')) : '';
    // The empty string is falsy, so a dry field falls through to its own green. The distances
    // shrink with the row, from 0.3 and 0.26 to about 0.02 in row 14, which makes near fields
    // stronger in colour. With more than sixteen rows they would drop below zero, so the factors
    // have to change along with the row count.
    const fill =
      wet ||
      s.fade(
        y - 20,
        y + 70,
        s.tone(field, 0.3 - row * 0.02),
        s.tone(mix(field, '#2f7045', 0.62), 0.26 - row * 0.017),
      );
    const dots =
      row > 5 && !wet
        ? `<path d="${smooth(line)}" transform="translate(0 ${12 + row})" fill="none" stroke="${s.tone('#4f9448')}" stroke-width="${row * 0.9}" stroke-dasharray="2 ${6 + row}" opacity=".55"/>`
        : '';
    // The light rim is stroked after the fill so that it stays visible along the edge, and it
    // thickens from 1.5 to 6.4 towards the viewer. The plants come last, on top of both.
    return `<path d="${smooth(line)}L1030 760L-20 760z" fill="${fill}"/><path d="${smooth(line)}" fill="none" stroke="${s.tone('#e6efb4', 0.1)}" stroke-width="${1.5 + row * 0.35}" opacity=".8"/>${dots}`;
  });

/** A tower of layered stone, as the sea and the wind leave it. */
const stoneTower = (
  s: Scene,
  x: number,
  half: number,
  height: number,
  colours: readonly string[],
  distance = 0,
) => {
  // Pairs six shares of the height with six half-widths: wide at the foot, narrowing to 0.6 at the
  // top. For x 190, half 84 and height 380 the left foot lies near 81 at y 4 and the left top near
  // 140 at y -376, before the random 6 percent either way. The two lists must stay equally long,
  // or the fallback of 1 sets the width. The parameter named at hides the imported function here.
  const corner = (sign: number): Point[] =>
    [0, 0.12, 0.4, 0.72, 0.95, 1].map((share, at) => [
      x + sign * half * ([1.3, 1.08, 0.96, 0.88, 0.8, 0.6][at] ?? 1) * s.random(0.94, 1.06),
      4 - height * share,
    ]);
  // The left side runs from foot to top, so the right side has to be reversed to run back down.
  // Without that the outline would cross itself and the clipping shape would be twisted.
  const body = brokenLine(s, [...corner(-1), ...corner(1).reverse()], 0.07);
  // The outline serves only to cut off the layers and the shadow. Its black fill is never seen,
  // since an SVG clip path uses the geometry and ignores the colour.
  const clip = s.define((id) => `<clipPath ${id}>${shape(body, '#000')}</clipPath>`);
  const layers: string[] = [];
  // Layers start 20 above the top and go on down to the foot at 4. The step is a share of the
  // height, so height must be greater than zero or y would not advance and the loop would not end.
  // For a height of 380 a step measures between 9.5 and 34.2, which gives 12 to 43 layers.
  for (let y = -height - 20; y < 4;) {
    const thick = height * s.random(0.025, 0.09);
    // The upper edge of the layer reaches 1.5 halves to each side, further than the widest foot of
    // 1.3 × 1.06, about 1.38 halves. This leaves the clip path, not the end of the layer, to form
    // the side of the tower.
    const line = brokenLine(
      s,
      [
        [x - half * 1.5, y],
        [x + half * 1.5, y + s.random(-4, 4)],
      ],
      0.03,
    );
    // Continues from the right end of the edge, so right comes before left and the shape closes
    // without crossing. Each layer is filled to y 10 and the next covers all but its upper band,
    // which leaves no cracks between the uneven edges.
    const low: Point[] = [
      [x + half * 1.5, 10],
      [x - half * 1.5, 10],
    ];
    layers.push(shape([...line, ...low], s.tone(s.pick(colours), distance)));
    y += thick;
  }
  // Chooses the side turned away from the sun: a tower at x 860 with the sun at 300 is shaded on
  // its right, since 300 is less than 860. If both share the same x, the left side is shaded.
  const away = s.light.sun.x < x ? 1 : -1;
  // The border of the shadow starts just past the middle on the shaded side and bends towards the
  // centre halfway up. It begins below the foot and ends above the top, so the clip path trims
  // both ends.
  const edge = brokenLine(
    s,
    [
      [x + away * half * 0.2, 8],
      [x + away * half * 0.06, -height * 0.5],
      [x + away * half * 0.24, -height * 1.1],
    ],
    0.12,
  );
  // Extends the border out to two halves, well outside the body, and relies on the clip path to
  // cut it. At 0.34 opacity the layers still show through the shadow.
  const dark = shape(
    [...edge, [x + away * half * 2, -height * 1.1], [x + away * half * 2, 8]],
    s.tone(s.light.shade, distance),
    'opacity=".34"',
  );
  return `<g clip-path="${clip}">${layers.join('')}${dark}</g>`;
};

/**
 * Passed to stoneTower, which picks one of these at random for each layer, so neighbouring layers
 * may come out alike. A colour can be added without changing anything else.
 */
const SAND = ['#e6b27c', '#d6955f', '#eec390', '#c98352'];
const MESA = ['#d9794c', '#b9573a', '#e39462', '#a84a35'];

/**
 * The 66 appears twice on purpose: the plinth is 66 high and the tower is lifted by the same
 * amount to stand on it. The walls leave an opening of 540 around the middle and run out to 900 on
 * both sides, far enough to leave the picture even when the whole is centred at 440. The second
 * path puts a band of 11 on top of them.
 */
const forbidden = (s: Scene) =>
  `${plinth(s, 230, 66, '#b9a78e')}<g transform="translate(0 -66)">${pagoda(s, TOWERS.cornerTower)}</g><path d="M-900 2V-52H-270V2zM270 2V-52H900V2z" fill="${s.tone('#a8503f', 0.12)}"/><path d="M-900-52H-270v-11H-900zM270-52H900v-11H270z" fill="${s.tone('#d9a045', 0.12)}"/>`;

/**
 * As with forbidden, the lift of 96 has to match the height of the plinth, or the tower would
 * float above it or sink into it.
 */
const castle = (s: Scene) =>
  plinth(s, 150, 96, '#9c9a94') + `<g transform="translate(0 -96)">${pagoda(s, TOWERS.castle)}</g>`;

/**
 * Three shapes that share the same points at the summit, from 452 to 548 at y -352: the mountain,
 * the snow and a half-transparent shade on the right of the snow. Moving the summit means changing
 * all three. The body is toned at distance 0.12 near the top and 0.6 at the foot, so the foot
 * seems to dissolve in haze. The shade stays on the right and does not follow the sun, unlike that
 * of stoneTower.
 */
const fuji = (s: Scene) =>
  `<path d="M-20 4C230-40 360-190 452-352q46-20 96 0C640-190 770-40 1020 4z" fill="${s.fade(-360, 0, s.tone('#5d7fa8', 0.12), s.tone('#8fa9c4', 0.6))}"/><path d="M452-352q46-20 96 0 36 64 74 120l-34-14-22 34-30-42-26 62-30-58-28 36-18-40-36 30q42-66 74-128z" fill="${s.fade(-360, -180, s.tone('#ffffff'), s.tone('#ffffff', 0.15))}"/><path d="M548-352q36 64 74 120l-34-14-22 34-20-28q10-60 2-112z" fill="${s.tone('#8fa6cc')}" opacity=".5"/>`;

/**
 * Two ranges, the back one first. It is toned at distance 0.35 and the front one at 0.08, which
 * separates them where they overlap. The front peak at 486, -500 rises well above the highest back
 * point of -380, so it stays the main summit.
 */
const alps = (s: Scene) =>
  mountains(
    s,
    '-20 -150, 90 -260, 170 -200, 300 -350, 400 -220, 520 -300, 640 -250, 790 -380, 900 -230, 1020 -280',
    '#6f86a0',
    { distance: 0.35, snow: 0.62 },
  ) +
  mountains(
    s,
    '180 -40, 330 -230, 390 -200, 486 -500, 520 -470, 600 -270, 680 -210, 820 -30',
    '#5f7890',
    { distance: 0.08, snow: 0.6, rough: 0.1 },
  );

/**
 * The wing has to follow the clouds, because it is the nearer thing and must cover them.
 */
const windowSeat = (s: Scene) => cloudSea(s) + wing(s);

/**
 * Leaves the middle free from about 331 to 670 for something centred at x 500, as the views that
 * use it have. Each side works out to four houses, since 350 divided by 88 is 3.98 and is rounded.
 */
const boulevard = (s: Scene) =>
  oldTownHouses(s, -20, 330, '#efe2cc') + oldTownHouses(s, 670, 1020, '#f1e6d4');

/**
 * Houses stand on a grid of 88, so the row ends at a multiple of that and not exactly at the given
 * limit. From -20 to 1020 the division gives 11.8, hence twelve houses and a last grid line at
 * 1036. Each house takes its height and a slight change of colour from chance, which stops the row
 * from looking stamped.
 */
function oldTownHouses(s: Scene, from: number, to: number, colour: string) {
  return times(Math.round((to - from) / 88), (index) => {
    const x = from + index * 88;
    const high = s.random(96, 124);
    // The wall is 87 wide on a step of 88, which leaves a thin gap between neighbours. The roof
    // starts one unit below the top of the wall and overhangs it by 2 on each side, so no sky
    // shows at the joint. The twelve windows form one path of three rows and four columns, lit in
    // a flat yellow at night and toned like the rest of the house otherwise.
    return `${block(s, x, 3, 87, high, mix(colour, '#d8b48c', s.random(0, 0.3)), 0.22)}<path d="M${x - 2} ${-high + 4}l10-34h70l11 34z" fill="${s.tone('#66758a', 0.22)}"/><path d="${times(3, (row) => times(4, (column) => `M${x + 11 + column * 19} ${-16 - row * 32}v-18h9v18z`))}" fill="${s.light.isNight ? '#ffd98a' : s.tone('#7089a0', 0.2)}" opacity=".85"/>`;
  });
}

/**
 * The keys are plain strings, so a lookup with a key that is not listed gives undefined at run
 * time. A view without water has to cover the lower half in its own front, which is why those use
 * ground, hedge, meadow or similar shapes that reach y 760.
 */
export const views: Record<string, View> = {
  'MLE-1': {
    light: 'tropic',
    clouds: 'some',
    water: { colours: ['#1fa0c4', '#5fdccb'], mirror: 0.3, waves: 12 },
    land: (s) => island(s, 210, 200),
    front: (s) =>
      jetty(s) +
      beach(s, '-20 470, 220 430, 480 500, 760 590, 1020 610', '#fbeed0') +
      palm(s, 120, 560, 560, 0.24) +
      palm(s, 40, 600, 420, 0.12),
  },
  'MLE-2': {
    light: 'dusk',
    clouds: 'some',
    water: { mirror: 0.6 },
    land: (s) => island(s, 800, 150),
    front: (s) =>
      sailingBoat(s, 560, 70, 0.7, '#fff0dc') +
      beach(s, '-20 330, 260 300, 560 350, 800 440, 1020 470', '#e8c49a') +
      palm(s, 150, 430, 620, 0.3) +
      palm(s, 40, 470, 470, 0.06) +
      couple(s, 470, 425, 100),
  },
  'SYX-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#3aa6cc', '#7fe0d4'], mirror: 0.35, waves: 14 },
    land: (s) => hills(s, '380 0, 560 -60, 740 -150, 880 -120, 1020 -190', '#4f8f6a', 0.2),
    front: (s) =>
      sailingBoat(s, 300, 60, 0.55) +
      sailingBoat(s, 420, 34, 0.34, '#ffe2b8') +
      beach(s, '-20 200, 260 226, 560 300, 800 430, 1020 640', '#fbe9c6') +
      umbrella(s, 250, 390, 1.15, '#f26a55') +
      umbrella(s, 90, 340, 0.85, '#2fa89a') +
      family(s, 600, 400, 88) +
      palm(s, -10, 560, 700, 0.2) +
      palm(s, 80, 620, 560, 0.26),
  },
  'SYX-2': {
    light: 'gold',
    clouds: 'few',
    water: { mirror: 0.55 },
    land: (s) => hills(s, '-20 -110, 140 -150, 300 -60, 470 0', '#6a7a6c', 0.3),
    front: (s) =>
      sailingBoat(s, 740, 70, 0.6, '#fff4e2') +
      beach(s, '-20 420, 260 380, 560 330, 800 290, 1020 300', '#f0cf9f') +
      family(s, 400, 430, 120) +
      palm(s, 880, 440, 640, -0.22) +
      palm(s, 970, 480, 480, -0.1),
  },
  'DPS-1': {
    light: 'dawn',
    clouds: 'some',
    // The fog lies between the mountain and the hills: it is painted over the foot of the first
    // and under the second, so the mountain seems to stand far behind them.
    land: (s) =>
      mountains(s, '180 0, 420 -190, 560 -370, 610 -366, 740 -200, 1020 -40', '#5f7f98', {
        distance: 0.4,
        rough: 0.05,
      }) +
      fog(s, -70, 90) +
      hills(s, '-20 -70, 200 -110, 460 -50, 760 -90, 1020 -60', '#4f8a68', 0.25),
    // With no water here, the terraces fill the foreground down to 760 and must come first. Each
    // palm is listed as x, y, height and lean; the house and the figure follow, so they stand on
    // the fields instead of being buried by them.
    front: (s) =>
      terraces(s) +
      rows('140 60 230 0.08, 205 74 190 -0.12, 820 70 260 0.1, 905 90 210 0.16, 610 46 150 -0.08')
        .map((one) => palm(s, one[0]!, one[1]!, one[2]!, one[3], 0.06))
        .join('') +
      waterVilla(s, 400, 150, 1.1) +
      person(s, 620, 250, 62, '#f4f1ea'),
  },
  'DPS-2': {
    light: 'dusk',
    clouds: 'some',
    water: { mirror: 0.6 },
    // The two towers and the palms stand on the rock, so their heights of about -60 to -92 follow
    // its outline, which runs from -70 at x 400 to -110 at x 560. Changing the rock means moving
    // them too.
    land: (s) =>
      mountains(s, '330 0, 400 -70, 560 -110, 700 -96, 800 -40, 860 0', '#5a4a52', {
        rough: 0.12,
      }) +
      at(500, -86, 0.8, pagoda(s, TOWERS.shrine)) +
      at(640, -92, 0.62, pagoda(s, TOWERS.meru)) +
      palm(s, 720, -76, 150, 0.1) +
      palm(s, 420, -60, 130, -0.15),
    front: (s) =>
      birds(s, 330, -420, 7, '#33304a') +
      beach(s, '-20 340, 300 400, 640 380, 1020 440', '#8d6a72') +
      person(s, 250, 440, 84, '#f4f1ea', 'woman'),
  },
  'HKT-1': {
    light: 'dusk',
    clouds: 'some',
    water: { mirror: 0.65 },
    land: (s) =>
      karst(s, 180, 210, 240, 0.5) +
      karst(s, 420, 150, 160, 0.55) +
      karst(s, 850, 260, 420, 0.25) +
      karst(s, 690, 130, 250, 0.35),
    front: (s) => longTail(s, 380, 200, 1.25) + birds(s, 420, -330, 6, '#40345a'),
  },
  'HKT-2': {
    light: 'tropic',
    clouds: 'some',
    water: { colours: ['#2fa9b8', '#58d6c4'], mirror: 0.4, waves: 14 },
    land: (s) =>
      karst(s, 610, 180, 230, 0.4, '#4f8a68') +
      karst(s, 200, 270, 450, 0.12, '#4f8a68') +
      karst(s, 400, 130, 270, 0.25, '#4f8a68') +
      karst(s, 880, 150, 170, 0.45, '#4f8a68'),
    front: (s) =>
      longTail(s, 690, 190, 1.1) +
      beach(s, '-20 360, 300 400, 640 480, 1020 540', '#fbeccc') +
      family(s, 250, 500, 100) +
      palm(s, 940, 640, 620, -0.2),
  },
  'JTR-1': {
    light: 'dusk',
    clouds: 'few',
    water: { mirror: 0.5, waves: 14 },
    land: (s) => mountains(s, '-20 -30, 110 -70, 240 -50, 420 0', '#6a5a7c', { distance: 0.4 }),
    front: (s) => sailingBoat(s, 230, 90, 0.5, '#fff0dc') + at(690, 330, 1.22, whiteVillage(s)),
  },
  'JTR-2': {
    light: 'day',
    clouds: 'few',
    water: { colours: ['#5fb4dc', '#1f6fb0'], mirror: 0.3, waves: 10 },
    land: (s) => mountains(s, '560 0, 700 -46, 820 -80, 1020 -60', '#7f93b0', { distance: 0.45 }),
    front: (s) =>
      sailingBoat(s, 800, 80, 0.5) +
      at(300, 300, 1.3, whiteVillage(s)) +
      leaves(s, rows('900 560 120, 1000 480 110, 800 640 110, 960 640 130'), FOLIAGE.flower),
  },
  'XMN-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#7cc4d8', '#2f8fb0'], mirror: 0.5 },
    // The row of houses is staggered in three steps by index % 3. House 4 has its left side at 340
    // and its foot at -20; being 52 high it ends at -72, and its roof starts 2 lower, at -70, and
    // rises to -94. The roof is 74 wide against a wall of 62, an overhang of 6 on each side. The
    // rock behind uses base -90 because it rises from the hill and not from the horizon.
    land: (s) =>
      skyline(s, 560, 1020, 170, 0.45) +
      hills(s, '-20 -60, 160 -130, 330 -150, 520 -70, 660 0', '#4f8f62', 0.08) +
      mountains(s, '190 -110, 236 -226, 290 -258, 348 -232, 400 -100', '#c4b3a0', {
        base: -90,
        rough: 0.05,
      }) +
      times(
        7,
        (index) =>
          `${block(s, 20 + index * 80, -4 - (index % 3) * 16, 62, 52, s.pick(['#f6e3c8', '#f2cdb2', '#fbf3e6']))}<path d="M${14 + index * 80} ${-54 - (index % 3) * 16}l18-24h38l18 24z" fill="${s.tone('#d2583c')}"/>`,
      ) +
      leaves(s, rows('60 -10 34, 230 -6 36, 420 -8 40, 540 -6 30'), FOLIAGE.green),
    front: (s) =>
      ferry(s, 700, 130, 1.1) +
      gull(s, 300, -330, 0.7, -8) +
      gull(s, 480, -420, 0.45, 6) +
      leaves(s, rows('20 620 120, 170 660 110, 330 690 90'), FOLIAGE.flower),
  },
  'XMN-2': {
    light: 'gold',
    clouds: 'some',
    water: { mirror: 0.55 },
    land: (s) =>
      skyline(s, -20, 1020, 170, 0.35) +
      at(330, 0, 0.8, sailHotel(s)) +
      at(470, 0, 0.8, sailHotel(s)),
    front: (s) =>
      sailingBoat(s, 700, 90, 0.8, '#fff4e2') +
      meadow(s, 430, '#6f9a5c', ['#f7a6b8', '#fff0d8', '#f2c13c']) +
      bicycle(s, 330, 470, 1.5) +
      palm(s, 900, 520, 640, -0.15),
  },
  'OSA-1': {
    light: 'autumn',
    clouds: 'few',
    water: { mirror: 0.7 },
    land: (s) =>
      hills(s, '-20 -70, 240 -110, 520 -60, 800 -120, 1020 -80', '#8a9a76', 0.5) +
      at(500, -4, 1, castle(s)) +
      leaves(
        s,
        rows('60 -50 84, 200 -36 70, 310 -18 50, 700 -20 56, 820 -40 76, 950 -56 90'),
        FOLIAGE.maple,
      ),
    front: (s) =>
      branch(s, [1030, 250], [610, 360], 120, FOLIAGE.maple) +
      branch(s, [-30, 430], [260, 520], 110, FOLIAGE.maple),
  },
  'OSA-2': {
    light: 'gold',
    clouds: 'few',
    land: (s) =>
      hills(s, '-20 -170, 240 -230, 520 -180, 800 -250, 1020 -190', '#7f7a6c', 0.55) +
      hills(s, '-20 -60, 300 -110, 620 -70, 1020 -120', '#8a5a3c', 0.3) +
      hedge(s, -30, 62, FOLIAGE.maple, 0.12),
    // Each hedge is lower and larger than the last, with radius 92, 130 and 170, which gives the
    // depth. The first one hides the foot of the tower at y 60, so the tower has to be drawn
    // before it.
    front: (s) =>
      at(400, 60, 1.06, pagoda(s, TOWERS.kyoto)) +
      hedge(s, 110, 92, FOLIAGE.maple) +
      hedge(s, 300, 130, FOLIAGE.ginkgo) +
      hedge(s, 560, 170, FOLIAGE.maple),
  },
  'TYO-1': {
    light: 'dawn',
    clouds: 'few',
    water: { mirror: 0.8 },
    // The fog softens the foot of the mountain and the darker hills then cover the lower part of
    // the fog, so the order of these three makes the distance.
    land: (s) =>
      fuji(s) +
      fog(s, -50, 60, 0.7) +
      hills(s, '-20 -50, 180 -80, 380 -36, 640 -60, 860 -34, 1020 -70', '#5f8a7a', 0.3),
    // The branches begin at -30 and 1030, outside the picture, so that their cut ends cannot be
    // seen.
    front: (s) =>
      branch(s, [-30, 90], [430, 200], 100, FOLIAGE.cherry) +
      branch(s, [1030, 180], [660, 300], 110, FOLIAGE.cherry) +
      branch(s, [-30, 560], [420, 620], 150, FOLIAGE.cherry),
  },
  'TYO-2': {
    light: 'blue',
    clouds: 'some',
    water: { mirror: 0.85, waves: 30 },
    // The near rows of buildings end at 430 and begin again at 690, leaving a gap around the tower
    // at 560. They come after it and overlap only its surroundings, while the paler row behind
    // runs through from side to side.
    land: (s) =>
      skyline(s, -20, 1020, 260, 0.25, '#6c7fa8') +
      at(560, 0, 1.12, ironTower(s, ['#f0603c', '#fff1e0'])) +
      skyline(s, -20, 430, 120, 0.05, '#4f628c') +
      skyline(s, 690, 1020, 130, 0.05, '#4f628c'),
    front: (s) => ferry(s, 330, 170, 0.9),
  },
  'SEL-1': {
    light: 'blue',
    clouds: 'some',
    // The lookout stands on the ridge: between the points 560, -200 and 640, -190 the line passes
    // -195 at x 600, and the building is placed at -194. A change to the ridge needs the same
    // change here.
    land: (s) =>
      skyline(s, -20, 1020, 150, 0.4, '#7f8fb8') +
      mountains(s, '120 0, 330 -90, 560 -200, 640 -190, 840 -80, 1020 0', '#3f5f6c', {
        distance: 0.15,
        rough: 0.07,
      }) +
      at(600, -194, 0.92, lookout(s)),
    // Three rows of roofs grow from 110 to 230 as they come nearer. The ground is drawn last and
    // starts at 470, the height of the nearest row, to close the picture below it.
    front: (s) =>
      oldTown(s, -40, 1060, 96, 110, '#46506c', '#f2e2c4') +
      oldTown(s, -90, 1060, 250, 165, '#3a445f', '#f2e2c4') +
      oldTown(s, -60, 1100, 470, 230, '#2f3852', '#f2e2c4') +
      ground(s, 470, '#39425c', '#39425c'),
  },
  'SEL-2': {
    light: 'autumn',
    clouds: 'few',
    land: (s) =>
      mountains(
        s,
        '-20 -90, 180 -240, 300 -180, 460 -330, 600 -200, 780 -270, 1020 -120',
        '#7f8f96',
        { distance: 0.42 },
      ),
    // The plinth and the lift of the gate share the value 56, for the same reason as in castle.
    // All of it sits inside one call of at, so the scale of 1.15 applies to both and they stay
    // joined.
    front: (s) =>
      ground(s, 20, '#e6d8bc', '#cbb490') +
      at(
        500,
        60,
        1.15,
        plinth(s, 250, 56, '#d8ccb8') +
          `<g transform="translate(0 -56)">${pagoda(s, TOWERS.palaceGate)}</g>`,
      ) +
      tree(s, 110, 190, 400, FOLIAGE.ginkgo) +
      tree(s, 930, 210, 440, FOLIAGE.ginkgo) +
      person(s, 440, 300, 110, '#f08aa0', 'woman') +
      person(s, 500, 304, 108, '#5fa8c4', 'woman') +
      person(s, 560, 300, 110, '#f6d27a', 'woman'),
  },
  'BJS-1': {
    light: 'gold',
    clouds: 'few',
    water: { mirror: 0.75 },
    land: (s) =>
      at(440, -2, 1.05, forbidden(s)) +
      leaves(s, rows('40 -46 70, 870 -40 66, 970 -56 80'), FOLIAGE.ginkgo, 0.05),
    front: (s) => willow(s, 960, 150, 560) + birds(s, 240, -420, 6, '#5a4460'),
  },
  'BJS-2': {
    light: 'autumn',
    clouds: 'some',
    // The wall follows the nearer ridge by repeating its points within a few units: the ridge has
    // 600, -210 and 800, -110, the wall 600, -212 and 800, -114. The two strings have to be
    // changed together.
    land: (s) =>
      mountains(
        s,
        '-20 -180, 160 -290, 300 -220, 500 -360, 660 -240, 840 -330, 1020 -210',
        '#7a8f98',
        { distance: 0.5 },
      ) +
      mountains(s, '-20 -60, 200 -170, 380 -90, 600 -210, 800 -110, 1020 -190', '#8a8a5f', {
        distance: 0.25,
        base: 220,
      }) +
      longWall(s, '380 -90, 490 -140, 600 -212, 700 -166, 800 -114, 910 -150, 1020 -194', 11),
    // The nearer wall again copies its ridge, such as 640, 26 for 640, 20, with extra points
    // between. The hedges overlap downwards: the first strip ends at 270 + 62 × 1.9, about 388,
    // beyond the next start at 360, and the last ends at 828, past the lower edge.
    front: (s) =>
      mountains(s, '-20 180, 180 60, 380 150, 640 20, 860 130, 1020 70', '#9a9150', {
        distance: 0.05,
        base: 760,
      }) +
      longWall(
        s,
        '-20 182, 80 112, 180 66, 280 104, 380 150, 510 84, 640 26, 750 76, 860 130, 940 98, 1020 74',
        26,
      ) +
      hedge(s, 270, 62, FOLIAGE.maple) +
      hedge(s, 360, 74, FOLIAGE.ginkgo) +
      hedge(s, 460, 92, FOLIAGE.maple) +
      hedge(s, 600, 120, FOLIAGE.maple),
  },
  'HGH-1': {
    light: 'mist',
    clouds: 'some',
    water: { mirror: 0.75, waves: 14 },
    // The figure at -74 stands on the crown of the bridge, and both are centred at x 700. Moving
    // or resizing the bridge leaves the figure in the air unless it is moved as well.
    land: (s) =>
      hills(s, '-20 -130, 200 -190, 420 -120, 640 -170, 1020 -90', '#6f9a98', 0.62) +
      hills(s, '-20 -40, 160 -90, 330 -120, 520 -60, 760 -40, 1020 -50', '#4f8478', 0.35) +
      at(470, -78, 0.62, pagoda(s, TOWERS.lakeTower)) +
      at(700, 2, 1, archBridge(s, 190, 3)) +
      person(s, 700, -74, 42, '#e8604c', 'woman'),
    front: (s) =>
      `<path d="M-20 292Q120 272 250 330T360 760H-20z" fill="${s.fade(280, 640, s.tone('#8fb08a', 0.2), s.tone('#5f8a78'))}"/>` +
      willow(s, 70, 316, 610) +
      raft(s, 480, 250, 0.9),
  },
  'HGH-2': {
    light: 'dawn',
    clouds: 'few',
    water: { mirror: 0.7, waves: 12 },
    land: (s) =>
      hills(s, '-20 -90, 220 -150, 460 -90, 720 -160, 1020 -100', '#5f8f88', 0.5) +
      at(650, 0, 0.9, pagoda(s, TOWERS.lakePavilion)) +
      leaves(s, rows('490 -20 42, 560 -24 46, 780 -22 50, 860 -14 38'), FOLIAGE.green, 0.12),
    front: (s) => lotus(s, 60, 660, 60, 0.36),
  },
  'KWL-1': {
    light: 'mist',
    clouds: 'some',
    water: { mirror: 0.8, waves: 12 },
    // Each rock is listed as x, width, height and distance. The list runs from the faintest, 0.68,
    // to the clearest, 0.16, so that near rocks cover far ones, and the fog is added last to veil
    // all their feet.
    land: (s) =>
      rows(
        '90 170 260 0.68, 560 190 330 0.66, 960 170 280 0.66, 270 180 370 0.45, 720 190 420 0.42, 430 130 220 0.36, 40 200 250 0.22, 890 230 320 0.16',
      )
        .map(([x, wide, high, far]) => karst(s, x, wide, high, far))
        .join('') + fog(s, -30, 70, 0.75),
    front: (s) => raft(s, 380, 230, 1.3) + bamboo(s, 850, 1010, 700, -180),
  },
  'KWL-2': {
    light: 'gold',
    clouds: 'few',
    water: { mirror: 0.75, waves: 16 },
    land: (s) =>
      rows(
        '150 190 330 0.6, 470 170 260 0.62, 860 200 380 0.5, 300 180 420 0.36, 640 170 300 0.42, 20 190 260 0.25, 970 190 240 0.2',
      )
        .map(([x, wide, high, far]) => karst(s, x, wide, high, far))
        .join('') + fog(s, -20, 50, 0.6),
    front: (s) => ferry(s, 380, 170, 1.15) + raft(s, 740, 262, 1.1),
  },
  'CTU-1': {
    light: 'blue',
    clouds: 'few',
    water: { mirror: 0.85, waves: 26 },
    // The three halls are placed inside the bridge's own coordinates, so the outer scale of 1.15
    // moves them with it: the wings at 210 to each side end up about 241 from the centre. The
    // middle hall is drawn last and overlaps the wings. The far buildings keep to the outer edges.
    land: (s) =>
      skyline(s, -20, 100, 230, 0.4, '#7080a8') +
      skyline(s, 900, 1020, 230, 0.4, '#7080a8') +
      at(
        500,
        0,
        1.15,
        archBridge(s, 330, 3, '#b98a66') +
          at(-210, -70, 0.9, pagoda(s, TOWERS.bridgeWing)) +
          at(210, -70, 0.9, pagoda(s, TOWERS.bridgeWing)) +
          at(0, -92, 1, pagoda(s, TOWERS.bridgeHall)),
      ),
    // Two strings of lanterns run in from the upper corners and overlap by 20 units in the middle,
    // between 490 and 510, so that they read as one.
    front: (s) =>
      lanterns(s, [-20, -575], [510, -548], 6, 1.2) +
      lanterns(s, [490, -548], [1020, -575], 6, 1.2),
  },
  'CTU-2': {
    light: 'mist',
    clouds: 'few',
    // The far bamboo spans the whole width and is veiled by fog; the two nearer clumps come after
    // the fog and stay clear of it, leaving the middle open from 300 to 720 for the panda in
    // front.
    land: (s) =>
      bamboo(s, -20, 1020, 120, -640, 0.62) +
      fog(s, 20, 200, 0.7) +
      bamboo(s, -10, 300, 260, -700, 0.3) +
      bamboo(s, 720, 1020, 260, -700, 0.3),
    front: (s) =>
      hedge(s, 190, 96, FOLIAGE.fresh, 0.12) +
      meadow(s, 290, '#7fae62', ['#ffffff', '#f7e08a']) +
      panda(s, 500, 350, 1.35) +
      bamboo(s, -10, 110, 760, -760) +
      bamboo(s, 920, 1010, 760, -760),
  },
  'KMG-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#9fd0e0', '#3f8fb4'], mirror: 0.6 },
    land: (s) =>
      mountains(
        s,
        '-20 -90, 150 -190, 330 -150, 520 -230, 700 -130, 880 -90, 1020 -40',
        '#6a93a4',
        { distance: 0.4, rough: 0.08 },
      ),
    front: (s) =>
      rows(
        '200 -250 0.9 -10, 430 -130 1.2 8, 700 -290 0.8 -4, 820 -60 1.35 12, 240 60 1 4, 590 110 0.8 -12',
      )
        .map(([x, y, size, turn]) => gull(s, x, y, size, turn))
        .join('') +
      meadow(s, 360, '#5f9a5c', ['#f27ba0', '#ffd257', '#ffffff', '#a77bd0', '#f2644f'], 1.3),
  },
  'KMG-2': {
    light: 'gold',
    clouds: 'few',
    land: (s) =>
      rows(
        '60 34 210, 170 42 300, 290 36 230, 410 46 380, 520 34 270, 640 50 420, 760 38 290, 870 46 340, 970 36 230',
      )
        .map(([x, half, high]) => karst(s, x, half * 2.4, high, 0.34, '#8f8a92'))
        .join(''),
    // These rocks are drawn standing on the horizon, so at moves them down by 90 without scaling
    // them. The meadow begins at 80 and is painted later, which hides their feet.
    front: (s) =>
      rows('90 60 190, 330 54 150, 830 66 230')
        .map(([x, half, high]) => at(0, 90, 1, karst(s, x, half * 2.2, high, 0, '#77737c')))
        .join('') +
      meadow(s, 80, '#8a9a52', ['#f7c948', '#f59a6a', '#ffffff'], 1.2) +
      couple(s, 540, 190, 96),
  },
  'LJG-1': {
    light: 'day',
    clouds: 'some',
    land: (s) =>
      mountains(
        s,
        '-20 -190, 110 -300, 210 -250, 380 -390, 470 -330, 580 -440, 680 -320, 800 -350, 900 -240, 1020 -230',
        '#6f8aa4',
        { distance: 0.12, snow: 0.6 },
      ) + hills(s, '-20 -60, 260 -120, 560 -70, 820 -110, 1020 -60', '#5f8f6c', 0.3),
    front: (s) =>
      oldTown(s, -40, 1060, 80, 100, '#667080', '#e8cfa8') +
      oldTown(s, -90, 1060, 220, 150, '#56606f', '#e0bf92') +
      oldTown(s, -60, 1100, 440, 220, '#48525f', '#d8b080') +
      oldTown(s, -150, 1100, 740, 300, '#3f4855', '#d0a574'),
  },
  'LJG-2': {
    light: 'dawn',
    clouds: 'some',
    water: { mirror: 0.75, waves: 14 },
    land: (s) =>
      mountains(
        s,
        '-20 -160, 170 -260, 330 -210, 540 -320, 720 -230, 900 -290, 1020 -200',
        '#5f82a0',
        { distance: 0.38, rough: 0.09 },
      ) + fog(s, -120, 40, 0.8),
    // The planks follow the slanted sides because the same squared share drives both x and y. Row
    // 13 of 26 gives 0.25: the line lies at 190 and runs from 360 to 625. Squaring also spreads
    // the lines apart towards the viewer. The fixed figures 240, 260 and 680 are the differences
    // between the far and near corners of the deck and must change with them.
    front: (s) =>
      `<path d="M420 20L560 20 820 700H180z" fill="${s.fade(20, 600, s.tone('#b8926c', 0.2), s.tone('#9a7250'))}"/><path d="${times(26, (row) => `M${420 - (row / 26) ** 2 * 240} ${20 + (row / 26) ** 2 * 680}H${560 + (row / 26) ** 2 * 260}`)}" stroke="${s.tone('#6b4c38')}" stroke-width="3" opacity=".6"/>` +
      person(s, 480, 190, 118, '#f4f1ea', 'woman') +
      bicycle(s, 620, 400, 1.5) +
      tree(s, 90, 330, 520, FOLIAGE.fresh) +
      gull(s, 740, -330, 0.6, -6),
  },
  'LXA-1': {
    light: 'day',
    clouds: 'some',
    land: (s) =>
      mountains(
        s,
        '-20 -170, 160 -290, 320 -200, 560 -250, 760 -190, 900 -300, 1020 -210',
        '#8a7f86',
        { distance: 0.42, snow: 0.25 },
      ),
    front: (s) =>
      mountains(s, '-20 60, 160 10, 360 -50, 640 -60, 840 0, 1020 50', '#b09474', {
        base: 560,
        rough: 0.06,
      }) +
      at(500, -10, 1.08, hillPalace(s)) +
      hedge(s, 150, 56, FOLIAGE.green) +
      meadow(s, 210, '#7f9f58', ['#f7d257', '#ffffff', '#e86a8c'], 1.2) +
      flags(s, [-20, 40], [560, 330], 20) +
      flags(s, [1020, 20], [480, 340], 20),
  },
  'LXA-2': {
    light: 'day',
    clouds: 'many',
    water: { colours: ['#4fb0d4', '#175f9c'], mirror: 0.5, waves: 16 },
    land: (s) =>
      mountains(
        s,
        '-20 -120, 130 -230, 250 -160, 440 -300, 560 -210, 720 -340, 860 -200, 1020 -250',
        '#8f8f9c',
        { distance: 0.22, snow: 0.55 },
      ),
    front: (s) =>
      meadow(s, 440, '#b9a468', ['#ffffff', '#f7e08a']) +
      flags(s, [-20, 120], [620, 480], 16) +
      flags(s, [1020, 60], [560, 480], 16) +
      flags(s, [-20, 260], [600, 490], 12) +
      person(s, 740, 500, 110, '#d8453a'),
  },
  'DNH-1': {
    light: 'night',
    clouds: 'few',
    land: (s) =>
      dune(s, '380 0, 560 -90, 760 -210, 900 -120, 1040 -60', 20, 0.3) +
      dune(s, '-40 -40, 130 -150, 300 -250, 460 -110, 700 0', 20, 0.16),
    // The ground starts at 16 while the dunes on the horizon are closed at 20, so they overlap and
    // no strip of sky shows between. Each tent is drawn around the middle of its foot: the glow
    // first, then the lit cloth, its darker side and the opening.
    front: (s) =>
      ground(s, 16, '#c4b4e0', '#a898c8') +
      dune(s, '-40 130, 200 80, 470 -10, 700 60, 1040 150', 760, 0.02) +
      rows('300 250 1, 560 300 1.3, 790 240 0.9')
        .map(([x, y, size]) =>
          at(
            x,
            y,
            size,
            `${halo(s, 0, -30, 130, '#ffb45c', 0.7)}<path d="M-62 0L0-84 62 0z" fill="${s.fade(-84, 0, '#ffe2a8', '#f0a04c')}"/><path d="M10-70L62 0H26z" fill="#a85a30" opacity=".5"/><path d="M-12 0L0-52 12 0z" fill="#7a3f28"/>`,
          ),
        )
        .join('') +
      caravan(s, '120 130, 190 116, 262 98', 0.42, '#20264a'),
  },
  'DNH-2': {
    light: 'gold',
    clouds: 'few',
    land: (s) =>
      dune(s, '360 0, 560 -120, 760 -290, 900 -160, 1040 -90', 20, 0.28) +
      dune(s, '-40 -60, 130 -210, 320 -360, 500 -160, 720 0', 20, 0.12),
    front: (s) =>
      ground(s, 18, '#e6b478', '#d29a5c') +
      `<path d="M180 130Q480 40 800 130 700 190 480 176 290 180 180 130z" fill="${s.fade(70, 180, '#7fb8c4', '#2f7f98')}"/>` +
      leaves(s, rows('240 90 30, 700 84 34, 780 104 28, 180 120 24'), FOLIAGE.fresh) +
      at(560, 84, 0.86, pagoda(s, TOWERS.oasis)) +
      caravan(s, '210 340, 370 330, 530 336, 690 326', 0.95),
  },
  'HRB-1': {
    light: 'night',
    clouds: 'few',
    land: (s) => at(500, 0, 0.96, iceCastle(s)),
    // There is no water in this view, so the reflection is made by hand. Scaling y by -1 flips the
    // castle about the horizon, and since it stands at y 0 its image hangs directly below. It must
    // follow the ground, which would hide it, and use the same position and scale as the castle in
    // land.
    front: (s) =>
      ground(s, -2, '#9fb8e8', '#3f5690') +
      `<g transform="scale(1 -1)" opacity=".28" filter="${s.blur(9)}">${at(500, 0, 0.96, iceCastle(s))}</g>` +
      family(s, 380, 250, 120) +
      firs(s, '-20 150, 130 180', 190, '#3c5f84') +
      firs(s, '860 170, 1020 150', 200, '#3c5f84'),
  },
  'HRB-2': {
    light: 'dawn',
    clouds: 'some',
    land: (s) => boulevard(s),
    // The snow comes last so that flakes also fall in front of the church, the trees and the
    // people. Its y range from -700 to 640 covers sky and ground alike.
    front: (s) =>
      ground(s, -2, '#ffffff', '#c9d8ec') +
      at(500, 30, 1.1, brickCathedral(s)) +
      firs(s, '-20 110, 160 130', 210, '#5f8a94') +
      firs(s, '850 130, 1020 110', 220, '#5f8a94') +
      family(s, 430, 250, 110) +
      times(
        80,
        () =>
          `<circle cx="${s.random(0, 1000).toFixed(0)}" cy="${s.random(-700, 640).toFixed(0)}" r="${s.random(2, 6.5).toFixed(1)}" fill="#fff" opacity="${s.random(0.5, 0.95).toFixed(2)}"/>`,
      ),
  },
  'SIN-1': {
    light: 'blue',
    clouds: 'some',
    water: { mirror: 0.9, waves: 30 },
    land: (s) =>
      skyline(s, -20, 330, 250, 0.25, '#7488b0') +
      at(610, 0, 1.02, skyPark(s)) +
      superTree(s, 180, 190) +
      superTree(s, 300, 250, '#6ad0c4') +
      superTree(s, 60, 230, '#f08ac0') +
      leaves(
        s,
        rows('40 -12 34, 140 -8 30, 240 -10 34, 350 -8 28, 900 -12 36, 980 -16 40'),
        FOLIAGE.green,
      ),
    front: (s) => ferry(s, 680, 190, 0.8),
  },
  'SIN-2': {
    light: 'day',
    clouds: 'some',
    land: (s) => skyline(s, -20, 1020, 170, 0.5) + at(700, 0, 0.8, skyPark(s)),
    // The third tree is moved down by 120 to bring it nearer, and the hedge at 190 is painted
    // after it to cover its foot. The first hedge lies behind all three trees.
    front: (s) =>
      hedge(s, 30, 66, FOLIAGE.green, 0.1) +
      superTree(s, 760, 380) +
      superTree(s, 480, 440) +
      at(0, 120, 1, superTree(s, 210, 640)) +
      hedge(s, 190, 100, FOLIAGE.fresh) +
      meadow(s, 270, '#5fa05c', ['#f27ba0', '#ffd257', '#ffffff']) +
      family(s, 560, 306, 96),
  },
  'KUL-1': {
    light: 'dusk',
    clouds: 'some',
    water: { mirror: 0.8, waves: 26 },
    land: (s) =>
      skyline(s, -20, 1020, 220, 0.35, '#8a86a8') +
      at(500, 0, 1, twinTowers(s)) +
      hedge(s, -14, 44, FOLIAGE.green),
    front: (s) => palm(s, 930, 520, 640, -0.12) + palm(s, 60, 560, 560, 0.12),
  },
  'KUL-2': {
    light: 'day',
    clouds: 'some',
    land: (s) => skyline(s, -20, 1020, 200, 0.42) + at(610, 0, 1.1, twinTowers(s)),
    front: (s) =>
      hedge(s, 10, 72, FOLIAGE.green, 0.08) +
      meadow(s, 90, '#7fb562', ['#ffffff', '#f7a6b8', '#f7d257'], 1.1) +
      couple(s, 300, 240, 96) +
      palm(s, 130, 330, 560, 0.12) +
      palm(s, 890, 380, 620, -0.08),
  },
  'DXB-1': {
    light: 'blue',
    clouds: 'few',
    land: (s) =>
      skyline(s, 560, 900, 90, 0.55, '#8a90b8') +
      at(720, 0, 0.5, needle(s)) +
      dune(s, '-40 -30, 130 -90, 320 -170, 500 -70, 800 10', 20, 0.3),
    // The caravan is placed between two dunes in the order of drawing, so it walks on the crest of
    // the far one and the near one may cover it. The fire at 300, 270 comes with its glow before
    // the two figures on either side, who therefore stand out against the light.
    front: (s) =>
      ground(s, 8, '#c4b4e0', '#a898c8') +
      dune(s, '-40 70, 240 10, 560 -26, 800 30, 1040 90', 760, 0.14) +
      caravan(s, '420 0, 520 -16, 620 -14, 718 12', 0.62, '#262a50') +
      dune(s, '-40 330, 250 250, 520 170, 760 250, 1040 380', 760, 0) +
      at(
        300,
        270,
        1,
        `${halo(s, 0, -20, 150, '#ffb45c', 0.8)}<path d="M-8 0q-16-26 8-52 22 26 8 52z" fill="#ffc45c"/>`,
      ) +
      person(s, 230, 290, 80, '#f4f1ea') +
      person(s, 372, 290, 76, '#e8604c', 'woman'),
  },
  'DXB-2': {
    light: 'gold',
    clouds: 'few',
    water: { mirror: 0.7 },
    land: (s) =>
      skyline(s, 260, 1020, 220, 0.35, '#a99a9c') +
      at(640, 0, 0.98, needle(s)) +
      at(170, 0, 1.1, sailHotel(s)),
    front: (s) => sailingBoat(s, 470, 120, 0.8, '#fff4e2') + palm(s, 930, 470, 560, -0.14),
  },
  'CAI-1': {
    light: 'gold',
    clouds: 'few',
    land: (s) =>
      pyramid(s, 190, 130, 0.4) + pyramid(s, 830, 190, 0.25) + pyramid(s, 500, 300, 0.08),
    front: (s) =>
      dune(s, '-40 40, 240 10, 520 -8, 760 16, 1040 50', 760, 0.06) +
      caravan(s, '250 150, 400 140, 550 146', 0.95) +
      dune(s, '-40 420, 250 380, 520 300, 760 340, 1040 430', 760),
  },
  'CAI-2': {
    light: 'dusk',
    clouds: 'few',
    water: { mirror: 0.7 },
    // Palms are 82 apart and shift by at most 20 each way, so two neighbours stay at least 42
    // apart and keep their order. The low hedge is drawn after them to hide where the trunks
    // begin.
    land: (s) =>
      dune(s, '-40 -20, 200 -90, 420 -130, 640 -50, 1040 0', 6, 0.35) +
      times(13, (index) =>
        palm(
          s,
          20 + index * 82 + s.random(-20, 20),
          2,
          s.random(90, 160),
          s.random(-0.2, 0.2),
          0.16,
        ),
      ) +
      hedge(s, -4, 22, FOLIAGE.green, 0.1),
    front: (s) =>
      felucca(s, 330, 190, 1.5) + felucca(s, 760, 90, 0.8) + birds(s, 600, -360, 7, '#40345a'),
  },
  'IST-1': {
    light: 'dawn',
    clouds: 'some',
    water: { mirror: 0.7 },
    land: (s) =>
      oldTownHouses(s, -20, 1020, '#f1dcc2') +
      hills(s, '120 -40, 340 -100, 620 -100, 880 -40', '#7f9a78', 0.3) +
      at(500, -84, 1, mosque(s)) +
      hedge(s, -34, 34, FOLIAGE.green, 0.2),
    front: (s) =>
      ferry(s, 360, 180, 1.25) +
      gull(s, 640, 40, 0.9, -10) +
      gull(s, 760, -70, 0.65, 8) +
      gull(s, 200, -230, 0.55, 0),
  },
  'IST-2': {
    light: 'gold',
    clouds: 'few',
    // Every cone is built from x, half its width and its height, with the waist at 0.4 of the half
    // and 0.7 of the height. For 320, 44 and 190 the points run from 276 at y 4 through 302.4 at
    // -133 to the tip at -190 and back down. The filter roughens the straight sides.
    land: (s) =>
      mountains(s, '-20 -90, 200 -130, 420 -90, 640 -150, 860 -100, 1020 -130', '#c08a70', {
        distance: 0.5,
        rough: 0.05,
      }) +
      rows(
        '80 40 150, 170 34 110, 320 44 190, 430 32 120, 620 46 170, 740 36 220, 880 44 150, 960 32 190',
      )
        .map(([x, half, high]) =>
          shape(
            [
              [x - half, 4],
              [x - half * 0.4, -high * 0.7],
              [x, -high],
              [x + half * 0.4, -high * 0.7],
              [x + half, 4],
            ],
            s.fade(-high, 4, s.tone('#f0c9a0', 0.1), s.tone('#c98f6c', 0.2)),
            `filter="${s.fray(10, 0.03)}"`,
          ),
        )
        .join(''),
    // Each balloon mixes numbers and colours in one array, so the compiler sees every member as
    // either and the casts are needed. They check nothing: the order x, y, size, main colour,
    // second colour has to be kept by hand.
    front: (s) =>
      ground(s, 0, '#d9a67c', '#a8784f') +
      meadow(s, 180, '#b59a5c', ['#f7d257', '#ffffff', '#f2826a']) +
      [
        [250, -300, 1.5, '#e8503c', '#ffd98a'],
        [620, -430, 1, '#2f8f98', '#f4efe2'],
        [800, -210, 1.25, '#f2a93c', '#fff3dc'],
        [470, -150, 0.6, '#8a5aa8', '#f7c9d8'],
        [100, -110, 0.5, '#3f7fc4', '#ffffff'],
        [930, -470, 0.5, '#e8503c', '#ffffff'],
      ]
        .map(([x, y, size, main, other]) =>
          balloon(s, x as number, y as number, size as number, [main as string, other as string]),
        )
        .join('') +
      couple(s, 420, 300, 104),
  },
  'PAR-1': {
    light: 'blue',
    clouds: 'some',
    water: { mirror: 0.9, waves: 28 },
    land: (s) =>
      boulevard(s) +
      at(500, 0, 1.04, ironTower(s, ['#c98a4c'])) +
      hedge(s, -12, 36, FOLIAGE.green) +
      at(180, 4, 0.8, archBridge(s, 230, 4)),
    front: (s) => ferry(s, 640, 180, 0.95),
  },
  'PAR-2': {
    light: 'dawn',
    clouds: 'some',
    land: (s) => boulevard(s) + at(500, 4, 0.92, ironTower(s, ['#9a7a62'])),
    // The path narrows from 520 at the lower edge to 90 at the horizon, centred at x 500 below the
    // tower. The trees are listed in pairs from far to near, growing from 210 to 500, so nearer
    // crowns cover those behind.
    front: (s) =>
      ground(s, 0, '#a9c47c', '#7fa85c') +
      shape(
        [
          [455, 2],
          [545, 2],
          [760, 760],
          [240, 760],
        ],
        s.fade(0, 560, s.tone('#efe2c8'), s.tone('#dcc6a0')),
      ) +
      rows('310 60 210, 690 60 210, 190 140 320, 810 140 320, 40 290 500, 970 290 500')
        .map(([x, y, size]) => tree(s, x, y, size, FOLIAGE.cherry))
        .join('') +
      couple(s, 470, 260, 110),
  },
  'ROM-1': {
    light: 'gold',
    clouds: 'few',
    land: (s) =>
      hills(s, '-20 -60, 240 -100, 560 -50, 840 -110, 1020 -80', '#9a8f6c', 0.45) +
      at(500, 0, 1.18, colosseum(s)),
    // The arc uses the same position and scale as the building in land, so that it follows the
    // curve of its foot. It belongs in front because the ground starts at 14 and would cover it:
    // the lowest point of the arc reaches 20 × 1.18, about 23.6.
    front: (s) =>
      ground(s, 14, '#d8b48a', '#b08a66') +
      at(
        500,
        0,
        1.18,
        `<path d="M-300-4Q0 44 300-4" fill="none" stroke="${s.tone('#8a6248')}" stroke-width="10" opacity=".6"/>`,
      ) +
      stonePines(s) +
      meadow(s, 330, '#a8a05c', ['#e8503c', '#f7d257', '#ffffff'], 1.1) +
      couple(s, 430, 250, 104),
  },
  'ROM-2': {
    light: 'dusk',
    clouds: 'few',
    water: { mirror: 0.8 },
    // The block and both domes share one scale of 1.5 and an origin at -130. The foot of the block
    // at 90 therefore lands at y 5, just below the horizon, and its top at -145. The small dome
    // repeats the large one at a quarter of the size, 180 higher.
    land: (s) =>
      oldTownHouses(s, -20, 1020, '#eec9a0') +
      at(
        400,
        -130,
        1.5,
        `${block(s, -150, 90, 300, 100, '#e8d2b4')}${dome(s, 96, '#8f9fb4', '#efe0c8')}${at(0, -180, 0.25, dome(s, 60, '#8f9fb4', '#efe0c8'))}`,
      ) +
      leaves(s, rows('60 -20 44, 160 -24 46, 640 -22 44, 760 -18 40, 930 -26 50'), FOLIAGE.green) +
      at(600, 3, 1, archBridge(s, 420, 7, '#f0d8b8')),
    front: (s) => birds(s, 660, -330, 9, '#40345a'),
  },
  'LON-1': {
    light: 'blue',
    clouds: 'some',
    water: { mirror: 0.9, waves: 30 },
    land: (s) =>
      skyline(s, -20, 300, 170, 0.5, '#7f8fb8') +
      at(100, 2, 1, archBridge(s, 240, 4, '#8fae9c')) +
      at(330, 0, 1.06, clockTower(s)),
    front: (s) => ferry(s, 690, 230, 1),
  },
  'LON-2': {
    light: 'day',
    clouds: 'many',
    water: { colours: ['#a8cad8', '#4f86a4'], mirror: 0.6 },
    land: (s) => skyline(s, -20, 1020, 170, 0.5) + at(500, 0, 1.12, towerBridge(s)),
    front: (s) =>
      ferry(s, 300, 210, 1.1) +
      gull(s, 700, 120, 0.9, -8) +
      leaves(s, rows('900 640 110, 1000 560 120, 780 690 90'), FOLIAGE.green),
  },
  'ZRH-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#7fc4d0', '#1f7f98'], mirror: 0.75, waves: 14 },
    land: (s) =>
      alps(s) +
      hills(s, '-20 -90, 200 -50, 420 -30, 700 -60, 1020 -110', '#5f9a68', 0.12) +
      firs(s, '-20 -60, 240 -26, 420 -4', 74, '#2f5f54', 0.08) +
      firs(s, '640 -6, 820 -40, 1020 -80', 80, '#2f5f54', 0.08),
    // The train starts at -60 and ends at 1060, beyond both sides, so neither end is visible. The
    // firs on the right are drawn later and larger, which puts them in front of the track.
    front: (s) =>
      meadow(s, 330, '#6fae5c', ['#ffffff', '#f7d257', '#e86a8c', '#8a6ad0'], 1.2) +
      train(s, [-60, 330], [1060, 280], 1.3, 5) +
      firs(s, '850 400, 1020 380', 330, '#2a5549'),
  },
  'ZRH-2': {
    light: 'dusk',
    clouds: 'few',
    land: (s) => alps(s) + firs(s, '-20 -20, 300 0, 640 -10, 1020 -30', 90, '#4a5a80', 0.25),
    front: (s) =>
      `<path d="M-20 0Q260-50 520 -6T1020-16V760H-20z" fill="${s.fade(0, 560, s.tone('#ffffff'), '#8f93c4')}"/>` +
      at(300, 120, 0.9, cabin(s)) +
      at(690, 90, 0.62, cabin(s)) +
      at(560, 240, 1.35, cabin(s)) +
      firs(s, '-20 230, 190 270', 260, '#3a4a74') +
      firs(s, '840 270, 1020 240', 300, '#3a4a74'),
  },
  'KEF-1': {
    light: 'night',
    clouds: 'few',
    water: { mirror: 0.95, waves: 12 },
    // The lights in the sky come first, so the mountains cut them off along the ridge.
    land: (s) =>
      aurora(s, ['#5ff0a8', '#9a7bf0']) +
      mountains(
        s,
        '-20 -60, 150 -140, 270 -90, 470 -260, 590 -130, 760 -190, 1020 -50',
        '#5f7fb0',
        { distance: 0.1, snow: 0.6 },
      ),
    front: (s) =>
      shape(
        [
          [-20, 440],
          [180, 400],
          [420, 430],
          [620, 500],
          [1020, 520],
          [1020, 760],
          [-20, 760],
        ],
        s.tone('#5a6a94'),
        `filter="${s.fray(20, 0.02)}"`,
      ) + couple(s, 250, 424, 110),
  },
  'KEF-2': {
    light: 'night',
    clouds: 'few',
    land: (s) =>
      aurora(s, ['#62e8c8', '#f07bc0']) +
      mountains(s, '-20 -100, 200 -230, 360 -140, 600 -200, 820 -280, 1020 -120', '#5f7fb0', {
        distance: 0.15,
        snow: 0.7,
      }) +
      firs(s, '-20 0, 1020 -10', 70, '#2a4468', 0.1),
    front: (s) =>
      `<path d="M-20 10Q260-30 520 24T1020 0V760H-20z" fill="${s.fade(0, 560, '#a9bde8', '#34487c')}"/>` +
      at(430, 160, 1.5, cabin(s)) +
      firs(s, '-20 170, 190 200', 250, '#1d3258') +
      firs(s, '720 190, 1020 170', 300, '#1d3258'),
  },
  'SYD-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#6fbcd8', '#1f74a8'], mirror: 0.5 },
    land: (s) =>
      skyline(s, -20, 330, 190, 0.45) +
      at(640, 0, 0.95, harbourBridge(s)) +
      at(430, 4, 1.3, opera(s)),
    front: (s) =>
      sailingBoat(s, 760, 150, 1, '#ffffff', '#2f5f8a') +
      sailingBoat(s, 240, 110, 0.6, '#ffe2b8') +
      ferry(s, 420, 280, 1) +
      gull(s, 240, -330, 0.7, -8),
  },
  'SYD-2': {
    light: 'gold',
    clouds: 'some',
    water: { mirror: 0.55, waves: 26 },
    // Listed from the farthest, 0.4, to the nearest, 0.04, because each tower must cover the ones
    // behind it. Each call picks its own layers and outline at random, so no two share a pattern
    // by design of the numbers alone.
    land: (s) =>
      stoneTower(s, 860, 200, 190, SAND, 0.4) +
      stoneTower(s, 640, 34, 150, SAND, 0.34) +
      stoneTower(s, 430, 56, 260, SAND, 0.16) +
      stoneTower(s, 190, 84, 380, SAND, 0.04),
    front: (s) =>
      beach(s, '-20 380, 300 330, 600 300, 820 220, 1020 120', '#eac594') +
      couple(s, 620, 400, 100) +
      birds(s, 560, -300, 6, '#5a4460'),
  },
  'LAX-1': {
    light: 'gold',
    clouds: 'few',
    water: { mirror: 0.5, waves: 26 },
    land: (s) => hills(s, '-20 -230, 120 -190, 260 -90, 380 -50, 520 0', '#8a7a68', 0.35),
    // The slope, the road and its dashed line form one drawing and must keep that order. The palms
    // grow from 560 to 900 as their feet drop from 190 to 640, and the car is drawn before them,
    // so a trunk may pass in front of it.
    front: (s) =>
      `<path d="M-20 20Q200 60 330 150T470 420 640 760H-20z" fill="${s.fade(20, 600, s.tone('#b5a06a', 0.1), s.tone('#8a7a4c'))}"/><path d="M-20 96Q150 130 236 230T330 480 420 760H80Q150 560 90 400T-20 210z" fill="${s.tone('#6c6a78')}"/><path d="M-20 146Q110 186 166 290T214 560 230 760" fill="none" stroke="${s.tone('#ffe6a8')}" stroke-width="7" stroke-dasharray="34 22"/>` +
      car(s, 230, 420, 1.15, '#e0483c') +
      palm(s, 60, 190, 560, 0.06, 0, 0.5) +
      palm(s, 390, 400, 700, 0.05, 0, 0.5) +
      palm(s, 520, 640, 900, 0.08, 0, 0.5) +
      birds(s, 760, -250, 7, '#5a4460'),
  },
  'LAX-2': {
    light: 'dusk',
    clouds: 'few',
    land: (s) =>
      stoneTower(s, 500, 60, 150, MESA, 0.5) +
      stoneTower(s, 180, 110, 300, MESA, 0.16) +
      stoneTower(s, 330, 22, 230, MESA, 0.2) +
      stoneTower(s, 790, 130, 330, MESA, 0.1),
    // The road and its dashed line both run to x 500 at the horizon, so they need to move
    // together. For each tuft a first random number chooses the left side, 0 to 330, or the right,
    // 680 to 1000. With a half-width of at most 36 this leaves the stretch from 366 to 644 free,
    // where the car stands at 580.
    front: (s) =>
      ground(s, 0, '#c87850', '#8a4a3a') +
      shape(
        [
          [494, 2],
          [506, 2],
          [760, 760],
          [240, 760],
        ],
        s.fade(0, 560, s.tone('#7c6c78', 0.2), s.tone('#5a4c5c')),
      ) +
      `<path d="M500 6L500 760" stroke="${s.tone('#ffd98a')}" stroke-width="9" stroke-dasharray="50 34"/>` +
      car(s, 580, 270, 0.9, '#2f8f98') +
      times(
        46,
        () =>
          `<ellipse cx="${s.random() < 0.5 ? s.random(0, 330).toFixed(0) : s.random(680, 1000).toFixed(0)}" cy="${s.random(40, 660).toFixed(0)}" rx="${s.random(12, 36).toFixed(0)}" ry="${s.random(5, 13).toFixed(0)}" fill="${s.tone('#7a6a4c')}" opacity=".7"/>`,
      ),
  },
  'SKY-1': { light: 'day', clouds: 'few', front: windowSeat },
  'SKY-2': { light: 'dusk', clouds: 'few', front: windowSeat },
  'SKY-3': { light: 'blue', clouds: 'few', front: windowSeat },
};

/**
 * Each pine is listed as x, foot and height, and all its parts are fractions of the height. For
 * 70, 190 and 330 the trunk ends at -74. The two inner crowns sit near -84 and the outer ones near
 * -79, because the shift from the middle lowers them slightly, which gives a flat, gently domed
 * top. The crowns are added after the trunk to hide its end.
 */
function stonePines(s: Scene) {
  return rows('70 190 330, 930 210 380, 830 130 240')
    .map(
      ([x, y, high]) =>
        `<path d="M${x - high * 0.02} ${y}Q${x + high * 0.03} ${y - high * 0.4} ${x} ${y - high * 0.8}h${high * 0.03}Q${x + high * 0.08} ${y - high * 0.4} ${x + high * 0.04} ${y}z" fill="${s.tone('#6b4a3a')}"/>${leaves(
          s,
          [-0.26, -0.09, 0.09, 0.26].map(
            (shift) =>
              [x + shift * high, y - high * (0.84 - Math.abs(shift) * 0.1), high * 0.15] as const,
          ),
          FOLIAGE.green,
        )}`,
    )
    .join('');
}

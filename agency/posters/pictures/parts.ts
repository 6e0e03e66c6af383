/*
 * Combines buildings, plants, figures and land into ready pieces of a poster, returned as SVG
 * markup. Some pieces take a place and a size, while others have fixed coordinates and leave their
 * placing to the caller. The tower table holds plain measures that are handed to the pagoda
 * routine. Pieces that overlap are joined from back to front, since later markup covers earlier
 * markup. Colours pass through the scene, mostly with a distance, so that the pieces share its
 * light.
 */
import { type Tower, block, pagoda, plinth, waterVilla } from './buildings';
import { mix } from './colours';
import { FOLIAGE, leaves, palm, person } from './nature';
import {
  type Point,
  at,
  brokenLine,
  mountains,
  rows,
  type Scene,
  shape,
  smooth,
  times,
} from './scene';
import { cloudSea, wing } from './things';

/**
 * The satisfies check tests each entry against Tower but keeps the exact keys, so a misspelt tower
 * name fails to compile. The entries are shared objects: changing one at run time would affect
 * every picture that uses it.
 */
export const TOWERS = {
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
export const ground = (s: Scene, y: number, far: string, near: string) =>
  `<rect x="-20" y="${y}" width="1040" height="${760 - y}" fill="${s.fade(y, 600, s.tone(far), s.tone(near))}"/>`;

/** A row of bushes or crowns across the picture. */
export function hedge(
  s: Scene,
  y: number,
  radius: number,
  colours: [string, string, string],
  distance = 0,
) {
  // Crowns stand 1.25 radii apart: a radius of 40 gives 1040 / 50, rounded up to 21, with the last
  // centre at 1000. The radius must be above 0.
  const count = Math.ceil(1040 / radius / 1.25);
  // Even two of the smallest neighbours, at 0.8 of the radius, are wider together than their
  // spacing, so the row stays closed.
  const spots = Array.from(
    { length: count },
    (_, index) =>
      [
        index * radius * 1.25,
        y + s.random(-0.35, 0.35) * radius,
        radius * s.random(0.8, 1.15),
      ] as const,
  );
  // A band in the darkest colour fills the space under the crowns. It goes first so that the
  // leaves overlap its straight upper edge. Inside this function the name hides the exported
  // ground.
  const ground = `<rect x="-20" y="${y}" width="1040" height="${radius * 1.9}" fill="${s.tone(colours[0], distance)}"/>`;
  return ground + leaves(s, spots, colours, distance);
}

/**
 * Everything is measured from half the width: bushes reach 0.65 of it to either side and palms
 * 0.6. For a half of 100, the palms stand from x - 60 to x + 60 and are 42 to 62 high. They are
 * painted last, in front of the bushes.
 */
export const island = (s: Scene, x: number, half: number) =>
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
 * A thinner light stroke lies slightly above the dark one, which gives the walkway a visible edge.
 * The villas are listed from small to large, so the nearer ones cover those behind.
 */
export const jetty = (s: Scene) =>
  `<path d="M1010 150Q760 96 560 74 400 58 300 34" fill="none" stroke="${s.tone('#a9825f')}" stroke-width="13"/><path d="M1010 141Q760 88 560 67 400 52 300 29" fill="none" stroke="${s.tone('#e2c39c')}" stroke-width="5"/>${rows(
    '318 18 0.62, 402 34 0.74, 502 46 0.92, 628 62 1.16, 790 84 1.5',
  )
    .map(([x, y, size]) => waterVilla(s, x, y, size))
    .join('')}`;

/**
 * Spacing follows the size: at 100 the second figure stands 36 to the right, 2 lower and 93 high.
 */
export const couple = (s: Scene, x: number, y: number, size: number) =>
  person(s, x, y, size, '#f4f1ea') +
  person(s, x + size * 0.36, y + 2, size * 0.93, '#e8604c', 'woman');

/**
 * At a size of 100 the figures are 100, 60 and 94 high, at 0, 42 and 80 from x. The small one
 * stands 4 lower, which brings it slightly forward.
 */
export const family = (s: Scene, x: number, y: number, size: number) =>
  person(s, x, y, size, '#3f86a8') +
  person(s, x + size * 0.42, y + 4, size * 0.6, '#f2b134') +
  person(s, x + size * 0.8, y, size * 0.94, '#e8604c', 'woman');

/**
 * The size is a scale factor here, not a height as in person: at 1 the umbrella rises 130 units
 * above its foot. The white panel lies over the coloured canopy, which stays visible on both
 * sides.
 */
export const umbrella = (s: Scene, x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    size,
    `<path d="M-2-96h5V0h-5z" fill="${s.tone('#a88a68')}"/><path d="M-74-74Q-50-128 0-130 50-128 74-74 36-86 0-74-36-86-74-74z" fill="${s.tone(colour)}"/><path d="M-26-80Q-20-122 0-130 20-122 26-80 12-82 0-74-12-82-26-80z" fill="${s.tone('#ffffff')}"/><path d="M20-8l70-26 8 8-66 30zM30 4v10M78-14v12" fill="${s.tone('#ffffff')}" stroke="${s.tone('#c9a57a')}" stroke-width="3"/>`,
  );

export const terraces = (s: Scene) =>
  times(15, (row) => {
    // The square makes the steps widen towards the viewer: rows 0, 1 and 2 lie at 2, 13.7 and
    // 30.8, and row 14 at 657.2.
    const y = 2 + row * 9 + row * row * 2.7;
    // Nine points reach from -20 to 1028, past both edges of the picture. The waves grow with the
    // row and shift from one row to the next, so the edges do not run parallel.
    const line = Array.from({ length: 9 }, (_, index): Point => [
      -20 + index * 131,
      y + Math.sin(index * 1.1 + row * 0.55) * (5 + row * 3.1) + Math.sin(index * 2.3) * row * 1.2,
    ]);
    // Picked for flooded rows too, so whether a row is flooded does not change how many values are
    // drawn.
    const field = s.pick(['#b4d468', '#8fc25a', '#6fae54', '#a5cc7c', '#cfdc7c']);
    // Rows 2, 6, 10 and 14 are flooded and take on a colour of the sky. Other rows get an empty
    // string, which lets the fill below fall through to the field colours.
    const wet = row % 4 === 2 ? s.fade(y - 30, y + 60, s.light.sky[2]!, s.tone('#9fc4a8')) : '';
    const fill =
      wet ||
      s.fade(
        y - 20,
        y + 70,
        s.tone(field, 0.3 - row * 0.02),
        s.tone(mix(field, '#2f7045', 0.62), 0.26 - row * 0.017),
      );
    // Planted lines appear on dry rows from 7 on, where the fields are large enough, and get
    // thicker and more widely spaced towards the front.
    const dots =
      row > 5 && !wet
        ? `<path d="${smooth(line)}" transform="translate(0 ${12 + row})" fill="none" stroke="${s.tone('#4f9448')}" stroke-width="${row * 0.9}" stroke-dasharray="2 ${6 + row}" opacity=".55"/>`
        : '';
    // Each terrace is filled down to 760 and the next one covers its lower part, so the rows must
    // stay in order from back to front.
    return `<path d="${smooth(line)}L1030 760L-20 760z" fill="${fill}"/><path d="${smooth(line)}" fill="none" stroke="${s.tone('#e6efb4', 0.1)}" stroke-width="${1.5 + row * 0.35}" opacity=".8"/>${dots}`;
  });

/** A tower of layered stone, as the sea and the wind leave it. */
export const stoneTower = (
  s: Scene,
  x: number,
  half: number,
  height: number,
  colours: readonly string[],
  distance = 0,
) => {
  // Gives one flank from the foot upwards, tapering from 1.3 to 0.6 of the half width. Within this
  // callback, at is the index and hides the imported function.
  const corner = (sign: number): Point[] =>
    [0, 0.12, 0.4, 0.72, 0.95, 1].map((share, at) => [
      x + sign * half * ([1.3, 1.08, 0.96, 0.88, 0.8, 0.6][at] ?? 1) * s.random(0.94, 1.06),
      4 - height * share,
    ]);
  const body = brokenLine(s, [...corner(-1), ...corner(1).reverse()], 0.07);
  // The silhouette cuts off whatever is painted inside it, so the layers can be simple bands. A
  // clip path uses the shape alone; its black fill has no effect.
  const clip = s.define((id) => `<clipPath ${id}>${shape(body, '#000')}</clipPath>`);
  const layers: string[] = [];
  // Starts 20 above the top and goes down by 0.025 to 0.09 of the height, so the height must be
  // above 0 or the loop would not advance. At 300 a layer is 7.5 to 27 thick.
  for (let y = -height - 20; y < 4;) {
    const thick = height * s.random(0.025, 0.09);
    // Reaches 1.5 half widths to both sides, beyond the widest foot of about 1.38, so the layers
    // leave no gap at the edges.
    const line = brokenLine(
      s,
      [
        [x - half * 1.5, y],
        [x + half * 1.5, y + s.random(-4, 4)],
      ],
      0.03,
    );
    // Each layer extends down to 10 and the following one covers the rest, so the layers meet
    // without gaps even though their edges are jagged.
    const low: Point[] = [
      [x + half * 1.5, 10],
      [x - half * 1.5, 10],
    ];
    layers.push(shape([...line, ...low], s.tone(s.pick(colours), distance)));
    y += thick;
  }
  // As in karst, the shade falls on the side turned away from the sun.
  const away = s.light.sun.x < x ? 1 : -1;
  const edge = brokenLine(
    s,
    [
      [x + away * half * 0.2, 8],
      [x + away * half * 0.06, -height * 0.5],
      [x + away * half * 0.24, -height * 1.1],
    ],
    0.12,
  );
  // The shade runs up its jagged edge and out to 2 half widths, well past the stone; the clip
  // trims it to the silhouette.
  const dark = shape(
    [...edge, [x + away * half * 2, -height * 1.1], [x + away * half * 2, 8]],
    s.tone(s.light.shade, distance),
    'opacity=".34"',
  );
  return `<g clip-path="${clip}">${layers.join('')}${dark}</g>`;
};

export const SAND = ['#e6b27c', '#d6955f', '#eec390', '#c98352'];
export const MESA = ['#d9794c', '#b9573a', '#e39462', '#a84a35'];

/**
 * The tower is lifted by 66, the same figure that is passed to the plinth, so the two must change
 * together. The piece is centred on x = 0 and has to be moved into place.
 */
export const forbidden = (s: Scene) =>
  `${plinth(s, 230, 66, '#b9a78e')}<g transform="translate(0 -66)">${pagoda(s, TOWERS.cornerTower)}</g><path d="M-900 2V-52H-270V2zM270 2V-52H900V2z" fill="${s.tone('#a8503f', 0.12)}"/><path d="M-900-52H-270v-11H-900zM270-52H900v-11H270z" fill="${s.tone('#d9a045', 0.12)}"/>`;

/**
 * Here the lift and the plinth share the figure 96.
 */
export const castle = (s: Scene) =>
  plinth(s, 150, 96, '#9c9a94') + `<g transform="translate(0 -96)">${pagoda(s, TOWERS.castle)}</g>`;

/**
 * The snow lies over the mountain and the half-transparent shade over the right part of the snow,
 * so the three paths must keep this order. The foot pales with a distance of 0.6 against 0.12 at
 * the summit.
 */
export const fuji = (s: Scene) =>
  `<path d="M-20 4C230-40 360-190 452-352q46-20 96 0C640-190 770-40 1020 4z" fill="${s.fade(-360, 0, s.tone('#5d7fa8', 0.12), s.tone('#8fa9c4', 0.6))}"/><path d="M452-352q46-20 96 0 36 64 74 120l-34-14-22 34-30-42-26 62-30-58-28 36-18-40-36 30q42-66 74-128z" fill="${s.fade(-360, -180, s.tone('#ffffff'), s.tone('#ffffff', 0.15))}"/><path d="M548-352q36 64 74 120l-34-14-22 34-20-28q10-60 2-112z" fill="${s.tone('#8fa6cc')}" opacity=".5"/>`;

/**
 * The far range comes first with the greater distance; the nearer one, with its peak of 500, then
 * stands in front.
 */
export const alps = (s: Scene) =>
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

export const windowSeat = (s: Scene) => cloudSea(s) + wing(s);

/**
 * The gap from 330 to 670 leaves the middle of the picture open. Each side gets 350 / 88, rounded
 * to 4 houses.
 */
export const boulevard = (s: Scene) =>
  oldTownHouses(s, -20, 330, '#efe2cc') + oldTownHouses(s, 670, 1020, '#f1e6d4');

export function oldTownHouses(s: Scene, from: number, to: number, colour: string) {
  // A range under 44 rounds to 0 and gives no houses. The others stand 88 apart and are 87 wide,
  // which leaves a thin gap.
  return times(Math.round((to - from) / 88), (index) => {
    const x = from + index * 88;
    const high = s.random(96, 124);
    // The twelve windows form one path, so they share one fill. At night it is a fixed yellow that
    // does not pass through s.tone.
    return `${block(s, x, 3, 87, high, mix(colour, '#d8b48c', s.random(0, 0.3)), 0.22)}<path d="M${x - 2} ${-high + 4}l10-34h70l11 34z" fill="${s.tone('#66758a', 0.22)}"/><path d="${times(3, (row) => times(4, (column) => `M${x + 11 + column * 19} ${-16 - row * 32}v-18h9v18z`))}" fill="${s.light.isNight ? '#ffd98a' : s.tone('#7089a0', 0.2)}" opacity=".85"/>`;
  });
}

export function stonePines(s: Scene) {
  // The triples are x, foot and height. The trunk ends at 0.8 of the height, inside four heaps at
  // nearly equal level, which gives a flat, wide crown: at 330 they lie about 30 and 86 to either
  // side, with a radius of 49.5.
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

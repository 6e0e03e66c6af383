/*
 * Sets each kind of hotel into its surroundings and answers the whole as an svg. A front starts
 * with a new Scene for its light and name; the place for its kind then joins sky, background,
 * ground, building and foreground in the order of painting, and framed cuts out the visible part.
 * The line y = 0 is the foot of the scene, with heights above it negative and the foreground
 * positive. All steps write into the same Scene, so its definitions are complete just when the
 * place has been drawn.
 */
import { LAMP, halo, skyline } from '../../posters/pictures/buildings';
import { lights } from '../../posters/pictures/colours';
import { FOLIAGE, firs, leaves, palm, person, tree, willow } from '../../posters/pictures/nature';
import { hedge } from '../../posters/pictures/parts';
import { Scene, at, hills, mountains, sky, times, water } from '../../posters/pictures/scene';
import { car } from '../../posters/pictures/things';
import { buildings, type Building, type Outside } from './buildings';

const { tower, grand, resort, inn, urban, lodge } = buildings;

/**
 * The height of the frame in units 1000 wide, rounded from the 714.3 that pictures of 840 by 600
 * need.
 */
const TALL = 714;

/**
 * Shifts the window so that y = 0 stays at the foot of the scene: with 590 above, as for the
 * tower, 124 units remain below it. The content is an argument and so finished before s.defs is
 * read here, which catches the definitions it has made.
 */
export const framed = (s: Scene, content: string, above = 470) =>
  `<svg width="1000" height="${TALL}" viewBox="0 ${-above} 1000 ${TALL}">${s.defs}${content}</svg>`;

/**
 * The ground begins 20 units outside the picture and is 300 deep. The deepest foreground, that of
 * the resort, shows 714 - 430 = 284, so no lower edge appears.
 */
const street = (s: Scene) =>
  `<rect x="-20" width="1040" height="300" fill="${s.fade(0, 240, s.tone('#b9b4ae'), s.tone('#7f8088'))}"/><path d="M-20 0h1040v26H-20z" fill="${s.tone('#dcd6cb')}"/><path d="M-20 118h1040" stroke="${s.tone('#ffffff')}" stroke-width="6" stroke-dasharray="64 46" opacity=".75"/>`;

/**
 * The way widens from 120 units at the house to 500 at y = 260, which makes it seem to come
 * towards the viewer.
 */
const garden = (s: Scene) =>
  `<rect x="-20" width="1040" height="300" fill="${s.fade(0, 240, s.tone('#9dc476'), s.tone('#55884f'))}"/><path d="M440 0h120l190 260H250z" fill="${s.fade(0, 240, s.tone('#f1e6d3'), s.tone('#cdbda6'))}"/>`;

/**
 * The post is scaled by at(), but the glow is drawn in picture coordinates, so its height has to
 * be scaled by hand: with y = 40 and size 1.4 the lamp's head is at 40 - 135.8 = -95.8.
 */
export const lamp = (s: Scene, x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    `<path d="M-2 0v-92h4V0z" fill="${s.tone('#4f4a50')}"/><circle cy="-97" r="9" fill="${s.light.isNight ? '#fff0c4' : s.tone('#fbf4e4')}"/>`,
  ) + halo(s, x, y - 97 * size, 90 * size, LAMP, 0.7);

/**
 * The distance between the two grows with their size, so they stay close together at any scale: 19
 * units at size 46.
 */
const pair = (s: Scene, x: number, y: number, size: number) =>
  person(s, x, y, size, '#3f86a8') + person(s, x + size * 0.42, y, size * 0.94, '#e8604c', 'woman');

/** What lies around each kind of house. */
const places = {
  // The factor 1.3 and the 590 units above the street belong together: the roof, at -434 in its
  // own units, ends near -556 and leaves some 34 of sky. A larger tower needs more room above.
  tower: (s, colours) =>
    sky(s) +
    skyline(s, -20, 1020, 300, 0.5) +
    hedge(s, -12, 30, FOLIAGE.green, 0.15) +
    street(s) +
    at(500, 8, 1.3, tower(s, colours)) +
    tree(s, 170, 28, 190, FOLIAGE.green) +
    tree(s, 60, 32, 220, FOLIAGE.fresh) +
    tree(s, 836, 28, 190, FOLIAGE.green) +
    tree(s, 950, 32, 226, FOLIAGE.fresh) +
    car(s, 300, 84, 1.2, colours.accent) +
    pair(s, 640, 36, 46) +
    lamp(s, 250, 40, 1.4) +
    lamp(s, 760, 40, 1.4),
  // The fountain is a constant declared further down. That works because this function runs when a
  // front is asked for, after the whole module has been evaluated.
  grand: (s, colours) =>
    sky(s, 'some') +
    skyline(s, -20, 1020, 120, 0.6) +
    garden(s) +
    at(500, 6, 1.16, grand(s, colours)) +
    tree(s, 90, 46, 190, FOLIAGE.green) +
    tree(s, 920, 46, 200, FOLIAGE.fresh) +
    leaves(s, flowerBed(s, 250, 400), FOLIAGE.flower) +
    leaves(s, flowerBed(s, 610, 760), FOLIAGE.flower) +
    fountain(s, 500, 128) +
    pair(s, 640, 150, 62),
  // The sky, hills and house are handed to water() as its content. Beach, loungers and palms are
  // added outside that call, so they lie over the water and are no part of what it is given.
  resort: (s, colours) =>
    water(
      s,
      sky(s, 'some') +
        hills(s, '-20 -120, 200 -210, 430 -150, 700 -230, 1020 -130', '#4f8266', 0.3) +
        hedge(s, -10, 30, FOLIAGE.green) +
        at(500, 2, 1.12, resort(s, colours)),
      { colours: ['#7fd4d2', '#2f9fb0'], mirror: 0.62, waves: 18 },
    ) +
    `<path d="M-20 176Q250 150 520 178T1020 166V330H-20z" fill="${s.fade(160, 280, s.tone('#f7ead2'), s.tone('#d9bf98'))}" stroke="#fff" stroke-width="7"/>` +
    loungers(s, 330, 222, 1.2, colours.accent) +
    palm(s, 60, 220, 520, 0.1) +
    palm(s, 950, 230, 560, -0.12) +
    palm(s, 850, 206, 380, 0.05),
  // The house and far bank go through water() here too, while the near bank, willow and blossoms
  // follow it and cover its edge.
  inn: (s, colours) =>
    water(
      s,
      sky(s) +
        hills(s, '-20 -130, 180 -220, 420 -140, 690 -250, 1020 -120', '#6a8f84', 0.45) +
        hedge(s, -8, 34, FOLIAGE.green, 0.1) +
        at(520, 0, 1.05, inn(s, colours)),
      { mirror: 0.72 },
    ) +
    `<path d="M-20 150Q130 96 250 250H-20z" fill="${s.tone('#6f9a62')}"/>` +
    willow(s, 90, 190, 470) +
    leaves(
      s,
      [
        [930, 190, 60],
        [1000, 160, 70],
        [860, 226, 44],
      ],
      FOLIAGE.cherry,
    ),
  // Things lower in the picture are nearer, so the car at 176 is larger than the one at 100 and
  // painted after it.
  urban: (s, colours) =>
    sky(s, 'some') +
    skyline(s, -20, 1020, 280, 0.42) +
    street(s) +
    at(500, 8, 1.14, urban(s, colours)) +
    tree(s, 130, 34, 200, FOLIAGE.ginkgo) +
    tree(s, 880, 34, 210, FOLIAGE.ginkgo) +
    car(s, 250, 100, 1.2, '#f2b134') +
    car(s, 760, 176, 1.6, '#3f86a8') +
    pair(s, 640, 36, 46) +
    lamp(s, 220, 38, 1.5) +
    lamp(s, 800, 38, 1.5),
  // The firs are split: one row is painted before the house and stands behind it, two groups
  // follow with their feet near 130 and stand in front. The wide glow also precedes the house, so
  // it does not veil the walls.
  lodge: (s, colours) =>
    sky(s) +
    mountains(
      s,
      '-20 -200, 130 -340, 250 -260, 430 -430, 560 -300, 700 -400, 860 -250, 1020 -330',
      '#6b84a0',
      { distance: 0.25, snow: 0.62 },
    ) +
    firs(s, '-20 -10, 300 -26, 700 -20, 1020 -6', 130, '#3c6a60', 0.18) +
    `<rect x="-20" y="-4" width="1040" height="320" fill="${s.fade(0, 240, s.tone('#ffffff'), s.tone('#c4d4e8'))}"/>` +
    halo(s, 500, -60, 420, LAMP, 0.4) +
    at(500, 40, 1.16, lodge(s, colours)) +
    firs(s, '-30 130, 60 118, 150 130', 210, '#2f5a50') +
    firs(s, '850 130, 930 118, 1030 130', 230, '#2f5a50') +
    pair(s, 690, 140, 64) +
    lamp(s, 330, 130, 1.3),
} satisfies Record<string, Building>;

/** Low flower beds along a way. */
function flowerBed(s: Scene, from: number, to: number) {
  // Dividing by 7 for eight plants puts one on each end: from 250 to 400 they stand about 21.4
  // apart. The constant type keeps each entry a triple rather than a list of any length.
  return Array.from(
    { length: 8 },
    (_, index) => [from + ((to - from) * index) / 7, 40 + s.random(-3, 3), 17] as const,
  );
}

/**
 * The nine jets rise from one point; index - 4 runs from -4 to 4, so they land between -88 and 88,
 * inside the basin's half width of 108.
 */
const fountain = (s: Scene, x: number, y: number) =>
  at(
    x,
    y,
    1,
    `<ellipse rx="120" ry="24" fill="${s.tone('#cfc2ae')}"/><ellipse cy="-5" rx="108" ry="19" fill="${s.tone('#7cc0cc')}"/><path d="M-7-6h14l-3-40h-8z" fill="${s.tone('#e6dbc8')}"/><ellipse cy="-46" rx="34" ry="7" fill="${s.tone('#e6dbc8')}"/><path d="${times(9, (index) => `M0-92Q${(index - 4) * 13}-112 ${(index - 4) * 22}-8`)}" fill="none" stroke="#fff" stroke-width="2.4" opacity=".7"/>`,
  );

/**
 * Two loungers 128 apart with the parasol painted last, so its pole stands in front of both.
 */
export const loungers = (s: Scene, x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    size,
    [0, 128]
      .map(
        (left) =>
          `<g transform="translate(${left} 0)"><ellipse cx="46" cy="12" rx="66" ry="6" fill="#1f2a30" opacity=".22"/><path d="M6 10V-6M84 10V-6" stroke="${s.tone('#9c7452')}" stroke-width="5"/><path d="M-6-38L18-12H98v9H12L-14-34z" fill="${s.tone('#fffaf0')}"/><path d="M-6-38l9 10-7 5-10-11z" fill="${s.tone(colour)}"/></g>`,
      )
      .join('') +
      `<path d="M106 12V-128" stroke="${s.tone('#a88a68')}" stroke-width="5"/><path d="M16-108Q50-156 106-158 162-156 196-108 150-122 106-108 62-122 16-108z" fill="${s.tone(colour)}"/><path d="M78-112Q86-150 106-158 126-150 134-112 118-116 106-108 94-116 78-112z" fill="${s.tone('#fffaf0')}"/>`,
  );

/**
 * Taken from the places themselves, so a new kind does not compile until it also has an entry in
 * the table of heights below.
 */
export type Front = keyof typeof places;

/** How much of a picture lies above the street. */
const above: Record<Front, number> = {
  tower: 590,
  grand: 490,
  resort: 430,
  inn: 440,
  urban: 500,
  lodge: 470,
};

/** A hotel as guests see it when they arrive. */
export function front(name: string, kind: Front, colours: Outside) {
  // A Scene of its own for each picture keeps the definitions of one front out of the next.
  const s = new Scene(lights[colours.hour], name);
  return framed(s, places[kind](s, colours), above[kind]);
}

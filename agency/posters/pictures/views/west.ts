/*
 * Draws pictures as SVG markup from shared helpers, one entry for each view name. Light, clouds
 * and water are plain data, while land and front are functions that draw nothing until they are
 * called with a scene. Each returns one string joined with +, and since SVG paints later elements
 * over earlier ones, the order of the pieces decides what covers what. Heights count downwards
 * from the horizon: negative values rise into the sky, larger ones come nearer to the viewer. The
 * index merges these entries last, so a name used here wins over the same name elsewhere.
 */
import { archBridge, block, cabin, dome, halo, skyline } from '../buildings';
import {
  clockTower,
  colosseum,
  harbourBridge,
  ironTower,
  mosque,
  needle,
  opera,
  pyramid,
  sailHotel,
  towerBridge,
  whiteVillage,
} from '../landmarks';
import {
  aurora,
  beach,
  birds,
  dune,
  firs,
  FOLIAGE,
  leaves,
  meadow,
  palm,
  person,
  tree,
} from '../nature';
import {
  alps,
  boulevard,
  couple,
  ground,
  hedge,
  MESA,
  oldTownHouses,
  SAND,
  stonePines,
  stoneTower,
  windowSeat,
} from '../parts';
import { at, hills, mountains, rows, shape, times } from '../scene';
import { balloon, car, caravan, felucca, ferry, gull, sailingBoat, train } from '../things';
import type { View } from './view';

/**
 * The keys are typed as plain strings, so a misspelt name still compiles. Apart from the three
 * window seats, the views without water begin their front with a ground, a dune or a path of their
 * own, which takes the place of the water below the horizon. Wide layers run from about -20 to
 * 1020, so that no edge shows at the sides.
 */
export const west: Record<string, View> = {
  'JTR-1': {
    light: 'dusk',
    clouds: 'few',
    water: { mirror: 0.5, waves: 14 },
    // The mountains end at x 420 and leave the right side free for the village that front sets at
    // 690.
    land: (s) => mountains(s, '-20 -30, 110 -70, 240 -50, 420 0', '#6a5a7c', { distance: 0.4 }),
    front: (s) => sailingBoat(s, 230, 90, 0.5, '#fff0dc') + at(690, 330, 1.22, whiteVillage(s)),
  },
  'JTR-2': {
    light: 'day',
    clouds: 'few',
    water: { colours: ['#5fb4dc', '#1f6fb0'], mirror: 0.3, waves: 10 },
    // Here the sides are swapped: the mountains begin at x 560, and the village stands at 300. The
    // blossoms come last in front, so they hang over whatever they meet on the right.
    land: (s) => mountains(s, '560 0, 700 -46, 820 -80, 1020 -60', '#7f93b0', { distance: 0.45 }),
    front: (s) =>
      sailingBoat(s, 800, 80, 0.5) +
      at(300, 300, 1.3, whiteVillage(s)) +
      leaves(s, rows('900 560 120, 1000 480 110, 800 640 110, 960 640 130'), FOLIAGE.flower),
  },
  'DXB-1': {
    light: 'blue',
    clouds: 'few',
    land: (s) =>
      skyline(s, 560, 900, 90, 0.55, '#8a90b8') +
      at(720, 0, 0.5, needle(s)) +
      dune(s, '-40 -30, 130 -90, 320 -170, 500 -70, 800 10', 20, 0.3),
    // The caravan's points keep close to the crest of the dune drawn just before it: at x 620 that
    // crest lies near -12 and the caravan at -14. Move one and the other must follow. The last
    // dune is painted after the caravan and lies nearer. The halo comes before the flame in the
    // same string, so the glow stays behind it, and the two people stand about 70 to either side
    // of the fire at x 300.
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
    // The skyline goes first because both towers have to stand out before it.
    land: (s) =>
      skyline(s, 260, 1020, 220, 0.35, '#a99a9c') +
      at(640, 0, 0.98, needle(s)) +
      at(170, 0, 1.1, sailHotel(s)),
    front: (s) => sailingBoat(s, 470, 120, 0.8, '#fff4e2') + palm(s, 930, 470, 560, -0.14),
  },
  'CAI-1': {
    light: 'gold',
    clouds: 'few',
    // Painted from the faintest to the clearest: the last argument falls from 0.4 to 0.08 while
    // the size grows from 130 to 300, so the big pyramid in the middle overlaps the others.
    land: (s) =>
      pyramid(s, 190, 130, 0.4) + pyramid(s, 830, 190, 0.25) + pyramid(s, 500, 300, 0.08),
    // The caravan walks between two dunes: the first lies behind it, and the second, starting some
    // 150 lower, forms the foreground.
    front: (s) =>
      dune(s, '-40 40, 240 10, 520 -8, 760 16, 1040 50', 760, 0.06) +
      caravan(s, '250 150, 400 140, 550 146', 0.95) +
      dune(s, '-40 420, 250 380, 520 300, 760 340, 1040 430', 760),
  },
  'CAI-2': {
    light: 'dusk',
    clouds: 'few',
    water: { mirror: 0.7 },
    // Thirteen palms stand 82 apart, from x 20 to 20 + 12 * 82 = 1004, each moved by up to 20
    // either way so that the row does not look ruled. The hedge comes last and covers the feet of
    // the trunks.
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
    // The mosque is raised by 84 to stand on the hills, whose crest runs at about -100 there. It
    // must follow them, or they would hide its base, and the hedge then closes the row at the
    // bottom.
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
    // Each triple is the middle, half the width and the height of a rock cone with five corners.
    // For 80 40 150 these are (40, 4), (64, -105), (80, -150), (96, -105) and (120, 4): the flanks
    // draw in to 0.4 of the half width at 0.7 of the height. The foot reaches 4 below the horizon,
    // so no gap opens above the ground.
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
    // A balloon row holds x, y, size and two colours. Numbers and strings share one array, so
    // TypeScript sees a mixture and the casts sort it out; they check nothing at run time, so the
    // order within a row must be kept.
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
    // The hedge follows the tower to cover its feet, and the bridge comes last because it lies
    // nearest.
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
    // The path widens from 90 at the horizon to 520 at the bottom, centred on x 500 where the
    // tower stands. The cherry trees come in pairs to its left and right, from far to near: size
    // 210 at y 60, then 320 at 140, then 500 at 290, so nearer crowns cover farther ones.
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
    // The brown arc takes the same place and size, 500, 0 and 1.18, as the colosseum in land, so
    // that it follows the foot of the building; change both together. It has to come after the
    // ground, which would otherwise paint over it.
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
    // The block and its two domes share one group, so they move and grow together. The small dome
    // sits inside that group, and its 0.25 is therefore multiplied by the outer 1.5. Trees and
    // bridge come later and stand before the houses.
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
    // The skyline stops at x 300, just short of the clock tower at 330, and leaves the right side
    // to the sky and the ferry.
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
    // The train runs from x -60 to 1060, past both edges, and climbs 50 on the way. It is drawn
    // after the meadow and before the firs, so it passes behind the trees on the right.
    front: (s) =>
      meadow(s, 330, '#6fae5c', ['#ffffff', '#f7d257', '#e86a8c', '#8a6ad0'], 1.2) +
      train(s, [-60, 330], [1060, 280], 1.3, 5) +
      firs(s, '850 400, 1020 380', 330, '#2a5549'),
  },
  'ZRH-2': {
    light: 'dusk',
    clouds: 'few',
    land: (s) => alps(s) + firs(s, '-20 -20, 300 0, 640 -10, 1020 -30', 90, '#4a5a80', 0.25),
    // The snow is a single path: a wavy upper edge, then straight down to 760 and back. The
    // largest and lowest cabin is drawn after the other two because it stands nearest.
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
    // The aurora must come first, or it would shine in front of the mountains.
    land: (s) =>
      aurora(s, ['#5ff0a8', '#9a7bf0']) +
      mountains(
        s,
        '-20 -60, 150 -140, 270 -90, 470 -260, 590 -130, 760 -190, 1020 -50',
        '#5f7fb0',
        { distance: 0.1, snow: 0.6 },
      ),
    // The couple's feet belong on the slab: at x 250 its upper edge, between (180, 400) and (420,
    // 430), lies near 409, and they stand at 424. Check this again after moving a corner.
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
    // The snow field is painted first, since the cabin and the firs stand on it.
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
    // From far to near: the last argument falls from 0.4 to 0.04, so each later rock looks closer
    // and may cover an earlier one.
    land: (s) =>
      stoneTower(s, 860, 200, 190, SAND, 0.4) +
      stoneTower(s, 640, 34, 150, SAND, 0.34) +
      stoneTower(s, 430, 56, 260, SAND, 0.16) +
      stoneTower(s, 190, 84, 380, SAND, 0.04),
    // The couple stands on the sand, about 100 below the water's edge, which passes x 620 near y
    // 293.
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
    // Three paths in one string: the slope, the road on it and the dashed line on the road. The
    // road widens from 114 at the left edge to 340 at the bottom, and the car at (230, 420) sits
    // on it. The palms grow with their y, from 560 to 900, and come in that order so that the
    // nearest is on top.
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
    // The road widens from 12 at the horizon to 520 at the bottom, around the dashed line at x
    // 500. At y 270 its right edge lies near 596, so the car at 580 keeps to the right half. For
    // each of the 46 shrubs a first random number picks the side and a second the place, which
    // keeps their centres out of the strip between 330 and 680.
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

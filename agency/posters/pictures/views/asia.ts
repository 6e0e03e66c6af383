/*
 * Holds picture recipes for posters, keyed by codes such as 'MLE-1'. Each recipe sets its light
 * and clouds, may add water, and carries two functions, land and front, which take the drawing
 * context s and return SVG markup. Loading the module draws nothing; the helpers run when a caller
 * invokes land or front. Their strings are joined with +, and SVG paints in document order, so
 * within one function the first item lies at the back and the last on top.
 */
import { oldTown, pagoda, plinth, skyline, waterVilla } from '../buildings';
import { ironTower, lookout, skyPark, superTree, twinTowers } from '../landmarks';
import {
  beach,
  birds,
  branch,
  FOLIAGE,
  karst,
  leaves,
  meadow,
  palm,
  person,
  tree,
} from '../nature';
import {
  castle,
  couple,
  family,
  fuji,
  ground,
  hedge,
  island,
  jetty,
  terraces,
  TOWERS,
} from '../parts';
import { at, fog, hills, mountains, rows } from '../scene';
import { ferry, longTail, sailingBoat } from '../things';
import type { View } from './view';

/**
 * Positions have y growing downwards, so hills have negative y values and nearer things in front
 * sit at larger positive ones. Shapes that span the picture run from x -20 to 1020, centred on
 * 500. Because the keys are plain strings, the compiler won't catch a lookup with a mistyped code.
 */
export const asia: Record<string, View> = {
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
  'DPS-1': {
    light: 'dawn',
    clouds: 'some',
    land: (s) =>
      mountains(s, '180 0, 420 -190, 560 -370, 610 -366, 740 -200, 1020 -40', '#5f7f98', {
        distance: 0.4,
        rough: 0.05,
      }) +
      fog(s, -70, 90) +
      hills(s, '-20 -70, 200 -110, 460 -50, 760 -90, 1020 -60', '#4f8a68', 0.25),
    // The first row becomes palm(s, 140, 60, 230, 0.08, 0.06). The ! marks only quiet the type
    // checker, so a row needs at least three numbers. join('') is required: adding the bare array
    // to a string would put commas between the palms.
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
    // Both pagodas sit slightly below the ridge so their feet don't float. Between the points 400
    // -70 and 560 -110 the ridge is at -95 for x 500, and the first pagoda stands at -86.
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
    // The pagoda comes first so that the hedges overlap its foot at y 60. Hedge size grows with y,
    // from 92 at 110 to 170 at 560, which gives the depth.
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
    land: (s) =>
      fuji(s) +
      fog(s, -50, 60, 0.7) +
      hills(s, '-20 -50, 180 -80, 380 -36, 640 -60, 860 -34, 1020 -70', '#5f8a7a', 0.3),
    front: (s) =>
      branch(s, [-30, 90], [430, 200], 100, FOLIAGE.cherry) +
      branch(s, [1030, 180], [660, 300], 110, FOLIAGE.cherry) +
      branch(s, [-30, 560], [420, 620], 150, FOLIAGE.cherry),
  },
  'TYO-2': {
    light: 'blue',
    clouds: 'some',
    water: { mirror: 0.85, waves: 30 },
    // Painted from far to near: the pale full-width skyline, the tower, then two darker skylines.
    // Those stop at 430 and restart at 690, leaving a gap centred on 560, the tower's x. Move the
    // tower and the gap has to move too.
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
    // The lookout stands on the summit between 560 -200 and 640 -190. Halfway, at x 600, that line
    // is at -195, so y -194 sets it on the ridge; change both together.
    land: (s) =>
      skyline(s, -20, 1020, 150, 0.4, '#7f8fb8') +
      mountains(s, '120 0, 330 -90, 560 -200, 640 -190, 840 -80, 1020 0', '#3f5f6c', {
        distance: 0.15,
        rough: 0.07,
      }) +
      at(600, -194, 0.92, lookout(s)),
    // Roof rows get lower, larger and darker as they come nearer, each painted over the one
    // before. The ground starts at 470, the last row's y, and fills what lies below it.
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
    // The gate is lifted by 56, the same figure passed to plinth, so that it rests on top. Both
    // sit inside one at call and scale together, so a new plinth height must be entered in both
    // places.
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
    // superTree takes an x and a height but no y, so the tallest one is wrapped in at to push it
    // 120 down, nearer the viewer.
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
};

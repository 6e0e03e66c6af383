/*
 * Builds SVG scenes looked up by codes such as 'SYX-1', each pairing settings for light, clouds
 * and optional water with a land and a front function. Both functions get the same kind of drawing
 * context s, which supplies tinted colours, gradients, blur and random choices, and both return
 * one string of markup. Shared helpers draw most shapes, while one-off shapes are written inline
 * as paths. Order matters throughout: later markup covers earlier markup, so far things are listed
 * before the near things that should hide their feet.
 */
import { archBridge, block, halo, lanterns, oldTown, pagoda, skyline } from '../buildings';
import { brickCathedral, hillPalace, iceCastle, longWall, sailHotel } from '../landmarks';
import {
  bamboo,
  beach,
  birds,
  dune,
  firs,
  FOLIAGE,
  karst,
  leaves,
  meadow,
  palm,
  person,
  tree,
  willow,
} from '../nature';
import { boulevard, couple, family, forbidden, ground, hedge, TOWERS, umbrella } from '../parts';
import { at, fog, hills, mountains, rows, times } from '../scene';
import { bicycle, caravan, ferry, flags, gull, lotus, panda, raft, sailingBoat } from '../things';
import type { View } from './view';

/**
 * Recipes that leave out water cover the lower part of the picture themselves in front, with
 * ground, meadow, hedges or rows of roofs. When removing water from an entry, check that front
 * still fills that area.
 */
export const china: Record<string, View> = {
  'SYX-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#3aa6cc', '#7fe0d4'], mirror: 0.35, waves: 14 },
    land: (s) => hills(s, '380 0, 560 -60, 740 -150, 880 -120, 1020 -190', '#4f8f6a', 0.2),
    // The boats shrink as they near the horizon: size 0.55 at y 60, but 0.34 at y 34. The
    // umbrellas follow the same rule, 1.15 at 390 and 0.85 at 340.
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
  'XMN-1': {
    light: 'day',
    clouds: 'some',
    water: { colours: ['#7cc4d8', '#2f8fb0'], mirror: 0.5 },
    // Each house is a block with a roof path, 80 apart, stepping up 16 or 32 by index % 3. For
    // index 2 the block is at x 180, y -36, and the roof starts at 174 -86. The roof is 18 + 38 +
    // 18 = 74 wide against the block's 62, so it overhangs 6 on each side. Changing the block's
    // size means changing the path's numbers as well.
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
    // The distant wall follows the second ridge, with points at the same peaks and dips, such as
    // -212 on the peak at 600 -210. Reshaping the ridge without the wall would leave the wall
    // hanging in the air.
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
    // The same pairing at close range: the wall's points at 180, 380, 640 and 860 stay within 6
    // units of the slope's, and its last argument rises from 11 to 26 because it is nearer. The
    // hedges come last and grow down the slope.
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
    // The bridge and the figure share x 700. The figure is added after the bridge, 76 units
    // higher, so she appears on top of it and not behind it.
    land: (s) =>
      hills(s, '-20 -130, 200 -190, 420 -120, 640 -170, 1020 -90', '#6f9a98', 0.62) +
      hills(s, '-20 -40, 160 -90, 330 -120, 520 -60, 760 -40, 1020 -50', '#4f8478', 0.35) +
      at(470, -78, 0.62, pagoda(s, TOWERS.lakeTower)) +
      at(700, 2, 1, archBridge(s, 190, 3)) +
      person(s, 700, -74, 42, '#e8604c', 'woman'),
    // The bank is painted first so that the willow at 70 316 has ground to stand on. In the path,
    // T mirrors the previous control point, 120 272, around 250 330 to give 380 388, so moving the
    // Q point also bends the lower edge.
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
    // Each row is x, width, height and distance, listed from the farthest, 0.68, to the nearest,
    // 0.16, so that near peaks cover far ones. The fog is added after join(''), which puts it over
    // all the peaks.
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
    // The skylines leave x 100 to 900 open for the bridge. The pagodas are placed relative to the
    // bridge and scaled with it: the wings at -210 and 210 end up 210 * 1.15 = 241.5 either side
    // of 500. The hall comes last so that it overlaps the wings.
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
    // The two strings mirror each other around x 500: -20 pairs with 1020, and 510 with 490. They
    // overlap by 20 in the middle, so no gap shows there.
    front: (s) =>
      lanterns(s, [-20, -575], [510, -548], 6, 1.2) +
      lanterns(s, [490, -548], [1020, -575], 6, 1.2),
  },
  'CTU-2': {
    light: 'mist',
    clouds: 'few',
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
    // The middle number is half a width that gets multiplied by 2.4, so 50 gives a pillar 120
    // wide. Editing it changes the width by more than twice as much.
    land: (s) =>
      rows(
        '60 34 210, 170 42 300, 290 36 230, 410 46 380, 520 34 270, 640 50 420, 760 38 290, 870 46 340, 970 36 230',
      )
        .map(([x, half, high]) => karst(s, x, half * 2.4, high, 0.34, '#8f8a92'))
        .join(''),
    // karst has no y argument, so at moves the near pillars down by 90. Their distance is 0
    // against 0.34 behind, and the meadow from 80 is painted over their feet.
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
    // Four roof rows grow from 100 to 300 as y goes from 80 to 740, each hiding the base of the
    // row behind. Their starting x differs, which keeps the houses from lining up in columns.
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
    // The boardwalk is a trapezoid with 26 lines across it. Squaring row / 26 crowds the lines at
    // the far end for perspective: row 13 gives 0.25, so its line runs from x 360 to 625 at y 190,
    // exactly on both edges. The factors 240, 260 and 680 are the differences between the
    // trapezoid's corners, so they must change with it.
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
    // The hill is painted before the palace, whose base at y -10 lies below the crest, so the
    // building covers part of the slope. The flag lines come last and overlap between x 480 and
    // 560, where they cross over the meadow.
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
    // Each tent is drawn around its own base centre, so x and y in a row mark where it touches the
    // sand. At size 1.3 the 124 by 84 shape becomes about 161 by 109. The halo leads the markup so
    // that the glow stays behind the canvas, and the dark side and door are laid over the lit
    // body.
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
    // The pond's upper edge peaks at y 85, halfway between its ends at 130 and the control point
    // at 40. The pagoda at y 84 therefore stands on the far shore, and it is added after the water
    // so that the pond doesn't cover it.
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
    // With no water set, the reflection is made by hand: scale(1 -1) flips a second castle about y
    // 0, the line the real one stands on, so the two meet at the base. The ground has to come
    // first or it would hide the reflection. Keep the position and size equal to those in land.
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
    // The 80 flakes come last so that they fall in front of the cathedral, firs and family. Every
    // flake makes its own random calls for place, radius and opacity, and toFixed trims the
    // decimals to keep the markup short.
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
};

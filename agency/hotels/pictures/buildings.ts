/*
 * Draws six kinds of hotel as strings of SVG, each from a Scene, which gives the light, and a pair
 * of colours. A building stands on the origin: x runs to both sides of its middle, the ground is y
 * = 0 and heights are negative, so the caller can move and scale it as one piece. The walls,
 * windows and entrance come from shared helpers, and what is joined later is painted over what
 * came before. Gradients and clips are registered with the Scene through define, so its defs have
 * to be written out along with the returned markup.
 */
import { LAMP, block, halo, pagoda } from '../../posters/pictures/buildings';
import { mix } from '../../posters/pictures/colours';
import { type Scene, at, times } from '../../posters/pictures/scene';
import type { Hour } from './room';

/**
 * The colours of one front. The hour chooses the light when the Scene is made; the buildings here
 * read the light from the Scene and use just wall and accent.
 */
export interface Outside {
  hour: Hour;
  wall: string;
  accent: string;
}

/**
 * Answers markup without an svg around it. The places in the fronts have the same signature, but
 * draw in the coordinates of the whole picture.
 */
export type Building = (s: Scene, colours: Outside) => string;

/**
 * A regular field of windows. The lower left corner of the first one is given separately, so that
 * one grid can be put anywhere on a wall.
 */
interface Grid {
  columns: number;
  rows: number;
  /** Of one window, and from one to the next. */
  size: readonly [wide: number, high: number];
  /**
   * Measured from corner to corner, so it must exceed the size for a gap to remain. With a single
   * column or row the matching step is multiplied by 0 and has no effect.
   */
  step: readonly [across: number, up: number];
}

/** Windows from the lower left on: some are lit, the others show the sky. */
function panes(s: Scene, x: number, low: number, { columns, rows, size, step }: Grid) {
  const [wide, high] = size;
  // One list of outlines for each colour of glass. The 336 windows of the tower thus become three
  // path elements instead of 336. The index is a random number rounded down, so it has to stay
  // below 3.
  const kinds: string[][] = [[], [], []];
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++)
      kinds[Math.floor(s.random(0, 3))]!.push(
        `M${(x + column * step[0]).toFixed(1)} ${(low - row * step[1]).toFixed(1)}h${wide}v${-high}h${-wide}z`,
      );
  const { isNight, sky: air } = s.light as { isNight?: boolean; sky: readonly string[] };
  // The sun is consulted just where isNight is undefined; an explicit false already means day. As
  // y grows downwards, a value above -140 is a low sun.
  const isEvening = isNight ?? s.light.sun.y > -140;
  // In the evening the first two colours are warm and the third is a darkened sky, so about two
  // windows in three are lit. By day all three are tints of the sky, which needs at least three
  // colours.
  const glass = [
    isEvening ? '#ffd98f' : mix(air[2]!, '#ffffff', 0.2),
    isEvening ? '#ffbf6b' : mix(air[1]!, '#5f7f92', 0.35),
    mix(air[0]!, isEvening ? '#24324c' : '#4d6678', isNight ? 0.5 : 0.6),
  ];
  // The order of the lists matches the order of the colours. A list that got no window gives an
  // empty path, which draws nothing.
  return kinds.map((kind, index) => `<path d="${kind.join('')}" fill="${glass[index]}"/>`).join('');
}

/** Keeps its colour when lamps shine on it at night. */
const lit = (s: Scene, colour: string, distance = 0) =>
  s.light.isNight
    ? mix(s.tone(colour, distance), mix(colour, LAMP, 0.4), 0.5)
    : s.tone(colour, distance);

/** The entrance: a roof on slim posts before doors of glass. */
const entrance = (s: Scene, half: number, high: number, colour: string) =>
  `<rect x="${-half * 0.8}" y="${-high}" width="${half * 1.6}" height="${high}" fill="${s.fade(-high, 0, '#ffe6ae', '#ffc877')}"/><path d="${times(7, (index) => `M${-half * 0.8 + ((index + 0.5) * half * 1.6) / 7}${-high}V0`)}" stroke="${s.tone('#7a5a44')}" stroke-width="2.4"/>
  <path d="M${-half * 0.95} 0V${-high}M${half * 0.95} 0V${-high}" stroke="${s.tone('#8f7a68')}" stroke-width="6"/><rect x="${-half * 1.1}" y="${-high - 13}" width="${half * 2.2}" height="14" rx="2" fill="${lit(s, colour)}"/><path d="M${-half * 1.1}${-high + 2}h${half * 2.2}" stroke="#ffe3a4" stroke-width="3" opacity=".9"/>${halo(s, 0, -high * 0.5, half * 2.3, LAMP, 0.55)}`;

/** Forty storeys of glass above a wide foot. */
const tower: Building = (s, { wall, accent }) => {
  const air = s.light.sky;
  const glass = s.define(
    (id) =>
      `<linearGradient ${id} x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${mix(air[1]!, '#ffffff', 0.3)}"/><stop offset=".5" stop-color="${mix(air[0]!, '#2d5570', 0.35)}"/><stop offset="1" stop-color="${mix(air[2]!, '#38546c', 0.4)}"/></linearGradient>`,
  );
  // The outline serves three times, as the glass, as the clip and as the frame, so the three fit
  // together under the slanted top.
  const body = 'M-98 0V-372Q-98-404-66-410L62-434Q98-440 98-402V0z';
  const clip = s.define((id) => `<clipPath ${id}><path d="${body}"/></clipPath>`);
  // The bands share the pitch of 13.4 with the rows of windows and lie 2 units below their feet:
  // the first at -62, the windows at -64. Change both together, or the bands run across the glass.
  const bands = times(28, (row) => `M-100 ${-62 - row * 13.4}h200`);
  const edge = lit(s, wall);
  // The wide foot is painted after the tower and hides its lowest storey; the entrance comes last,
  // in front of both. Rows and sheen may overshoot the outline since the clip cuts them: the top
  // row reaches -434.4.
  return `<path d="${body}" fill="${glass}"/><g clip-path="${clip}">${panes(s, -92, -64, { columns: 12, rows: 28, size: [12, 8.6], step: [15.6, 13.4] })}<path d="${bands}" stroke="${edge}" stroke-width="2.6"/><path d="M-100-440h46L-14 0h-86z" fill="#fff" opacity=".13"/><path d="M-6-440h13V0H-6z" fill="${edge}"/></g>
    <path d="${body}" fill="none" stroke="${edge}" stroke-width="5"/>
    ${block(s, -205, 0, 410, 72, wall)}${panes(s, -192, -14, { columns: 24, rows: 1, size: [11, 44], step: [16, 1] })}
    <rect x="-214" y="-80" width="428" height="10" fill="${edge}"/>${entrance(s, 70, 48, accent)}`;
};

/** A grand old house with a steep roof, awnings and flags. */
const grand: Building = (s, { wall, accent }) => {
  const roof = s.tone('#5c6f7c');
  const stone = lit(s, wall);
  // Nine dormers, 66 apart, from -264 to 264, so they are even about the middle.
  const dormers = times(9, (index) => {
    const x = -264 + index * 66;
    return `<path d="M${x - 15}-262v-30q0-17 15-17t15 17v30z" fill="${stone}"/><path d="M${x - 8}-264v-26q0-9 8-9t8 9v26z" fill="${s.light.isNight ? '#ffd98f' : s.tone('#51697c')}"/>`;
  });
  const awnings = times(8, (index) => {
    // From the fifth awning on, 76 more widen the step over the middle: the fourth starts at -77,
    // the fifth at 69 instead of -7. The entrance is painted there afterwards.
    const x = -283 + index * 70 + (index > 3 ? 76 : 0) - 4;
    return `<path d="M${x}-44h46l7 17h-60z" fill="${s.tone(accent)}"/><path d="M${x + 9}-44l-3 17h9l2-17zM${x + 27}-44l2 17h9l-3-17z" fill="${s.tone('#fff7ec')}"/>`;
  });
  const flags = [-120, -60, 60, 120]
    .map(
      (x, index) =>
        `<path d="M${x}-318v-42" stroke="${s.tone('#8a7a66')}" stroke-width="2.4"/><path d="M${x}-360q12-6 20 0t18 0v19q-10 6-18 0t-20 0z" fill="${s.tone(index % 2 ? '#f0b04c' : accent)}"/>`,
    )
    .join('');
  return `${block(s, -320, 0, 640, 258, wall)}<path d="M-326-256L-296-322H296L326-256z" fill="${s.fade(-322, -256, mix(roof, '#ffffff', 0.12), roof)}"/>${dormers}${flags}
    ${panes(s, -303, -80, { columns: 18, rows: 4, size: [16, 29], step: [34.6, 44] })}
    <path d="${times(5, (row) => `M-324 ${-66 - row * 44}h648`)}" stroke="${mix(stone, '#ffffff', 0.4)}" stroke-width="4"/><path d="M-326-258h652v8h-652z" fill="${mix(stone, '#ffffff', 0.35)}"/>
    ${panes(s, -300, -2, { columns: 16, rows: 1, size: [21, 40], step: [37.4, 1] })}${awnings}${entrance(s, 50, 54, accent)}`;
};

/** Terraces by the sea, with plants that hang from every balcony. */
const resort: Building = (s, { wall, accent }) => {
  // Each storey is 32 units shorter on both sides and 38 higher than the one below, which leaves
  // the terraces. The lowest is 700 wide, the seventh 316.
  const floors = times(7, (row) => {
    const [half, y] = [350 - row * 32, -44 - row * 38];
    const rooms = Math.floor((half * 2) / 42);
    // What is left over after whole rooms of 42 is shared between both ends. The lowest storey
    // holds 16 rooms, 672 of 700 units, so the first begins 14 in, at -336; the top one holds 7
    // and begins at -147.
    const left = -half + (half * 2 - rooms * 42) / 2;
    const green = times(rooms, (room) => {
      const x = left + room * 42;
      return `<path d="M${x + 3} ${y + 3}q3 ${s.random(7, 15)} 6 0t7 0 7 1 6-1z" fill="${s.tone(s.pick(['#5a9a58', '#7db362', '#417d50']))}"/>`;
    });
    return `${block(s, -half, y + 38, half * 2, 40, mix(wall, s.light.shade, 0.12))}${panes(s, left + 5, y + 34, { columns: rooms, rows: 1, size: [31, 26], step: [42, 1] })}<path d="${times(rooms, (room) => `M${left + room * 42}${y + 36}v-33`)}" stroke="${lit(s, wall)}" stroke-width="4"/><rect x="${-half - 9}" y="${y - 3}" width="${half * 2 + 18}" height="8" rx="3" fill="${lit(s, wall)}"/>${green}`;
  });
  return `${block(s, -372, 0, 744, 46, wall)}${panes(s, -350, -6, { columns: 20, rows: 1, size: [24, 28], step: [35, 1] })}${floors}${entrance(s, 62, 42, accent)}`;
};

/** White walls and dark tiles around a hall with two roofs. */
const inn: Building = (s, { wall, accent }) => {
  // The wall colour goes to the two wings alone; the hall has a fixed one. The wings are painted
  // first, so the hall covers their inner ends.
  const wing = (x: number) =>
    at(
      x,
      0,
      1,
      pagoda(s, { tiers: 1, width: 230, storey: 122, roof: '#4a5560', wall, eaves: 1.18 }),
    );
  const lamps = [-104, -62, 62, 104]
    .map(
      (x) =>
        `${halo(s, x, -66, 46, '#ff9a5c', 0.7)}<path d="M${x}-86v9" stroke="#7a4a3a" stroke-width="2"/><ellipse cx="${x}" cy="-66" rx="11" ry="12" fill="${s.light.isNight ? '#ff8a4c' : s.tone(accent)}"/><path d="M${x}-54v9" stroke="#f2b34c" stroke-width="2.4"/>`,
    )
    .join('');
  return `${wing(-250)}${wing(250)}${pagoda(s, { tiers: 2, width: 330, storey: 158, roof: '#414c58', wall: '#9c5a40', shrink: 0.68, eaves: 1.3 })}${lamps}`;
};

/** A plain house in town, with coloured bays and its name on the roof. */
const urban: Building = (s, { wall, accent }) => {
  const sign = s.light.isNight ? '#ffe9b8' : s.tone('#ffffff');
  // The letters are strokes and not text, so the sign looks the same without any font installed.
  const letters = `<g fill="none" stroke="${sign}" stroke-width="7"><path d="M-92-372v34M-92-355h20M-72-372v34M-58-355a14 17 0 1 0 28 0a14 17 0 1 0-28 0M-20-370h26M-7-370v32M42-370H22v30h20M22-355h17M56-372v32h20"/></g>`;
  // The bays are 76 wide and leave gaps of 60 between them, in which the single columns of windows
  // find room. Both use the foot -70 and the step 34, so the storeys line up.
  const bays = [-212, -76, 60]
    .map(
      (x) =>
        `${block(s, x, -62, 76, 246, accent)}${panes(s, x + 8, -70, { columns: 2, rows: 7, size: [26, 22], step: [34, 34] })}`,
    )
    .join('');
  return `${block(s, -232, 0, 464, 318, wall)}${panes(s, -124, -70, { columns: 1, rows: 7, size: [36, 22], step: [10, 34] })}${panes(s, 12, -70, { columns: 1, rows: 7, size: [36, 22], step: [10, 34] })}${panes(s, 148, -70, { columns: 2, rows: 7, size: [28, 22], step: [38, 34] })}${bays}
    <rect x="-112" y="-382" width="208" height="54" rx="7" fill="${s.tone(mix(accent, '#20303c', 0.35))}"/>${halo(s, -8, -355, 170, '#ffd98f', 0.45)}${letters}
    <rect x="-240" y="-324" width="480" height="10" fill="${lit(s, wall)}"/>${panes(s, -222, -4, { columns: 11, rows: 1, size: [33, 46], step: [41, 1] })}<rect x="-238" y="-60" width="476" height="8" fill="${s.tone(accent)}"/>${entrance(s, 46, 44, accent)}`;
};

/** A wooden house below the snow. */
const lodge: Building = (s, { wall, accent }) => {
  const wood = s.tone(wall);
  // The same outline as the walls below. It cuts the boards, which are drawn at full width, to the
  // slope of the gable.
  const gable = s.define(
    (id) => `<clipPath ${id}><path d="M-232 0V-176L0-318 232-176V0z"/></clipPath>`,
  );
  const boards = `<path clip-path="${gable}" d="${times(21, (row) => `M-232 ${-58 - row * 12}h464`)}" stroke="${mix(wood, s.light.shade, 0.45)}" stroke-width="1.6" opacity=".45"/>`;
  // A balcony with its floor at y and a rail 24 above. The posts stand 10 apart and the flowers
  // 18, so their counts follow from the half width: 216 gives 43 posts and 24 flowers.
  const balcony = (y: number, half: number) =>
    `<path d="M${-half} ${y}h${half * 2}M${-half} ${y - 24}h${half * 2}" stroke="${mix(wood, '#3c2420', 0.5)}" stroke-width="5"/><path d="${times(Math.round(half / 5), (index) => `M${-half + index * 10}${y}v-24`)}" stroke="${mix(wood, '#3c2420', 0.4)}" stroke-width="3"/><path d="${times(Math.round(half / 9), (index) => `M${-half + 4 + index * 18} ${y - 24}q4-11 8 0z`)}" fill="${s.tone(accent)}"/>`;
  // The lower balconies lie at -62 and -134, each 4 below a row of windows at -66 and -138, so a
  // new step for the windows asks for new balconies. The snow comes after the walls to cover the
  // edge of the gable.
  return `<path d="M-232 0V-176L0-318 232-176V0z" fill="${s.fade(-318, 0, wood, mix(wood, s.light.shade, 0.3))}"/>${boards}
    ${panes(s, -190, -66, { columns: 8, rows: 2, size: [28, 38], step: [50, 72] })}${panes(s, -68, -210, { columns: 3, rows: 1, size: [32, 38], step: [52, 1] })}
    ${balcony(-62, 216)}${balcony(-134, 216)}${balcony(-206, 112)}${block(s, -236, 0, 472, 54, '#b9ada0')}${panes(s, -214, -6, { columns: 9, rows: 1, size: [32, 34], step: [49, 1] })}
    <path d="M-292-150L0-346 292-150l-14 18L0-314-278-132z" fill="${s.tone('#ffffff')}"/><path d="M-278-132L0-314 278-132l-6 9L0-300-272-123z" fill="${mix(wood, '#3c2420', 0.6)}"/>${entrance(s, 44, 42, accent)}`;
};

export const buildings = { tower, grand, resort, inn, urban, lodge };

/*
 * Paints the lobby and the bathroom as SVG strings, without an svg around them. Each gets a Scene
 * from inside(), describes its walls as a Shell and joins the fittings roughly from the back wall
 * forward, since later markup covers earlier. Spots are [x, y, z]: x from the middle, y above the
 * floor, z growing with the distance. While seen() turns a spot into picture coordinates and
 * scaleAt() gives the size of one unit at a depth, stand() takes drawings in which 100 units make
 * one unit of the room.
 */
import { mix } from '../../posters/pictures/colours';
import { type Scene, times } from '../../posters/pictures/scene';
import { pendant, plant, rug, sofa, teaTable } from './furniture';
import type { Inside, Palette } from './rooms';
import {
  across,
  bulb,
  dark,
  face,
  inside,
  scaleAt,
  seen,
  shell,
  shine,
  slats,
  stand,
  type Shell,
  type Spot,
} from './room';
import { outdoors, wallWindow } from './windows';

/** A square column; what is below the floor is its reflection. */
function column(s: Scene, x: number, z: number, high: number, colour: string) {
  const half = 0.42;
  // Corners of the near face between two heights. Called with heights below 0 it gives the
  // reflection in the floor, with 0 to 0.18 the plinth.
  const front = (low: number, top: number): Spot[] => [
    [x - half, low, z],
    [x + half, low, z],
    [x + half, top, z],
    [x - half, top, z],
  ];
  // Of the two sides, the one that faces the middle of the room is visible: the left one for a
  // column on the right, and the other way round.
  const inner = x > 0 ? x - half : x + half;
  const side = (low: number, top: number): Spot[] => [
    [inner, low, z],
    [inner, low, z + half * 2],
    [inner, top, z + half * 2],
    [inner, top, z],
  ];
  const [left] = seen([x - half, 0, z]);
  const [right, floor] = seen([x + half, 0, z]);
  const light = s.tone(mix(colour, '#ffffff', 0.22));
  // The bright end of the gradient lies towards the middle of the hall, so the two colours change
  // places with the sign of x.
  const paint = across(
    s,
    left,
    right,
    ...(x > 0 ? [light, s.tone(dark(s, colour, 0.2))] : [s.tone(dark(s, colour, 0.2)), light]),
  );
  // The part after the slash is the opacity: the reflection starts at .42 where the column meets
  // the floor and is gone 1.6 units of the room below.
  const mirrored = s.fade(floor, floor + scaleAt(z) * 1.6, `${light}/.42`, `${light}/0`);
  const [lamp, y] = seen([x, 2.5, z]);
  // The reflection comes first, so the column stands over it; the lamp and its glow come last,
  // over the finished face.
  return `${face(front(-1.6, 0), mirrored)}${face(side(0, high), s.tone(dark(s, colour, 0.12)))}${face(front(0, high), paint)}
    ${face(front(0, 0.18), s.tone(dark(s, colour, 0.5)))}
    ${stand([x, 2.5, z], `<path d="M-5-16h10v32h-10z" fill="${bulb(s)}"/>`)}${shine(s, lamp, y, scaleAt(z) * 0.95, 0.7)}`;
}

/** Rings of light under the ceiling. */
function chandelier(s: Scene, z: number, y: number, high: number) {
  // A ring seen at a slant: its height is a fifth of its width, and the 22 drops use the same
  // factor, or they would leave the ring. Half their width of 5 is taken off to centre them.
  const ring = (radius: number, level: number) =>
    `<ellipse cy="${level}" rx="${radius}" ry="${radius * 0.2}" fill="none" stroke="${s.tone('#c79a55')}" stroke-width="6"/><g fill="${bulb(s)}">${times(
      22,
      (at) => {
        const turn = (at / 22) * Math.PI * 2;
        return `<path d="M${(Math.cos(turn) * radius - 2.5).toFixed(1)} ${(level + Math.sin(turn) * radius * 0.2).toFixed(1)}h5v20l-2.5 6-2.5-6z"/>`;
      },
    )}</g>`;
  const [x, top] = seen([0, y, z]);
  // The cords have to end at the ceiling, so the free height is turned into the units of stand():
  // 5.6 - 3.6 gives 200 upwards.
  const up = -(high - y) * 100;
  return `${stand([0, y, z], `<path d="M-90 0L0 ${up}L90 0M-150 40L0 ${up}L150 40" fill="none" stroke="${s.tone('#a88a5a')}" stroke-width="1.6" opacity=".7"/>${ring(90, 0)}${ring(150, 42)}${ring(62, 84)}`)}${shine(s, x, top + 20, scaleAt(z) * 3.6, 0.8)}`;
}

/** Glass balls that hang at many heights. */
const globes = (s: Scene, z: number, high: number) =>
  times(11, (at) =>
    pendant(s, (at - 5) * 0.42, 3.1 + ((at * 5) % 7) * 0.2, z + ((at * 3) % 4) * 0.3, high),
  );

/** The desk where guests arrive, before a wall that is lit from behind. */
function reception(s: Scene, z: number, { wood, cloth, soft }: Palette) {
  // The glow is placed in the picture, the panel in the units of stand(): a height of 1.9 there is
  // -190, within the lit panel from -330 to -160.
  const [x, y] = seen([0, 1.9, z]);
  // A figure down to the chest. Its lower edge at -104 is hidden by the desk, whose top is at
  // -114, so the desk must be painted after the people.
  const person = (left: number, colour: string) =>
    `<g transform="translate(${left} -104)"><path d="M-17 0Q-19-38 0-40 19-38 17 0z" fill="${s.tone(colour)}"/><path d="M-4-40L0-26 4-40z" fill="${s.tone('#ffffff')}"/><circle cy="-52" r="11" fill="${s.tone('#f0c3a0')}"/><path d="M-12-52Q-13-66 0-66 13-66 12-52 7-60 0-59-7-60-12-52z" fill="${s.tone('#2f2528')}"/></g>`;
  return `${stand(
    [0, 0, z],
    `<rect x="-330" y="-420" width="660" height="420" fill="${s.fade(-420, 0, s.tone(wood), s.tone(dark(s, wood, 0.3)))}"/><path d="${times(44, (at) => `M${-330 + at * 15}-420V0`)}" stroke="${s.tone(dark(s, wood, 0.6))}" stroke-width="3" opacity=".45"/>
    <rect x="-190" y="-330" width="380" height="170" rx="85" fill="${mix(s.tone(soft), bulb(s), 0.6)}"/><path d="M-120-190Q-60-270-10-214 30-296 120-190z" fill="${s.tone(cloth)}" opacity=".75"/><circle cx="70" cy="-282" r="15" fill="${s.tone('#f0a45c')}"/>
    ${person(-92, dark(s, cloth, 0.35))}${person(88, dark(s, cloth, 0.35))}
    <rect x="-230" y="-108" width="460" height="108" fill="${s.fade(-108, 0, s.tone('#fbf4ea'), s.tone(dark(s, '#e2d3c2', 0.25)))}"/><rect x="-238" y="-114" width="476" height="9" rx="2" fill="${s.tone(dark(s, wood, 0.35))}"/><path d="M-200-60Q-120-96-40-58T110-64 220-70" fill="none" stroke="${s.tone('#c9b49c')}" stroke-width="3" opacity=".7"/>
    <path d="M-230-3h460" stroke="#ffd996" stroke-width="6" opacity=".8"/>`,
  )}${shine(s, x, y, scaleAt(z) * 3.2, 0.55)}`;
}

/** The hall behind the entrance. */
export function lobby(name: string, { hour, outlook, palette }: Inside) {
  const s = inside(hour, name);
  const { wall, wood, cloth, soft, floor } = palette;
  // Used for the walls, the columns and the hanging lamps alike, so that all of them meet the same
  // ceiling.
  const high = 5.6;
  const hall: Shell = {
    half: 6.4,
    high,
    back: 12.6,
    wall,
    side: wall,
    floor: mix(floor, '#ffffff', 0.45),
    tiles: 1.6,
  };
  // The upper left corner of the windows in the picture, at 4.6 on the back wall. The numbers -6.4
  // and 12.6 repeat half and back of the hall and must change with them.
  const [left, top] = seen([-6.4, 4.6, 12.6]);
  const [, low] = seen([0, 0, 12.6]);
  const wide = scaleAt(12.6) * 2.6;
  const high2 = low - top;
  // Two windows, each 6 units in from its corner, mirrored about the middle of a picture 1000
  // wide. With left at 200 and a width of 150 they would start at 206 and 644, the second ending
  // at 794. The position is added to the name, so the two views do not go by the same one.
  const glass = [left + 6, 994 - left - wide].map((x) =>
    outdoors(`${name}${x.toFixed(0)}`, { outlook, hour }, [x, top], [wide, high2]),
  );
  // Light from the desk on the floor before it, fading out over 150 units and blurred so that its
  // edges do not show.
  const shiny = face(
    [
      [-3.4, 0, 12.6],
      [3.4, 0, 12.6],
      [3, 0, 6],
      [-3, 0, 6],
    ],
    s.fade(low, low + 150, '#ffe2ae/.6', '#ffe2ae/0'),
    `filter="${s.blur(6)}"`,
  );
  // The pairs of columns run from 11.2 to 6.6, far to near, so that a nearer one covers the one
  // behind. The chandelier hangs at night and the glass balls at other hours. Sofas and table are
  // nearest and follow last.
  const content =
    shell(s, hall) +
    glass.join('') +
    reception(s, 12.2, palette) +
    shiny +
    [11.2, 8.8, 6.6]
      .map(
        (z) =>
          column(s, -4.9, z, high, mix(wall, soft, 0.3)) +
          column(s, 4.9, z, high, mix(wall, soft, 0.3)),
      )
      .join('') +
    (s.light.isNight ? chandelier(s, 8.6, 3.6, high) : globes(s, 8.6, high)) +
    rug(s, 0, 2.1, 6.9, 3.6, mix(cloth, '#ffffff', 0.25)) +
    plant(s, [-3.3, 0, 7.2], 190) +
    plant(s, [3.3, 0, 7.2], 190) +
    sofa(s, [-1.55, 0, 5.1], 2, cloth, soft) +
    sofa(s, [1.55, 0, 5.1], 2, cloth, soft) +
    teaTable(s, [0, 0, 4.2], wood, 44);
  // The content is built into a constant first. Written into this sum directly, it would be
  // evaluated after s.defs had been read, and its gradients and filters would be missing.
  return s.defs + content;
}

/**
 * The spot is the middle of the tub's foot on the floor; the shapes reach about 1 unit of the room
 * to both sides.
 */
function tub(s: Scene, spot: Spot) {
  const white = s.fade(-62, 0, s.tone('#ffffff'), s.tone(dark(s, '#dcd5d0', 0.32)));
  // The 26 bubbles run from -70 to 70. They are painted before the tub, whose body and rim hide
  // their lower halves, so the foam seems to rise from inside.
  const foam = times(26, (at) => {
    const x = -70 + at * 5.6;
    return `<circle cx="${x}" cy="${-64 - s.random(0, 6)}" r="${s.random(4, 8).toFixed(1)}"/>`;
  });
  return stand(
    spot,
    `<ellipse cy="-2" rx="92" ry="9" fill="#2a1d22" opacity=".35" filter="${s.blur(4)}"/><g fill="${s.tone('#ffffff')}">${foam}</g><path d="M-96-64Q-88 0-58 0H58Q88 0 96-64z" fill="${white}"/><path d="M-100-66q0-5 6-5h188q6 0 6 5t-6 5h-188q-6 0-6-5z" fill="${s.tone('#ffffff')}"/>
    <path d="M112 0v-96q0-12-12-12t-12 12" fill="none" stroke="${s.tone('#c39a58')}" stroke-width="4.5"/><path d="M-60-68h34v30q-17 5-34 0z" fill="${s.tone('#f6ede4')}" stroke="${s.tone('#dcccb9')}" stroke-width="1.5"/>`,
  );
}

/** A basin below a round mirror with light behind it. */
function basin(s: Scene, x: number, back: number, { wood, soft }: Palette) {
  // The height 1.65 is the middle of the mirror, drawn at -165 below; both have to move together.
  // The glow is painted first and so stays behind the mirror.
  const [left, top] = seen([x, 1.65, back]);
  // A lit disc of radius 46 under a mirror of radius 41 leaves a bright rim of 5.
  return `${shine(s, left, top, 170, 0.9)}${stand(
    [x, 0, back - 0.1],
    `<circle cy="-165" r="46" fill="${bulb(s)}"/><circle cy="-165" r="41" fill="${s.fade(-206, -124, s.tone('#dfeaec'), s.tone('#a9bec4'))}"/><path d="M-26-150l44-44M-10-142l38-38" stroke="#fff" stroke-width="5" opacity=".45"/>
    <rect x="-78" y="-84" width="156" height="42" rx="2" fill="${s.fade(-84, -42, s.tone(wood), s.tone(dark(s, wood, 0.35)))}"/><path d="M0-84v42M-44-62h12M32-62h12" stroke="${s.tone(dark(s, wood, 0.65))}" stroke-width="1.6"/><rect x="-82" y="-90" width="164" height="7" fill="${s.tone('#f7f2ea')}"/>
    <path d="M-34-104h68q-4 15-18 15h-32q-14 0-18-15z" fill="${s.tone('#ffffff')}"/><path d="M0-104v-16q0-6 7-6h10" fill="none" stroke="${s.tone('#c39a58')}" stroke-width="3.4"/>
    <path d="M-66-90v-17h7v-6h5v6h7v17z" fill="${s.tone(soft)}"/><path d="M50-90v-13h8v-5h4v5h8v13z" fill="${s.tone('#d59a6c')}"/><path d="M-50-30h44v7h-44zM-50-22h44v7h-44zM8-22h44v7H8z" fill="${s.tone('#fffaf4')}"/><path d="M-74-12h148" stroke="${s.tone(wood)}" stroke-width="4"/>`,
  )}`;
}

/** A tub before the window. */
export function bathroom(name: string, { hour, outlook, palette }: Inside) {
  const s = inside(hour, name);
  const { wall, wood, soft } = palette;
  // Half the width, 2.7, is repeated as a plain number where the corners are sought and where the
  // slats begin, so a wider room needs those changed too.
  const walls: Shell = {
    half: 2.7,
    high: 2.75,
    back: 5.2,
    wall: mix(wall, soft, 0.4),
    side: mix(wall, soft, 0.4),
    floor: mix(soft, '#b9aea6', 0.4),
    tiles: 0.6,
  };
  const { back, high } = walls;
  const [left, top] = seen([-2.7, high, back]);
  const [right, low] = seen([2.7, 0, back]);
  // Joints of the tiles, laid flat on the back wall: 12 rows counted from the ceiling and 28
  // uprights, of which every second one starts a row lower.
  const tiles = `<path d="${times(12, (at) => `M${left} ${top + ((low - top) * at) / 12}H${right}`)}${times(
    28,
    (at) => {
      const row = at % 2;
      const x = left + ((right - left) * at) / 28;
      return `M${x} ${top + ((low - top) * row) / 12}V${low}`;
    },
  )}" stroke="#fff" stroke-width="1.3" opacity=".4"/>`;
  // The joints cover the whole back wall, so slats, basin and window follow to hide them. The
  // slats end at -0.72 and the window begins at -0.35, which leaves a strip of tiles between them.
  // The tub stands 1.1 before the wall and is painted over the window.
  const content =
    shell(s, walls) +
    tiles +
    slats(s, back, -2.7, -0.72, high, wood) +
    basin(s, -1.7, back, palette) +
    wallWindow(s, back, { hour, outlook, from: -0.35, to: 2.5, panes: 3, low: 0.35, high: 2.5 }) +
    plant(s, [2.35, 0, back - 0.5], 130) +
    rug(s, -1.5, 0.75, back - 0.7, back - 1.5, '#f4ece2') +
    tub(s, [0.95, 0, back - 1.1]) +
    pendant(s, -0.5, 2, back - 0.5, high);
  // As in the lobby, the definitions are read once the content is finished.
  return s.defs + content;
}

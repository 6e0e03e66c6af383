/*
 * Draws furnished hotel rooms as SVG text, for one large bed, two beds, a family or a suite. Each
 * room makes a Scene from hour and name, turns the palette into a shell of fixed size, and adds
 * window and furniture at places given in metres. The pieces are joined from the back wall
 * forwards, as later ones cover earlier ones. The finished string then passes through picture,
 * which puts the scene's definitions in front.
 */
import type { Scene } from '../../posters/pictures/scene';
import {
  bed,
  floorLamp,
  nightstand,
  painting,
  pendant,
  plant,
  rug,
  sofa,
  teaTable,
} from './furniture';
import { coin, cove, inside, shell, slats, type Hour, type Shell } from './room';
import { wallWindow, type Outlook } from './windows';

/** The colours of a house: walls, wood, what is soft, and what catches the eye. */
export interface Palette {
  /**
   * Used for the side walls too, and for the boards of the twin beds.
   */
  wall: string;
  wood: string;
  floor: string;
  cloth: string;
  soft: string;
}

export interface Inside {
  /**
   * Sets both the light in the room and the view through the window, so the two agree.
   */
  hour: Hour;
  /**
   * In the king room this also decides what stands in the corner by the window.
   */
  outlook: Outlook;
  palette: Palette;
}

/**
 * With back at 6.2 the scale is 860 / 6.2, about 138.7 units a metre, so the back wall runs from
 * about x 56 to 944. The panelling below starts at -3.2, which must stay equal to minus half.
 * Without tiles, the shell draws boards.
 */
const room = ({ wall, floor }: Palette): Shell => ({
  half: 3.2,
  high: 2.85,
  back: 6.2,
  wall,
  side: wall,
  floor,
});

/**
 * The content is complete before this runs, so the definitions made while drawing it are in defs
 * by now.
 */
const picture = (s: Scene, content: string) => s.defs + content;

/** Wood up to the ceiling, or up to the height of a chair with a painting above. */
const panelled = (s: Scene, { back, high }: Shell, { wood, cloth }: Palette, isHigh: boolean) =>
  isHigh
    ? slats(s, back, -3.2, 0.75, high, wood)
    : slats(s, back, -3.2, 0.75, 1.3, wood) + painting(s, -0.94, 2.05, back, cloth, 130);

/** One large bed, and a window from the floor to the ceiling. */
export function king(name: string, { hour, outlook, palette }: Inside) {
  const s = inside(hour, name);
  const { wood, cloth, soft } = palette;
  const walls = room(palette);
  const { back } = walls;
  const toss = coin(s);
  // The order of the tosses matters: the first picks high or low panelling, the second goes to
  // both nightstands, which therefore match. Swapping them or drawing a random number earlier
  // changes which room a name gets.
  const [isHigh, hangs] = [toss(), toss()];
  // Built early but joined last, so it is painted over the rug and the window.
  const corner =
    outlook === 'city' || outlook === 'sea'
      ? sofa(s, [2.1, 0, back - 1.1], 1, cloth, soft) + teaTable(s, [1.28, 0, back - 1.7], wood, 24)
      : floorLamp(s, 1.35, back - 0.5) + plant(s, [2.5, 0, back - 0.8], 165);
  // The bed's x of -0.94 is the midpoint of the nightstands at -2.3 and 0.42, and the low panel's
  // painting hangs there too. Move them together.
  return picture(
    s,
    shell(s, walls) +
      panelled(s, walls, palette, isHigh) +
      cove(s, walls) +
      wallWindow(s, back, { hour, outlook, from: 1.05, to: 3.1, curtain: soft }) +
      rug(s, -0.9, 1.75, back - 0.7, back - 2.9, soft) +
      nightstand(s, -2.3, back, wood, hangs) +
      nightstand(s, 0.42, back, wood, hangs) +
      bed(s, { x: -0.94, width: 1.9, back, cloth, board: soft }) +
      corner,
  );
}

/** Two beds, a lamp between them. */
export function twin(name: string, { hour, outlook, palette }: Inside) {
  const s = inside(hour, name);
  const { wood, cloth, soft, wall } = palette;
  const walls = room(palette);
  const { back } = walls;
  // The nightstand at -0.81 is halfway between the beds at -1.66 and 0.04, and each painting
  // shares its bed's x. The panelling ends at 1.1, short of the window at 1.45.
  return picture(
    s,
    shell(s, walls) +
      slats(s, back, -3.2, 1.1, 1.35, wood) +
      cove(s, walls) +
      painting(s, -1.66, 1.95, back, cloth) +
      painting(s, 0.04, 1.95, back, wood) +
      wallWindow(s, back, { hour, outlook, from: 1.45, to: 3.1, curtain: soft, low: 0.5 }) +
      nightstand(s, -0.81, back, wood) +
      bed(s, { x: -1.66, width: 1.15, back, cloth, board: wall, heads: 1 }) +
      bed(s, { x: 0.04, width: 1.15, back, cloth, board: wall, heads: 1 }) +
      plant(s, [1.14, 0, back - 0.3], 120) +
      sofa(s, [2.2, 0, back - 1.2], 1, soft, cloth),
  );
}

/** A large bed and a small one. */
export function family(name: string, { hour, outlook, palette }: Inside) {
  const s = inside(hour, name);
  const { wood, cloth, soft } = palette;
  const walls = room(palette);
  const { back, high } = walls;
  // The small bed takes the wood colour as its cloth to set it apart from the large one, and its
  // lamp hangs at the same x of 0.78.
  return picture(
    s,
    shell(s, walls) +
      slats(s, back, -3.2, 1.5, 1.5, wood) +
      cove(s, walls) +
      painting(s, -1.4, 2.1, back, cloth, 120) +
      wallWindow(s, back, { hour, outlook, from: 1.75, to: 3.1, curtain: soft, low: 0.4 }) +
      nightstand(s, -2.65, back, wood) +
      nightstand(s, -0.2, back, wood) +
      bed(s, { x: -1.42, width: 1.75, back, cloth, board: soft }) +
      bed(s, { x: 0.78, width: 1.05, back, cloth: wood, board: soft, heads: 1 }) +
      pendant(s, 0.78, 1.9, back - 0.3, high) +
      plant(s, [2.4, 0, back - 0.6], 140),
  );
}

/** The living room of a suite, with a window as wide as its wall. */
export function suite(name: string, { hour, outlook, palette }: Inside) {
  const s = inside(hour, name);
  const { wood, cloth, soft } = palette;
  const walls = room(palette);
  const { back, high } = walls;
  // The window leaves 0.45 m of wall at either side, so there is no panelling here. The single
  // sofa and the table stand nearer than the wide sofa and are drawn after it.
  return picture(
    s,
    shell(s, walls) +
      cove(s, walls) +
      wallWindow(s, back, { hour, outlook, from: -2.75, to: 2.75, panes: 4, curtain: soft }) +
      rug(s, 0, 2.1, back - 0.9, back - 3.3, soft) +
      plant(s, [-2.85, 0, back - 0.6], 170) +
      floorLamp(s, 2.3, back - 0.6) +
      sofa(s, [0, 0, back - 1], 3, cloth, soft) +
      sofa(s, [-2.1, 0, back - 2.1], 1, soft, cloth) +
      teaTable(s, [0.1, 0, back - 2.2], wood, 52) +
      pendant(s, -0.5, 2.1, back - 1.9, high) +
      pendant(s, 0, 1.9, back - 1.9, high) +
      pendant(s, 0.5, 2.1, back - 1.9, high),
  );
}

/*
 * Draws a window as SVG: one of four views outdoors, cut to the size of the glass, then the frame,
 * curtains and the light on the floor. wallWindow projects two corners of the opening and hands
 * the rectangle to outdoors, which draws the chosen outlook in a scene of its own and nests it as
 * an inner picture. The rest is drawn with the scene of the room and follows the view in the
 * markup, since later shapes cover earlier ones.
 */
import { skyline } from '../../posters/pictures/buildings';
import { lights, mix } from '../../posters/pictures/colours';
import { FOLIAGE, firs, palm, tree } from '../../posters/pictures/nature';
import { hedge } from '../../posters/pictures/parts';
import {
  type Point,
  Scene,
  hills,
  mountains,
  sky,
  times,
  water,
} from '../../posters/pictures/scene';
import { across, dark, face, seen, type Hour } from './room';

export type Outlook = 'city' | 'sea' | 'garden' | 'peaks';

/**
 * The views share one system of coordinates: 1000 units across, the horizon at y 0 and negative y
 * above it. Shapes at the sides run on to -20 or 1020, so that no edge of them shows in the glass.
 */
const outlooks: Record<Outlook, (s: Scene) => string> = {
  city: (s) =>
    water(s, sky(s) + skyline(s, -20, 1020, 230, 0.5) + skyline(s, -20, 1020, 130, 0.2), {
      mirror: 0.6,
    }),
  sea: (s) =>
    water(s, sky(s, 'some') + hills(s, '560 0, 700 -50, 860 -90, 1020 -60', '#5d8a7c', 0.3), {
      mirror: 0.4,
      waves: 14,
    }) + palm(s, 90, 330, 560, 0.16),
  garden: (s) =>
    sky(s, 'some') +
    hills(s, '-20 -90, 200 -160, 460 -100, 700 -170, 1020 -90', '#6f9a86', 0.4) +
    hedge(s, -30, 46, FOLIAGE.green, 0.12) +
    `<rect y="30" width="1000" height="670" fill="${s.fade(30, 400, s.tone('#a9cc7c'), s.tone('#5f9a58'))}"/>` +
    tree(s, 190, 130, 330, FOLIAGE.fresh) +
    tree(s, 800, 160, 390, FOLIAGE.green),
  peaks: (s) =>
    water(
      s,
      sky(s) +
        mountains(
          s,
          '-20 -120, 130 -270, 230 -190, 400 -390, 520 -250, 660 -330, 820 -200, 1020 -290',
          '#64809a',
          { distance: 0.2, snow: 0.5 },
        ) +
        firs(s, '-20 0, 300 -12, 700 -8, 1020 0', 60, '#3f6a5c', 0.1),
      { mirror: 0.7 },
    ),
};

interface Opening {
  outlook: Outlook;
  hour: Hour;
  /** How much of it lies above the horizon. */
  above?: number;
}

/** What is seen through a window: a picture of its own, cut to the size. */
export function outdoors(
  name: string,
  { outlook, hour, above = 0.62 }: Opening,
  [x, y]: Point,
  [wide, high]: Point,
) {
  const s = new Scene(lights[hour], `${name}-${outlook}`);
  const content = outlooks[outlook](s);
  // The view box is 1000 wide and keeps the ratio of the window. A window of 200 by 150 gives a
  // height of 750; with 0.62 above, the box runs from -465 to 285, which puts the horizon 62% of
  // the way down.
  const tall = (high / wide) * 1000;
  return `<svg x="${x}" y="${y}" width="${wide}" height="${high}" viewBox="0 ${-tall * above} 1000 ${tall}">${s.defs}${content}</svg>`;
}

function curtain(s: Scene, x: number, y: number, wide: number, high: number, colour: string) {
  // Folds are about 13 wide, but never fewer than three: a width of 60 gives five folds of 12.
  const folds = Math.max(3, Math.round(wide / 13));
  const step = wide / folds;
  return times(folds, (fold) => {
    const left = x + fold * step;
    const fill = across(
      s,
      left,
      left + step,
      s.tone(dark(s, colour, 0.22)),
      s.tone(colour),
      s.tone(dark(s, colour, 0.12)),
    );
    // The extra 0.6 makes neighbouring folds overlap, so that no gap shows between them.
    return `<rect x="${left.toFixed(1)}" y="${y}" width="${(step + 0.6).toFixed(1)}" height="${high}" fill="${fill}"/>`;
  });
}

export interface Window extends Opening {
  /** From the left to the right, from the sill to the top, in metres. */
  from: number;
  to: number;
  low?: number;
  high?: number;
  panes?: number;
  curtain?: string;
}

/** A window in the wall at the back, and the light that it lets fall on the floor. */
export function wallWindow(s: Scene, back: number, window: Window) {
  const { from, to, low = 0.08, high = 2.55, panes = 2, curtain: cloth } = window;
  const [left, top] = seen([from, high, back]);
  const [right, bottom] = seen([to, low, back]);
  const [wide, tall] = [right - left, bottom - top];
  const bars = times(
    panes - 1,
    (pane) => `M${left + (wide * (pane + 1)) / panes} ${top}V${bottom}`,
  );
  const frame = s.tone(s.light.isNight ? '#4a3d3c' : '#8a7f78');
  // Each curtain is 13% as wide as the window, with 55% of that hanging outside the frame on its
  // own side.
  const hang = wide * 0.13;
  const light = mix(s.light.sun.colour, '#ffffff', 0.2);
  // The patch lies on the floor, at height 0, and widens towards the viewer while it shifts to the
  // left: a window from 1 to 3 lights 1.1 to 2.9 at the wall and -0.3 to 2.3 at the near edge.
  const fall = face(
    [
      [from + 0.1, 0, back],
      [to - 0.1, 0, back],
      [to - 0.7, 0, back * 0.45],
      [from - 1.3, 0, back * 0.45],
    ],
    light,
    `opacity="${s.light.isNight ? 0.12 : 0.34}" filter="${s.blur(12)}" style="mix-blend-mode:soft-light"`,
  );
  return `${outdoors(s.name, window, [left, top], [wide, tall])}
    <path d="${bars}M${left} ${top}h${wide}v${tall}h${-wide}z" fill="none" stroke="${frame}" stroke-width="5"/>
    ${cloth ? curtain(s, left - hang * 0.55, top - 14, hang, tall + 16, cloth) + curtain(s, right - hang * 0.45, top - 14, hang, tall + 16, cloth) : ''}${fall}`;
}

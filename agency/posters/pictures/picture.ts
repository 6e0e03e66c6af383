import { lights } from './colours';
import { Scene, WIDTH, sky, water } from './scene';
import { views } from './views';

export interface Frame {
  width: number;
  height: number;
  /** How far above the horizon the picture begins, in its own units of a thousandth of the width. */
  above: number;
}

function draw(key: string) {
  const view = views[key]!;
  const s = new Scene(lights[view.light], key);
  const land = sky(s, view.clouds) + (view.land?.(s) ?? '');
  const ground = view.water ? water(s, land, view.water) : land;
  const front = view.front?.(s) ?? '';
  return { defs: s.defs, ground, front };
}

const svg = ({ width, height, above }: Frame, content: string, place = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" ${place} width="${width}" height="${height}" viewBox="0 ${-above} ${WIDTH} ${(height / width) * WIDTH}">${content}</svg>`;

/** A view as an SVG picture, cut as the frame asks. */
export function picture(key: string, frame: Frame, place = '') {
  const { defs, ground, front } = draw(key);
  return svg(frame, defs + ground + front, place);
}

/** The same in two pictures, of which the second lies before the first. */
export function layers(key: string, frame: Frame) {
  const { defs, ground, front } = draw(key);
  return [svg(frame, defs + ground), svg(frame, defs + front)] as const;
}

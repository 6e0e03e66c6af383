import { lights } from './colours';
import { Scene, WIDTH, sky, water } from './scene';
import { views } from './views';

export interface Frame {
  width: number;
  height: number;
  /** How far above the horizon the picture begins, in its own units of a thousandth of the width. */
  above: number;
}

/** A view as an SVG picture, cut as the frame asks. */
export function picture(key: string, { width, height, above }: Frame, place = '') {
  const view = views[key]!;
  const s = new Scene(lights[view.light], key);
  const land = sky(s, view.clouds) + (view.land?.(s) ?? '');
  const ground = view.water ? water(s, land, view.water) : land;
  const front = view.front?.(s) ?? '';
  return `<svg xmlns="http://www.w3.org/2000/svg" ${place} width="${width}" height="${height}" viewBox="0 ${-above} ${WIDTH} ${(height / width) * WIDTH}">${s.defs}${ground}${front}</svg>`;
}

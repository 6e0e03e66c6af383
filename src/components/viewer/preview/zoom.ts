import type { Place } from '@/platform/MovableView';

/** Points are told from the middle of the window. */
export interface Point {
  x: number;
  y: number;
}
export interface Size {
  width: number;
  height: number;
}

export const WHOLE: Place = { x: 0, y: 0, scale: 1 };

/** How large a picture is when the whole of it shows. */
export function fitted(picture: Size, window: Size): Size {
  const scale = Math.min(window.width / picture.width, window.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** What a double tap enlarges to: a long picture as wide as the window, so that it can be read. */
export const closeUp = (shown: Size, window: Size) => Math.max(2, window.width / shown.width);

export const largest = (shown: Size, window: Size) => 2 * closeUp(shown, window);

/** Scaled so that what is seen at one point is then seen at the other. */
export function zoomed(place: Place, scale: number, from: Point, to = from): Place {
  const factor = scale / place.scale;
  return {
    scale,
    x: to.x - (from.x - place.x) * factor,
    y: to.y - (from.y - place.y) * factor,
  };
}

const bounded = (value: number, bound: number) => Math.max(-bound, Math.min(value, bound));

/** The nearest place with no gap at an edge that the picture could fill. */
export const settled = ({ x, y, scale }: Place, shown: Size, window: Size): Place => ({
  scale,
  x: bounded(x, Math.max(0, (shown.width * scale - window.width) / 2)),
  y: bounded(y, Math.max(0, (shown.height * scale - window.height) / 2)),
});

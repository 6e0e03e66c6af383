/** The height of a wheel's row in points. */
export const ROW = 40;
export const SHOWN_ROWS = 6;

/** A wheel that is let go rolls on as far as it would get in this time at full speed. */
const ROLL_MS = 350;
const SETTLE_MS = 250;
const LONGEST_MS = 1200;
/** A finger that rests this long before it lifts gives no push. */
const RECENT_MS = 80;

/** Where a finger was, in points down the page, and when. */
export interface Touch {
  y: number;
  time: number;
}

/** How fast the finger moved up at the end of its trail, in points per millisecond. */
export function speedOf(trail: readonly Touch[], now: number): number {
  const recent = trail.filter(({ time }) => now - time <= RECENT_MS);
  const [first, last] = [recent[0], recent.at(-1)];
  return first && last && last.time > first.time
    ? (first.y - last.y) / (last.time - first.time)
    : 0;
}

/** The row on which a wheel comes to rest that is let go at `position`, in points, and how soon. */
export function landing(position: number, speed: number, rowCount: number) {
  const aim = Math.round((position + speed * ROLL_MS) / ROW);
  const row = Math.max(0, Math.min(aim, rowCount - 1));
  // Cubic easing starts at three times its mean speed, so the wheel goes on as fast as the finger.
  const smooth = (3 * (row * ROW - position)) / speed;
  const duration = smooth > SETTLE_MS ? Math.min(smooth, LONGEST_MS) : SETTLE_MS;
  return { row, duration };
}

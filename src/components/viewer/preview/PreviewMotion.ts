import type { Movable, Place } from '@/platform/MovableView';
import { closeUp, fitted, largest, settled, WHOLE, zoomed, type Point, type Size } from './zoom';

/** Fingers that move less than this, and leave as soon as this, have tapped. */
const TAP_REACH = 8;
const TAP_MS = 300;
/** Only after this time it is certain that no second tap follows. */
const DOUBLE_TAP_MS = 250;
const SETTLE_MS = 220;
/** The part of the window, or the speed in points per millisecond, that turns to the next picture. */
const ENOUGH = 0.3;
const FLICK = 0.4;
/** A finger that rests this long before it lifts gives no push. */
const RECENT_MS = 80;

interface Grip {
  fingers: readonly Point[];
  place: Place;
  shift: number;
}

interface Listeners {
  onTurn: (index: number) => void;
  onTap: () => void;
}

const middle = ([a, b]: readonly Point[]): Point =>
  b ? { x: (a!.x + b.x) / 2, y: (a!.y + b.y) / 2 } : a!;
const distance = ([a, b]: readonly Point[]) => Math.hypot(a!.x - b!.x, a!.y - b!.y);

/** How fingers, mouse and keys move a row of pictures, of which one shows. */
export class PreviewMotion {
  track?: Movable;
  readonly pictures = new Map<number, Movable>();
  /** Of the pictures themselves, as far as they are known. */
  readonly sizes = new Map<number, Size>();
  private place = WHOLE;
  /** How far the row is pulled from its place. */
  private shift = 0;
  private grip?: Grip;
  private start = { time: 0, hasMoved: false };
  private trail: { time: number; shift: number }[] = [];
  private lastTap?: { timer: ReturnType<typeof setTimeout>; at: Point };

  constructor(
    private window: Size,
    private readonly count: number,
    public index: number,
    readonly listeners: Listeners,
  ) {}

  /** The window has a new size. */
  resize(window: Size) {
    this.window = window;
    this.reset();
  }

  /** To be called with the fingers on the screen, whenever they move, come or go. */
  touch(fingers: readonly Point[], time: number) {
    if (!fingers.length) return;
    const { grip } = this;
    if (!grip) {
      this.start = { time, hasMoved: false };
      this.trail = [];
      // It is a second tap, or none at all.
      clearTimeout(this.lastTap?.timer);
    }
    if (grip?.fingers.length === fingers.length) this.pull(grip, fingers);
    else this.grip = { fingers, place: this.place, shift: this.shift };
    this.trail.push({ time, shift: this.shift });
  }

  private pull(grip: Grip, fingers: readonly Point[]) {
    const [from, to] = [middle(grip.fingers), middle(fingers)];
    const reach = Math.hypot(to.x - from.x, to.y - from.y);
    if (fingers.length > 1 || reach > TAP_REACH) this.start.hasMoved = true;
    if (!this.start.hasMoved) return;
    if (fingers.length > 1) {
      const wider = distance(fingers) / (distance(grip.fingers) || 1);
      const scale = Math.min(Math.max(0.5, grip.place.scale * wider), this.largest);
      this.show(zoomed(grip.place, scale, from, to));
      return;
    }
    const x = grip.place.x + to.x - from.x;
    const wanted = { scale: grip.place.scale, x, y: grip.place.y + to.y - from.y };
    const within = this.settled(wanted);
    this.show(within);
    // What the picture itself can't follow pulls the next one into view.
    this.shiftTo(grip.shift + wanted.x - within.x);
  }

  release(time: number) {
    const { start, grip } = this;
    this.grip = undefined;
    if (!grip) return;
    if (!start.hasMoved && time - start.time < TAP_MS) return this.tap(grip.fingers[0]!);
    this.forgetTap();
    const side = Math.sign(this.shift);
    const speed = side * this.speedAt(time);
    const isFar = Math.abs(this.shift) > this.window.width * ENOUGH;
    if ((speed > FLICK || (isFar && speed > -FLICK)) && this.turn(-side)) return;
    this.shiftTo(0, SETTLE_MS);
    this.show(this.place.scale < 1 ? WHOLE : this.settled(this.place), SETTLE_MS);
  }

  private speedAt(now: number) {
    const recent = this.trail.filter(({ time }) => now - time <= RECENT_MS);
    const [first, last] = [recent[0], recent.at(-1)];
    return first && last && last.time > first.time
      ? (last.shift - first.shift) / (last.time - first.time)
      : 0;
  }

  private tap(at: Point) {
    const { lastTap } = this;
    this.forgetTap();
    if (lastTap && Math.hypot(at.x - lastTap.at.x, at.y - lastTap.at.y) < 5 * TAP_REACH) {
      const scale = this.place.scale > 1 ? 1 : closeUp(this.shown, this.window);
      this.zoom(scale / this.place.scale, at, SETTLE_MS);
    } else this.lastTap = { at, timer: setTimeout(this.listeners.onTap, DOUBLE_TAP_MS) };
  }

  /** Also to be called at the end. */
  forgetTap() {
    clearTimeout(this.lastTap?.timer);
    this.lastTap = undefined;
  }

  /** Scales around a point. */
  zoom(factor: number, at: Point = { x: 0, y: 0 }, ms = 0) {
    const scale = Math.max(1, Math.min(this.place.scale * factor, this.largest));
    this.show(this.settled(zoomed(this.place, scale, at)), ms);
  }

  /** Answers whether there is a picture on that side. */
  turn(step: number) {
    const index = this.index + step;
    if (!step || index < 0 || index >= this.count) return false;
    this.show(WHOLE, SETTLE_MS);
    this.place = WHOLE;
    this.index = index;
    this.shiftTo(0, SETTLE_MS);
    this.listeners.onTurn(index);
    return true;
  }

  reset() {
    this.show(WHOLE);
    this.shiftTo(0);
  }

  private get shown() {
    return fitted(this.sizes.get(this.index) ?? this.window, this.window);
  }

  private get largest() {
    return largest(this.shown, this.window);
  }

  private settled = (place: Place) => settled(place, this.shown, this.window);

  private show(place: Place, ms?: number) {
    this.place = place;
    this.pictures.get(this.index)?.move(place, ms);
  }

  private shiftTo(shift: number, ms?: number) {
    const isLast = shift > 0 ? this.index === 0 : this.index === this.count - 1;
    // Beyond its ends the row follows only reluctantly.
    this.shift = isLast ? shift / 3 : shift;
    this.track?.move({ ...WHOLE, x: this.shift - this.index * this.window.width }, ms);
  }
}

import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';
import { landing, ROW, speedOf, type Touch } from './landing';

/** A finger that moves less than this has tapped. */
const TAP_REACH = 8;
const STEP_MS = 160;
/** One notch of a mouse wheel in points; a zoomed page tells fewer. */
const NOTCH = 100;
const SMALLEST_NOTCH = 40;
/** After this time a mouse wheel starts anew. */
const NOTCH_PAUSE_MS = 300;

interface Grip extends Touch {
  /** Where the wheel stood, in points. */
  from: number;
  /** A touch that stops a rolling wheel chooses nothing. */
  wasRolling: boolean;
  hasMoved: boolean;
  trail: Touch[];
}

/** How one wheel moves. It tells of a new row as soon as that is certain, not when it gets there. */
export class WheelMotion {
  /** How far the rows are moved, in points; 0 has the first row in the middle. */
  readonly shift: Animated.Value;
  rowCount = 0;
  onRow?: (row: number) => void;
  /** The row under the finger, told by the row itself; none beyond the ends. */
  touchedRow?: number;
  /** Points from the first row's place; the shift turned round. */
  position: number;
  private grip?: Grip;
  private notches = 0;
  private notchTime = 0;

  /** `row` is where the wheel stands, or will when it has come to rest. */
  constructor(public row: number) {
    this.position = row * ROW;
    this.shift = new Animated.Value(-this.position);
  }

  /** Has to run while the wheel is drawn. */
  follow(onMove: (position: number) => void): () => void {
    const id = this.shift.addListener(({ value }) => {
      this.position = -value;
      onMove(this.position);
    });
    return () => this.shift.removeListener(id);
  }

  grab({ y, time }: Touch) {
    const wasRolling = Math.abs(this.position - this.row * ROW) > 1;
    const grip = { y, time, from: this.position, wasRolling, hasMoved: false, trail: [] };
    this.grip = grip;
    // On the phone the exact place arrives a moment later.
    this.shift.stopAnimation((value) => (grip.from = -value));
  }

  drag(touch: Touch) {
    const { grip } = this;
    if (!grip) return;
    grip.trail.push(touch);
    if (Math.abs(touch.y - grip.y) > TAP_REACH) grip.hasMoved = true;
    const position = grip.from + grip.y - touch.y;
    const within = Math.max(0, Math.min(position, (this.rowCount - 1) * ROW));
    // Beyond its ends the wheel follows only reluctantly.
    this.shift.setValue(-(within + (position - within) / 3));
  }

  release(now: number) {
    const { grip } = this;
    if (!grip) return;
    this.grip = undefined;
    if (!grip.hasMoved && !grip.wasRolling) return this.choose(this.touchedRow ?? this.row);
    const { row, duration } = landing(this.position, speedOf(grip.trail, now), this.rowCount);
    this.choose(row, duration);
  }

  /** Turns to a row for the user. */
  choose(row: number, duration?: number) {
    const nearest = Math.max(0, Math.min(row, this.rowCount - 1));
    const isNew = nearest !== this.row;
    this.show(nearest, duration);
    if (isNew) this.onRow?.(nearest);
  }

  /** Turns to the row that the owner wants shown. */
  show(row: number, duration = STEP_MS) {
    this.row = row;
    Animated.timing(this.shift, {
      toValue: -row * ROW,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    }).start();
  }

  /** A row for each notch; a touch pad sends many small parts of one. */
  turnByMouseWheel(delta: number, now: number) {
    if (now - this.notchTime > NOTCH_PAUSE_MS) this.notches = 0;
    this.notchTime = now;
    const notches = delta / NOTCH;
    const isWhole = Math.abs(delta) >= SMALLEST_NOTCH;
    this.notches += isWhole ? Math.round(notches) || Math.sign(delta) : notches;
    const rows = Math.trunc(this.notches);
    this.notches -= rows;
    if (rows) this.choose(this.row + rows);
  }
}

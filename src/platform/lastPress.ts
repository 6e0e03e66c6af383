/** A second press within this time belongs to a double one. */
export const DOUBLE_PRESS_MS = 250;

interface Press {
  timeStamp: number;
  currentTarget: unknown;
  /** Keys and screen readers press nowhere, or at 0. Phones say here when a finger pressed. */
  nativeEvent?: { pageX?: number; pageY?: number; timestamp?: number };
}

/** Two touches of a double press are never farther apart, in points. */
const SAME_PLACE = 20;

const never = { timeStamp: -Infinity, view: null as unknown, x: 0, y: 0 };
let before = never;
// Nobody types in the middle of a double press.
globalThis.document?.addEventListener('input', () => (before = never), { capture: true });

/**
 * Whether this press was meant for what was there before: a double press on 更多 or on a cross puts
 * something else below the finger, which nobody has chosen.
 */
export function isForWhatWasThere({ currentTarget: view, nativeEvent, ...event }: Press) {
  const timeStamp = nativeEvent?.timestamp ?? event.timeStamp;
  const x = nativeEvent?.pageX || NaN;
  const y = nativeEvent?.pageY || NaN;
  const isSecond =
    timeStamp - before.timeStamp < DOUBLE_PRESS_MS &&
    Math.hypot(x - before.x, y - before.y) < SAME_PLACE;
  const isMistaken = isSecond && view !== before.view;
  before = { timeStamp, view: isMistaken ? before.view : view, x, y };
  return isMistaken;
}

/** For one control: answers whether a press is the second half of a double one. */
export function doublePress() {
  let last = { heard: -Infinity, made: NaN };
  return () => {
    const first = last;
    last = { heard: Date.now(), made: before.timeStamp };
    // A busy app hears of the second half much later than it was made.
    const apart = last.made - first.made;
    return last.heard - first.heard < DOUBLE_PRESS_MS || (apart > 0 && apart < DOUBLE_PRESS_MS);
  };
}

/** Kept by the app's press areas. */
export const lastPress = { time: 0, view: null as unknown, isByMouse: false };

// The browser tells of every press, also of those outside of them.
globalThis.document?.addEventListener(
  'pointerdown',
  ({ pointerType }) => {
    lastPress.time = Date.now();
    lastPress.isByMouse = pointerType === 'mouse';
  },
  { capture: true },
);

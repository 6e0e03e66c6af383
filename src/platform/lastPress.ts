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
export function isForWhatWasThere(press: Press) {
  const { currentTarget: view, nativeEvent } = press;
  const timeStamp = nativeEvent?.timestamp ?? press.timeStamp;
  lastPress.made = timeStamp;
  const x = nativeEvent?.pageX || NaN;
  const y = nativeEvent?.pageY || NaN;
  const isSecond =
    timeStamp - before.timeStamp < DOUBLE_PRESS_MS &&
    Math.hypot(x - before.x, y - before.y) < SAME_PLACE;
  const isMistaken = isSecond && view !== before.view;
  before = { timeStamp, view: isMistaken ? before.view : view, x, y };
  return isMistaken;
}

/** Kept by the app's press areas. */
export const lastPress = {
  /** When the app heard of it. */
  time: 0,
  /** When it was made, by a clock of its own: a busy app hears of it much later. */
  made: NaN,
  view: null as unknown,
  isByMouse: false,
};

const momentOfPress = () => ({ heard: Date.now(), made: lastPress.made });

/** Remembers a press; what it answers tells whether a later one is the second half of a double press. */
export function firstHalf() {
  const first = momentOfPress();
  return () => {
    const { heard, made } = momentOfPress();
    const apart = made - first.made;
    return heard - first.heard < DOUBLE_PRESS_MS || (apart > 0 && apart < DOUBLE_PRESS_MS);
  };
}

/** For one control: answers whether a press is the second half of a double one. */
export function doublePress() {
  let isSecondHalf = () => false;
  return () => {
    const answer = isSecondHalf();
    isSecondHalf = firstHalf();
    return answer;
  };
}

// The browser tells of every press, also of those outside of them.
globalThis.document?.addEventListener(
  'pointerdown',
  ({ pointerType, timeStamp }) => {
    lastPress.time = Date.now();
    lastPress.made = timeStamp;
    lastPress.isByMouse = pointerType === 'mouse';
  },
  { capture: true },
);

/** A second press within this time belongs to a double one. */
export const DOUBLE_PRESS_MS = 250;

/** For one control: answers whether a press is the second half of a double one. */
export function doublePress() {
  let last = 0;
  return () => {
    const sinceLast = Date.now() - last;
    last += sinceLast;
    return sinceLast < DOUBLE_PRESS_MS;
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

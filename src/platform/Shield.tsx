import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DOUBLE_PRESS_MS, lastPress } from './lastPress';
import type { BrowserView } from './ownMovement';

/**
 * The browser finds out what a finger has pressed only when it lifts. By then the shield may be gone,
 * so a touch that begins on it is no press at all. It also leaves the focus where it is.
 */
function takePresses(view: BrowserView | null) {
  for (const start of ['touchstart', 'mousedown'])
    view?.addEventListener?.(start, (event) => event.preventDefault(), { passive: false });
}

/** When the newest shield was to go: an alert over a page that still slides in can be pressed. */
let endOfLast = 0;

/** A busy browser may tell of a press only after that. */
function dropLatePress(event: MouseEvent) {
  const isByKey = event.detail === 0;
  if (isByKey || event.timeStamp > endOfLast) return;
  event.preventDefault();
  event.stopPropagation();
}
for (const press of ['mousedown', 'click'] as const)
  globalThis.document?.addEventListener(press, dropLatePress, { capture: true });

/** When something came into view last, and when a finger touched the screen. */
let lastChange = 0;
let touched = 0;
globalThis.document?.addEventListener(
  'touchstart',
  ({ timeStamp }) => {
    touched = timeStamp;
  },
  { capture: true, passive: true },
);

/** What a long press opens lies under the finger that lifts: it is not meant. */
function dropEarlierTouch(event: Event) {
  if (lastChange > touched && event.cancelable) event.preventDefault();
}
globalThis.document?.addEventListener('touchend', dropEarlierTouch, {
  capture: true,
  passive: false,
});

interface Props {
  /** How long what is below it slides. */
  slideMs?: number;
  onDown?: () => void;
}

/**
 * Lies over what has just come into view, until it stands. The second half of a double press, too, was
 * meant for what was there before.
 */
export function Shield({ slideMs = 0, onDown }: Props) {
  const [ms] = useState(() => Math.max(slideMs, lastPress.time + DOUBLE_PRESS_MS - Date.now()));
  const [isUp, setIsUp] = useState(ms > 0);
  useEffect(() => {
    lastChange = performance.now();
    endOfLast = ms > 0 ? performance.now() + ms : 0;
    const timer = setTimeout(() => {
      setIsUp(false);
      onDown?.();
    }, ms);
    return () => clearTimeout(timer);
  }, [ms, onDown]);
  return isUp && <View ref={takePresses} style={StyleSheet.absoluteFill} />;
}

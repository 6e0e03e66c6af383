import type { KeyboardEvent, UIEvent, WheelEvent } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent, ViewProps } from 'react-native';
import { ROW } from './landing';
import type { WheelMotion } from './WheelMotion';

const PAGE = 5;

/** How a wheel is turned: by finger and mouse, by the mouse wheel, by key and by screen reader. */
export const wheelHandlers = (motion: WheelMotion): ViewProps => ({
  ...touchHandlers(motion),
  ...browserHandlers(motion),
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    motion.choose(motion.row + (nativeEvent.actionName === 'increment' ? 1 : -1)),
});

function touchHandlers(motion: WheelMotion): ViewProps {
  let finger: string;
  const placeOf = ({ nativeEvent }: GestureResponderEvent) => {
    const touch = nativeEvent.touches.find(({ identifier }) => identifier === finger);
    return { y: (touch ?? nativeEvent).pageY, time: nativeEvent.timestamp };
  };
  const release = ({ nativeEvent }: GestureResponderEvent) => motion.release(nativeEvent.timestamp);
  return {
    onStartShouldSetResponderCapture() {
      motion.touchedRow = undefined;
      return false; // the rows are asked next
    },
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      finger = event.nativeEvent.identifier;
      motion.grab(placeOf(event));
    },
    onResponderMove: (event) => motion.drag(placeOf(event)),
    onResponderRelease: release,
    onResponderTerminate: release,
  };
}

const stepsOfKeys: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -PAGE,
  PageDown: PAGE,
  Home: -Infinity,
  End: Infinity,
};

/** The phone never sends these events. */
function browserHandlers(motion: WheelMotion): object {
  return {
    onKeyDown(event: KeyboardEvent) {
      const step = stepsOfKeys[event.key];
      if (!step) return;
      event.preventDefault();
      motion.choose(motion.row + step);
    },
    onWheel: (event: WheelEvent) => motion.turnByMouseWheel(event.deltaY, event.timeStamp),
    // The browser scrolls a row into view, for example when a text is searched: turn there instead.
    onScroll({ currentTarget }: UIEvent) {
      const rows = Math.round(currentTarget.scrollTop / ROW);
      currentTarget.scrollTop = 0;
      if (rows) motion.choose(motion.row + rows, 0);
    },
  };
}

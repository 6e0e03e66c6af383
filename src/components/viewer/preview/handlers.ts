/*
 * Translates touch events of React Native and key presses of a browser into calls on one
 * PreviewMotion, which holds all state of the gesture. Touches pass through `touch` until
 * `release` ends them, also when the system takes the gesture away.
 */
import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import type { PreviewMotion } from './PreviewMotion';
import type { Size } from './zoom';

const ZOOM_STEP = 1.5;
const ZOOM_MS = 150;

/** What fingers, mouse and keys do to the pictures. Nothing inside may take a touch for itself. */
export function previewHandlers(motion: PreviewMotion, { width, height }: Size): ViewProps {
  // PreviewMotion counts from the middle of the window: in one 400 wide, a touch at 300 becomes x
  // = 100. The timestamp must come from the same clock as that of `release`, since speeds are
  // worked out from the difference.
  const touch = ({ nativeEvent: { touches, timestamp } }: GestureResponderEvent) =>
    motion.touch(
      touches.map(({ locationX, locationY }) => ({
        x: locationX - width / 2,
        y: locationY - height / 2,
      })),
      timestamp,
    );
  const release = ({ nativeEvent }: GestureResponderEvent) => motion.release(nativeEvent.timestamp);
  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: touch,
    onResponderStart: touch, // further fingers
    onResponderMove: touch,
    onResponderRelease: release,
    onResponderTerminate: release,
    ...browserHandlers(motion),
  };
}

/** The phone never sends these events. */
const browserHandlers = (motion: PreviewMotion): object => ({
  onKeyDown(event: KeyboardEvent) {
    const action = {
      ArrowLeft: () => motion.turn(-1),
      ArrowRight: () => motion.turn(1),
      '+': () => motion.zoom(ZOOM_STEP, undefined, ZOOM_MS),
      '=': () => motion.zoom(ZOOM_STEP, undefined, ZOOM_MS),
      '-': () => motion.zoom(1 / ZOOM_STEP, undefined, ZOOM_MS),
      Enter: motion.listeners.onTap,
      ' ': motion.listeners.onTap,
    }[event.key];
    // Other keys, such as Tab, keep what the browser does with them.
    if (!action) return;
    event.preventDefault();
    action();
  },
});

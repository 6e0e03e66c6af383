import { Keyboard } from 'react-native';

/**
 * Tells where the keyboard on the screen begins, in points from the window's top, and nothing once it
 * has gone. One that is open is told at once. Answers how to stop that.
 */
export function onKeyboard(listener: (top?: number) => void): () => void {
  const open = Keyboard.metrics();
  if (open) listener(open.screenY);
  const listeners = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(endCoordinates.screenY),
    ),
    Keyboard.addListener('keyboardDidHide', () => listener()),
  ];
  return () => listeners.forEach((one) => one.remove());
}

/** Puts the keyboard on the screen away. */
export const hideKeyboard = () => Keyboard.dismiss();

/** On the phone nobody types without having pressed a field. */
export const onStrayKey = (_listener: (isEnter: boolean) => void) => () => undefined;

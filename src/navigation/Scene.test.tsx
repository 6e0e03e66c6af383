/*
 * Measures the room that a Scene leaves below its content as the keyboard comes and goes. Keyboard
 * events are emitted by hand and positions in the window are mocked. The room is the sum of the
 * bottom paddings from the text up to the root, so it counts whoever makes it, and room made twice
 * shows as too large a number.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { Text } from '@/platform/Text';
import { Navigator } from './Navigator';
import { Scene } from './Scene';

const WINDOW = 780;
const KEYBOARD = 300;

/** Every view reaches down to the window's end. */
function measureWindow(view: View | null) {
  // The box starts at 0 and is 780 high, so it ends at the window's end; the keyboard's top is at
  // 480.
  if (view) jest.mocked(view.measureInWindow).mockImplementation((tell) => tell(0, 0, 360, WINDOW));
}

const moveKeyboard = (name: 'keyboardDidShow' | 'keyboardDidHide') =>
  act(() =>
    DeviceEventEmitter.emit(name, {
      endCoordinates: { screenY: WINDOW - KEYBOARD, height: KEYBOARD },
    }),
  );

interface Part {
  type: unknown;
  props: { style?: StyleProp<ViewStyle> };
  parent: Part | null;
}

/** What is kept free below a part of the page, by whomever. */
function roomBelow({ type, props, parent }: Part): number {
  const { paddingBottom = 0 } = StyleSheet.flatten(props.style) ?? {};
  // Only host elements count, whose type is a string: a component that passes its style on would
  // have the same padding counted twice.
  const isDrawn = typeof type === 'string';
  return (isDrawn ? Number(paddingBottom) : 0) + (parent ? roomBelow(parent) : 0);
}

/**
 * Gives back a function, so that a test can measure again after each move of the keyboard.
 */
function open(component: () => ReactElement) {
  const route = { component };
  render(<Scene route={route} navigator={new Navigator(route)} />);
  return () => roomBelow(screen.getByText('备注'));
}

const form = <Text>备注</Text>;

beforeEach(() => void render(<View ref={measureWindow} />));
afterEach(() => moveKeyboard('keyboardDidHide'));

test('every page ends at the keyboard', () => {
  const room = open(() => form);
  expect(room()).toBe(0);
  moveKeyboard('keyboardDidShow');
  expect(room()).toBe(KEYBOARD);
  moveKeyboard('keyboardDidHide');
  expect(room()).toBe(0);
});

// The event goes out before the Scene is mounted, so its own listener cannot have heard it.
test('a page that opens above an open keyboard ends there, too', () => {
  moveKeyboard('keyboardDidShow');
  expect(open(() => form)()).toBe(KEYBOARD);
});

// The panel's 250 are taken off the keyboard's 300, which leaves 50; if the Scene added its own
// room, it would be 350.
test('a chat makes room in its own way, and the page around it none', () => {
  const room = open(() => <AboveKeyboard panelHeight={250}>{form}</AboveKeyboard>);
  moveKeyboard('keyboardDidShow');
  expect(room()).toBe(KEYBOARD - 250);
});

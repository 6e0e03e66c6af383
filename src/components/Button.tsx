/*
 * Draws a caption in a box that can be pressed, and passes presses on to its owner. Looks are
 * layered from tables by size, kind and state, with the caller's styles last, so these win even
 * over the pressed look. Whatever it doesn't take out of its props, `ref` included, goes on to
 * `PressBox`.
 */
import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/Text';
import {
  boxes,
  captions,
  pressedBoxes,
  pressedCaptions,
  type ButtonKind,
  type ButtonSize,
  type ButtonStyles,
} from './buttonStyles';
import { PressBox } from './PressBox';

/** Gets the arguments of the event as one list. */
type Handler = (args: GestureResponderEvent[]) => void;

/**
 * Leaves out what `ButtonProps` declares in its own form, and `onPress`, whose part `onClick` has.
 */
type BoxProps = Omit<
  PressableProps,
  'children' | 'style' | 'disabled' | 'onPress' | 'onPressIn' | 'onPressOut'
>;

export interface ButtonProps extends BoxProps {
  type?: ButtonKind;
  size?: ButtonSize;
  disabled?: boolean;
  /** Laid over the button while it is pressed; false keeps its looks as they are. */
  activeStyle?: StyleProp<ViewStyle>;
  onClick?: (event: GestureResponderEvent) => void;
  onPressIn?: Handler;
  onPressOut?: Handler;
  onShowUnderlay?: Handler;
  onHideUnderlay?: Handler;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  styles?: ButtonStyles;
  children?: ReactNode;
  ref?: Ref<View>;
}

/**
 * An object, since the default has to be truthy: `activeStyle` is tested before the pressed box is
 * laid on, and false switches both off.
 */
const NO_STYLE = {};

export function Button({
  type = 'default',
  size = 'large',
  disabled = false,
  activeStyle = NO_STYLE,
  onClick,
  onPressIn,
  onPressOut,
  onShowUnderlay,
  onHideUnderlay,
  style,
  textStyle,
  styles = boxes,
  children,
  ...boxProps
}: ButtonProps) {
  // Tables passed in `styles` may lack these parts; each one missing falls back to the default by
  // itself.
  const { pressed: pressedBox = pressedBoxes, caption = captions } = styles;
  const { pressedCaption = pressedCaptions } = styles;
  return (
    <PressBox
      {...boxProps}
      disabled={disabled}
      hitSlop={size === 'small' ? 5 : undefined}
      onPress={onClick}
      onPressIn={(event) => {
        // The owner's own handler comes before the underlay's, here and on release. Underlay
        // handlers get an empty list, and are called even if `activeStyle` is false.
        onPressIn?.([event]);
        onShowUnderlay?.([]);
      }}
      onPressOut={(event) => {
        onPressOut?.([event]);
        onHideUnderlay?.([]);
      }}
      style={({ pressed }) => [
        styles.box,
        styles[size],
        styles[type],
        disabled && styles.disabled,
        pressed && activeStyle && [pressedBox[type], activeStyle],
        style,
      ]}
    >
      {({ pressed }) => (
        <Text
          style={[
            look.caption,
            caption[size],
            caption[type],
            disabled && caption.disabled,
            pressed && [pressedCaption[type], look.pressedCaption],
            textStyle,
          ]}
        >
          {children}
        </Text>
      )}
    </PressBox>
  );
}

/**
 * `pressedCaption` doesn't depend on `activeStyle`, but a `transform` in `textStyle` would replace
 * it.
 */
const look = StyleSheet.create({
  caption: { textAlign: 'center' },
  // Answers the finger also where the fill stays the same.
  pressedCaption: { transform: [{ scale: 0.93 }] },
});

import type { Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  type GestureResponderEvent,
  type PressableProps,
  type PressableStateCallbackType,
  type View,
  type ViewStyle,
} from 'react-native';
import { isForWhatWasThere, lastPress } from '@/platform/lastPress';

/**
 * The browser's press areas answer the space bar only as buttons, but a mark to tick must too. On
 * the phone, where a key arrives as a press already, the event has no `key` of its own.
 */
const spaceBar = (onPress: PressableProps['onPress']) => ({
  onKeyDown(event: GestureResponderEvent & { key?: string; repeat?: boolean }) {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) onPress?.(event);
  },
});

// A finger that rests on a text would select it in the browser, and the press would be lost.
const styles = StyleSheet.create({ still: { userSelect: 'none' } as ViewStyle });

export interface PressBoxProps extends PressableProps {
  ref?: Ref<View>;
}

/** The press area of rows, marks and buttons, which have a pressed state of their own. */
export function PressBox({ role = 'button', style, onPress, ...props }: PressBoxProps) {
  const press =
    onPress &&
    ((event: GestureResponderEvent) => {
      if (event && isForWhatWasThere(event)) return;
      lastPress.time = Date.now();
      lastPress.view = event?.currentTarget;
      onPress(event);
    });
  const drawn = (state: PressableStateCallbackType) => [
    styles.still,
    typeof style === 'function' ? style(state) : style,
  ];
  const keys = role !== 'button' && !props.disabled && spaceBar(press);
  return <Pressable role={role} {...keys} {...props} onPress={press} style={drawn} />;
}

import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

/** Where a view is drawn: moved from its own place, and scaled around its middle. */
export interface Place {
  x: number;
  y: number;
  scale: number;
}

export interface Movable {
  /** Goes there in this time, or at once. */
  move(place: Place, ms?: number): void;
}

export interface MovableViewProps {
  ref?: Ref<Movable>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view that follows a finger without being drawn anew. */
export function MovableView({ ref, style, children }: MovableViewProps) {
  const [values] = useState(() => ({
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    scale: new Animated.Value(1),
  }));
  useImperativeHandle(ref, () => ({
    move(place, ms = 0) {
      for (const name of ['x', 'y', 'scale'] as const) {
        const options = { toValue: place[name], duration: ms, easing: Easing.out(Easing.quad) };
        if (ms) Animated.timing(values[name], { ...options, useNativeDriver: true }).start();
        else values[name].setValue(place[name]);
      }
    },
  }));
  const { x, y, scale } = values;
  const transform = [{ translateX: x }, { translateY: y }, { scale }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}

import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { FLEXBOX } from '@/components/theme';
import { doublePress } from '@/platform/lastPress';
import { nativeDriver } from '@/platform/nativeDriver';

const HALF_MS = 140;

const move = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: HALF_MS, useNativeDriver: nativeDriver });

/**
 * Two labels that meet, fade and come back as each other. What they stand for has changed sides by then:
 * until they meet they show what they did before.
 */
export function useSwap<Label>(labels: Label, onSwap: () => void) {
  const [way] = useState(() => new Animated.Value(0));
  const [isSecondPress] = useState(doublePress);
  const [leaving, setLeaving] = useState<{ labels: Label }>();
  useEffect(() => () => way.stopAnimation(), [way]);

  const swap = () => {
    if (isSecondPress()) return;
    setLeaving({ labels });
    onSwap();
    move(way, 1).start(() => {
      setLeaving(undefined);
      move(way, 0).start();
    });
  };
  const opacity = way.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const styleOf = (side: 1 | -1) => ({
    opacity,
    transform: [{ translateX: Animated.multiply(way, (side * FLEXBOX.width) / 2) }],
  });
  return { shown: leaving?.labels ?? labels, swap, left: styleOf(1), right: styleOf(-1) };
}

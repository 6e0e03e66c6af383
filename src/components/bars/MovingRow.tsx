import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';

export interface MovingRowProps {
  isMoving: boolean;
  /** How far it runs to the left before it starts again from its place. */
  distance: number;
  /** How long it rests before each run. */
  waitMs: number;
  runMs: number;
  children: ReactNode;
}

/** The phone would cut a text that is wider than the box around it. */
const ROOM = 20_000;

/** A row that runs to the left, over and over, beside the script. */
export function MovingRow({ isMoving, distance, waitMs, runMs, children }: MovingRowProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const duration = waitMs + runMs;
  useEffect(() => {
    if (!isMoving) return;
    progress.setValue(0);
    const run = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const loop = Animated.loop(run);
    loop.start();
    return () => loop.stop();
  }, [progress, isMoving, duration]);

  const translateX = progress.interpolate({
    inputRange: [0, waitMs / duration, 1],
    outputRange: [0, 0, -distance],
  });
  return (
    <Animated.View style={{ flexDirection: 'row', width: ROOM, transform: [{ translateX }] }}>
      {children}
    </Animated.View>
  );
}

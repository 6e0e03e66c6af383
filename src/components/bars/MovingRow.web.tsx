/*
 * Two effects share one animation: the first builds it, the second plays or holds it.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MovingRowProps } from './MovingRow';

/** The browser runs the animation beside the script, and keeps its place while it is held. */
export function MovingRow({ isMoving, distance, waitMs, runMs, children }: MovingRowProps) {
  const row = useRef<View>(null);
  const animation = useRef<Animation>(null);
  useEffect(() => {
    // With a wait of 1000 and a run of 3000 the offset is 0.25: the row rests for the first
    // quarter of each round.
    const duration = waitMs + runMs;
    const start = { transform: 'translateX(0)' };
    animation.current = (row.current as unknown as HTMLElement).animate(
      [start, { ...start, offset: waitMs / duration }, { transform: `translateX(${-distance}px)` }],
      { duration, iterations: Infinity },
    );
    return () => animation.current?.cancel();
  }, [distance, waitMs, runMs]);
  // Runs after every render and after the effect above, since a newly built animation starts by
  // itself and may have to be held.
  useEffect(() => {
    if (isMoving) animation.current?.play();
    else animation.current?.pause();
  });
  return (
    <View ref={row} style={{ flexDirection: 'row' }}>
      {children}
    </View>
  );
}

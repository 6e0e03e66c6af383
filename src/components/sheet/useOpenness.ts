/*
 * Slides a sheet's openness between 0 and 1 and reports when it has closed completely.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';
import { useLatest } from '@/platform/useLatest';

export const SLIDE_MS = 220;

/** From 0, out of sight, to 1; turns round where it stands when the sheet is reopened. */
export function useOpenness(visible: boolean, isMeasured: boolean, onGone: () => void) {
  const [openness] = useState(() => new Animated.Value(0));
  const gone = useLatest(onGone);
  useEffect(() => {
    // An opening sheet stays at 0 until it is measured; closing needs no measure.
    if (visible && !isMeasured) return;
    const slide = Animated.timing(openness, {
      toValue: visible ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: nativeDriver,
    });
    slide.start(({ finished }) => {
      if (finished && !visible) gone.current();
    });
    // Stopping ends the slide with `finished` false, so a sheet reopened halfway never calls
    // onGone.
    return () => slide.stop();
  }, [visible, isMeasured, openness, gone]);
  return openness;
}

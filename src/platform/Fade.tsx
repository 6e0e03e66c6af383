import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

export interface FadeProps extends ViewProps {
  visible: boolean;
  /** 0 shows and hides at once. */
  ms: number;
}

/** Fades in when it is first drawn, and in and out as `visible` says. */
export function Fade({ visible, ms, style, ...props }: FadeProps) {
  const [opacity] = useState(() => new Animated.Value(ms ? 0 : 1));
  useEffect(() => {
    const toValue = visible ? 1 : 0;
    const fading = Animated.timing(opacity, { toValue, duration: ms, useNativeDriver: true });
    fading.start();
    return () => fading.stop();
  }, [visible, ms, opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}

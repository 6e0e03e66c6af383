import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { FadeProps } from './Fade';

/** The browser fades by itself: the toolkit's animations would weigh on the first screen. */
export const Fade = ({ visible, ms, style, ...props }: FadeProps) => (
  <View
    {...props}
    style={[
      style,
      !!ms && styles.appearing,
      { transitionDuration: `${ms}ms`, animationDuration: `${ms}ms` } as ViewStyle,
      !visible && styles.hidden,
    ]}
  />
);

const styles = StyleSheet.create({
  appearing: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    transitionProperty: 'opacity',
  } as ViewStyle,
  hidden: { opacity: 0 },
});

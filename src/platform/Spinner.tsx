import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** Turns while something is under way. Hide it from screen readers where a text says what that is. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator aria-label="加载中" {...props} />
);

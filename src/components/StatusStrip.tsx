import { View } from 'react-native';
import { useTopInset } from '@/platform/StatusBar';
import { COLORS } from './theme';

/** Lies under the phone's status bar on a page without a `NavBar`. */
export const StatusStrip = ({ height }: { height: number }) => (
  <View style={{ height: useTopInset(height), backgroundColor: COLORS.primary }} />
);

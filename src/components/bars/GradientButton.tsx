import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '../Press';

export interface GradientButtonProps {
  colors?: readonly [string, string, ...string[]];
  /** Of the coloured area. */
  style?: StyleProp<ViewStyle>;
  /** While pressed. */
  activeOpacity?: number;
  onPress?: () => void;
  children?: ReactNode;
}

const REDS = ['#e75756', '#d62027'] as const;

/** Content on colours that change from left to right; pressable where there is something to do. */
export function GradientButton(props: GradientButtonProps) {
  const { colors = REDS, style, activeOpacity, onPress, children } = props;
  const area = (
    <LinearGradient
      colors={colors}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[style, { backgroundColor: 'transparent' }]}
    >
      {children}
    </LinearGradient>
  );
  if (!onPress) return <View>{area}</View>;
  return (
    <Press activeOpacity={activeOpacity || 0.8} onPress={onPress}>
      {area}
    </Press>
  );
}

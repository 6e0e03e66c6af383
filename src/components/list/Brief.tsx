import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { listStyles, type ListStyles } from './styles';

export interface BriefProps {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  /** False keeps the caption on one line. */
  wrap?: boolean;
  styles?: ListStyles;
}

/** A grey caption under a row's label. */
export const Brief = ({ children, style, wrap, styles = listStyles }: BriefProps) => (
  <View style={styles.brief}>
    <Text numberOfLines={wrap === false ? 1 : undefined} style={[styles.briefText, style]}>
      {children}
    </Text>
  </View>
);

import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/platform/Text';

export interface IconProps {
  /** "0xe65c" or the same value as a number. */
  icon?: string | number;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/** One glyph of the icon font. As a picture it keeps its size, whatever the system's text has. */
export const Icon = ({ icon = '0xe65c', size = 16, color = '#000', style, onPress }: IconProps) => (
  <Text
    allowFontScaling={false}
    aria-hidden={!onPress}
    onPress={onPress}
    style={[{ fontFamily: 'iconfont', fontSize: size, color }, style]}
  >
    {String.fromCharCode(Number(icon))}
  </Text>
);

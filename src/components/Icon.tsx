import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/platform/Text';

export interface IconProps {
  /** "0xe65c" or the same value as a number. */
  icon?: string | number;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

const glyphs: Record<string, TextStyle> = {};

/** Made once for each size and colour: lists have an icon or two in every row. */
const glyph = (fontSize: number, color: string) =>
  (glyphs[`${fontSize} ${color}`] ??= StyleSheet.create({
    icon: { fontFamily: 'iconfont', fontSize, color },
  }).icon);

/** One glyph of the icon font. As a picture it keeps its size, whatever the system's text has. */
export const Icon = ({ icon = '0xe65c', size = 16, color = '#000', style, onPress }: IconProps) => (
  <Text
    allowFontScaling={false}
    aria-hidden={!onPress}
    onPress={onPress}
    style={[glyph(size, color), style]}
  >
    {String.fromCharCode(Number(icon))}
  </Text>
);

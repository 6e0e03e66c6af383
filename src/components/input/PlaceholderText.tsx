/*
 * Shows the text in black, or the placeholder in its theme colour when the text is empty; a colour
 * in `style` beats both.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { theme } from '../theme';

interface PlaceholderTextProps {
  text?: string;
  placeHolder?: string;
  style?: StyleProp<TextStyle>;
}

export const PlaceholderText = ({ text, placeHolder, style }: PlaceholderTextProps) => (
  <Text style={[{ color: text ? '#000' : theme.color.textPlaceholder }, style]}>
    {text || placeHolder}
  </Text>
);

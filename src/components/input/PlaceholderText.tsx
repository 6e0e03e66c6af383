import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/platform/Text';

interface PlaceholderTextProps {
  text?: string;
  placeHolder?: string;
  style?: StyleProp<TextStyle>;
}

export const PlaceholderText = ({ text, placeHolder, style }: PlaceholderTextProps) => (
  <Text style={[{ color: text ? '#000' : '#C5C5C5' }, style]}>{text || placeHolder}</Text>
);

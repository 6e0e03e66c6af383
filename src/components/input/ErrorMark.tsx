import { Image, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '../Press';
import { theme } from '../theme';

interface ErrorMarkProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ErrorMark = ({ onPress, style }: ErrorMarkProps) => (
  <Press disabled={!onPress} aria-label="有误" onPress={onPress} style={style}>
    <Image source={require('../style/images/error.png')} style={size} />
  </Press>
);

const size = { width: theme.icon.xs, height: theme.icon.xs };

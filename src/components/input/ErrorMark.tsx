/*
 * Draws the error picture as a button when a press has something to do, and otherwise as an image
 * with the same label for screen readers.
 */
import { Image, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '../Press';
import { theme } from '../theme';

interface ErrorMarkProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const size = { width: theme.icon.xs, height: theme.icon.xs };
/**
 * Shared by both branches and every mark.
 */
const picture = <Image source={require('../style/images/error.png')} style={size} />;

export const ErrorMark = ({ onPress, style }: ErrorMarkProps) =>
  onPress ? (
    <Press aria-label="有误" onPress={onPress} style={style}>
      {picture}
    </Press>
  ) : (
    <View role="img" aria-label="有误" style={style}>
      {picture}
    </View>
  );

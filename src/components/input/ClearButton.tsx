import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { theme } from '../theme';

/** In the browser a press elsewhere ends the editing, and with it this button, before it counts. */
const keepsEditing = {
  tabIndex: -1 as const,
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};

interface ClearButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ClearButton = ({ onPress, style }: ClearButtonProps) => (
  <Press {...keepsEditing} aria-label="清除" onPress={onPress} style={[styles.button, style]}>
    <Icon icon="0xe698" size={theme.icon.xxs} color={theme.color.textPlaceholder} />
  </Press>
);

const styles = StyleSheet.create({
  button: { width: 32, height: '100%', alignItems: 'center', justifyContent: 'center' },
});

import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Icon } from '../Icon';

interface Props {
  checked?: boolean;
  disabled?: boolean;
  /** Laid over the mark while it is checked. */
  checkedStyle?: StyleProp<TextStyle>;
  style?: StyleProp<TextStyle>;
}

/** A circle that fills with a tick; the press area around it says what it stands for. */
export const CheckMark = ({ checked, disabled, checkedStyle, style }: Props) => (
  <Icon
    icon={checked ? '0xe676' : '0xe674'}
    size={20}
    color="#999"
    style={[styles.mark, checked && checkedStyle, style, disabled && styles.disabled]}
  />
);

const styles = StyleSheet.create({
  mark: { marginRight: 10 },
  disabled: { color: '#dcdcdc' },
});

import type { StyleProp, TextStyle } from 'react-native';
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
    style={[{ marginRight: 10 }, checked && checkedStyle, style, disabled && { color: '#dcdcdc' }]}
  />
);

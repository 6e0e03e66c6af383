import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { TextInput } from '@/platform/TextInput';

interface Props {
  /** What screen readers call it. */
  label: string;
  hint: string;
  value: string;
  onChange: (text: string) => void;
  style?: StyleProp<TextStyle>;
}

/** For a text of several lines that has a page to itself. */
export const TextBox = ({ label, hint, value, onChange, style }: Props) => (
  <TextInput
    multiline
    aria-label={label}
    placeholder={hint}
    value={value}
    onChangeText={onChange}
    style={[styles.box, style]}
  />
);

const styles = StyleSheet.create({
  box: {
    ...TEXT.body,
    height: FLEXBOX.height / 2,
    padding: SPACE.m,
    backgroundColor: '#fff',
    textAlignVertical: 'top',
  },
});

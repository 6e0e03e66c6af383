import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/Icon';
import { COLORS } from '../../components/theme';
import { TextInput, type InputProps } from '../../platform/TextInput';

interface Props extends InputProps {
  icon: string;
  placeholder: string;
}

/** One line of the form; what is given as a child stands at its right end. */
export function Field({ icon, placeholder, children, ...input }: Props) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.row, focused && styles.focused]}>
      <Icon icon={icon} size={20} color={focused ? COLORS.primary : COLORS.textLighter} />
      <TextInput
        placeholder={placeholder}
        aria-label={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
        {...input}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: COLORS.listBorder,
  },
  focused: { borderBottomColor: COLORS.primary },
  // Without a least width the browser keeps an input as wide as twenty letters.
  input: {
    flex: 1,
    minWidth: 0,
    height: 50,
    marginLeft: 10,
    paddingVertical: 0,
    fontSize: 16,
    color: COLORS.textBase,
  },
});

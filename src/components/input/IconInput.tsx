import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput, type InputProps } from '@/platform/TextInput';
import { Icon } from '../Icon';
import { COLORS, ROW_GROWTH } from '../theme';

export interface IconInputProps extends InputProps {
  icon?: string;
  placeholder: string;
  /** Stands before the input, as the icon does. */
  lead?: ReactNode;
}

/** One line of a sign-in form; what is given as a child stands at its right end. */
export function IconInput({ icon, lead, placeholder, style, children, ...input }: IconInputProps) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.row, focused && styles.focused]}>
      {icon && <Icon icon={icon} size={20} color={focused ? COLORS.primary : COLORS.textLighter} />}
      {lead}
      <TextInput
        maxFontSizeMultiplier={ROW_GROWTH}
        placeholder={placeholder}
        aria-label={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.input, !icon && !lead && styles.first, style]}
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
  first: { marginLeft: 0 },
});

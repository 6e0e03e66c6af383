import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextInput } from '@/platform/TextInput';
import { Icon } from '../Icon';
import { COLORS, SPACE } from '../theme';

interface Props {
  placeholder: string;
  /** What was typed counts once the keyboard's search key is pressed. */
  onSearch?: (keywords: string) => void;
  /** For a search that follows every letter. */
  onType?: (keywords: string) => void;
  /** What it says, for an owner that changes it too; else it keeps its text itself. */
  value?: string;
  style?: StyleProp<ViewStyle>;
}

export function SearchField({ placeholder, onSearch, onType, value, style }: Props) {
  const [typed, setTyped] = useState('');
  const keywords = value ?? typed;
  return (
    <View style={[styles.field, style]}>
      <Icon icon="0xe671" size={15} color="#999" />
      <TextInput
        value={keywords}
        placeholder={placeholder}
        placeholderTextColor={COLORS.textLight}
        aria-label={placeholder}
        returnKeyType="search"
        onChangeText={(text) => {
          setTyped(text);
          onType?.(text);
        }}
        onSubmitEditing={() => onSearch?.(keywords)}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 40,
    paddingLeft: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    borderRadius: 5,
    backgroundColor: '#fff',
  },
  input: { flex: 1, height: 40, fontSize: 15 },
});

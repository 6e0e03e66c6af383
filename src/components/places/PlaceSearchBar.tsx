import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { firstHalf } from '@/platform/lastPress';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS, SPACE, TEXT } from '../theme';

interface Props {
  value: string;
  placeholder: string;
  onChange: (typed: string) => void;
  /** What the button that ends the search says. */
  cancel: string;
}

/** Finds a place while somebody types its name. */
export function PlaceSearchBar({ value, placeholder, onChange, cancel }: Props) {
  const isSecondHalf = useRef((): boolean => false);
  /** The field grows to where the button was: its second press would open the keyboard. */
  const stayClosed = () => {
    // The field counts as focused only after this event.
    if (isSecondHalf.current()) setTimeout(Keyboard.dismiss);
  };
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <Icon icon="0xe671" size={16} color={COLORS.textLighter} style={styles.glyph} />
        <TextInput
          value={value}
          placeholder={placeholder}
          placeholderTextColor={COLORS.textLight}
          aria-label={placeholder}
          autoCorrect={false}
          returnKeyType="search"
          onChangeText={onChange}
          onFocus={stayClosed}
          onSubmitEditing={Keyboard.dismiss}
          style={[styles.input, !value && styles.hint]}
        />
      </View>
      {value !== '' && (
        <Press
          style={styles.cancel}
          onPress={() => {
            isSecondHalf.current = firstHalf();
            onChange('');
            Keyboard.dismiss();
          }}
        >
          <Text style={styles.cancelText}>{cancel}</Text>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff',
  },
  field: {
    flex: 1,
    height: 40,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#f0f0f0',
  },
  glyph: { position: 'absolute', left: 12, pointerEvents: 'none' },
  input: {
    height: 40,
    paddingLeft: 34,
    paddingRight: SPACE.s,
    paddingVertical: 0,
    fontSize: 15,
    backgroundColor: 'transparent',
  },
  // It names all that can be searched for, on the narrowest phone too.
  hint: { fontSize: 12 },
  cancel: { height: 40, paddingLeft: SPACE.m, justifyContent: 'center' },
  cancelText: { ...TEXT.body, color: COLORS.textLight },
});

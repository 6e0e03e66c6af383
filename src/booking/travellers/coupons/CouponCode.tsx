/*
 * Takes a coupon number and asks for its activation. The text is held by the parent: what is typed
 * or pasted is reduced to digits, goes up through `onChange` and comes back as `value`. The button
 * and the keyboard's submit key call the same `onActivate`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';

interface Props {
  value: string;
  /**
   * Gets the text already stripped, as a string, so zeros in front are kept.
   */
  onChange: (digits: string) => void;
  onActivate: () => void;
}

/**
 * Applied after the blanks are gone. "88 0000 0001" becomes "8800000001" in full; cut to ten
 * characters first, it would lose its last two digits. A `maxLength` on the input would do the
 * same harm.
 */
const DIGITS = 10;

/** Makes a coupon the user's own by its number. */
export const CouponCode = observer(({ value, onChange, onActivate }: Props) => (
  <View style={styles.row}>
    <TextInput
      maxFontSizeMultiplier={1}
      aria-label={locale.coupon_number}
      placeholder={locale.coupon_number}
      placeholderTextColor={COLORS.textSecondary}
      keyboardType="numeric"
      value={value}
      // Whoever pastes a number may have blanks in it, which don't count.
      onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, DIGITS))}
      onSubmitEditing={onActivate}
      style={styles.input}
    />
    <Press style={styles.button} onPress={onActivate}>
      <Text maxFontSizeMultiplier={1.1} style={styles.action}>
        {locale.coupon_activate}
      </Text>
    </Press>
  </View>
));

const styles = StyleSheet.create({
  row: {
    height: 48,
    marginHorizontal: SPACE.m,
    marginTop: SPACE.s,
    paddingLeft: SPACE.m,
    paddingRight: 4,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  input: { ...TEXT.body, flex: 1, minWidth: 0, height: 44, paddingVertical: 0 },
  button: {
    height: 40,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: theme.color.brandTap,
  },
  action: { ...TEXT.body, color: '#fff' },
});

/*
 * Draws the row for a phone number, with the dialling code beside its label. It stores neither of
 * them: the number goes through the props of the input, and a code picked in
 * `CountryAreaCodePicker` goes to `onAreaCode`. It shows only once the owner hands it back as
 * `areaCode`.
 */
import { StyleSheet, View } from 'react-native';
import { TextRow } from '@/components/form/formRows';
import type { InputItemProps } from '@/components/input';
import { diallingCode } from '@/components/input/phone';
import { inputItemStyles } from '@/components/input/styles';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { Text } from '@/platform/Text';

/**
 * No `children`: the row fills that place itself, with the label and the code.
 */
interface Props extends Omit<InputItemProps, 'children'> {
  label: string;
  areaCode?: string | number | null;
  onAreaCode: (code: string) => void;
}

/**
 * The code stands in the column of the labels, so that the number is level with all other texts; a tap
 * asks for another one.
 */
export function PhoneRow({ label, areaCode, onAreaCode, ...input }: Props) {
  // Needs a page around it, since the navigator is taken from there without a check.
  const open = useOpen(usePage()!.navigator);
  // Its length decides the size of the text: three characters are drawn at 14, four at 12.
  const code = diallingCode(areaCode);
  // `input` is spread after the type, the hint and the placeholder, so a caller can replace these.
  return (
    <TextRow
      type="number"
      aria-label={label}
      hint={locale.booking_please_enter_your_cell_phone_number}
      placeholder={locale.booking_please_enter_your_cell_phone_number}
      {...input}
    >
      <View style={styles.label}>
        <Text maxFontSizeMultiplier={1.1} style={[inputItemStyles.label, styles.name]}>
          {label}
        </Text>
        <Press
          aria-label="国家或地区代码"
          style={styles.code}
          onPress={() =>
            open('CountryAreaCodePicker', { confirm: ({ AreaCode }) => onAreaCode(AreaCode) })
          }
        >
          <Text
            maxFontSizeMultiplier={1.1}
            style={[styles.codeText, code.length > 3 && styles.longCode]}
          >
            +{code}
          </Text>
        </Press>
      </View>
    </TextRow>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 0, marginRight: 0 },
  // Wider than its text, for the finger.
  code: { minWidth: 40, height: 44, paddingLeft: 4, marginRight: -8, justifyContent: 'center' },
  codeText: { fontSize: 14, lineHeight: 20, color: COLORS.link },
  // Else it would run into the number.
  longCode: { fontSize: 12, letterSpacing: -0.3 },
});

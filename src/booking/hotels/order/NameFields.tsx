import { StyleSheet, View } from 'react-native';
import { InputItem, type InputItemProps } from '@/components/input';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';

interface Props {
  /** Whose name it is, for screen readers. */
  whose: string;
  first: string | null;
  last: string | null;
  /** The supplier takes names in any letters, not only in Latin ones. */
  anyLetters: boolean;
  onFirst: (name: string) => void;
  onLast: (name: string) => void;
}

const isLatin = (name: string) => /^[a-z ]+$/i.test(name);

/** The two parts of a name, each on a ground of its own: what goes where is seen before reading. */
export const NameFields = ({ whose, first, last, anyLetters, onFirst, onLast }: Props) => {
  const rule = anyLetters ? {} : { validator: isLatin, errorInfo: locale.hotels_nameIsEn };
  return (
    <View style={styles.names}>
      <Name
        {...rule}
        aria-label={`${whose} ${locale.hotels_givenName}`}
        placeholder={locale.hotels_fristNamePh}
        value={first}
        onChange={onFirst}
      />
      <Text style={styles.slash}>/</Text>
      <Name
        {...rule}
        aria-label={`${whose} ${locale.hotels_familyName}`}
        placeholder={locale.hotels_lastNamePh}
        value={last}
        onChange={onLast}
      />
    </View>
  );
};

const Name = (props: InputItemProps) => (
  <InputItem
    {...props}
    clear={false}
    placeholderTextColor={COLORS.textLight}
    hint={locale.booking_please_enter_your_name}
    autoCapitalize="characters"
    autoCorrect={false}
    styles={inputStyles}
  />
);

const HEIGHT = 42;

const styles = StyleSheet.create({
  names: { flex: 1, flexDirection: 'row', gap: SPACE.xs },
  slash: { ...TEXT.note, lineHeight: HEIGHT },
});

const inputStyles = StyleSheet.create({
  row: { flex: 1, minWidth: 0 },
  field: {},
  input: {
    height: HEIGHT,
    paddingHorizontal: SPACE.s,
    paddingVertical: 0,
    fontSize: 16,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.containerBg,
    color: COLORS.textBase,
    backgroundColor: COLORS.containerBg,
  },
  wrong: { borderColor: COLORS.textWrong, backgroundColor: '#fff' },
  message: { ...TEXT.caption, marginTop: 3, color: COLORS.textWrong },
  // The frame says it.
  errorMark: { display: 'none' },
});

/*
 * Draws a name row and a phone row, each a picture beside one line of text, and below them the
 * slogans if there are some. The look supplies sizes, spacing and text styles, while the caller's
 * style comes last on the column and so can place it or override its gap. A missing name or phone
 * still draws its icon, with an empty text beside it.
 */
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/Text';
import { PosterPicture } from '../canvas/PosterPicture';

export interface LinesLook {
  icons: { name: ImageSourcePropType; phone: ImageSourcePropType; size: number };
  /** Between the lines, and between an icon and its text. */
  gap: number;
  text: TextStyle;
  slogan?: TextStyle;
}

/** How to reach somebody. */
export interface Contact {
  name?: string;
  phone?: string;
}

interface Props {
  look: LinesLook;
  person: Contact;
  /**
   * The lines must differ from one another, since each serves as its own React key.
   */
  slogans?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** Name and phone, each behind its icon. */
export function ContactLines({ look, person, slogans = [], style }: Props) {
  const { icons, gap, text, slogan } = look;
  const icon = { width: icons.size, height: icons.size };
  return (
    <View style={[{ gap }, style]}>
      {(['name', 'phone'] as const).map((one) => (
        <View key={one} style={[styles.row, { gap }]}>
          <PosterPicture source={icons[one]} style={icon} />
          <Text numberOfLines={1} style={[styles.text, text]}>
            {person[one]}
          </Text>
        </View>
      ))}
      {slogans.length > 0 && (
        <View>
          {slogans.map((line) => (
            <Text key={line} numberOfLines={1} style={slogan}>
              {line}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});

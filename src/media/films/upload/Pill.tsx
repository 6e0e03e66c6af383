/*
 * Draws a rounded choice that shows whether it is chosen by its colours and through
 * `aria-checked`. It holds no state: the parent passes `isChosen` and has to change it in
 * `onPress`. `pills` is the wrapping row that such choices are laid in.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  /** One of several that can be chosen together, or in place of each other. */
  role: 'checkbox' | 'radio';
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

export const Pill = ({ role, text, isChosen, onPress }: Props) => (
  <Press role={role} aria-checked={isChosen} style={styles.reach} onPress={onPress}>
    <View style={[styles.pill, isChosen && styles.chosen]}>
      <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
    </View>
  </Press>
);

/** They take room for a finger around them. */
export const pills = StyleSheet.create({
  row: { marginVertical: -SPACE.xs, flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.s },
}).row;

/**
 * The pressable area is 42 high around a pill of 32, which leaves 5 above and below. Changing one
 * height means looking at the other, and at the negative margin of the row.
 */
const styles = StyleSheet.create({
  reach: { height: 42, justifyContent: 'center' },
  pill: {
    height: 32,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#ccc',
  },
  chosen: { borderColor: COLORS.primary, backgroundColor: COLORS.primary },
  text: { ...TEXT.body, fontSize: 14 },
  chosenText: { color: '#fff' },
});

/*
 * Draws one country as a pressable row with an optional note after the name. A long name shrinks
 * and is cut to one line, so that the note keeps its width.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { RoomAtRight } from '../../components/LetterIndex';
import { PressBox } from '../../components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '../../components/theme';
import { Text } from '../../platform/Text';

interface Props {
  name: string;
  note?: string;
  onPress: () => void;
}

/** A country or region to choose. */
export const CountryRow = ({ name, note, onPress }: Props) => {
  // Taken from context, so whatever surrounds the rows can keep their right side free without a
  // prop on each.
  const marginRight = use(RoomAtRight);
  return (
    <PressBox
      onPress={onPress}
      style={({ pressed }) => [styles.row, { marginRight }, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </PressBox>
  );
};

/**
 * `pressed` must follow `row` in the style list to replace its white. The height equals
 * `ROW_HEIGHT` in `AreaCodeStore.ts`, from which offsets are worked out there.
 */
const styles = StyleSheet.create({
  row: {
    height: 45,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  name: { ...TEXT.heading, flexShrink: 1 },
  note: { fontSize: 14, lineHeight: 24, color: COLORS.textSecondary },
});

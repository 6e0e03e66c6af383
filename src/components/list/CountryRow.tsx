/*
 * Draws a pressable row with a one-line name and an optional note. Its right margin comes from
 * RoomAtRight, which EntryList sets to the width of its letters while they show.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { RoomAtRight } from '../LetterIndex';
import { PlainRow } from '../PlainRow';
import { COLORS, TEXT } from '../theme';

interface Props {
  name: string;
  note?: string;
  onPress: () => void;
}

/** A country or region to choose. */
export const CountryRow = ({ name, note, onPress }: Props) => (
  <PlainRow style={{ marginRight: use(RoomAtRight) }} onPress={onPress}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {!!note && <Text style={styles.note}>{note}</Text>}
  </PlainRow>
);

/**
 * Only the name shrinks, so a long one leaves the note its room.
 */
const styles = StyleSheet.create({
  name: { ...TEXT.heading, flexShrink: 1 },
  note: { fontSize: 14, lineHeight: 24, color: COLORS.textSecondary },
});

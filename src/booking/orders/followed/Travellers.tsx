/*
 * Lists the travellers of an order line, each with a name row and up to two notes beneath. The
 * caller supplies the variable texts through `beside` and `below`, so different kinds of line can
 * share the layout.
 */
import { StyleSheet, View } from 'react-native';
import { certificateName } from '@/booking/common/travellers/certificates';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { ShownTraveller } from './blocks';

interface Props {
  travellers: readonly ShownTraveller[];
  /** What else stands in a traveller's row: beside the name, and below it. */
  beside?: (traveller: ShownTraveller) => string;
  /**
   * An empty text from here leaves no blank row.
   */
  below?: (traveller: ShownTraveller) => string;
}

/**
 * A type without a number is worth nothing to the reader, so the number alone decides.
 */
const certificateOf = ({ CertTypeCode = '', CertNr }: ShownTraveller) =>
  CertNr ? `${certificateName(CertTypeCode)}:${CertNr}` : '';

/** Those whom a later order has taken over are grey. */
export const Travellers = ({ travellers, beside, below }: Props) =>
  travellers.map((one, index) => {
    const color = one.visible ? COLORS.textBase : COLORS.textLighter;
    // Drops empty and undefined notes. The text of a note is also its key below, so a traveller's
    // two notes have to differ.
    const notes = [certificateOf(one), below?.(one)].filter(Boolean);
    return (
      <View key={index} style={styles.traveller}>
        <View style={styles.row}>
          <Text isName style={[styles.name, { color }]}>
            {one.PassengerName}
          </Text>
          <Text style={TEXT.note}>{beside?.(one)}</Text>
        </View>
        {notes.map((note) => (
          <Text key={note} style={[TEXT.note, !one.visible && { color }]}>
            {note}
          </Text>
        ))}
      </View>
    );
  });

const styles = StyleSheet.create({
  traveller: { gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  name: { ...TEXT.body, flexShrink: 1 },
});

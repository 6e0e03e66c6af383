/*
 * Gives each string a row of its own, a small mark and then the text, keyed by its place, as two
 * lines may read the same.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

/** What the travel policy says about a trip. */
export const PolicyLines = ({ lines }: { lines: readonly string[] }) =>
  lines.map((line, place) => (
    <View key={place} style={styles.line}>
      <Icon icon="0xe67a" size={16} color={COLORS.secondary} style={styles.mark} />
      <Text style={styles.text}>{line}</Text>
    </View>
  ));

/**
 * The mark takes the line height of the text, to stand level with its first line when that wraps.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: SPACE.s, paddingVertical: 2 },
  mark: { lineHeight: TEXT.body.lineHeight },
  text: { ...TEXT.body, flex: 1 },
});

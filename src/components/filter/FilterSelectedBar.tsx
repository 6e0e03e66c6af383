import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS, theme } from '../theme';
import { tickedEntries, type FilterMenuNode } from './filterTree';

export const SELECTED_BAR_HEIGHT = 65;

export interface FilterSelectedBarProps {
  /** The whole tree. */
  data: readonly FilterMenuNode[];
  /** Given the position of the entry's group, counted from 1. */
  onCheck?: (position: number, entries: [FilterMenuNode]) => void;
}

/** A chip for each ticked entry, which a tap takes away. */
export const FilterSelectedBar = ({ data, onCheck }: FilterSelectedBarProps) => (
  <ScrollView style={styles.bar} contentContainerStyle={styles.chips}>
    {tickedEntries(data).map(({ position, entry }, index) => (
      <Press key={index} style={styles.place} onPress={() => onCheck?.(position, [entry])}>
        <View style={styles.chip}>
          <Text style={styles.label}>{entry.label}</Text>
          <Icon icon="0Xe65f" size={12} color="#fff" style={styles.cross} />
        </View>
      </Press>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    height: SELECTED_BAR_HEIGHT,
    backgroundColor: COLORS.primary,
  },
  chips: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    paddingTop: 6,
    paddingLeft: 5,
  },
  // The space around a chip belongs to it: a finger needs more than its own height.
  place: { maxWidth: '100%', paddingRight: 10, paddingBottom: 8 },
  chip: {
    flexDirection: 'row',
    paddingVertical: 3,
    paddingHorizontal: 5,
    borderRadius: 3,
    borderWidth: theme.border.hairline,
    borderColor: 'rgba(255,255,255,0.2)',
  },
  label: { flexShrink: 1, lineHeight: 17, color: '#fff' },
  cross: { marginTop: 2, marginLeft: 2 },
});

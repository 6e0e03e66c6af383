/*
 * Shows one group's entries as checkbox rows and passes a tap on to its owner without ticking
 * anything itself. The tapped record travels up as a one-element array; the owner changes it in
 * place and has to render this list again for the tick to show. Rows are memoized, so a render
 * redraws those whose fields differ from last time.
 */
import { memo, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { Checkbox } from '../choice';
import { COLORS, TEXT, theme } from '../theme';
import type { FilterMenuNode } from './filterTree';

export interface FilterSubMenuListProps {
  subMenuData: readonly FilterMenuNode[];
  onSel?: (entries: [FilterMenuNode]) => void;
}

/** The entries of a group, each with a box to tick. */
export function FilterSubMenuList({ subMenuData, onSel }: FilterSubMenuListProps) {
  const latest = useLatest(onSel);
  // Made once, so that every row keeps the same handler and its memo holds, while `latest` still
  // leads to the current `onSel`. The outer arrow is the state's initializer: without it React
  // would run the handler itself during the first render.
  const [select] = useState(() => (entry: FilterMenuNode) => latest.current?.([entry]));
  return (
    <FlatList
      data={subMenuData}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={8}
      windowSize={7}
      // The owner ticks its records in place. This operation, new each time, makes the list look at
      // all of them, and the fields handed over one by one show which rows have changed.
      renderItem={({ item, index }) => (
        <Entry {...item} entry={item} isFirst={index === 0} onPress={select} />
      )}
    />
  );
}

interface EntryProps extends FilterMenuNode {
  entry: FilterMenuNode;
  isFirst: boolean;
  onPress: (entry: FilterMenuNode) => void;
}

/**
 * `entry` stays the same object when its tick changes, so what is drawn comes from `fields`:
 * `checked` going from false to true is what redraws the row.
 */
const Entry = memo(({ entry, isFirst, onPress, ...fields }: EntryProps) => (
  <View style={styles.row}>
    {!!fields.subtitle && (
      <View style={[styles.header, !isFirst && { marginTop: 10 }]}>
        <Text style={styles.subtitle}>{fields.subtitle}</Text>
      </View>
    )}
    <Checkbox
      right
      checked={Boolean(fields.checked)}
      disabled={fields.disabled}
      onChange={() => onPress(entry)}
    >
      <View style={styles.label}>
        {!!fields.icon && <Image source={{ uri: fields.icon }} style={styles.icon} />}
        <Text style={styles.text}>{fields.label}</Text>
      </View>
    </Checkbox>
  </View>
));

const line = { borderBottomWidth: theme.border.hairline, borderBottomColor: theme.color.border };

const styles = StyleSheet.create({
  row: { ...line, marginLeft: 10, paddingVertical: 10 },
  header: { ...line, marginBottom: 10 },
  subtitle: { fontSize: 12, color: COLORS.textSecondary },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  icon: { width: 13, height: 13, marginRight: 6 },
  text: { ...TEXT.body, flexShrink: 1 },
});

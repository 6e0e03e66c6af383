import { useEffect, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { PressBox } from '../PressBox';
import { COLORS, TEXT, theme } from '../theme';
import { FilterSelectedBar, SELECTED_BAR_HEIGHT } from './FilterSelectedBar';
import { FilterSubMenuList } from './FilterSubMenuList';
import { entriesOf, hasTicked, tickedEntries, type FilterMenuNode } from './filterTree';

type Value = FilterMenuNode['value'];

/**
 * With groups: the group's value, or its position counted from 1, and the entry. A group that is a
 * leaf, or an entry of a plain list, comes as its value alone.
 */
export type FilterReport = [group: Value, entry: FilterMenuNode] | [value: Value];

export interface FilterMenuProps {
  data: readonly FilterMenuNode[];
  /** 2 for groups with their entries beside them; else `data` is one list of entries. */
  level?: number;
  /** Starts with the group of this value. */
  value?: readonly Value[];
  onChange?: (report: FilterReport) => void;
  /** Told how high the menu is when nothing cuts it short; in a lower place its columns scroll. */
  height?: (height: number) => void;
  tabActiveBg?: StyleProp<ViewStyle>;
  tabActiveTxt?: StyleProp<TextStyle>;
}

const COLUMNS_HEIGHT = 500;

/** Shows a tree of filters and reports the taps; what they tick is up to its owner. */
export function FilterMenu(props: FilterMenuProps) {
  const { data, level = 2, value, onChange } = props;
  const [selected, setSelected] = useState<Value>(() =>
    value?.length ? value[0] : data[0]?.isLeaf ? '' : data[0]?.value,
  );
  const hasGroups = level === 2;
  const isAnyTicked = tickedEntries(data).length > 0;
  useReport(props.height, COLUMNS_HEIGHT + (isAnyTicked ? SELECTED_BAR_HEIGHT : 0));

  const report = (group: Value, entry: FilterMenuNode) =>
    onChange?.(hasGroups ? [group, entry] : [entry.value]);
  const selectGroup = (group: FilterMenuNode) => {
    setSelected(group.value);
    if (group.isLeaf) onChange?.([group.value]);
  };
  return (
    <View style={styles.menu}>
      {isAnyTicked && (
        <FilterSelectedBar data={data} onCheck={(position, [entry]) => report(position, entry)} />
      )}
      <View style={styles.columns}>
        {hasGroups && <Groups {...props} selected={selected} onSelect={selectGroup} />}
        <View style={styles.entries}>
          <FilterSubMenuList
            // Each group is read from its top.
            key={data.findIndex(({ value: group }) => group === selected)}
            subMenuData={hasGroups ? entriesOf(data, selected) : data}
            // The owner redraws a long list: first the touch has to come to its end.
            onSel={([entry]) => setTimeout(() => report(selected, entry), 0)}
          />
        </View>
      </View>
    </View>
  );
}

function useReport(listener: FilterMenuProps['height'], height: number) {
  const latest = useLatest(listener);
  useEffect(() => {
    latest.current?.(height);
  }, [height, latest]);
}

interface GroupsProps extends FilterMenuProps {
  selected: Value;
  onSelect: (group: FilterMenuNode) => void;
}

const Groups = ({ data, selected, onSelect, tabActiveBg, tabActiveTxt }: GroupsProps) => (
  <ScrollView style={styles.groups}>
    <View role="tablist">
      {data.map((group, index) => {
        const isSelected = group.value === selected;
        return (
          <PressBox
            key={index}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(group)}
            style={({ pressed }) => [
              styles.group,
              isSelected && (tabActiveBg ?? styles.selected),
              pressed && { opacity: 0.7 },
            ]}
          >
            <Text aria-hidden style={[styles.dot, hasTicked(group) && { color: COLORS.secondary }]}>
              •
            </Text>
            <Text style={[styles.label, isSelected && (tabActiveTxt ?? styles.selectedLabel)]}>
              {group.label}
            </Text>
          </PressBox>
        );
      })}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  menu: { flexShrink: 1, backgroundColor: theme.color.fill },
  columns: { flexShrink: 1, flexDirection: 'row', height: COLUMNS_HEIGHT },
  groups: { flexGrow: 0, flexShrink: 0, width: '30%', backgroundColor: COLORS.textBg },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 20,
    backgroundColor: COLORS.textBg,
    borderBottomWidth: theme.border.hairline,
    borderBottomColor: theme.color.border,
  },
  selected: { backgroundColor: '#fff' },
  dot: { fontSize: 14, marginRight: 3, color: COLORS.transparent },
  label: { ...TEXT.body, flexShrink: 1, color: COLORS.textLight },
  selectedLabel: { color: COLORS.textBase },
  entries: { flex: 1 },
});

import { observer } from 'mobx-react-lite';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '../bars';
import { Pane } from '../Pane';
import { COLORS, SPACE } from '../theme';
import { PagedListView } from './PagedListView';
import type { PagedTabs } from './PagedTabs';

export interface PagedTabsProps<Row> {
  tabs: PagedTabs<Row>;
  titles: readonly string[];
  renderRow: (row: Row) => ReactElement;
  keyOf: (row: Row) => string;
  loading?: string;
  empty?: ReactElement;
  end?: string;
}

/** Each list keeps its place while another one shows. */
export const PagedTabsView = observer(function PagedTabsView<Row>(props: PagedTabsProps<Row>) {
  const { tabs, titles, renderRow, keyOf, ...texts } = props;
  const { chosen, lists, turn } = tabs;
  const [seen, setSeen] = useState<readonly number[]>([chosen]);
  if (!seen.includes(chosen)) setSeen([...seen, chosen]);
  return (
    <View style={styles.page}>
      <SegmentedTabs
        tabNames={titles}
        activeTab={chosen}
        onClink={tabs.choose}
        tabItemStyle={styles.tab}
        tabItemActiveStyle={styles.chosenTab}
        textStyle={styles.title}
        textActiveStyle={styles.chosenTitle}
      />
      <View style={styles.page}>
        {seen.map((tab) => (
          <Pane key={tab} isShown={tab === chosen}>
            <PagedListView
              // Other rows show from their beginning.
              key={turn}
              list={lists[tab]!}
              keyExtractor={(row, index) => keyOf(row) || String(index)}
              renderItem={({ item }) => renderRow(item)}
              contentContainerStyle={styles.list}
              {...texts}
            />
          </Pane>
        ))}
      </View>
    </View>
  );
}) as <Row>(props: PagedTabsProps<Row>) => ReactElement;

const styles = StyleSheet.create({
  page: { flex: 1 },
  tab: {
    alignSelf: 'stretch',
    height: 44,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  chosenTab: { borderBottomColor: COLORS.primary },
  title: { color: COLORS.textSecondary },
  chosenTitle: { color: COLORS.primary, fontWeight: 'bold' },
  list: { paddingBottom: SPACE.s },
});

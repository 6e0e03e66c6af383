import { observer } from 'mobx-react-lite';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '../../components/bars';
import { PagedListView } from '../../components/load/PagedListView';
import { Pane } from '../../components/Pane';
import { COLORS, SPACE } from '../../components/theme';
import { useReturn } from '../../navigation';
import type { OrderTabs } from './OrderTabs';

interface Props<Row> {
  tabs: OrderTabs<Row>;
  titles: readonly string[];
  renderOrder: (order: Row) => ReactElement;
  /** Where an order may stand in several rows. */
  keyOf?: (row: Row) => string;
  loading?: string;
  empty?: ReactElement;
  end?: string;
}

/** Each list keeps its place while another one shows. */
export const OrderTabsView = observer(function OrderTabsView<Row extends { SOShortNr: string }>(
  props: Props<Row>,
) {
  const { tabs, titles, renderOrder, keyOf = orderNumber, ...texts } = props;
  const { chosen, lists, turn } = tabs;
  const [seen, setSeen] = useState<readonly number[]>([chosen]);
  if (!seen.includes(chosen)) setSeen([...seen, chosen]);
  useReturn(() => void tabs.renew());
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
              // Other orders show from their beginning.
              key={turn}
              list={lists[tab]!}
              keyExtractor={(row, index) => keyOf(row) || String(index)}
              renderItem={({ item }) => renderOrder(item)}
              contentContainerStyle={styles.list}
              {...texts}
            />
          </Pane>
        ))}
      </View>
    </View>
  );
}) as <Row extends { SOShortNr: string }>(props: Props<Row>) => ReactElement;

const orderNumber = ({ SOShortNr }: { SOShortNr: string }) => SOShortNr;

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

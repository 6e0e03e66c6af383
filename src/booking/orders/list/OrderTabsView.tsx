/*
 * Draws a set of paged lists under their titles, one list for each tab. The caller supplies the
 * tabs, how a row looks and, if need be, its key; the paging itself stays with the lists in
 * `tabs`. Titles go by place, so they must follow the order of the tabs.
 */
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { PagedListView } from '@/components/load/PagedListView';
import type { PagedTabs } from '@/components/load/PagedTabs';
import { PagedTabsView } from '@/components/load/PagedTabsView';
import { SPACE } from '@/components/theme';

interface Props<Row> extends Pick<
  ComponentProps<typeof PagedListView<Row>>,
  'loading' | 'empty' | 'end'
> {
  tabs: PagedTabs<Row>;
  titles: readonly string[];
  renderOrder: (order: Row) => ReactElement;
  /** Where an order may stand in several rows. */
  keyOf?: (row: Row) => string;
}

const orderNumber = ({ SOShortNr }: { SOShortNr: string }) => SOShortNr;

/** Lists of orders, or of what belongs to them. */
export const OrderTabsView = <Row extends { SOShortNr: string }>(props: Props<Row>) => {
  // `texts` is what remains: `loading`, `empty` and `end`, the same for each list. A row whose key
  // comes out empty takes its index instead, as several rows without a number would otherwise
  // share one key.
  const { tabs, titles, renderOrder, keyOf = orderNumber, ...texts } = props;
  return (
    <PagedTabsView tabs={tabs} titles={titles}>
      {(list) => (
        <PagedListView
          list={list}
          keyExtractor={(row, index) => keyOf(row) || String(index)}
          renderItem={({ item }) => renderOrder(item)}
          contentContainerStyle={styles.list}
          {...texts}
        />
      )}
    </PagedTabsView>
  );
};

const styles = StyleSheet.create({ list: { paddingBottom: SPACE.s } });

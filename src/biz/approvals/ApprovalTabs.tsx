import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { PagedListView } from '../../components/load/PagedListView';
import type { PagedTabs } from '../../components/load/PagedTabs';
import { PagedTabsView } from '../../components/load/PagedTabsView';
import { SPACE } from '../../components/theme';
import { locale } from '../../i18n/locale';

interface Props<Row> {
  tabs: PagedTabs<Row>;
  keyOf: (row: Row) => string;
  renderCard: (row: Row, isWaiting: boolean) => ReactElement;
}

/** What waits for an approver, beside what he has decided. */
export const ApprovalTabs = observer(function ApprovalTabs<Row>(props: Props<Row>) {
  const { tabs, keyOf, renderCard } = props;
  return (
    <PagedTabsView tabs={tabs} titles={[locale.waitApproval, locale.finished]}>
      {(list) => (
        <PagedListView
          list={list}
          loading={locale.loading}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderCard(item, list === tabs.lists[0])}
          contentContainerStyle={styles.list}
        />
      )}
    </PagedTabsView>
  );
}) as <Row>(props: Props<Row>) => ReactElement;

const styles = StyleSheet.create({ list: { paddingBottom: SPACE.s } });

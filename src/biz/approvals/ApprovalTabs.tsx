import { observer } from 'mobx-react-lite';
import { useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { PagedListView } from '@/components/load/PagedListView';
import type { PagedTabs } from '@/components/load/PagedTabs';
import { PagedTabsView } from '@/components/load/PagedTabsView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';

/** What the lists of approvals are given. */
export interface ApprovalsProps {
  /** The approver's user code. */
  AccountNo: string;
  /** The code of his company. */
  CompanyID: string;
  /** After each decision. */
  RefreshEvent: () => void;
}

interface Props<Row> {
  tabs: PagedTabs<Row>;
  keyOf: (row: Row) => string;
  onDecide: (row: Row, isPass: boolean) => void;
  /** Only what waits can be decided. */
  renderCard: (row: Row, onDecide?: (isPass: boolean) => void) => ReactElement;
}

/** Nobody reads a card, and presses on it, in less time. */
const REACTION_MS = 500;

/**
 * Answers whether rows have only just taken the places of others: who presses by then, impatient with
 * a slow network or with the next decision in mind, means what stood there before.
 */
function useJustMoved(keys: readonly string[]) {
  const seen = useRef({ keys, movedAt: 0 });
  useEffect(() => {
    const { keys: before, movedAt } = seen.current;
    const hasMoved = before.some((key, place) => key !== keys[place]);
    seen.current = { keys, movedAt: hasMoved ? Date.now() : movedAt };
  });
  return () => Date.now() - seen.current.movedAt < REACTION_MS;
}

/** What waits for an approver, beside what he has decided. */
export const ApprovalTabs = observer(function ApprovalTabs<Row>(props: Props<Row>) {
  const { tabs, keyOf, onDecide, renderCard } = props;
  const hasJustMoved = useJustMoved(tabs.lists[0]!.rows.map(keyOf));
  return (
    <PagedTabsView tabs={tabs} titles={[locale.waitApproval, locale.finished]}>
      {(list) => (
        <PagedListView
          list={list}
          loading={locale.loading}
          keyExtractor={keyOf}
          renderItem={({ item }) =>
            list === tabs.lists[0]
              ? renderCard(item, (isPass) => {
                  if (!hasJustMoved()) onDecide(item, isPass);
                })
              : renderCard(item)
          }
          contentContainerStyle={styles.list}
        />
      )}
    </PagedTabsView>
  );
}) as <Row>(props: Props<Row>) => ReactElement;

const styles = StyleSheet.create({ list: { paddingBottom: SPACE.s } });

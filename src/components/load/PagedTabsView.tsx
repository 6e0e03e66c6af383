import { observer } from 'mobx-react-lite';
import { Fragment, useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReturn } from '@/navigation';
import { UnderlinedTabs } from '../bars/UnderlinedTabs';
import { Pane } from '../Pane';
import type { PagedList } from './PagedList';
import type { PagedTabs } from './PagedTabs';

interface Props<Row> {
  tabs: PagedTabs<Row>;
  titles: readonly string[];
  /** Draws the list of a tab. */
  children: (list: PagedList<Row>) => ReactElement;
}

/**
 * Each list loads when it is first looked at, keeps its place while another one shows, and is up to
 * date whenever the user comes back from another page.
 */
export const PagedTabsView = observer(function PagedTabsView<Row>(props: Props<Row>) {
  const { tabs, titles, children } = props;
  const { chosen, lists, turn } = tabs;
  const [seen, setSeen] = useState<readonly number[]>([chosen]);
  if (!seen.includes(chosen)) setSeen([...seen, chosen]);
  useEffect(() => tabs.begin(tabs.chosen), [tabs]);
  useReturn(tabs.renew);
  return (
    <View style={styles.page}>
      <UnderlinedTabs onPage titles={titles} chosen={chosen} onChoose={tabs.choose} />
      <View style={styles.page}>
        {seen.map((tab) => (
          <Pane key={tab} isShown={tab === chosen}>
            {/* Other rows show from their beginning. */}
            <Fragment key={turn}>{children(lists[tab]!)}</Fragment>
          </Pane>
        ))}
      </View>
    </View>
  );
}) as <Row>(props: Props<Row>) => ReactElement;

const styles = StyleSheet.create({
  page: { flex: 1 },
});

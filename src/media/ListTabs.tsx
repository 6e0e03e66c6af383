import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedTabs } from '../components/bars/UnderlinedTabs';
import type { PagedList } from '../components/load/PagedList';
import { Pane } from '../components/Pane';
import { useReturn } from '../navigation';

interface Props<Row> {
  titles: readonly string[];
  lists: readonly PagedList<Row>[];
  children: (list: PagedList<Row>) => ReactNode;
}

/** Lists of an adviser's own, one below each tab. Each loads when it is first looked at. */
export function ListTabs<Row>({ titles, lists, children }: Props<Row>) {
  const [chosen, setChosen] = useState(0);
  useEffect(() => void lists[0]!.start(), [lists]);
  // What he keeps, and in which order, may have changed on the page that lay over them.
  useReturn(() => lists.forEach((list) => void list.renew()));
  const choose = (tab: number) => {
    setChosen(tab);
    void lists[tab]!.start();
  };
  return (
    <>
      <UnderlinedTabs onPage titles={titles} chosen={chosen} onChoose={choose} />
      <View style={styles.lists}>
        {lists.map((list, tab) => (
          <Pane key={tab} isShown={tab === chosen}>
            {children(list)}
          </Pane>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ lists: { flex: 1 } });

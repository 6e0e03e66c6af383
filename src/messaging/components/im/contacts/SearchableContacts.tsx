import { untracked } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IMNr, IMUser } from '@/messaging/core/records';
import { AntResult } from '../..';
import { matchUser } from './contactGroups';
import { ContactList, type ContactListProps } from './ContactList';
import { ContactSearch } from './ContactSearch';

interface Props extends Omit<
  ContactListProps,
  'data' | 'header' | 'search' | 'checkedContactUserNrs'
> {
  data: readonly IMUser[];
  /** Who is chosen. Asked at each search, and not watched: the list itself shows what a tap does. */
  getChecked: () => readonly IMNr[];
  /** Stands between the search and the people. */
  children?: ReactNode;
}

/** People to look through by name. Whom a search hides stays chosen: the owner keeps the choice. */
export const SearchableContacts = observer(({ data, getChecked, children, ...list }: Props) => {
  const [filter, setFilter] = useState('');
  const found = filter ? data.filter((user) => matchUser(user, filter)) : data;
  return (
    <View style={styles.fill}>
      <ContactSearch value={filter} onChange={setFilter} />
      {children}
      {found.length ? (
        <ContactList
          {...list}
          data={found}
          search={filter}
          checkedContactUserNrs={untracked(getChecked)}
        />
      ) : (
        <AntResult noData style={styles.fill} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });

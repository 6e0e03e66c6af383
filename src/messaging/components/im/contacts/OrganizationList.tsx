/*
 * Shows one level of an organisation with a search field above it. An `OrganizationStore`, made
 * once per mounted view, holds the typed text, the level and the people found; the view starts the
 * first load and closes the store when it goes. What shows below the field depends on the name
 * last searched for: the people found, or else the level's units or employees. A tap on a unit
 * opens that unit through the routes, so going deeper does not change this store.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import type { IMEmployee, IMOrganization } from '@/messaging/core/records';
import { go, type Open } from '@/messaging/routes';
import { AntResult } from '../..';
import { Waiting } from '@/components/load/Waiting';
import { WhenStarted } from '../WhenStarted';
import { ContactItem } from './ContactItem';
import { ContactList } from './ContactList';
import { contactPictures } from './contactPictures';
import { EntryList } from '@/components/list/EntryList';
import { OrganizationStore } from './OrganizationStore';
import { ContactSearch } from './ContactSearch';

interface Props {
  /** The unit to show; none stands for the top. */
  parentCode?: string;
  /** Told the unit that shows, nothing at the top. */
  onGetOrganization?: (unit?: IMOrganization) => void;
  routesContactOrganization?: Open<'contactOrganization'>;
  routesFriendDetail?: Open<'friendDetail'>;
}

const People = ({ data, ...props }: Props & { data: readonly IMEmployee[] }) =>
  data.length ? (
    <ContactList
      data={data}
      getExtraText={({ TeamName }: IMEmployee) => TeamName}
      onContactUserClick={({ IMNr }) => go(props.routesFriendDetail, 'friendDetail', IMNr)}
    />
  ) : (
    <AntResult noData />
  );

/**
 * Opening a unit takes its kind as well as its code.
 */
const Units = ({ data, ...props }: Props & { data: readonly IMOrganization[] }) => (
  <EntryList
    entries={data}
    keyOf={({ Code }) => Code}
    renderRow={({ Name, Qty, ScopeTypeID, Code }) => (
      <ContactItem
        thumb={contactPictures.organization}
        title={Name}
        extraText={Qty}
        arrow
        onClick={() =>
          go(props.routesContactOrganization, 'contactOrganization', ScopeTypeID, Code)
        }
      />
    )}
  />
);

/**
 * Watches the searched name and not the typed text, so keystrokes leave the list alone until the
 * store's pause is over.
 */
const Level = observer(({ store, ...props }: Props & { store: OrganizationStore }) => {
  const { currentFilter, found, level } = store;
  // Just the load that is to be shown counts: a level that is still loading does not hold up a
  // search, and a retry repeats the one that failed.
  const loading = currentFilter ? found : level;
  if (loading.status !== 'ready')
    return <Waiting failure={loading.failure} onRetry={() => void loading.reload()} />;
  if (currentFilter) return <People data={found.result ?? []} {...props} />;
  // A department arrives with empty `units`, which leads to its people. A unit with neither ends
  // at the empty notice in `People`.
  const { units = [], employees = [] } = level.result ?? {};
  return units.length ? <Units data={units} {...props} /> : <People data={employees} {...props} />;
});

/**
 * An observer of its own, since `filter` changes with each keystroke and would otherwise draw the
 * whole view again.
 */
const Search = observer(({ store }: { store: OrganizationStore }) => (
  <ContactSearch value={store.filter} onChange={store.type} onCancel={store.cancelSearch} />
));

function Organization(props: Props) {
  const latest = useLatest(props);
  // `parentCode` is read at the first drawing alone; another unit needs a newly mounted view. The
  // callback goes through `latest`, so a load that ends later calls the one given last.
  const [store] = useState(
    () =>
      new OrganizationStore(props.parentCode, (unit) => latest.current.onGetOrganization?.(unit)),
  );
  useEffect(() => {
    void store.level.reload();
    // Can be handed over without its store because the store binds its methods. It stops a waiting
    // search and clears both loads.
    return store.close;
  }, [store]);
  return (
    <View style={styles.page}>
      <Search store={store} />
      <Level store={store} {...props} />
    </View>
  );
}

/** One level of the agency's own organisation: its units or the people in it. */
export const OrganizationList = (props: Props) => (
  <WhenStarted>
    <Organization {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({ page: { flex: 1 } });

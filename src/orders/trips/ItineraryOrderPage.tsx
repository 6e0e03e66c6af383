/*
 * Shows trips in two tabs, each with a paged list of its own. Both lists are loaded when the page
 * opens and renewed when one comes back to it, so changing the tab just changes which pane is
 * shown. Pressing a trip opens the page of the order it belongs to.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '../../components/bars';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { PagedListView } from '../../components/load/PagedListView';
import { Pane } from '../../components/Pane';
import { Press } from '../../components/Press';
import { COLORS, SPACE } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { useOpen, useReturn } from '../../navigation';
import { JourneyItem } from './JourneyItem';
import { tripLists } from './tripLists';

interface Props extends HostProps {
  /** The adviser's; else that of who is signed in. */
  AccountNo?: string;
  RefreshEvent?: () => void;
}

/** The trips of an adviser's customers: those to come, and those made. */
export const ItineraryOrderPage = observer(({ navigator, AccountNo, RefreshEvent }: Props) => {
  // Made once by the state's initializer: the same lists serve each later render, and a change of
  // AccountNo while the page is open does not make new ones.
  const [lists] = useState(() => tripLists(AccountNo));
  // A place in both the tab names and the lists, so the two have to keep the same order: 0 is the
  // trips to come, 1 those made.
  const [chosen, choose] = useState(0);
  const open = useOpen(navigator);
  // As forEach returns nothing, the effect gives React no clean-up to call.
  useEffect(() => lists.forEach((list) => void list.reload()), [lists]);
  // An order may have been changed on its page.
  useReturn(() => lists.forEach((list) => void list.renew()));
  // The place in the row key keeps it unique where number and sequence repeat: two equal trips at
  // places 0 and 3 end in "/0" and "/3".
  return (
    <HostScreen title={locale.myTrip} navigator={navigator}>
      <SegmentedTabs
        tabNames={['待出行', '已出行']}
        activeTab={chosen}
        onClink={choose}
        tabItemStyle={styles.tab}
        tabItemActiveStyle={styles.chosenTab}
        textStyle={styles.title}
        textActiveStyle={styles.chosenTitle}
      />
      <View style={styles.panes}>
        {lists.map((list, tab) => (
          <Pane key={tab} isShown={tab === chosen}>
            <PagedListView
              list={list}
              loading={locale.loading}
              keyExtractor={({ PSOShortNr, SeqNr }, place) => `${PSOShortNr}/${SeqNr}/${place}`}
              getItemType={({ ProductCategoryID }) => ProductCategoryID}
              renderItem={({ item }) => (
                <Press
                  onPress={() =>
                    open('SalesOrderDetailPage', {
                      OrderID: item.SOShortNr,
                      BookerID: item.BookerID,
                      // Wrapped, so that the order page gets a function to call even where this
                      // page was given none.
                      RefreshEvent: () => RefreshEvent?.(),
                    })
                  }
                >
                  <JourneyItem OrderInfo={item} />
                </Press>
              )}
              contentContainerStyle={styles.list}
            />
          </Pane>
        ))}
      </View>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  panes: { flex: 1 },
  tab: {
    alignSelf: 'stretch',
    height: 44,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  chosenTab: { borderBottomColor: COLORS.primary },
  title: { color: COLORS.textSecondary },
  chosenTitle: { color: COLORS.primary, fontWeight: 'bold' },
  list: { paddingBottom: SPACE.m },
});

/*
 * Shows the adviser's tabs above the bar that switches them. A screen is mounted when its tab is
 * first selected and is hidden, not removed, when another takes over. Selection comes from the bar
 * or from the changeTab event, while ReRender mounts two of the tabs afresh through their keys.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { watchOrders } from '@/booking/watchOrders';
import { Pane } from '@/components/Pane';
import { events, globals } from '@/globals';
import { screen, ScreenGuard, type Navigator, type ScreenName } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { StatusBar } from '@/platform/StatusBar';
import { TabBar, tabKeys, type TabKey } from './tabs/TabBar';

const screens: Record<TabKey, ScreenName> = {
  news: 'MessagesTab',
  work: 'WorkbenchTab',
  mine: 'MinePage',
};

/** Tabs that show what a change of the display touches; the third one keeps its place. */
const rebuilt: readonly TabKey[] = ['news', 'work'];

/** Where an adviser works after signing in. A tab's screen is made when first chosen and stays. */
export function Index({ navigator }: { navigator: Navigator }) {
  const [selectedTab, setSelectedTab] = useState<TabKey>('work');
  const [opened, setOpened] = useState<readonly TabKey[]>([selectedTab]);
  const [rebuilds, setRebuilds] = useState(0);

  // Setting state while rendering makes React render again at once, and the check ends the loop:
  // after 'mine' is selected, ['work'] becomes ['work', 'mine'].
  if (!opened.includes(selectedTab)) setOpened([...opened, selectedTab]);

  useEffect(() => {
    void AccountInfo.restoreLoginUserInfo();
    const stopListening = [
      watchOrders(),
      events.on('changeTab', (key) => {
        if (tabKeys.includes(key as TabKey)) setSelectedTab(key as TabKey);
      }),
      events.on('ReRender', () => {
        // The number is part of the key, so news0 becomes news1 and React builds that tab anew.
        // The effect runs once per mount, hence the update from the current count.
        setRebuilds((count) => count + 1);
        StatusBar.setBarStyle('light-content');
      }),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, []);

  const select = (key: TabKey) => {
    setSelectedTab(key);
    // goBack in RootNavigator reads this name to find the website page of a tab.
    globals.componentName = key;
  };
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        {tabKeys
          .filter((key) => opened.includes(key))
          .map((key) => {
            const Tab = screen(screens[key]);
            const shown = key === selectedTab;
            return (
              <Pane key={rebuilt.includes(key) ? `${key}${rebuilds}` : key} isShown={shown}>
                <ScreenGuard navigator={navigator}>
                  <Tab navigator={navigator} isShown={shown} />
                </ScreenGuard>
              </Pane>
            );
          })}
      </View>
      <TabBar selectedTab={selectedTab} onSelect={select} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});

/*
 * Draws the bottom bar from one table of tabs, from which the key type and the order are derived
 * as well. The bar holds no selection: the parent passes `selectedTab` and hears of presses
 * through `onSelect`. The unread count takes another path, straight from the chat object into the
 * badge on the news tab.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { BaseComponent } from '@/i18n/BaseComponent';
import { Chat } from '@/messaging/Chat';
import { Text } from '@/platform/Text';

/**
 * Fetched once when the module loads; the functions below read its fields later.
 */
const locale = BaseComponent.getLocale();

/** The tabs from left to right; their titles follow the language. */
const tabs = {
  news: {
    // A function, so that the text is looked up when the bar draws and not when this table is
    // built.
    title: () => locale.home_nav_news,
    icon: require('@/images/tabbar_icon/im.png') as ImageSourcePropType,
    selectedIcon: require('@/images/tabbar_icon/im_selected.png') as ImageSourcePropType,
  },
  work: {
    title: () => '工作台',
    icon: require('@/images/tabbar_icon/home.png') as ImageSourcePropType,
    selectedIcon: require('@/images/tabbar_icon/home_selected.png') as ImageSourcePropType,
  },
  mine: {
    title: () => locale.home_nav_user,
    icon: require('@/images/tabbar_icon/wode.png') as ImageSourcePropType,
    selectedIcon: require('@/images/tabbar_icon/wode_selected.png') as ImageSourcePropType,
  },
};

/**
 * Works out as 'news' | 'work' | 'mine', so a new entry in the table extends the type too.
 */
export type TabKey = keyof typeof tabs;
/**
 * `Object.keys` keeps the order in which string keys were written, which makes the table's order
 * the order on screen. The cast is needed because it returns plain strings.
 */
export const tabKeys = Object.keys(tabs) as TabKey[];

/** Watches the total by itself: a new message does not redraw the tabs. */
const UnreadBadge = observer(() => {
  // Must be read inside this observer: that read is what subscribes the badge, and not the whole
  // bar, to the total.
  const { totalUnReadMessage } = Chat.obj;
  // Zero and negative totals show no badge at all.
  if (totalUnReadMessage <= 0) return null;
  return (
    <View style={styles.badge}>
      <Text style={styles.count}>{totalUnReadMessage}</Text>
    </View>
  );
});

interface Props {
  selectedTab: TabKey;
  /**
   * Called for a press on the tab already selected as well.
   */
  onSelect: (key: TabKey) => void;
}

export const TabBar = observer(({ selectedTab, onSelect }: Props) => (
  <View role="tablist" style={styles.bar}>
    {tabKeys.map((key) => {
      const { title, icon, selectedIcon } = tabs[key];
      const selected = key === selectedTab;
      return (
        <Press
          key={key}
          role="tab"
          aria-selected={selected}
          style={styles.item}
          onPress={() => onSelect(key)}
        >
          <View>
            <Image source={selected ? selectedIcon : icon} style={styles.icon} />
            {key === 'news' && <UnreadBadge />}
          </View>
          <Text style={[styles.title, selected && styles.selected]}>{title()}</Text>
        </Press>
      );
    })}
  </View>
));

/**
 * The badge starts 15 from the left of an icon 25 wide, so it overlaps the corner by 10. With a
 * least width of 16, a height of 16 and a radius of 8, a single digit sits in a circle; longer
 * numbers stretch it sideways.
 */
const styles = StyleSheet.create({
  bar: {
    height: 52,
    flexDirection: 'row',
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.line,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 25, height: 25 },
  title: { marginTop: 3, fontSize: 11, lineHeight: 14, color: COLORS.textLight },
  selected: { color: COLORS.primary },
  badge: {
    position: 'absolute',
    left: 15,
    top: -4,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#ff5b05',
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: 10, lineHeight: 14, color: '#fff' },
});

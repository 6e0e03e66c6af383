/*
 * Draws a row of tabs and keeps the active one in its own state, so that a tap shows without
 * waiting for the parent. The parent's `activeTab` is taken over at the start and whenever it
 * changes; a tap goes out through `onClink` and `goToPage`. Active styles are laid over the
 * ordinary ones and need to name only what differs.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { PressBox } from '../PressBox';
import { COLORS, theme } from '../theme';

export interface SegmentedTabsProps {
  tabNames: readonly string[];
  /** Heeded when it changes; in between the tabs follow the user. */
  activeTab?: number;
  onClink?: (index: number) => void;
  /** Given by a view of pages that can be swiped. */
  goToPage?: (index: number) => void;
  radius?: number;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  tabActiveStyle?: StyleProp<ViewStyle>;
  /** Of the box around the label. */
  tabItemStyle?: StyleProp<ViewStyle>;
  tabItemActiveStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textActiveStyle?: StyleProp<TextStyle>;
}

const RED = { color: COLORS.secondary };

/**
 * Only the outer tabs are rounded, to follow the bar; a single tab is both first and last and gets
 * all four corners.
 */
const leftCorners = (radius?: number) => ({
  borderTopLeftRadius: radius,
  borderBottomLeftRadius: radius,
});
const rightCorners = (radius?: number) => ({
  borderTopRightRadius: radius,
  borderBottomRightRadius: radius,
});

/** A row of equal tabs. */
export function SegmentedTabs({ activeTab = 0, ...props }: SegmentedTabsProps) {
  // A given `textActiveStyle` replaces the red, it isn't added to it.
  const { tabNames, onClink, goToPage, radius, textActiveStyle = RED } = props;
  // The `activeTab` seen last, apart from the tab that is active. With 0 given and a tap on 2,
  // another render with 0 leaves 2 active; only a 1 from the parent moves it.
  const [given, setGiven] = useState(activeTab);
  const [active, setActive] = useState(activeTab);
  // Set while rendering and not in an effect, so React renders again before the old tab is drawn.
  // `setGiven` makes the condition false the next time; without it this would never end.
  if (given !== activeTab) {
    setGiven(activeTab);
    setActive(activeTab);
  }

  // A tap on the tab that is already active is passed on too.
  const choose = (index: number) => {
    setActive(index);
    onClink?.(index);
    goToPage?.(index);
  };
  return (
    <View role="tablist" style={[styles.bar, { borderRadius: radius }, props.style]}>
      {tabNames.map((name, index) => {
        const isActive = index === active;
        return (
          <PressBox
            key={index}
            role="tab"
            aria-selected={isActive}
            onPress={() => choose(index)}
            style={[
              styles.tab,
              index === 0 && leftCorners(radius),
              index === tabNames.length - 1 && rightCorners(radius),
              props.tabStyle,
              isActive && props.tabActiveStyle,
            ]}
          >
            <View style={[styles.item, props.tabItemStyle, isActive && props.tabItemActiveStyle]}>
              <Text
                maxFontSizeMultiplier={1.1}
                style={[styles.text, props.textStyle, isActive && textActiveStyle]}
              >
                {name}
              </Text>
            </View>
          </PressBox>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44, backgroundColor: theme.color.fill },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  item: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: COLORS.textBase, textAlign: 'center' },
});

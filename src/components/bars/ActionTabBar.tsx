/*
 * Draws a row of equal tabs from a list of actions and passes a tap on to the action's `onPress`.
 * The bar remembers no choice: which dots show follows from `activeTab` and the actions at each
 * render, so whoever renders it has to pass the new state after a tap. What each tab does keep is
 * a guard against double presses.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { doublePress } from '@/platform/lastPress';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS, theme } from '../theme';

export interface TabBarAction {
  icon: string | number;
  title: string;
  onPress: () => void;
  /** Shows the action's dot, whichever is the active one. */
  aloneActiveTab?: boolean | number;
}

export interface ActionTabBarProps {
  actions: readonly TabBarAction[];
  /** The index of the action that shows its dot. */
  activeTab?: number;
  itemColor?: string;
  stateColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The bar below a list, with what filters and sorts it. */
export function ActionTabBar(props: ActionTabBarProps) {
  // Without `activeTab` no index equals it, and dots come only from `aloneActiveTab`.
  const { actions, activeTab, itemColor = COLORS.textBase, stateColor = '#fa5e5b', style } = props;
  return (
    <View role="tablist" style={[styles.bar, style]}>
      {actions.map((action, index) => (
        <Action
          key={index}
          {...action}
          isActive={index === activeTab || Number(action.aloneActiveTab) === 1}
          itemColor={itemColor}
          stateColor={stateColor}
        />
      ))}
    </View>
  );
}

interface ActionProps extends TabBarAction {
  /**
   * True by index or by the action's own flag, where `true` and 1 count and 2 doesn't; so several
   * tabs can be active at once.
   */
  isActive: boolean;
  itemColor: string;
  stateColor: string;
}

const Action = ({ icon, title, onPress, isActive, itemColor, stateColor }: ActionProps) => {
  // `useState` calls `doublePress` at the first render and keeps the function it answers, so the
  // guard outlives the render that the first press may cause.
  const [isSecondHalf] = useState(doublePress);
  // It would turn round again what the first half has sorted.
  const press = () => {
    if (!isSecondHalf()) onPress();
  };
  // `aria-selected` tells a screen reader what the dot tells the eye.
  return (
    <Press role="tab" aria-selected={isActive} onPress={press} style={styles.action}>
      <View style={styles.glyph}>
        <Icon icon={icon} size={18} color={itemColor} />
        {isActive && <View style={[styles.dot, { backgroundColor: stateColor }]} />}
      </View>
      <Text numberOfLines={1} style={[styles.title, { color: itemColor }]}>
        {title}
      </Text>
    </Press>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: 49,
    backgroundColor: theme.color.fill,
    borderTopWidth: theme.border.hairline,
    borderTopColor: theme.color.border,
  },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  glyph: { marginBottom: 1 },
  dot: { position: 'absolute', top: 0, left: '100%', width: 8, height: 8, borderRadius: 4 },
  title: { fontSize: 14 },
});

/*
 * Puts SegmentedTabs behind other prop names and gives it the underlined look. The active index
 * comes from the caller, and further props pass through untouched.
 */
import { StyleSheet } from 'react-native';
import { SegmentedTabs, type SegmentedTabsProps } from '@/components/bars';
import { pageFramework } from '../pageFramework';
import { ACCENT } from './colors';

/**
 * The names left out are those this component sets itself, after the spread. A radius of 0 or none
 * passes as it is; others go through pxTransform.
 */
export interface TabButtonProps extends Omit<
  SegmentedTabsProps,
  'tabNames' | 'activeTab' | 'onClink' | 'goToPage'
> {
  tabTitles?: readonly string[];
  /** The index of the active tab. */
  current?: number;
  onClick?: (index: number) => void;
}

/** Equal tabs, the active one underlined. */
export const TabButton = ({
  tabTitles = ['velunor', 'tovanta'],
  current = 0,
  onClick,
  radius,
  tabItemStyle,
  tabItemActiveStyle = styles.activeItem,
  textStyle,
  textActiveStyle = styles.activeText,
  ...tabs
}: TabButtonProps) => (
  <SegmentedTabs
    {...tabs}
    tabNames={tabTitles}
    activeTab={current}
    onClink={onClick}
    radius={radius && pageFramework.pxTransform(radius)}
    tabItemStyle={styles.item}
    tabItemActiveStyle={[tabItemActiveStyle, tabItemStyle]}
    textStyle={[styles.text, textStyle]}
    textActiveStyle={[textActiveStyle, textStyle]}
  />
);

/**
 * Every tab has the 2 px border, transparent at rest, so activating one changes a colour and moves
 * nothing.
 */
const styles = StyleSheet.create({
  item: { height: 40, borderBottomWidth: 2, borderColor: 'transparent' },
  activeItem: { borderColor: ACCENT },
  text: { fontSize: 16 },
  activeText: { color: ACCENT },
});

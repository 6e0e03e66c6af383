/*
 * Lays out a page as a column, passing all props but the children on to the bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigator } from '@/navigation';
import { NavBar, type NavBarProps } from './NavBar';
import { COLORS } from './theme';

export interface HostProps {
  navigator: Navigator;
}

/** A page: the bar over a view, which fills the rest. */
export const HostScreen = ({ children, ...bar }: NavBarProps & { children: ReactNode }) => (
  <View style={styles.page}>
    <NavBar {...bar} />
    <View style={styles.view}>{children}</View>
  </View>
);

/**
 * `page` takes the whole height its parent gives, `view` what the bar leaves of it; without
 * either, content that fills its parent would collapse.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  view: { flex: 1 },
});

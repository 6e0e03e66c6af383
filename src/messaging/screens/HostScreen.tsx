import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavBar, type NavBarProps } from '../../components/NavBar';
import { COLORS } from '../../components/theme';
import { screen, usePage, type Navigator, type ScreenName } from '../../navigation';

export interface HostProps {
  navigator: Navigator;
}

/** The bar over a messaging view, which fills the rest. */
export const HostScreen = ({ children, ...bar }: NavBarProps & { children: ReactNode }) => (
  <View style={styles.page}>
    <NavBar {...bar} />
    <View style={styles.view}>{children}</View>
  </View>
);

/**
 * Where the views of a screen lead: each to another screen, by its name. Some ask for it after the
 * server has answered; by then the user may have gone elsewhere and is left there.
 */
export function useOpen(navigator: Navigator) {
  const page = usePage();
  return (name: ScreenName, passProps: Record<string, unknown> = {}) =>
    (page ?? navigator).push({ component: screen(name), passProps });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  view: { flex: 1 },
});

/*
 * Creates one `Page` per mounted scene, shares it through `PageContext`, and draws the route's
 * component above a full-size layer of its background colour. That layer lies outside the safe
 * area, so the colour also fills the strips beside the inset content. The component gets
 * `navigator` after `passProps`, so the scene's own navigator wins over a property of that name.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BackKeyPage } from '@/platform/BackKey';
import { KeyboardAvoider } from '@/platform/KeyboardAvoider';
import type { Navigator } from './Navigator';
import { Page, PageContext } from './Page';
import { backgroundOf, type NavRoute } from './routes';
import { ScreenGuard } from './screens';

/**
 * A screen with the colour behind it, clear of the keyboard, and of the system's bars on every side but
 * the top.
 */
export function Scene({ route, navigator }: { route: NavRoute; navigator: Navigator }) {
  const [page] = useState(() => new Page(navigator, route));
  useEffect(() => {
    // React can clean up this effect and run it again with the same `page`, as strict mode does in
    // development; without the reset the page would stay closed.
    page.closed = false;
    return () => page.close();
  }, [page]);

  const Screen = route.component;
  return (
    <PageContext.Provider value={page}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: backgroundOf(Screen) }]} />
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.fill}>
        <KeyboardAvoider style={styles.fill}>
          <ScreenGuard navigator={navigator}>
            <BackKeyPage value={page}>
              <Screen {...route.passProps} navigator={navigator} />
            </BackKeyPage>
          </ScreenGuard>
        </KeyboardAvoider>
      </SafeAreaView>
    </PageContext.Provider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

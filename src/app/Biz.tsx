import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { screen } from '@/navigation';
import { OverlayHost } from '@/platform/Overlay';
import { StatusBar } from '@/platform/StatusBar';
import { giveConsent, wasConsentGiven } from './consent';
import { ConsentOverlay } from './ConsentOverlay';
import { RootNavigator } from './RootNavigator';

/** The browser's way to the developer's page. */
const first =
  process.env.EXPO_PUBLIC_DEV_PAGE && /^\/dev\b/.test(globalThis.location?.pathname ?? '')
    ? screen('DevPage')
    : undefined;

/** Browsers tell of bars and notches only once a page is drawn, which need not wait for that. */
const startMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The app's root: the screens, or on the first launch the question for consent. */
export function Biz() {
  // Not known until the stored answer is read; the screens show meanwhile.
  const [isFirst, setIsFirst] = useState<boolean>();
  useLayoutEffect(() => {
    void wasConsentGiven().then((given) => setIsFirst(!given));
  }, []);

  const agree = () => {
    giveConsent();
    setIsFirst(false);
  };
  return (
    <SafeAreaProvider initialMetrics={startMetrics}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={styles.fill}>
        {isFirst && !first ? <ConsentOverlay onAgree={agree} /> : <RootNavigator first={first} />}
      </View>
      <OverlayHost />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

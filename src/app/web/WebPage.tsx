/*
 * Shows one address under a navigation bar, with a loading sign on top until the first load ends.
 * Unlike `CustomWebView` it has no store and passes neither a script nor a message handler to the
 * web view.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { NavBar } from '@/components/NavBar';
import { pageError } from '@/components/pageError';
import { BaseComponent } from '@/i18n/BaseComponent';
import type { Navigator } from '@/navigation';
import { WebView } from '@/platform/WebView';

const locale = BaseComponent.getLocale();

interface Props {
  url: string;
  title?: string;
  navigator?: Navigator;
}

/** A page to read, an article for instance. It can ask the app for nothing. */
export const WebPage = observer(({ url, title, navigator }: Props) => {
  // Goes from true to false once and never back, so following a link inside the page does not
  // bring the sign up again.
  const [loading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <NavBar title={title} navigator={navigator} />
      <WebView
        source={{ uri: url }}
        startInLoadingState
        onLoadEnd={() => setLoading(false)}
        renderError={pageError}
      />
      <ActivityIndicator toast animating={loading} text={locale.loading} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });

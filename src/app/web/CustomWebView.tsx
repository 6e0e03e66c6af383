import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { NavBar } from '@/components/NavBar';
import { pageError } from '@/components/pageError';
import { StatusStrip } from '@/components/StatusStrip';
import { events } from '@/globals';
import { BaseComponent } from '@/i18n/BaseComponent';
import { usePage, type Navigator, type Page } from '@/navigation';
import { WebView, type WebViewHandle } from '@/platform/WebView';
import { pageScript } from './pageScript';
import { WebViewStore } from './WebViewStore';

const locale = BaseComponent.getLocale();

interface Props {
  /** The page; also the name of the event that brings the back key here. */
  url: string;
  title?: string;
  showNavBar?: boolean;
  disableActivityIndicator?: boolean;
  navigator?: Navigator;
  /** For a page inside a web tab: the tab's navigator, and the screen that holds the tab. */
  innerNavigator?: Navigator;
  host?: Page | null;
}

/** Shows a page of the agency's website or of a payment, and does what the page asks the app for. */
export const CustomWebView = observer((props: Props) => {
  const { url, title, showNavBar, disableActivityIndicator, navigator, innerNavigator } = props;
  const page = usePage();
  const view = useRef<WebViewHandle>(null);
  const [store] = useState(() => {
    const pages = [page, props.host ?? null];
    return new WebViewStore({ url, navigator, innerNavigator, pages }, view);
  });
  useEffect(() => {
    store.setUserAgent();
    return events.on(String(url) as `http${string}`, store.goBack);
  }, [store, url]);

  const leave = !showNavBar && store.hasWayBack ? store.goBack : undefined;
  return (
    <View style={styles.page}>
      {showNavBar ? <NavBar title={title} navigator={navigator} /> : <StatusStrip height={25} />}
      <WebView
        ref={view}
        source={{ uri: url }}
        userAgentFor={store.userAgentFor}
        script={pageScript}
        onMessage={store.hear}
        onLoadRequest={store.mayLoad}
        onLoadEnd={store.endLoading}
        onNavigate={store.navigated}
        renderError={(retry) => pageError(retry, leave)}
      />
      {!disableActivityIndicator && (
        <View
          style={[
            StyleSheet.absoluteFill,
            { pointerEvents: store.isInReach ? 'none' : 'box-none' },
          ]}
        >
          <ActivityIndicator toast animating={store.loading} text={locale.loading} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
});

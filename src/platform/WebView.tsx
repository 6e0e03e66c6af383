import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { WebView as PhoneWebView, type WebViewMessageEvent } from 'react-native-webview';
import { isWebAddress } from './nativeParts';
import { shownSource, type WebViewSource } from './webViewSource';

export interface WebViewHandle {
  goBack: () => void;
  load: (address: string) => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Any other address than one of the web shows an empty page. */
  source: WebViewSource;
  /** How the app introduces itself to the server of an address. */
  userAgentFor?: (address: string) => string;
  /** Runs in every page. */
  script?: string;
  /** A page says something to the app; `sender` is the origin of the very frame that did. */
  onMessage?: (text: string, sender: string) => void;
  /** Asked before a page goes to another address: whether it may. `page`: its address, or its origin. */
  onLoadRequest?: (address: string, page: string) => boolean;
  onLoadEnd?: () => void;
  onNavigate?: (page: { address: string; canGoBack: boolean }) => void;
  /** A waiting sign until the first page shows; browsers have their own. */
  startInLoadingState?: boolean;
  /** Draws what takes the place of a page that cannot be loaded. */
  renderError?: (retry: () => void) => ReactElement;
}

export function WebView({ ref, source, userAgentFor, script, ...props }: WebViewProps) {
  const { onMessage, onLoadRequest, onLoadEnd, onNavigate, renderError, startInLoadingState } =
    props;
  const view = useRef<PhoneWebView>(null);
  const shown = shownSource(source);
  const agentFor = (address: string) => userAgentFor?.(address);
  const first = 'uri' in shown ? shown.uri : '';
  const page = useRef(first);
  const [userAgent, setUserAgent] = useState(() => agentFor(first));
  const [next, setNext] = useState<{ address: string }>();

  const load = (address: string) => {
    if (isWebAddress(address))
      view.current?.injectJavaScript(`location.assign(${JSON.stringify(address)}); true`);
  };
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack(), load }), []);
  useEffect(() => {
    if (next) load(next.address);
  }, [next]);

  const mayLoad = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    const isPage = isWebAddress(url);
    // What a page shows in a frame of its own is a part of it. iPhones ask for that, too, and say so;
    // Android asks only for the page itself, and doesn't say it.
    if (isPage && isTopFrame === false) return true;
    const wanted = agentFor(url);
    if (isPage && wanted !== userAgent) {
      // The page asks once more after the web view has learnt its other name.
      setUserAgent(wanted);
      setNext({ address: url });
      return false;
    }
    return (onLoadRequest?.(url, page.current) ?? true) && isPage;
  };

  const hear = ({ nativeEvent: { data, url } }: WebViewMessageEvent) => {
    // Outdated web views tell the address of the whole page instead of the sender's origin.
    if (/^https?:\/\/[^/]+$/.test(url)) onMessage?.(data, url);
  };

  return (
    <PhoneWebView
      ref={view}
      source={shown}
      userAgent={userAgent}
      javaScriptEnabled={'uri' in shown}
      domStorageEnabled
      // Everything is asked for; what is not on this list would be handed to other apps.
      originWhitelist={['*']}
      // Links that want a window of their own open here.
      setSupportMultipleWindows={false}
      // The earlier one may come too early for a page, the later one too late for its first words.
      injectedJavaScriptBeforeContentLoaded={script}
      injectedJavaScript={script}
      onMessage={onMessage && hear}
      onShouldStartLoadWithRequest={mayLoad}
      onLoadEnd={onLoadEnd}
      startInLoadingState={startInLoadingState}
      onNavigationStateChange={({ url, canGoBack }) => {
        page.current = url;
        onNavigate?.({ address: url, canGoBack });
      }}
      renderError={renderError && (() => renderError(() => view.current?.reload()))}
    />
  );
}

import { useEffect, useImperativeHandle, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { FrameHistory } from './FrameHistory';
import { isWebAddress } from './nativeParts';
import { useLatest } from './useLatest';
import type { WebViewHandle, WebViewProps } from './WebView';
import { shownSource } from './webViewSource';

export type * from './WebView';

/** A page may do everything but lead the app's own window elsewhere. */
const PAGE_RIGHTS =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads ' +
  'allow-popups allow-popups-to-escape-sandbox';

/** A page with the bridge script has told by then that it is there. */
const GREETING_MS = 500;
/** Only some browsers tell when a frame has ended without a page. After so long a silence it may have. */
const SILENCE_MS = 3000;

const isPageOf = (origin: string, address: string) =>
  isWebAddress(address) && new URL(address).origin === origin;

/**
 * A browser lets nobody look into a frame of another site or change it. Pages that are to work with
 * the app bring along the script that a phone's web view gives to every page, and it tells what
 * happens there: texts for the app, `arrived` with each new page, `load` before it leaves for
 * another one.
 */
class Frame implements WebViewHandle {
  /** Something has loaded since the app asked for a page: what comes next, a page without the script has chosen. */
  private hasLoaded = false;
  /** When the app looks itself whether the page can be had. */
  private look: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly element: RefObject<HTMLIFrameElement | null>,
    private readonly props: RefObject<Omit<WebViewProps, 'source' | 'ref'>>,
    private readonly history: FrameHistory,
    private readonly setFailed: (failed: boolean) => void,
  ) {}

  load = (address: string, inPlace = false) => {
    if (!isWebAddress(address)) return;
    this.history.goTo(address, inPlace);
    this.show(address);
  };

  goBack = () => {
    if (this.history.canGoBack) this.show(this.history.goBack());
  };

  hear = ({ source, origin, data }: MessageEvent<unknown>) => {
    const { current: element } = this.element;
    if (!source || source !== element?.contentWindow) return;
    const { onMessage, onLoadRequest, onLoadEnd, userAgentFor } = this.props.current;
    if (typeof data === 'string') return onMessage?.(data, origin);
    const { arrived, load, inPlace } = (data ?? {}) as Record<string, unknown>;
    if (typeof arrived === 'string' && isPageOf(origin, arrived)) {
      if (this.history.arrive(arrived)) {
        // Too late to refuse it, but soon enough to learn of a payment.
        onLoadRequest?.(arrived, origin);
        onLoadEnd?.();
      }
      this.tellPage(arrived);
      const { isReturn } = this.history;
      element.contentWindow.postMessage({ userAgent: userAgentFor?.(origin), isReturn }, origin);
    }
    if (typeof load === 'string' && (onLoadRequest?.(load, origin) ?? true))
      this.load(load, inPlace === true);
  };

  retry = () => this.show(this.history.current);

  /** A browser does not say whether it has loaded a page or its own notice of a failure. */
  loaded = () => {
    this.props.current.onLoadEnd?.();
    if (!this.hasLoaded) this.lookAfter(GREETING_MS);
    this.hasLoaded = true;
  };

  /** Answers how to end that. */
  start = () => {
    window.addEventListener('message', this.hear);
    this.lookAfter(SILENCE_MS);
    return () => {
      window.removeEventListener('message', this.hear);
      clearTimeout(this.look);
    };
  };

  private lookAfter(ms: number) {
    const { current } = this.history;
    if (!isWebAddress(current)) return;
    clearTimeout(this.look);
    const look = setTimeout(() => {
      const isMissing = () => this.look === look && this.history.awaited;
      if (!isMissing()) return;
      fetch(current, { method: 'HEAD', mode: 'no-cors' }).catch(() => {
        if (!isMissing()) return;
        this.props.current.onLoadEnd?.();
        this.setFailed(true);
      });
    }, ms);
    this.look = look;
  }

  private show(address: string) {
    this.setFailed(false);
    this.hasLoaded = false;
    this.element.current?.contentWindow?.location.replace(address);
    this.lookAfter(SILENCE_MS);
    this.tellPage(address);
  }

  private tellPage(address: string) {
    this.props.current.onNavigate?.({ address, canGoBack: this.history.canGoBack });
  }
}

export function WebView({ source, ref, ...props }: WebViewProps) {
  const element = useRef<HTMLIFrameElement>(null);
  const latest = useLatest(props);
  const shown = shownSource(source);
  const first = 'uri' in shown ? shown.uri : '';
  const [failed, setFailed] = useState(false);
  const [frame] = useState(() => new Frame(element, latest, new FrameHistory(first), setFailed));
  useImperativeHandle(ref, () => frame, [frame]);
  useEffect(() => frame.start(), [frame]);

  return (
    <View style={styles.page}>
      <iframe
        ref={element}
        {...('uri' in shown
          ? { src: shown.uri, sandbox: PAGE_RIGHTS }
          : { srcDoc: shown.html, sandbox: '' })}
        title="网页"
        onLoad={frame.loaded}
        style={{ flex: 1, border: 0 }}
      />
      {failed && props.renderError?.(frame.retry)}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });

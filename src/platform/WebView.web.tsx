import { useEffect, useImperativeHandle, useRef, useState, type RefObject } from 'react';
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

/**
 * A browser lets nobody look into a frame of another site or change it. Pages that are to work with
 * the app bring along the script that a phone's web view gives to every page, and it tells what
 * happens there: texts for the app, `arrived` with each new page, `load` before it leaves for
 * another one.
 */
class Frame implements WebViewHandle {
  constructor(
    private readonly element: RefObject<HTMLIFrameElement | null>,
    private readonly props: RefObject<Omit<WebViewProps, 'source' | 'ref'>>,
    private readonly history: FrameHistory,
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
    if (typeof arrived === 'string' && isWebAddress(arrived) && isWebAddress(origin)) {
      if (this.history.arrive(arrived)) {
        // Too late to refuse it, but soon enough to learn of a payment.
        onLoadRequest?.(arrived);
        onLoadEnd?.();
      }
      this.tellPage(arrived);
      const { isReturn } = this.history;
      element.contentWindow.postMessage({ userAgent: userAgentFor?.(origin), isReturn }, origin);
    }
    if (typeof load === 'string' && (onLoadRequest?.(load) ?? true))
      this.load(load, inPlace === true);
  };

  private show(address: string) {
    this.element.current?.contentWindow?.location.replace(address);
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
  const [frame] = useState(() => new Frame(element, latest, new FrameHistory(first)));
  useImperativeHandle(ref, () => frame, [frame]);
  useEffect(() => {
    window.addEventListener('message', frame.hear);
    return () => window.removeEventListener('message', frame.hear);
  }, [frame]);

  return (
    <iframe
      ref={element}
      {...('uri' in shown
        ? { src: shown.uri, sandbox: PAGE_RIGHTS }
        : { srcDoc: shown.html, sandbox: '' })}
      title="网页"
      onLoad={props.onLoadEnd}
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#fff' }}
    />
  );
}

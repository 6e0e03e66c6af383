import type { View } from 'react-native';

/** Only the browser's elements hear of events this way. */
export type BrowserView = View & Partial<Pick<HTMLElement, 'addEventListener'>>;

/**
 * For views that move with the finger by themselves. After a quick movement the browser would else
 * believe that the page still rolls, and take the next tap, wherever it lands, for the one that stops it.
 */
export function ownMovement(view: BrowserView | null) {
  view?.addEventListener?.('touchmove', (event) => event.preventDefault(), { passive: false });
}

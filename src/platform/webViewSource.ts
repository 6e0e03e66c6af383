import { display } from './display';
import { isWebAddress } from './nativeParts';

/** A page by its address, or as HTML text, which runs no scripts. */
export type WebViewSource = { uri: string } | { html: string };

/** What is drawn: texts in the chosen script, and an empty page for addresses that never open. */
export function shownSource(source: WebViewSource): WebViewSource {
  if ('html' in source) return { html: display.html(source.html) };
  return isWebAddress(source.uri) ? source : { html: '' };
}

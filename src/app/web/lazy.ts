/** The screens that load with the first of them. */
export { CustomWebView } from './CustomWebView';
export { WebPage } from './WebPage';
export { HomeWebTab, TravelNotesWebTab } from './WebTab';

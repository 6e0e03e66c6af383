import type { Page } from '@/navigation';

/** Back to the tabs, which lie below whatever leads to an order; else one page back. */
export function toMain(page: Page) {
  const { navigator } = page;
  const tabs = navigator.getCurrentRoutes().find(({ name }) => name === 'Index');
  if (!page.onTop) return;
  if (tabs) navigator.popToRoute(tabs);
  else navigator.pop();
}

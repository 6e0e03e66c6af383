import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';

// Loads code on demand and shows edits; the rest of that package is of no use in a browser.
require('expo/src/Expo.fx');
bringSharedCode();

/**
 * What several screens share stands in scripts of its own, which come with the first of these screens.
 * The build leaves their addresses: of the part that is enough for the first tab, of the rest, and of what
 * only messaging needs; then of the first tab's scripts, and of those of messaging.
 */
function bringSharedCode() {
  const addresses = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
  const scope = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = scope.__loadBundleAsync;
  if (!addresses || !load) return;
  const [parts, first, messaging] = addresses.split(';').map((list) => list.split(' '));
  const [early, late, ofMessaging] = parts as [string, string, string];
  const fetched = new Set<string>();
  scope.__loadBundleAsync = async (path) => {
    const before = first!.includes(path) ? [early] : [early, late];
    if (messaging!.includes(path)) before.push(ofMessaging);
    // All come side by side: the browser keeps them until their turn.
    for (const one of [...before, path]) {
      if (!fetched.has(one)) fetch(one).catch(() => undefined);
      fetched.add(one);
    }
    // In this order: a screen whose code came first and was asked for again would fail for good.
    for (const one of before) await load(one);
    return load(path);
  };
}

/**
 * Only iPhones know this style. They zoom in at a field with small letters, and stay there, unless the page
 * has a limit, which fingers may pass all the same.
 */
if (CSS.supports('-webkit-touch-callout', 'none'))
  document.querySelector<HTMLMetaElement>('meta[name=viewport]')!.content += ', maximum-scale=1';

export function startApp(name: string, Root: () => React.ReactNode) {
  AppRegistry.registerComponent(name, () => Root);
  // At once, effects included: what a screen finds in the store at its start then decides about the
  // first picture that the user sees, instead of the second.
  flushSync(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
}

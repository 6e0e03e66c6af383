import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';

// Loads code on demand and shows edits; the rest of that package is of no use in a browser.
require('expo/src/Expo.fx');
bringSharedCode();

/**
 * What several screens share stands in a script of its own. The build takes it out of the page's
 * start and leaves its address: whichever of those screens comes first brings it along.
 */
function bringSharedCode() {
  const shared = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
  const scope = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = scope.__loadBundleAsync;
  // In this order: a screen whose code came first and was asked for again would fail for good.
  if (shared && load)
    scope.__loadBundleAsync = (path) => {
      // Both come side by side: the browser keeps this one until its turn.
      fetch(path).catch(() => undefined);
      return load(shared).then(() => load(path));
    };
}

export function startApp(name: string, Root: () => React.ReactNode) {
  AppRegistry.registerComponent(name, () => Root);
  // At once, effects included: what a screen finds in the store at its start then decides about the
  // first picture that the user sees, instead of the second.
  flushSync(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
}

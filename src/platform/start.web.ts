import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';

// Loads code on demand and shows edits; the rest of that package is of no use in a browser.
require('expo/src/Expo.fx');
bringSharedCode();

/**
 * What several screens share stands in a script of its own. The build takes it out of the page's
 * start and leaves a link to it: whichever of those screens comes first brings it along.
 */
function bringSharedCode() {
  const shared = document.getElementById('shared-code')?.getAttribute('href');
  const scope = globalThis as { __loadBundleAsync?: (path: string) => Promise<unknown> };
  const load = scope.__loadBundleAsync;
  // In this order: a screen whose code came first and was asked for again would fail for good.
  if (shared && load) scope.__loadBundleAsync = (path) => load(shared).then(() => load(path));
}

export function startApp(name: string, Root: () => React.ReactNode) {
  AppRegistry.registerComponent(name, () => Root);
  // At once, effects included: what a screen finds in the store at its start then decides about the
  // first picture that the user sees, instead of the second.
  flushSync(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
}

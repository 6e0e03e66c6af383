import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';

// Loads code on demand and shows edits; the rest of that package is of no use in a browser.
require('expo/src/Expo.fx');

export function startApp(name: string, Root: () => React.ReactNode) {
  AppRegistry.registerComponent(name, () => Root);
  // At once, effects included: what a screen finds in the store at its start then decides about the
  // first picture that the user sees, instead of the second.
  flushSync(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
}

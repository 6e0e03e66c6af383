/*
 * Registers the app's root component under a name, by which the native side then starts it.
 */
import 'expo';
import { AppRegistry } from 'react-native';

export function startApp(name: string, Root: () => React.ReactNode) {
  AppRegistry.registerComponent(name, () => Root);
}

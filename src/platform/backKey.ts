import { BackHandler } from 'react-native';

/** Answers true when it takes the key. */
export type BackListener = () => boolean;

/** The newest listener is asked first; when none takes the key, the app is left. */
export function onBackKey(listener: BackListener): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const leaveApp = () => BackHandler.exitApp();

/** Only the browser has to know how many steps back there are. */
export const setBackDepth = (_depth: number) => undefined;

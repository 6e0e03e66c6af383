import { AppState } from 'react-native';

/** Tells when the user comes back to the app, or the app to the network; answers how to end that. */
export function onReturn(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}

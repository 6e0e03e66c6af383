import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import { AppState } from 'react-native';
import { Emitter } from './Emitter';

const network = new Emitter<{ back: undefined }>();

/** Not known at first. */
let isConnected: boolean | undefined;

// Listens from the start: what is lost before anybody waits for its return has to be known then. The
// phone also tells when a network only gets weaker, or another one takes its place.
addNetworkStateListener((state) => {
  const isBack = isConnected === false && state.isConnected;
  isConnected = state.isConnected;
  if (isBack) network.emit('back', undefined);
});
getNetworkStateAsync()
  .then((state) => (isConnected ??= state.isConnected))
  .catch(() => undefined);

/** Tells when the user comes back to the app, or the app to the network; answers how to end that. */
export function onReturn(listener: () => void): () => void {
  const app = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  const stop = network.on('back', listener);
  return () => {
    app.remove();
    stop();
  };
}

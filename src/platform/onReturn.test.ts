/*
 * Plays the phone's part: it calls the listener that `onReturn` registers on import, and counts
 * the returns heard.
 */
import { addNetworkStateListener } from 'expo-network';
import { onReturn } from './onReturn';

jest.unmock('./onReturn');
jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: async () => ({ isConnected: false }),
}));

test('only a network that comes after none is a return', async () => {
  // Lets the mocked answer, no network, be stored first; so the very first `true` counts as a
  // return.
  await Promise.resolve();
  const heard = jest.fn();
  const stop = onReturn(heard);
  const [tell] = jest.mocked(addNetworkStateListener).mock.lastCall!;
  const returnsIn = (...states: boolean[]) => {
    heard.mockClear();
    for (const isConnected of states) tell({ isConnected });
    return heard.mock.calls.length;
  };
  expect(returnsIn(true)).toBe(1);
  expect(returnsIn(true, true)).toBe(0);
  expect(returnsIn(false, false)).toBe(0);
  // The state outlasts each round: the last one ended on `false`.
  expect(returnsIn(true, true)).toBe(1);
  stop();
  expect(returnsIn(false, true)).toBe(0);
});

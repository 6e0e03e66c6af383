import { useSafeAreaInsets } from 'react-native-safe-area-context';

export { StatusBar } from 'react-native';

/** Whether the top of a page lies under the system's own bar. */
export const isUnderStatusBar = true;

/** What a page leaves free at its top: more than usual beside a camera in the screen. */
export const useTopInset = (usual: number) => Math.max(usual, useSafeAreaInsets().top);

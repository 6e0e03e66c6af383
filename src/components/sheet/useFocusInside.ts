import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On the phone the system itself keeps to what is drawn on top. */
export const useFocusInside = (_panel: RefObject<View | null>, _visible: boolean) => undefined;

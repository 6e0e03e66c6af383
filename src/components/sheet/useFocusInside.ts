import { useLayoutEffect, type RefObject } from 'react';
import type { View } from 'react-native';
import { hideKeyboard } from '@/platform/keyboard';

/**
 * Puts the keyboard of a field below an open sheet away, and that of the sheet once it closes. All else the
 * phone's system does itself: it keeps to what is drawn on top.
 */
export function useFocusInside(_panel: RefObject<View | null>, visible: boolean) {
  useLayoutEffect(() => {
    if (!visible) return;
    hideKeyboard();
    return hideKeyboard;
  }, [visible]);
}

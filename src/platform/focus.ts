import { AccessibilityInfo, type HostInstance } from 'react-native';
import { lastPress } from './lastPress';

/** What whoever uses a keyboard or a screen reader is at. The phone only knows what was pressed. */
export const focusedView = () => lastPress.view;

/** Leads him to the first of these that is there, unless he has gone on by himself. */
export function leadFocus(...views: unknown[]) {
  const view = (views as (HostInstance | null | undefined)[]).find(
    (one) => one && one.isConnected !== false,
  );
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

import { useLayoutEffect } from 'react';
import { onBackKey, type BackListener } from './backKey';
import { useLatest } from './useLatest';

/**
 * Listens to the back key while it is drawn. Of several in one page the one drawn last is asked
 * first, so place it before the children that should be asked before it.
 */
export function BackKey({ onPress }: { onPress: BackListener }) {
  const latest = useLatest(onPress);
  // Before the page shows: somebody quick must not press past it.
  useLayoutEffect(() => onBackKey(() => latest.current()), [latest]);
  return null;
}

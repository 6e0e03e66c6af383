import { createContext, useContext, useLayoutEffect } from 'react';
import { onBackKey, type BackListener } from './backKey';
import { useLatest } from './useLatest';

/** The page that listens: a covered one is not asked. */
export const BackKeyPage = createContext<{ readonly onTop: boolean }>({ onTop: true });

/**
 * Listens to the back key while it is drawn. Of several in one page the one drawn last is asked
 * first, so place it before the children that should be asked before it.
 */
export function BackKey({ onPress }: { onPress: BackListener }) {
  const latest = useLatest(onPress);
  const page = useContext(BackKeyPage);
  // Before the page shows: somebody quick must not press past it.
  useLayoutEffect(() => onBackKey(() => page.onTop && latest.current()), [latest, page]);
  return null;
}

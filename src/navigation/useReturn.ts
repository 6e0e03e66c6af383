import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { usePage } from './Page';

/** Runs when the page shows again after another one lay over it: what is shown may have changed there. */
export function useReturn(act: () => void) {
  const page = usePage();
  const latest = useLatest(act);
  useEffect(
    () =>
      page
        ? reaction(
            () => page.onTop,
            (onTop) => onTop && latest.current(),
          )
        : undefined,
    [page, latest],
  );
}

import { useCallback, useEffect, useState } from 'react';
import { ImagePreview, prepareViewer } from '@/components/viewer';
import { log } from '@/platform/log';
import { whenIdle } from '@/platform/whenIdle';

/** Opens pictures by their addresses, beginning with the one at a place. */
export type ShowPictures = (urls: readonly string[], place?: number) => void;

/** The viewer of a page, whose rows may go while somebody looks at their pictures. */
export function usePictures() {
  // The first press then need not wait for its code. Without a network it loads, or says so, by then.
  useEffect(() => void whenIdle().then(prepareViewer).catch(log.debug), []);
  const [shown, setShown] = useState<{ urls: readonly string[]; current?: string }>();
  const show: ShowPictures = useCallback(
    (urls, place = 0) => setShown({ urls, current: urls[place] }),
    [],
  );
  const viewer = (
    <ImagePreview
      visible={!!shown}
      urls={shown?.urls ?? []}
      current={shown?.current}
      onClick={() => setShown(undefined)}
    />
  );
  return [viewer, show] as const;
}

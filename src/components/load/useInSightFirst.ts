import { useEffect, useState } from 'react';
import { whenDrawn } from '@/platform/whenDrawn';

/** So many points beyond its edges a list draws ahead, for the finger that moves it. */
const AHEAD = 250;

/**
 * For a `LongList`: what is in sight comes first, since rows below would keep it waiting. `firstRows` are
 * drawn at once before the list has measured any: two, as usual, would fill no window.
 */
export function useInSightFirst(hasRows: boolean, firstRows = 3) {
  const [drawDistance, setDrawDistance] = useState(0);
  useEffect(() => {
    // Not in the moment in which people see the first rows, and may press one.
    if (hasRows)
      void whenDrawn()
        .then(whenDrawn)
        .then(() => setDrawDistance(AHEAD));
  }, [hasRows]);
  return { drawDistance, overrideProps: { initialDrawBatchSize: firstRows } };
}

import { useEffect, useState } from 'react';
import { usePage } from './Page';

/** Whether the page stands. What takes long to draw waits for it, so that the page slides in at once. */
export function useArrived() {
  const arrival = usePage()?.arrival ?? 0;
  const [arrived, setArrived] = useState(() => Date.now() >= arrival);
  useEffect(() => {
    const timer = setTimeout(() => setArrived(true), arrival - Date.now());
    return () => clearTimeout(timer);
  }, [arrival]);
  return arrived;
}

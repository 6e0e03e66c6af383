import { useEffect, useState } from 'react';
import { timeInChina } from '@/i18n/times';

const HALF_A_MINUTE_MS = 30_000;

/** People leave the page open: what it tells of waiting and leaving goes on. */
export function useNow() {
  const [now, setNow] = useState(() => timeInChina());
  useEffect(() => {
    const timer = setInterval(() => setNow(timeInChina()), HALF_A_MINUTE_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}

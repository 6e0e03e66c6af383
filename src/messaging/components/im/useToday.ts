import { useEffect, useState } from 'react';
import { onReturn } from '@/platform/onReturn';

const MINUTE_MS = 60_000;
const today = () => new Date().toDateString();

/** Changes with the date: what was written today is then of yesterday. */
export function useToday() {
  const [date, setDate] = useState(today);
  useEffect(() => {
    const look = () => setDate(today());
    const timer = setInterval(look, MINUTE_MS);
    const stop = onReturn(look);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, []);
  return date;
}

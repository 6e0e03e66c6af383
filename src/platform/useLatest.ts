import { useEffect, useRef } from 'react';

/** Holds the value of the last drawing, for listeners and timers that outlive it. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}

/*
 * Reads the browser's reduced-motion setting straight from one shared media query, and draws again
 * whenever it changes.
 */
import { useSyncExternalStore } from 'react';

const query = window.matchMedia('(prefers-reduced-motion: reduce)');

const subscribe = (onChange: () => void) => {
  query.addEventListener('change', onChange);
  return () => query.removeEventListener('change', onChange);
};

export const useReducedMotion = () => useSyncExternalStore(subscribe, () => query.matches);

import { useEffect, useState } from 'react';
import { onReturn } from '@/platform/onReturn';

/** The address of a picture that did not load, until the network may be back. */
export function useLost() {
  const [lost, setLost] = useState<string>();
  useEffect(() => (lost ? onReturn(() => setLost(undefined)) : undefined), [lost]);
  return [lost, setLost] as const;
}

import { useEffect, useMemo } from 'react';
import { useLatest } from '../useLatest';
import { Player } from './Player';

/**
 * A player that starts at once, unless it is to wait, and ends with the component. Each address gets
 * its own.
 */
export function usePlayer(uri: string, onEnd?: () => void, waits = false): Player {
  const latestOnEnd = useLatest(onEnd);
  const player = useMemo(() => new Player(uri, () => latestOnEnd.current?.()), [uri, latestOnEnd]);
  useEffect(() => {
    if (!waits) player.play();
    player.open();
    return player.release;
  }, [player, waits]);
  return player;
}

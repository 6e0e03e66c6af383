import { when } from 'mobx';
import { useEffect, useState } from 'react';
import type { PagedList } from '@/components/load/PagedList';
import { MusicPlayer } from './MusicPlayer';
import type { Song } from './songs';

/** Has the first song ready as soon as there is one, and ends with the page. */
export function useMusicPlayer(list: PagedList<Song>) {
  const [player] = useState(() => new MusicPlayer(() => list.rows));
  useEffect(() => {
    const stopWaiting = when(() => list.rows.length > 0, player.prepareFirst);
    return () => {
      stopWaiting();
      player.release();
    };
  }, [player, list]);
  return player;
}

/*
 * Shows the songs recorded as downloaded for a user code and plays them. One paged list feeds both
 * the rows and the player, so the player steps through the same songs that are shown.
 */
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { PagedList } from '@/components/load/PagedList';
import { SongBar } from './SongBar';
import { SongList } from './SongList';
import { fetchDownloads, type Song } from './songs';
import { useMusicPlayer } from './useMusicPlayer';

interface Props extends HostProps {
  LoginUserCode?: string;
}

/** What the adviser has downloaded; it plays from the server, as in the library. */
export function MusicDownloadListPage({ LoginUserCode, navigator }: Props) {
  // Made at the first render and kept; a later change of `LoginUserCode` does not reach it.
  const [list] = useState(
    () => new PagedList<Song>((page, signal) => fetchDownloads(page, LoginUserCode, signal)),
  );
  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void list.reload(), [list]);
  const player = useMusicPlayer(list);
  return (
    <HostScreen title="下载列表" navigator={navigator}>
      <SongList
        list={list}
        player={player}
        noteOf={({ LabelName }) => `类型：${LabelName}`}
        loadingMore="数据加载中..."
      />
      <SongBar player={player} />
    </HostScreen>
  );
}

/*
 * Shows the music library with a search line, genre tabs, a player and a download button for each
 * song. Typing or choosing a tab changes the store, which reloads the list that the rows and the
 * player share. The search area and the download buttons are observers of their own, so they
 * follow the store and the download progress without the page having to read those values.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabStrip } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { useOpen } from '@/navigation';
import { Text } from '@/platform/Text';
import { SearchLine } from '../SearchLine';
import type { MusicDownloads } from './MusicDownloads';
import { MusicListStore, musicType } from './MusicListStore';
import { SongBar } from './SongBar';
import { SongList } from './SongList';
import type { Song } from './songs';
import { useMusicPlayer } from './useMusicPlayer';

interface Props extends HostProps {
  LoginUserCode?: string;
  LoginPersonCode?: string;
}

/** The academy's music, to hear and to download. */
export function MusicListPage({ LoginUserCode, navigator }: Props) {
  // One store for the life of the page: the search text, the genre and the loaded rows would be
  // lost if a render made another.
  const [store] = useState(() => new MusicListStore(LoginUserCode));
  const { list, downloads } = store;
  useEffect(() => void list.reload(), [list]);
  const player = useMusicPlayer(list);
  const open = useOpen(navigator);
  const showDownloads = () => {
    // That page plays songs, too.
    player.pause();
    open('MusicDownloadListPage', { LoginUserCode });
  };
  return (
    <HostScreen
      title="音乐列表"
      rightText="下载列表"
      onRightClick={showDownloads}
      navigator={navigator}
    >
      <Search store={store} />
      <SongList
        list={list}
        player={player}
        noteOf={({ UserName }) => `上传者：${UserName}`}
        actionOf={(song) => <DownloadButton song={song} downloads={downloads} />}
        loadingMore="加载中..."
      />
      <SongBar player={player} />
    </HostScreen>
  );
}

/**
 * Tab 0 stands for all genres, so the tabs are one ahead of `musicType`. With genre 197, at index
 * 2, tab 3 is marked, and choosing tab 3 leads back to 197. Without a genre `findIndex` gives -1
 * and tab 0 is marked; choosing tab 0 looks up index -1, finds nothing and so clears the genre.
 * The cancel button empties the text but leaves the genre as it is.
 */
const Search = observer(({ store }: { store: MusicListStore }) => (
  <>
    <SearchLine value={store.content} onType={store.search}>
      <Press style={styles.cancel} onPress={() => store.search('')}>
        <Text style={styles.cancelText}>取消</Text>
      </Press>
    </SearchLine>
    <TabStrip
      titles={['全部', ...musicType.map(({ Name }) => Name)]}
      chosen={musicType.findIndex(({ ID }) => ID === store.labelID?.[0]) + 1}
      onChoose={(tab) => store.showGenre(musicType[tab - 1]?.ID)}
    />
  </>
));

interface DownloadProps {
  song: Song;
  downloads: MusicDownloads;
}

/**
 * Stays pressable in every state, because `offer` decides what a press does: nothing while the
 * song is on its way, a notice if it is already downloaded or has no file, otherwise a question
 * first.
 */
const DownloadButton = observer(({ song, downloads }: DownloadProps) => {
  // 0 is a real value, shown as soon as a download starts; that is why the check below is against
  // undefined and not for truthiness.
  const percent = downloads.progressNum(song);
  const isDown = downloads.isDown(song);
  return (
    <Press
      aria-label={`${isDown ? '已下载' : '下载'}${song.MusicName}`}
      style={styles.download}
      onPress={() => downloads.offer(song)}
    >
      {percent !== undefined && <Text style={styles.percent}>{`${percent}%↓`}</Text>}
      <Icon icon="0xe6ec" size={22} color={isDown ? COLORS.primary : COLORS.textLighter} />
    </Press>
  );
});

const styles = StyleSheet.create({
  cancel: {
    height: 40,
    marginRight: -SPACE.m,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
  },
  cancelText: { ...TEXT.body, color: COLORS.link },
  download: {
    minWidth: 52,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SPACE.xs,
  },
  percent: { ...TEXT.caption, fontVariant: ['tabular-nums'] },
});

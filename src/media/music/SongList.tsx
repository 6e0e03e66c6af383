/*
 * Draws a paged list of songs as numbered rows, where a press hands the song to the player. The
 * row at the player's `selectIndex` carries the mark of the current song. The pages that use the
 * list supply the second line of a row and, if they want one, an action beside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { observer } from 'mobx-react-lite';
import { Icon } from '@/components/Icon';
import type { PagedList } from '@/components/load/PagedList';
import { PagedListView } from '@/components/load/PagedListView';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { Text } from '@/platform/Text';
import type { MusicPlayer } from './MusicPlayer';
import { PAGE_SIZE, type Song } from './songs';

interface RowProps {
  song: Song;
  /**
   * Counts from 0 and is compared with `selectIndex`; the row shows one more, so index 0 reads 1.
   */
  index: number;
  player: MusicPlayer;
  /** The line below its name. */
  note: string;
  /** Beside what plays it. */
  children?: ReactNode;
}

/**
 * The mark goes by position, not by `ID`, because a track downloaded twice would otherwise be
 * marked in two rows. `children` stand outside the `Press`, so using an action does not also
 * choose the song.
 */
const SongRow = observer(({ song, index, player, note, children }: RowProps) => (
  <View style={styles.row}>
    <Press style={[styles.song, !children && styles.alone]} onPress={() => player.choose(song)}>
      <Text style={styles.number}>{index + 1}</Text>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TEXT.body}>
          {song.MusicName}
        </Text>
        <Text numberOfLines={1} style={TEXT.note}>
          {note}
        </Text>
      </View>
      {index === player.selectIndex && (
        <View role="img" aria-label="当前歌曲">
          <Icon icon="0xe6af" size={18} color={COLORS.primary} />
        </View>
      )}
    </Press>
    {children}
  </View>
));

interface Props {
  list: PagedList<Song>;
  /**
   * Has to take its songs from this same `list`, or its `selectIndex` would mark the wrong row.
   */
  player: MusicPlayer;
  noteOf: (song: Song) => string;
  /** Beside each song. */
  actionOf?: (song: Song) => ReactNode;
  loadingMore: string;
}

/** Songs that play when they are pressed. */
export const SongList = ({ list, player, noteOf, actionOf, loadingMore }: Props) => (
  <PagedListView
    list={list}
    loading="数据加载中..."
    empty={<StateView state="notFound" text="查无相关音乐！" />}
    loadingMore={loadingMore}
    end="没有更多数据了"
    onEnd={() => {
      // A list that fits on one page ends without a message: with a page size of 30, 30 rows stay
      // silent and 31 bring the toast.
      if (list.rows.length > PAGE_SIZE) Toast.info('暂无更多数据!');
    }}
    // A song may have been downloaded twice.
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item, index }) => (
      <SongRow song={item} index={index} player={player} note={noteOf(item)}>
        {actionOf?.(item)}
      </SongRow>
    )}
  />
);

/**
 * `number` has a fixed width, so names line up whether the number has one digit or three.
 */
const styles = StyleSheet.create({
  row: {
    height: 64,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: COLORS.listBorder,
    backgroundColor: '#fff',
  },
  song: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  alone: { paddingRight: SPACE.m },
  number: { ...TEXT.note, width: 48, textAlign: 'center' },
  texts: { flex: 1, marginRight: SPACE.s },
});

/*
 * Shows groups of films one after another while they are still being loaded. Each group that
 * loadGroups reports is added to the state at once, so the first ones can be read while later ones
 * are awaited. The array that the loading finally returns is not used for display; only its status
 * and failure are. A tap on a film opens it, and a group with more films than are shown leads to a
 * page with all of them.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { useOpen } from '@/navigation';
import { LongList } from '@/platform/LongList';
import { Text } from '@/platform/Text';
import type { AdviserCodes } from '../adviserCodes';
import { FilmTile, gridGap } from '../FilmTile';
import type { VideoListItem } from '../records';
import { GroupKind } from './GroupKind';
import { loadGroups, SHOWN, type FilmGroup } from './loadGroups';

interface Props extends HostProps, AdviserCodes {
  /**
   * Decides the title, how groups without given names are found, and by which field their films
   * are asked for.
   */
  Type: GroupKind;
  /** The classes, or the hot labels; null for what the page has to load itself. */
  Label: { name: string; id?: number }[] | null;
}

const titles = {
  [GroupKind.label]: '热门视频',
  [GroupKind.class]: '分类视频',
  [GroupKind.folder]: '专题列表',
};

/** The first films of every label, class or folder. */
export const VideoGroupsPage = observer(({ navigator, Type, Label, ...codes }: Props) => {
  // Only the user's code is needed for loading here; both codes go on to the page of a single
  // group.
  const { LoginUserCode, LoginPersonCode } = codes;
  const [groups, setGroups] = useState<readonly FilmGroup[]>([]);
  const { status, failure, reload } = useLoading((signal) => {
    // A retry begins with an empty list. Without this, groups from the earlier attempt would stand
    // there twice and with equal keys.
    setGroups([]);
    // Adds to the latest state, not to the groups of the render in which loading began, which
    // would lose those that came since.
    const show = (group: FilmGroup) => setGroups((earlier) => [...earlier, group]);
    return loadGroups(Type, Label, LoginUserCode, signal, show);
  });
  // Used in two places: alone on the page until the first group is there, afterwards as the footer
  // below the groups that have come.
  const waiting = <Waiting failure={failure} onRetry={() => void reload()} />;
  const open = useOpen(navigator);
  // The list appears with the first group or once loading is done. Done without groups shows the
  // empty state, whereas a failure without groups shows the reason and a retry.
  return (
    <HostScreen title={titles[Type]} navigator={navigator}>
      {groups.length || status === 'ready' ? (
        <LongList
          data={groups}
          keyExtractor={({ id }) => `${id}`}
          renderItem={({ item }) => (
            <Group
              group={item}
              onFilm={(videoDetail) => open('VideoDetailPage', { videoDetail })}
              onMore={({ id, LabelName }) =>
                open('VideoListByGroupPage', {
                  Type,
                  Name: LabelName,
                  LabelID: id,
                  LoginUserCode,
                  LoginPersonCode,
                })
              }
            />
          )}
          ListEmptyComponent={<StateView state="empty" />}
          ListFooterComponent={status === 'ready' ? null : waiting}
        />
      ) : (
        waiting
      )}
    </HostScreen>
  );
});

/**
 * The same style goes on the row of films and on each film in it, so both have to change together.
 */
const gap = gridGap(45);

interface GroupProps {
  group: FilmGroup;
  onFilm: (film: VideoListItem) => void;
  onMore: (group: FilmGroup) => void;
}

/**
 * Offers more only if films are left out: with SHOWN at 4, a group of 4 has no button and one of 5
 * has. RowCount is the server's total, not the length of the list shown.
 */
const Group = ({ group, onFilm, onMore }: GroupProps) => (
  <View style={styles.group}>
    <View style={styles.head}>
      <Text role="heading" numberOfLines={1} style={styles.name}>
        {group.LabelName}
      </Text>
      {group.RowCount > SHOWN && (
        <Press
          style={styles.more}
          aria-label={`更多${group.LabelName}`}
          onPress={() => onMore(group)}
        >
          <Text style={styles.moreText}>更多</Text>
          <Icon icon="0xe677" size={14} color={COLORS.primary} />
        </Press>
      )}
    </View>
    <View style={[styles.films, gap]}>
      {group.VideoList.map((film) => (
        <View key={film.ID} style={[styles.film, gap]}>
          <FilmTile film={film} height={130} isTitleBelow onPress={onFilm} />
        </View>
      ))}
    </View>
  </View>
);

/**
 * Films take half the width each and wrap, so the four of a group make two rows. The head's
 * negative margin draws them closer to the name.
 */
const styles = StyleSheet.create({
  group: { marginBottom: SPACE.s, paddingBottom: SPACE.m, backgroundColor: '#fff' },
  head: {
    height: 44,
    marginBottom: -SPACE.s,
    paddingLeft: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
  },
  name: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  more: { height: 44, paddingHorizontal: SPACE.m, flexDirection: 'row', alignItems: 'center' },
  moreText: { ...TEXT.body, color: COLORS.primary },
  films: { flexDirection: 'row', flexWrap: 'wrap' },
  film: { width: '50%' },
});

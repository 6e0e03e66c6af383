import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Pane } from '@/components/Pane';
import { COLORS } from '@/components/theme';
import { useOpen, useReturn } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { adviserCodes } from '../adviserCodes';
import { FilmGrid } from '../FilmGrid';
import { filmList } from '../filmList';
import type { VideoListItem } from '../records';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

const tabs = [
  { title: '我的收藏', films: { IsLoginUserFavorite: true, IsOwnVideo: null } },
  { title: '我的发布', films: { IsLoginUserFavorite: false, IsOwnVideo: true } },
];

/** The films that an adviser keeps, and those that he has uploaded. */
export function OwnFilms({ navigator, UserInfo }: Props) {
  const [lists] = useState(() =>
    tabs.map(({ films }) =>
      filmList(() => ({ ...adviserCodes(UserInfo), Title: null, IsPublish: null, ...films })),
    ),
  );
  useEffect(() => void lists[0]!.reload(), [lists]);
  const [chosen, setChosen] = useState(0);
  const open = useOpen(navigator);
  // There he may have given a film up, or changed it.
  useReturn(() => void lists[chosen]!.renew());

  const choose = (tab: number) => {
    setChosen(tab);
    if (!lists[tab]!.rows.length) void lists[tab]!.reload();
  };
  const show = (film: VideoListItem) => {
    // He may keep a film of his own.
    const Refresh = () =>
      lists.forEach((list) => list.edit((films) => films.filter(({ ID }) => ID !== film.ID)));
    open('VideoDetailPage', { videoDetail: film, Refresh });
  };
  return (
    <HostScreen title="我的视频" navigator={navigator}>
      <SegmentedTabs
        tabNames={tabs.map(({ title }) => title)}
        activeTab={chosen}
        onClink={choose}
        style={styles.tabs}
        textStyle={styles.title}
        textActiveStyle={styles.chosen}
      />
      <View style={styles.films}>
        {lists.map((list, tab) => (
          <Pane key={tab} isShown={tab === chosen}>
            <FilmGrid list={list} onPress={show} />
          </Pane>
        ))}
      </View>
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: 1, borderBottomColor: COLORS.listBorder },
  title: { fontSize: 16, fontWeight: 'bold', color: COLORS.textSecondary },
  chosen: { color: COLORS.primary },
  films: { flex: 1 },
});

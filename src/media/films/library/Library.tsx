/*
 * Shows the academy's films in a grid with search, label tabs, a filter and two ways of sorting.
 * One store holds the list and the conditions; the controls call its methods, and the page redraws
 * from what it observes there. Films are uploaded and viewed on other pages, which get a callback
 * so that the list can follow: it is reloaded after an upload, while a deleted film is taken out
 * of it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { chooseFilm } from '@/platform/films';
import { Text } from '@/platform/Text';
import { FilmGrid } from '../FilmGrid';
import type { VideoListItem } from '../records';
import { SearchLine } from '../../SearchLine';
import { WithFilter } from './WithFilter';
import { LibraryHeader } from './LibraryHeader';
import { VideoListStore, type Sort } from './VideoListStore';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

/** The films of the training academy. */
export const Library = observer(({ navigator, UserInfo }: Props) => {
  // One store for as long as the page is mounted; the account is read on the first render only.
  const [store] = useState(() => new VideoListStore(UserInfo));
  // What load returns becomes the effect's return value, so it may only be nothing or a cleanup
  // function.
  useEffect(() => store.load(), [store]);
  const open = useOpen(navigator);
  // Both sorts are read here, during the render, so that a change of either draws the page anew.
  // The grid gets them joined in one text, which differs as soon as one of them does.
  const { list, filter, SortByCreate, SortByPlayCount } = store;

  const upload = async () => {
    const VideoInfo = await chooseFilm();
    // No page opens if no film was chosen. The reload is handed over without its list, so it must
    // not depend on how it is called.
    if (VideoInfo) open('VideoUploadPage', { VideoInfo, UserInfo, Refresh: list.reload });
  };
  const show = (film: VideoListItem) => {
    // Called by the film's page after a deletion has succeeded, not on every return from it.
    // Removing this one film spares loading the list again.
    const Refresh = () => void store.remove(film);
    // The row's own record is passed, not a copy: the film's page writes a new title, cover or
    // favourite into it, and the row can follow.
    open('VideoDetailPage', { videoDetail: film, Refresh });
  };
  // The tab for all films stands in front of the hot labels, so the first label is at place 1 and
  // not 0. Whatever turns a tab into a label has to allow for that.
  return (
    <HostScreen
      title="我的培训学院"
      rightText="学习中心"
      onRightClick={() => open('LearningCentrePage', { UserCode: UserInfo.UserCode })}
      navigator={navigator}
    >
      <WithFilter store={store}>
        <SearchLine onSearch={store.search}>
          <Press style={styles.upload} onPress={() => void upload()}>
            <Text style={styles.uploadText}>上传</Text>
          </Press>
        </SearchLine>
        <View style={styles.labels}>
          <View style={styles.strip}>
            <TabStrip
              titles={['全部', ...filter.hotLabel.map(({ name }) => name)]}
              chosen={store.shownLabel}
              onChoose={store.showLabel}
            />
          </View>
          <FilterButton isOn={store.screen} onPress={() => store.showFilter()} />
        </View>
        <FilmGrid
          list={list}
          search={`${SortByCreate} ${SortByPlayCount}`}
          header={<LibraryHeader store={store} UserInfo={UserInfo} open={open} />}
          onPress={show}
        />
        <SortBar onSort={store.toggleSort} />
      </WithFilter>
    </HostScreen>
  );
});

/**
 * Text and icon take one colour, which tells whether the filter is open.
 */
const FilterButton = ({ isOn, onPress }: { isOn: boolean; onPress: () => void }) => {
  const color = isOn ? COLORS.primary : COLORS.textSecondary;
  return (
    <Press style={styles.filter} onPress={onPress}>
      <Text style={[TEXT.body, { color }]}>筛选</Text>
      <Icon icon="0xe72b" size={15} color={color} />
    </Press>
  );
};

/**
 * Keeps no state and marks no sort as chosen; it passes on the name of the one tapped, and the
 * store works out what that changes.
 */
const SortBar = ({ onSort }: { onSort: (sort: Sort) => void }) => (
  <View style={styles.sorts}>
    <Press style={styles.sort} onPress={() => onSort('SortByCreate')}>
      <Text style={styles.sortText}>上传时间</Text>
    </Press>
    <Press style={styles.sort} onPress={() => onSort('SortByPlayCount')}>
      <Text style={styles.sortText}>播放次数</Text>
    </Press>
  </View>
);

/**
 * The upload button's negative margin and its padding cancel out: the text stays where it would
 * be, while the area to tap reaches further right.
 */
const styles = StyleSheet.create({
  upload: {
    height: 40,
    marginRight: -SPACE.m,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
  },
  uploadText: { ...TEXT.body, color: COLORS.link },
  labels: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#fff' },
  strip: { flex: 1 },
  filter: {
    height: 24,
    paddingHorizontal: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderLeftWidth: 1,
    borderLeftColor: COLORS.listBorder,
  },
  sorts: { height: 45, flexDirection: 'row', backgroundColor: 'rgb(40,45,83)' },
  sort: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  sortText: { ...TEXT.body, color: '#fff' },
});

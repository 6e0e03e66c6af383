/*
 * Draws the top of the film library: a carousel of folders, when there are any, and below it a row
 * of entries that lead to other pages. Folders and hot labels come from the store, which loads
 * them along with the film list, so both may arrive after the first drawing. Each press ends in
 * `open`, directly or through `groups`, and takes the adviser's codes or his whole account along
 * as page parameters. Nothing here changes the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { Press } from '@/components/Press';
import { FLEXBOX, SPACE, TEXT } from '@/components/theme';
import type { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { adviserCodes } from '../adviserCodes';
import { GroupKind } from '../groups/GroupKind';
import { videoType } from './FilmFilter';
import type { VideoListStore } from './VideoListStore';

interface Props {
  store: VideoListStore;
  UserInfo: StaffAccount;
  open: ReturnType<typeof useOpen>;
}

/**
 * A folder's place in the list picks its picture. Three are enough because the store cuts its
 * folders to `FOLDERS`, which is 3; a higher number there needs more pictures here.
 */
const banners = [
  require('@/images/exam1.png'),
  require('@/images/exam2.png'),
  require('@/images/exam3.png'),
] as ImageSourcePropType[];

/** What leads from the library on to its folders, groups and neighbours. */
export const LibraryHeader = observer(({ store, UserInfo, open }: Props) => {
  // `folderList` is read while drawing, so the observer draws again once the folders arrive.
  // `filter.hotLabel` is read only on a press and gives the labels as they are at that moment.
  const { folderList, filter } = store;
  const codes = adviserCodes(UserInfo);
  // `Label` is null when there is nothing to hand over: for folders, and for hot labels while none
  // are loaded. Classes go with names alone, in the order of `videoType`, and have no `id`.
  const groups = (Type: GroupKind, Label: { name: string; id?: number }[] | null) =>
    open('VideoGroupsPage', { Type, Label, ...codes });
  return (
    <View>
      {folderList.length > 0 && (
        <Carousel width={FLEXBOX.width}>
          {folderList.map(({ ID, Name }, place) => (
            <Press
              key={ID}
              style={styles.banner}
              onPress={() =>
                open('VideoListByGroupPage', {
                  Type: GroupKind.folder,
                  Name,
                  LabelID: ID,
                  ...codes,
                })
              }
            >
              <Picture own={banners[place]} style={styles.ground} />
              <View style={styles.folder}>
                <Text numberOfLines={1} style={styles.folderName}>
                  {Name}
                </Text>
              </View>
            </Press>
          ))}
        </Carousel>
      )}
      <View style={styles.entries}>
        <Entry
          title="热门视频"
          picture={require('@/images/hot.png')}
          onPress={() =>
            groups(GroupKind.label, filter.hotLabel.length ? [...filter.hotLabel] : null)
          }
        />
        <Entry
          title="分类视频"
          picture={require('@/images/sort.png')}
          onPress={() =>
            groups(
              GroupKind.class,
              videoType.map((name) => ({ name })),
            )
          }
        />
        {folderList.length > 0 && (
          <Entry
            title="专题列表"
            picture={require('@/images/special.png')}
            onPress={() => groups(GroupKind.folder, null)}
          />
        )}
        <Entry
          title="学习大纲"
          picture={require('@/images/outline.png')}
          onPress={() => open('CourseOutlinePage', { UserInfo })}
        />
        <Entry
          title="音乐列表"
          picture={require('@/images/music.png')}
          onPress={() => open('MusicListPage', codes)}
        />
      </View>
    </View>
  );
});

interface EntryProps {
  title: string;
  /**
   * `require` gives an untyped value, so it is taken as unknown here and cast where `Picture`
   * needs it.
   */
  picture: unknown;
  onPress: () => void;
}

/**
 * `flex: 1` divides the row evenly, whether four entries stand in it or, with the one for folders,
 * five.
 */
const Entry = ({ title, picture, onPress }: EntryProps) => (
  <Press style={styles.entry} onPress={onPress}>
    <Picture own={picture as ImageSourcePropType} style={styles.picture} />
    <Text numberOfLines={1} style={TEXT.note}>
      {title}
    </Text>
  </Press>
);

/**
 * `ground` is out of the flow and fills the banner, so only the name's box is centred. It comes
 * first in the banner and therefore lies behind the name.
 */
const styles = StyleSheet.create({
  banner: { width: FLEXBOX.width, height: 133, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  folder: {
    maxWidth: '80%',
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    backgroundColor: 'rgba(21,158,125,0.5)',
  },
  folderName: { fontSize: 16, fontWeight: 'bold', color: '#fff' },
  entries: { flexDirection: 'row', paddingVertical: SPACE.xs, backgroundColor: '#fff' },
  entry: { flex: 1, paddingVertical: SPACE.xs, alignItems: 'center', gap: 4 },
  picture: { width: 28, height: 28 },
});

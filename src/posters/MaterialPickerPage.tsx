/*
 * Lets the user pick from a library sorted by types and labels, or from the phone's album. The
 * labels come from the caller or are loaded here; if they hold any types, a store is made that
 * keeps the chosen type, the chosen entry and the list of materials. The tab strip and the side
 * list change the store, and the grid shows what it then holds. A pick from either source takes
 * the same way back to the caller.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/components/bars';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { useLoading } from '@/components/load/Loading';
import { PagedListView } from '@/components/load/PagedListView';
import { Waiting } from '@/components/load/Waiting';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { usePage } from '@/navigation';
import { UtilFunc } from '@/net/UtilFunc';
import { LongList } from '@/platform/LongList';
import type { Picture } from '@/platform/pictures';
import { Text } from '@/platform/Text';
import { posterPicture } from './addresses';
import { fetchLabels } from './editor/preparedLabels';
import { MaterialStore } from './MaterialStore';
import { FileType, type MaterialItem, type MaterialLabelInfo } from './records';
import { useAlbum } from './useAlbum';

interface Props extends HostProps {
  /** Each type begins with an entry for all of it. The page loads them itself when they are not there. */
  LabelInfoResult?: MaterialLabelInfo;
  /**
   * Gets a library item or a picture from the album. The two differ in shape, so the receiver has
   * to tell them apart.
   */
  getPicture?: (choice: MaterialItem | Picture) => void;
}

const RED = '#F44848';

/** Has the adviser choose a poster's background, from the agency's library or the phone's album. */
export function MaterialPickerPage({ navigator, LabelInfoResult, getPicture }: Props) {
  const page = usePage()!;
  const album = useAlbum();
  // Both sources end here. The caller's function is wrapped and left to `page.answer`, not called
  // on the spot.
  const choose = (choice: MaterialItem | Picture) => page.answer(() => getPicture?.(choice));
  const openAlbum = () => void album(choose);
  const types = { onChoose: choose, onAlbum: openAlbum };
  return (
    <HostScreen
      title="选择图片"
      rightText="手机相册"
      navigator={navigator}
      onRightClick={openAlbum}
    >
      {LabelInfoResult ? <Types {...types} info={LabelInfoResult} /> : <ComingTypes {...types} />}
    </HostScreen>
  );
}

interface TypesProps {
  onChoose: (item: MaterialItem) => void;
  onAlbum: () => void;
}

/**
 * A result, once there, is shown whatever `failure` says. Without one the page waits, or offers
 * another try.
 */
const ComingTypes = observer((props: TypesProps) => {
  const { result, failure, reload } = useLoading(fetchLabels);
  if (result) return <Types {...props} info={result} />;
  return <Waiting failure={failure} onRetry={() => void reload()} />;
});

/**
 * A missing list of types and an empty one are treated alike: the album is offered instead.
 * `Library` can therefore count on at least one type.
 */
const Types = ({ info, onChoose, onAlbum }: TypesProps & { info: MaterialLabelInfo }) =>
  info.LabelTypeInfos?.length ? (
    <Library types={info.LabelTypeInfos} onChoose={onChoose} />
  ) : (
    <StateView state="empty" text="素材库暂时没有图片" action="从手机相册选择" onAction={onAlbum} />
  );

interface LibraryProps {
  types: NonNullable<MaterialLabelInfo['LabelTypeInfos']>;
  onChoose: (item: MaterialItem) => void;
}

const Library = observer(({ types, onChoose }: LibraryProps) => {
  // Made from the types of the first drawing and then kept, so the chosen tab and entry survive
  // later drawings.
  const [store] = useState(() => new MaterialStore(types));
  // Starts the first load only. The effect does not depend on the chosen type or entry, so loads
  // after a choice are up to the store.
  useEffect(() => void store.materials.reload(), [store]);
  return (
    <>
      <TabStrip
        titles={types.map(({ LabelTypeName }) => LabelTypeName)}
        chosen={store.selectIndex}
        color={RED}
        onChoose={store.chooseType}
      />
      <View style={styles.columns}>
        <Entries key={store.selectIndex} store={store} />
        <View style={styles.grid}>
          <PagedListView
            list={store.materials}
            numColumns={2}
            empty={<StateView state="empty" text={END} />}
            end={END}
            keyExtractor={({ FileID }, index) => `${index} ${FileID}`}
            renderItem={({ item, index }) => (
              <Tile item={item} number={index + 1} onPress={() => onChoose(item)} />
            )}
          />
        </View>
      </View>
    </>
  );
});

/**
 * `Library` above reads this only while it draws, when the whole module has run, so it may stand
 * below.
 */
const END = '没有更多了...';

/** The labels of the chosen type, and the districts. */
const Entries = observer(({ store }: { store: MaterialStore }) => (
  <View role="tablist" style={styles.entries}>
    <LongList
      data={store.type.LabelInfos}
      extraData={store.selectSecondIndex}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => {
        // The list runs this function, not the observer. It is the reading of `selectSecondIndex`
        // for `extraData` that makes a new choice draw the rows again, although the data stays the
        // same.
        const isChosen = index === store.selectSecondIndex;
        // Labels and districts share one list: having a `LabelName` tells them apart, and the
        // index given to the store counts both together.
        return (
          <Press
            role="tab"
            aria-selected={isChosen}
            style={[styles.entry, isChosen && styles.chosenEntry]}
            onPress={() => store.chooseEntry(index)}
          >
            <Text numberOfLines={2} style={[styles.entryText, isChosen && styles.chosenText]}>
              {'LabelName' in item ? item.LabelName : item.DistrictName}
            </Text>
          </Press>
        );
      }}
    />
  </View>
));

/**
 * Pictures are asked for at 131 by 169, the same ratio that the tile gives its photo. Anything
 * else shows the image of its video, and the general one when that is missing or empty.
 */
const coverOf = ({ FileTypeID, FilePath, Video }: MaterialItem) =>
  FileTypeID === FileType.picture
    ? posterPicture(FilePath, 131, 169)
    : Video?.ImageUrl || UtilFunc.getFaceUrlPath();

interface TileProps {
  item: MaterialItem;
  /**
   * Counts from 1, for the spoken label: the first tile has index 0 and is read out with the
   * number 1.
   */
  number: number;
  onPress: () => void;
}

const Tile = ({ item, number, onPress }: TileProps) => {
  const isFilm = item.FileTypeID === FileType.video;
  return (
    <Press
      style={styles.tile}
      onPress={onPress}
      aria-label={`${isFilm ? '视频' : '图片'} ${number}`}
    >
      <Photo uri={coverOf(item)} ratio={131 / 169} style={styles.picture} />
      {isFilm && (
        <View style={styles.film}>
          <Icon icon="0xe6cc" size={30} color="#fff" />
        </View>
      )}
    </Press>
  );
};

/**
 * The entries take 28% of the width and the grid takes the rest: of 375 points, 105 and 270. Tiles
 * have no margin below, so the gap between two rows is one `SPACE.xs` and not two. The film layer
 * fills its tile, which puts the icon in the middle of the picture.
 */
const styles = StyleSheet.create({
  columns: {
    flex: 1,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  entries: { width: '28%' },
  entry: { minHeight: 44, padding: SPACE.xs, alignItems: 'center', justifyContent: 'center' },
  chosenEntry: { backgroundColor: '#fff' },
  entryText: { ...TEXT.caption, color: COLORS.textBase, textAlign: 'center' },
  chosenText: { color: RED },
  grid: { flex: 1, backgroundColor: '#fff' },
  tile: { margin: SPACE.xs, marginBottom: 0 },
  picture: { borderRadius: 5 },
  film: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

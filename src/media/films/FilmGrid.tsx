import { View } from 'react-native';
import { PagedListView } from '../../components/load/PagedListView';
import type { PagedList } from '../../components/load/PagedList';
import { StateView } from '../../components/StateView';
import { FilmTile, placeInRow } from './FilmTile';
import type { VideoListItem } from './records';

interface Props extends Pick<
  Parameters<typeof PagedListView<VideoListItem>>[0],
  'ListHeaderComponent' | 'search'
> {
  list: PagedList<VideoListItem>;
  /** Of a film's picture, and what two of them leave free of the width. */
  height?: number;
  freeWidth?: number;
  /** Said of a list without films. */
  none?: string;
  onPress: (film: VideoListItem) => void;
}

/** Films two to a row, as many as there are. */
export function FilmGrid(props: Props) {
  const { list, height = 220, freeWidth = 50, none = '暂无数据', onPress, ...rest } = props;
  return (
    <PagedListView
      {...rest}
      list={list}
      numColumns={2}
      keyExtractor={({ ID }) => `${ID}`}
      renderItem={({ item, index }) => (
        <View style={placeInRow(index, freeWidth)}>
          <FilmTile film={item} height={height} onPress={() => onPress(item)} />
        </View>
      )}
      loading="正在加载中..."
      empty={<StateView state="empty" text={none} />}
      end="没有更多数据了"
    />
  );
}

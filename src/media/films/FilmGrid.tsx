import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { PagedList } from '@/components/load/PagedList';
import { PagedListView } from '@/components/load/PagedListView';
import { StateView } from '@/components/StateView';
import { FilmTile, gridGap } from './FilmTile';
import type { VideoListItem } from './records';

interface Props {
  list: PagedList<VideoListItem>;
  /** Takes the whole width. */
  header?: ReactElement;
  /** What the films were sorted by: then they show from their beginning. */
  search?: string;
  /** Of a film's picture, and what two of them leave free of the width. */
  height?: number;
  freeWidth?: number;
  /** Said of a list without films. */
  none?: string;
  onPress: (film: VideoListItem) => void;
}

/** Films two to a row, as many as there are. */
export function FilmGrid(props: Props) {
  const { list, header, search, height = 220, freeWidth = 50, none = '暂无数据', onPress } = props;
  const gap = gridGap(freeWidth);
  return (
    <PagedListView
      search={search}
      ListHeaderComponent={header && <View style={fullWidth(gap.padding)}>{header}</View>}
      contentContainerStyle={gap}
      list={list}
      numColumns={2}
      firstRows={4}
      keyExtractor={({ ID }) => `${ID}`}
      renderItem={({ item }) => (
        <View style={[gap, half]}>
          <FilmTile film={item} height={height} onPress={onPress} />
        </View>
      )}
      loading="正在加载中..."
      empty={<StateView state="empty" text={none} />}
      end="没有更多数据了"
    />
  );
}

/** Of the width, also for the last film when it stands alone. */
const half = { width: '50%' } as const;

/** Undoes what the list keeps free at its edges, and keeps as much above the first row. */
const fullWidth = (edge: number) => ({
  marginTop: -edge,
  marginHorizontal: -edge,
  marginBottom: edge,
});

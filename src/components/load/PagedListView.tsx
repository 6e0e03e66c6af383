import { observer } from 'mobx-react-lite';
import {
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentType,
  type ReactElement,
} from 'react';
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';
import { forTyping, LongList, type LongListProps } from '@/platform/LongList';
import { RefreshControl } from '@/platform/RefreshControl';
import { Text } from '@/platform/Text';
import { LoadMoreFooter } from '../LoadMoreFooter';
import { RetryLine } from '../RetryLine';
import { StateView } from '../StateView';
import { TEXT } from '../theme';
import { onlyOnce } from './onlyOnce';
import type { PagedList } from './PagedList';
import { useInSightFirst } from './useInSightFirst';

type ListProps<Row> = Pick<
  LongListProps<Row>,
  | 'renderItem'
  | 'keyExtractor'
  | 'numColumns'
  | 'ItemSeparatorComponent'
  | 'ListHeaderComponent'
  | 'contentContainerStyle'
  | 'getItemType'
  | 'extraData'
  | 'search'
>;

interface Props<Row> extends ListProps<Row> {
  list: PagedList<Row>;
  /** How many rows fill the screen, of a list that shall draw them in one go. */
  firstRows?: number;
  /** Said while the first page is on its way; else the usual text. */
  loading?: string;
  /** What an empty list shows; else the common picture and text. */
  empty?: ReactElement;
  /** The same for a later page. */
  loadingMore?: string;
  /** Below the last row once all are there. */
  end?: string;
  /** Hears that the user has come to the end of all rows. */
  onEnd?: () => void;
}

type StateProps = Pick<Props<unknown>, 'list' | 'loading' | 'empty' | 'loadingMore' | 'end'>;

const Nothing = observer(({ list, loading, empty }: StateProps) => {
  if (list.status === 'loading') return <StateView state="loading" text={loading} />;
  if (list.status === 'failed')
    return <StateView state="failed" text={list.message} onAction={list.reload} />;
  return empty ?? <StateView state="empty" />;
});

const Footer = observer(({ list, loadingMore, end }: StateProps) => {
  const { status, message } = list;
  if (status === 'more') return <LoadMoreFooter text={loadingMore} />;
  if (status === 'failed') return <RetryLine message={message} onRetry={list.more} />;
  if (status !== 'complete' || !end) return null;
  return (
    <View style={styles.end}>
      <Text style={styles.endText}>{end}</Text>
    </View>
  );
});

/**
 * Lists keep the rows in sight where they are, whatever comes above them. Who stands at the top would
 * miss what is new: for him the list begins anew.
 */
function useTop<Row>({ data, keyExtractor }: LongListProps<Row>) {
  const keyAt = (place: number) => data?.[place] && keyExtractor?.(data[place], place);
  const first = keyAt(0);
  const [isAtTop, setIsAtTop] = useState(true);
  const [start, setStart] = useState({ first, turn: 0 });
  if (first !== start.first) {
    const isPushedDown = !!start.first && !!data?.some((_, place) => keyAt(place) === start.first);
    setStart({ first, turn: start.turn + (isAtTop && isPushedDown ? 1 : 0) });
  }
  const onScroll: LongListProps<Row>['onScroll'] = ({ nativeEvent }) =>
    setIsAtTop(nativeEvent.contentOffset.y <= 0);
  return { key: start.turn, onScroll };
}

function InSightFirstList<Row>(props: LongListProps<Row>) {
  const { key, onScroll } = useTop(props);
  const drawing = useInSightFirst(!!props.data?.length);
  return <LongList {...props} {...drawing} key={key} onScroll={onScroll} />;
}

interface FirstRowsProps extends FlatListProps<unknown> {
  firstRows: number;
  search?: string;
}

/** The long list takes a round for every few rows; this one draws the first screen at once. */
function FirstRowsList({ firstRows, search, ...props }: FirstRowsProps) {
  const list = useRef<FlatList>(null);
  const shown = useRef(search);
  useLayoutEffect(() => {
    // It begins at the top. To scroll there all the same would hold up its first rows.
    if (shown.current === search) return;
    shown.current = search;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [search]);
  return (
    <FlatList
      ref={list}
      {...forTyping}
      {...props}
      style={styles.list}
      initialNumToRender={firstRows}
      windowSize={7}
    />
  );
}

/** A list that loads page by page and says what it is doing. */
export const PagedListView = observer(function PagedListView<Row>(props: Props<Row>) {
  const { list, firstRows, loading, empty, loadingMore, end, onEnd, ...listProps } = props;
  const List = (firstRows ? FirstRowsList : InSightFirstList) as ComponentType<
    LongListProps<Row> & { firstRows?: number }
  >;
  const { status, rows } = list;
  useEffect(() => list.show(), [list]);
  const { keyExtractor } = listProps;
  return (
    <List
      {...listProps}
      firstRows={firstRows}
      data={(keyExtractor ? onlyOnce(rows, keyExtractor) : rows) as Row[]}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // A failed page is tried again by hand, not at every move of the finger.
        if (status === 'ready') void list.more();
        else if (status === 'complete') onEnd?.();
      }}
      refreshControl={<RefreshControl refreshing={list.refreshing} onRefresh={list.refresh} />}
      ListEmptyComponent={<Nothing list={list} loading={loading} empty={empty} />}
      ListFooterComponent={
        rows.length ? <Footer list={list} loadingMore={loadingMore} end={end} /> : null
      }
    />
  );
}) as <Row>(props: Props<Row>) => ReactElement;

const styles = StyleSheet.create({
  list: { flex: 1 },
  end: { padding: 12, alignItems: 'center' },
  endText: TEXT.note,
});

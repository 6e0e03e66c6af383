import { useCallback, useMemo, useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList, type LongListHandle } from '@/platform/LongList';
import { Text } from '@/platform/Text';
import { LetterIndex, LETTERS_WIDTH, RoomAtRight } from '../LetterIndex';
import { COLORS, TEXT } from '../theme';

interface Props<Row extends object> {
  /** Rows, and texts for the lines above them. */
  entries: readonly (string | Row)[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Stands above the entries and scrolls with them. */
  header?: ReactElement;
  /** Offers to jump to the lines between the rows. */
  hasIndex?: boolean;
  /** What the entries are looked through for. */
  search?: string;
}

/** Fewer rows than this are found by looking. */
const WORTH_AN_INDEX = 20;

/** Rows under lines of text, as many as there may be. */
export function EntryList<Row extends object>(props: Props<Row>) {
  const { entries, keyOf, renderRow, header, hasIndex, search } = props;
  const list = useRef<LongListHandle<string | Row>>(null);
  const lines = useMemo(() => {
    if (!hasIndex || entries.length < WORTH_AN_INDEX) return [];
    return entries.flatMap((entry, index) => (typeof entry === 'string' ? { entry, index } : []));
  }, [entries, hasIndex]);
  const letters = useMemo(() => lines.map(({ entry }) => entry), [lines]);
  const jump = useCallback(
    (place: number) => {
      void list.current?.scrollToIndex({ index: lines[place]!.index, animated: false });
    },
    [lines],
  );
  const hasLetters = letters.length > 1;
  return (
    <View style={styles.list}>
      <RoomAtRight value={hasLetters ? LETTERS_WIDTH : 0}>
        <LongList
          ref={list}
          data={entries}
          search={search}
          ListHeaderComponent={header}
          maintainVisibleContentPosition={{ disabled: true }}
          getItemType={(entry) => typeof entry}
          keyExtractor={(entry) => (typeof entry === 'string' ? `line ${entry}` : keyOf(entry))}
          renderItem={({ item }) =>
            typeof item === 'string' ? <Text style={styles.line}>{item}</Text> : renderRow(item)
          }
        />
      </RoomAtRight>
      {hasLetters && <LetterIndex letters={letters} onReach={jump} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  line: {
    ...TEXT.note,
    paddingHorizontal: 10,
    lineHeight: 28,
    backgroundColor: COLORS.containerBg,
  },
});

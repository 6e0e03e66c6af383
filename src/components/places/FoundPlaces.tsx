/*
 * Shows the state of a place search and draws the rows of its result. `FoundPlaces` reads the
 * search while it renders as an observer, and picks between waiting, nothing found and the list.
 * How a place looks is left to the caller's `renderPlace`, for which `FoundPlace` offers a ready
 * row that marks the typed text.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList } from '@/platform/LongList';
import { Waiting } from '../load/Waiting';
import { Press } from '../Press';
import { StateView } from '../StateView';
import { COLORS, SPACE, TEXT } from '../theme';
import { MarkedText } from './MarkedText';
import type { PlaceSearch } from './PlaceSearch';

interface Props<Place> {
  search: PlaceSearch<Place>;
  renderPlace: (place: Place) => ReactElement;
  /** In place of the usual texts. */
  texts?: { loading: string; retry: string; none: string };
}

/** What a search has found so far, or why it has not. */
export const FoundPlaces = observer(
  <Place,>({ search: { typed, found }, renderPlace, texts }: Props<Place>) => {
    const { result, failure, reload } = found;
    // A missing result means still loading or failed, and `failure` tells which. Once there is a
    // result it is shown, whatever `failure` holds.
    if (!result) return <Waiting failure={failure} onRetry={() => void reload()} texts={texts} />;
    // An empty list is an answer, not a missing one, so it must be tested after the line above.
    if (!result.length) return <StateView state="notFound" text={texts?.none} />;
    return (
      <LongList
        data={result}
        search={typed}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => renderPlace(item)}
      />
    );
  },
);

interface RowProps {
  row1?: string;
  /**
   * Left out or empty, it draws no second line; the first line is drawn even when empty.
   */
  row2?: string;
  typed: string;
  onPress: () => void;
  /** Before the texts, and behind them. */
  start?: ReactElement;
  /**
   * Takes `false` too, so that a caller can write `condition && <Element />`.
   */
  end?: ReactElement | false;
}

/** A place that was found: its two lines, with what was typed in red. */
export const FoundPlace = ({ row1 = '', row2, typed, onPress, start, end }: RowProps) => (
  <Press style={styles.row} onPress={onPress}>
    {start}
    <View style={styles.texts}>
      <MarkedText text={row1} typed={typed} style={TEXT.body} />
      {!!row2 && <MarkedText text={row2} typed={typed} style={TEXT.note} />}
    </View>
    {end}
  </Press>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  texts: { flex: 1 },
});

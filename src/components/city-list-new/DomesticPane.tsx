/*
 * Draws the mainland's cities as one long list by letter, under a header with the top blocks and
 * an index of letters. The store's map of cities is cut into rows whose offsets are reckoned
 * beforehand, so a tap on a letter can scroll straight to a row that has not been drawn yet. Two
 * measurements of the header complete this: its height shifts the offset of every row, and the
 * place of the index decides when the button back to it shows and where that button leads.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { Waiting } from '../load/Waiting';
import { Press } from '../Press';
import { forText, SPACE, TEXT } from '../theme';
import { Block, pictures, SIDE } from './Block';
import { CELL_HEIGHT, CityCells } from './CityCell';
import { stateTexts } from './cityComponentsLocale';
import { CityLine } from './CityLine';
import type { CityListStore } from './CityListStore';
import { TopBlocks } from './TopBlocks';
import type { CityPlace, Place } from './types';

/** How far the letters may have scrolled away before a button leads back to them. */
const FAR = 500;
const LETTER_HEIGHT = forText(32);

/** A letter, or a line of its cities. */
interface Row {
  letter?: string;
  cities?: readonly CityPlace[];
  /**
   * Counted from the first row, without the header. It is also the row's key, so no two rows may
   * share an offset.
   */
  offset: number;
  height: number;
}

/**
 * Nine cities in four columns give a letter row and Math.ceil(9 / 4) = 3 lines with 4, 4 and 1
 * cities. With one column there would be nine lines.
 */
function rowsOf(letters: ReadonlyMap<string, readonly CityPlace[]>, columns: number): Row[] {
  let offset = 0;
  // Each call takes the next free room, so the calls must run in the order in which the rows are
  // drawn: the letter first, then its lines.
  const place = (height: number) => {
    offset += height;
    return { offset: offset - height, height };
  };
  return [...letters].flatMap(([letter, cities]) => [
    { letter, ...place(LETTER_HEIGHT) },
    ...Array.from({ length: Math.ceil(cities.length / columns) }, (_, line) => ({
      cities: cities.slice(line * columns, (line + 1) * columns),
      ...place(CELL_HEIGHT),
    })),
  ]);
}

interface Props {
  store: CityListStore;
  onPick: (place: Place) => void;
}

const nameOf = ({ cityName }: CityPlace) => cityName;
const itself = (letter: string) => letter;

/** The mainland's cities from A to Z. */
export const DomesticPane = observer(({ store, onPick }: Props) => {
  const { type, domestic, domesticCities, domesticPopularCities } = store;
  const list = useRef<FlatList<Row>>(null);
  // Refs, not state: these measurements are read while scrolling or laying out, and a change needs
  // no new drawing.
  const top = useRef(0);
  const letterY = useRef(0);
  const [backTop, setBackTop] = useState(false);
  // A hotel city takes a whole line, a flight city a quarter of one.
  const rows = useMemo(
    () => rowsOf(domesticCities, type === 'hotel' ? 1 : 4),
    [domesticCities, type],
  );

  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: true });
  // The letters in the index are the keys of the same map that made the rows, so a row is found
  // for each of them.
  const jumpTo = (letter: string) =>
    scrollTo(top.current + rows.find((row) => row.letter === letter)!.offset);
  return (
    <View style={styles.pane}>
      <FlatList
        ref={list}
        data={rows}
        initialNumToRender={4}
        keyExtractor={({ offset }) => String(offset)}
        getItemLayout={(data, index) => {
          // The list trusts these numbers without measuring. A row drawn higher or lower than its
          // height here would make the jumps miss, more so with each row above the target.
          const { offset, height } = data![index]!;
          return { index, offset: top.current + offset, length: height };
        }}
        onScroll={({ nativeEvent }) =>
          setBackTop(nativeEvent.contentOffset.y > Math.max(FAR, letterY.current))
        }
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View onLayout={({ nativeEvent }) => (top.current = nativeEvent.layout.height)}>
            <TopBlocks store={store} hotCities={domesticPopularCities} onPick={onPick} />
            {rows.length > 0 && (
              <Block
                title="字母索引"
                icon={pictures.letter}
                onLayout={({ nativeEvent }) => (letterY.current = nativeEvent.layout.y)}
              >
                <CityCells
                  items={[...domesticCities.keys()]}
                  labelOf={itself}
                  columns={8}
                  onPress={jumpTo}
                />
              </Block>
            )}
          </View>
        }
        ListEmptyComponent={
          <Waiting
            failure={domestic.failure}
            texts={stateTexts}
            onRetry={() => void domestic.reload()}
          />
        }
        renderItem={({ item: { letter, cities } }) => {
          // A row without cities is a letter.
          if (!cities) return <Text style={styles.letter}>{letter}</Text>;
          // In the hotel list this is the whole row, since its lines are cut with one column.
          const [city] = cities;
          return (
            <View style={styles.cities}>
              {type === 'hotel' ? (
                <CityLine label={city!.cityName} city={city!} onPress={onPick} />
              ) : (
                <CityCells items={cities} labelOf={nameOf} onPress={onPick} />
              )}
            </View>
          );
        }}
      />
      {backTop && (
        <Press
          aria-label="回到字母索引"
          style={styles.back}
          onPress={() => scrollTo(letterY.current)}
        >
          <Picture own={pictures.top} style={styles.arrow} />
          <Text style={styles.backText}>A-Z</Text>
        </Press>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  pane: { flex: 1, backgroundColor: '#fff' },
  list: { paddingBottom: 90 }, // the button covers no city
  letter: {
    ...TEXT.body,
    height: LETTER_HEIGHT,
    paddingTop: 6,
    paddingHorizontal: SPACE.m,
    fontWeight: 'bold',
  },
  cities: { paddingHorizontal: SIDE },
  back: {
    position: 'absolute',
    right: SPACE.m,
    bottom: SPACE.xl,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  arrow: { width: 14, height: 8, marginBottom: 2 },
  backText: { fontSize: 12, lineHeight: 14, color: '#fff' },
});

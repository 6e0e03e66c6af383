/*
 * Draws the blocks above both city lists: the current position, places around it for hotels,
 * earlier searches and hot cities. Each block watches its own part of the store and leaves the
 * screen when it has nothing to offer, except the position, which then says why. Whatever is
 * tapped goes to the same onPick. Blocks that load keep room for their content, since the lists
 * and their indexes lie below them.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { ActivityIndicator } from '../ActivityIndicator';
import type { Loading } from '../load/Loading';
import { Press } from '../Press';
import { RetryLine } from '../RetryLine';
import { COLORS, SPACE, TEXT } from '../theme';
import { Block, Handle, pictures } from './Block';
import { CELL_HEIGHT, CityCells, labelSize } from './CityCell';
import { stateTexts } from './cityComponentsLocale';
import type { CityListStore } from './CityListStore';
import type { CityPlace, Place } from './types';

interface Props {
  store: CityListStore;
  onPick: (place: Place) => void;
}

/**
 * The most exact name wins: the hotel, then the place, then the city. A record with LocationName
 * 热门地区0 in 广州 reads 热门地区0.
 */
const nameOf = (place: Place) =>
  'HotelName' in place ? place.HotelName : (place.LocationName ?? place.cityName);

/**
 * Stays disabled until the position has a city code, which is also why onPick can count on a
 * position.
 */
const Position = observer(({ store, onPick }: Props) => {
  const { type, currentPosition, isLocating } = store;
  // Hotels are searched around an address, flights from a city.
  const name = (type === 'hotel' ? currentPosition?.address : currentPosition?.cityName) ?? '';
  // Shown just while there is no position; a known one stays on screen during a new search for it.
  const state = isLocating ? '定位中...' : '无法获取位置';
  return (
    <Block title="当前位置" icon={pictures.position}>
      <Press
        style={styles.position}
        disabled={!currentPosition?.cityCode}
        onPress={() => onPick(currentPosition!)}
      >
        {!currentPosition && isLocating && (
          <Picture own={pictures.locating} style={styles.locating} />
        )}
        <Text numberOfLines={1} style={[styles.chipText, { fontSize: labelSize(name) }]}>
          {currentPosition ? name : state}
        </Text>
      </Press>
    </Block>
  );
});

/** Has its room from the beginning, so that nothing moves away from a finger when it fills. */
const Surroundings = observer(({ store, onPick }: Props) => {
  const { type, surroundingLocation: places, isLocating } = store;
  // An empty list counts as nothing found once locating has ended. Until then the block stays,
  // with a spinner in the room of the places.
  if (type !== 'hotel' || (!places.length && !isLocating)) return null;
  return (
    <Block
      title="周边推荐"
      icon={pictures.position}
      handle={
        places.length > 0 && (
          <Handle title="更多热搜" arrow={pictures.right} onPress={store.openLocations} />
        )
      }
    >
      <View style={styles.surroundings}>
        {places.length > 0 ? (
          <CityCells items={places} labelOf={nameOf} onPress={onPick} />
        ) : (
          <ActivityIndicator text={stateTexts.loading} />
        )}
      </View>
    </Block>
  );
});

/**
 * Picking and removing are two buttons side by side in one chip, so a tap on the cross does not
 * pick. The whole record is the key, as hotels, places and cities are mixed here; the history
 * therefore must not hold two equal records.
 */
const History = observer(({ store: { history }, onPick }: Props) =>
  history.records.length ? (
    <Block
      title="历史搜索"
      icon={pictures.history}
      handle={<Handle title="清空" icon={pictures.del} onPress={() => void history.clear()} />}
    >
      <View style={styles.chips}>
        {history.records.map((place) => (
          <View key={JSON.stringify(place)} style={styles.chip}>
            <Press style={styles.picked} onPress={() => onPick(place)}>
              <Text numberOfLines={1} style={styles.chipText}>
                {nameOf(place)}
              </Text>
            </Press>
            <Press
              aria-label={`删除${nameOf(place)}`}
              style={styles.remove}
              onPress={() => void history.remove(place)}
            >
              <Picture own={pictures.remove} style={styles.cross} />
            </Press>
          </View>
        ))}
      </View>
    </Block>
  ) : null,
);

/**
 * The caller chooses the list, domestic or international, and its loading state comes with it.
 */
interface HotProps {
  cities: Loading<CityPlace[]>;
  onPick: (place: Place) => void;
}

/**
 * One of three contents shows: the cities, the failure with a retry, or the spinner. A result goes
 * before a failure, so cities once loaded are not replaced by an error line.
 */
const HotCities = observer(({ cities: { result, failure, reload }, onPick }: HotProps) => {
  // Loaded but empty removes the block with its title; not yet loaded keeps it.
  if (result && !result.length) return null;
  return (
    <Block title="热门搜索" icon={pictures.hot}>
      {result && <CityCells items={result} labelOf={nameOf} onPress={onPick} />}
      {!result && failure && (
        <RetryLine message={failure} action={stateTexts.retry} onRetry={() => void reload()} />
      )}
      {!result && !failure && (
        <View style={styles.loading}>
          <ActivityIndicator text={stateTexts.loading} />
        </View>
      )}
    </Block>
  );
});

/** What most people look for, above both lists. */
export const TopBlocks = ({
  store,
  onPick,
  hotCities,
}: Props & { hotCities: HotProps['cities'] }) => (
  <>
    <Position store={store} onPick={onPick} />
    <Surroundings store={store} onPick={onPick} />
    <History store={store} onPick={onPick} />
    <HotCities cities={hotCities} onPick={onPick} />
  </>
);

/** As many lines of hot cities as there usually are: what lies below stays where it is. */
const HOT_LINES = 6;
/** The city, and six places around. */
const SURROUNDING_LINES = 2;

/**
 * Shared by the position and the earlier searches. The border is white like the pane and so works
 * as the gap between chips, while the height stays that of a city cell. The const assertion keeps
 * 'row' and 'center' as literal types, which the style types ask for.
 */
const chip = {
  height: CELL_HEIGHT,
  borderWidth: 3,
  borderColor: '#fff',
  borderRadius: 7,
  backgroundColor: COLORS.containerBg,
  flexDirection: 'row',
  alignItems: 'center',
} as const;

/**
 * Were CELL_HEIGHT 40, the spinner of the hot cities would fill 6 * 40 = 240. That height is fixed
 * because the cities replace the spinner, whereas the surroundings have a minimum, 80, and may
 * grow. In a chip the name shrinks and the cross keeps its 36, so a long name cannot push it out.
 */
const styles = StyleSheet.create({
  position: {
    ...chip,
    alignSelf: 'flex-start',
    minWidth: '25%',
    maxWidth: '100%',
    paddingHorizontal: SPACE.s,
    justifyContent: 'center',
  },
  locating: { width: 14, height: 14, marginRight: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: { ...chip, maxWidth: '100%' },
  picked: { height: '100%', paddingLeft: SPACE.s, flexShrink: 1, justifyContent: 'center' },
  chipText: { ...TEXT.body, fontSize: 14 },
  remove: { width: 36, height: '100%', alignItems: 'center', justifyContent: 'center' },
  cross: { width: 10, height: 10 },
  surroundings: { minHeight: SURROUNDING_LINES * CELL_HEIGHT },
  loading: { height: HOT_LINES * CELL_HEIGHT },
});

/*
 * Draws the top blocks and below them an index: continents on the left, the countries of the
 * chosen one with their cities on the right. All of it scrolls together, and once the index
 * reaches the upper edge a second, floating copy of the continents takes over from the one that
 * scrolls away. A chosen continent goes to the store, which supplies the countries for the next
 * drawing. Countries are drawn in portions, and a country's further cities are asked for through
 * the store.
 */
import { observer } from 'mobx-react-lite';
import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Waiting } from '../load/Waiting';
import { Press } from '../Press';
import { COLORS, SPACE, TEXT } from '../theme';
import { Block, pictures, SIDE } from './Block';
import { CityCell } from './CityCell';
import { stateTexts } from './cityComponentsLocale';
import { CityLine } from './CityLine';
import type { CityGroup } from './cityLists';
import type { CityListStore } from './CityListStore';
import { cityTheme } from './cityTheme';
import { TopBlocks } from './TopBlocks';
import type { Place } from './types';

interface Props {
  store: CityListStore;
  onPick: (place: Place) => void;
}

/** The rest of the world by continents and countries. */
export const InternationalPane = observer(({ store, onPick }: Props) => {
  // The store's functions are passed on detached from it, so they must work without being called
  // on the store.
  const { international, internationalPopularCities, countries, changeCountient } = store;
  const view = useRef<ScrollView>(null);
  // The pane's height is the least height of the index. Without it a continent with one short
  // country could leave too little content to scroll the index up to the edge.
  const [height, setHeight] = useState(0);
  // No scroll offset reaches Infinity, so nothing floats before the index has been measured, and a
  // jump cannot happen without a real target.
  const [indexBarY, setIndexBarY] = useState(Infinity);
  // The comparison includes equality: after a jump to exactly indexBarY the floating continents
  // have to stay.
  const [isBeyond, setIsBeyond] = useState(false);

  // Serves both copies of the continents. While the index is still below the edge the page stays
  // where it is; beyond it, the user may be far down a long list, and the jump brings the new
  // countries to their beginning.
  const choose = (code: string) => {
    changeCountient(code);
    // The new countries show from the first on.
    if (isBeyond) view.current?.scrollTo({ y: indexBarY, animated: false });
  };
  return (
    <View style={styles.pane} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <ScrollView
        ref={view}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsBeyond(nativeEvent.contentOffset.y >= indexBarY)}
      >
        <TopBlocks store={store} hotCities={internationalPopularCities} onPick={onPick} />
        {international.result ? (
          <>
            <Block title="目的地索引" icon={pictures.position} />
            <View
              style={[styles.index, { minHeight: height }]}
              onLayout={({ nativeEvent }) => setIndexBarY(nativeEvent.layout.y)}
            >
              <Continents store={store} onChoose={choose} />
              <Countries
                key={store.countient}
                countries={countries}
                hasRows={store.type === 'hotel'}
                onMore={store.showMoreCities}
                onPick={onPick}
              />
            </View>
          </>
        ) : (
          <Waiting
            failure={international.failure}
            texts={stateTexts}
            onRetry={() => void store.getDestns()}
          />
        )}
      </ScrollView>
      {/* Stays where the other one leaves the screen. */}
      {isBeyond && (
        <View style={styles.floating}>
          <Continents store={store} onChoose={choose} />
        </View>
      )}
    </View>
  );
});

interface ContinentsProps {
  store: CityListStore;
  onChoose: (code: string) => void;
}

/**
 * Three equal dots under a name; the words are just their keys.
 */
const DOTS = ['first', 'second', 'third'];

/**
 * Drawn up to twice at the same time. Both copies read the chosen continent from the store, so
 * they agree without knowing of each other.
 */
const Continents = observer(({ store, onChoose }: ContinentsProps) => (
  <View role="tablist" aria-label="目的地索引" style={styles.continents}>
    {store.international.result!.continents.map(({ CountientName, CountientCode }) => {
      // The dots of the other tabs are made transparent instead of being left out, so a name does
      // not shift when its tab is chosen.
      const isChecked = CountientCode === store.countient;
      const color = isChecked ? cityTheme.COLORS.primary : COLORS.textBase;
      return (
        <Press
          key={CountientCode}
          role="tab"
          aria-selected={isChecked}
          style={styles.continent}
          onPress={() => onChoose(CountientCode)}
        >
          <Text style={[styles.continentName, { color }]}>{CountientName}</Text>
          <View style={[styles.dots, !isChecked && styles.hidden]}>
            {DOTS.map((dot) => (
              <View key={dot} style={[styles.dot, { backgroundColor: color }]} />
            ))}
          </View>
        </Press>
      );
    })}
  </View>
));

/** As many countries fill a screen; the others follow while the user looks at these. */
const STEP = 8;

/**
 * Everything but the list itself is handed unchanged to each country.
 */
interface CountriesProps extends Omit<CountryProps, 'group'> {
  countries: readonly CityGroup[];
}

/**
 * With 20 countries, drawn goes 8, 16, 24 and then stops; slice ends at the 20th by itself. The
 * caller keys this component by continent, so another continent starts again with 8.
 */
function Countries({ countries, ...country }: CountriesProps) {
  const [drawn, setDrawn] = useState(STEP);
  const isComplete = drawn >= countries.length;
  // Each portion sets the timer for the next one. The cleanup drops a waiting timer when the
  // continent changes or the pane goes away.
  useEffect(() => {
    if (isComplete) return undefined;
    // Even without a delay the timer lets the current work end first, so touches can be handled
    // between two portions.
    const timer = setTimeout(() => setDrawn(drawn + STEP));
    return () => clearTimeout(timer);
  }, [drawn, isComplete]);
  return (
    <View style={styles.countries}>
      {countries.slice(0, drawn).map((group) => (
        <Country key={group.Region ?? group.CountryName} group={group} {...country} />
      ))}
    </View>
  );
}

interface CountryProps {
  group: CityGroup;
  /** Hotel cities stand below each other, with their names in Latin letters. */
  hasRows: boolean;
  onMore: (group: CityGroup) => void;
  onPick: (place: Place) => void;
}

/**
 * Each new portion draws the parent again, and memo spares the countries already there. This needs
 * stable callbacks, and a group with more cities has to be a new object, as withMoreCities makes
 * it: one changed in place would keep its old cells on screen.
 */
const Country = memo(({ group, hasRows, onMore, onPick }: CountryProps) => {
  // Cities are those on show, _Cities all of them. With 8 of 20 the cell for more appears; when
  // both lengths are equal it is gone. The index can serve as key because further cities are added
  // at the end.
  const { Region, CountryName, Cities, _Cities } = group;
  return (
    <View style={styles.country}>
      <View style={styles.countryTitle}>
        <View style={[styles.bar, { backgroundColor: cityTheme.COLORS.primary }]} />
        <Text role="heading" style={styles.countryName}>
          {Region ?? CountryName}
        </Text>
      </View>
      <View style={styles.cities}>
        {Cities.map((city, place) =>
          hasRows ? (
            <CityLine
              key={place}
              label={`${city.cityName} (${city.cityNameEn})`}
              city={city}
              onPress={onPick}
            />
          ) : (
            <CityCell
              key={place}
              label={city.cityName}
              item={city}
              columns={3}
              lines={2}
              onPress={onPick}
            />
          ),
        )}
        {Cities.length > 0 && Cities.length < _Cities.length && (
          <CityCell label="更多" item={group} columns={hasRows ? 1 : 3} onPress={onMore} />
        )}
      </View>
    </View>
  );
});

/**
 * Both copies of the continents have this width from the same left edge, so the floating one
 * covers the other exactly.
 */
const COLUMN = '24%';

/**
 * The floating layer spans the whole pane, but box-none lets touches beside the continents through
 * to the countries beneath.
 */
const styles = StyleSheet.create({
  pane: { flex: 1, backgroundColor: '#fff' },
  index: { flexDirection: 'row' },
  continents: { width: COLUMN, backgroundColor: '#fff' },
  floating: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  continent: { height: 50, alignItems: 'center', justifyContent: 'center' },
  continentName: { fontSize: 17, lineHeight: 24 },
  dots: { flexDirection: 'row', gap: 3 },
  hidden: { opacity: 0 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  countries: { flex: 1, paddingRight: SIDE, paddingBottom: SPACE.xl },
  country: { marginBottom: SPACE.s },
  countryTitle: { height: 36, paddingLeft: 3, flexDirection: 'row', alignItems: 'center', gap: 6 },
  bar: { width: 3, height: 14, borderRadius: 2 },
  countryName: { ...TEXT.body, flex: 1, fontWeight: 'bold' },
  cities: { flexDirection: 'row', flexWrap: 'wrap' },
});

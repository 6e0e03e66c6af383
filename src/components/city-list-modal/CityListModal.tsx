/*
 * Shows a page for picking a place: past and popular places while nothing is typed, search results
 * as soon as something is. The page makes one CityListStore and hands it, or its search, down to
 * the parts. A pick from either side goes through the same function, which answers the page, tells
 * the caller and then remembers the place. Trains get a single list of popular places, the other
 * types a domestic and an international tab.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import type { CityPickResult, PlaceKind } from '@/net/places';
import { Text } from '@/platform/Text';
import { ActivityIndicator } from '../ActivityIndicator';
import { TabStrip } from '../bars/TabStrip';
import { CityCells } from '../city-list-new/CityCell';
import { HostScreen } from '../HostScreen';
import type { Loading } from '../load/Loading';
import { FoundPlace, FoundPlaces } from '../places/FoundPlaces';
import { PlaceSearchBar } from '../places/PlaceSearchBar';
import { RetryLine } from '../RetryLine';
import { COLORS, SPACE, TEXT } from '../theme';
import { CityListStore } from './CityListStore';
import { SearchHelp } from './SearchHelp';

interface Props {
  type: PlaceKind;
  callback?: (place: CityPickResult) => void;
}

/** Finds a place among those that people often go to, or by its name. */
export const CityListModal = observer(({ type, callback }: Props) => {
  const page = usePage()!;
  // Made on the first drawing and kept, so a later change of type would not reach the store.
  const [store] = useState(() => new CityListStore(type));
  const { search, history } = store;
  // Runs once for a page, as the store and its search stay the same. On the way out the typed text
  // is emptied.
  useEffect(() => {
    store.load();
    return () => search.type('');
  }, [store, search]);

  const pick = (place: CityPickResult) =>
    page.answer(() => {
      // Told before the place goes into the history, and the saving is not waited for.
      callback?.(place);
      void history.add(place);
    });
  return (
    <HostScreen title={locale.city_list_title} navigator={page.navigator}>
      <PlaceSearchBar
        value={search.typed}
        placeholder={type === 'train' ? locale.city_list_inputpl1 : locale.city_list_inputpl}
        cancel={locale.city_list_cancel}
        onChange={search.type}
      />
      {search.typed ? (
        <FoundPlaces
          search={search}
          renderPlace={(place) => (
            <FoundPlace
              row1={place.row1}
              row2={place.row2}
              typed={search.typed.trim()}
              onPress={() => pick(place)}
            />
          )}
        />
      ) : (
        <Lists store={store} onPick={pick} />
      )}
    </HostScreen>
  );
});

interface ListProps {
  store: CityListStore;
  onPick: (place: CityPickResult) => void;
}

const chineseName = ({ cityName }: CityPickResult) => cityName;
/**
 * An empty English name counts as none, hence || and not ??: such a place shows its Chinese name.
 */
const englishName = ({ cityName, cityNameEn }: CityPickResult) => cityNameEn || cityName;

interface PlacesProps extends Pick<ListProps, 'onPick'> {
  places: readonly CityPickResult[];
  isChinese: boolean;
}

/** English names need more room. */
const Places = ({ places, isChinese, onPick }: PlacesProps) => (
  <CityCells
    items={places}
    labelOf={isChinese ? chineseName : englishName}
    columns={isChinese ? 4 : 3}
    onPress={onPick}
  />
);

/**
 * The history gets its heading only when there are records. Popular train stations are drawn with
 * isChinese set whatever the language, as they have no English list: four columns of Chinese
 * names.
 */
const Lists = observer(({ store, onPick }: ListProps) => {
  const { type, history, domestic } = store;
  const isChinese = locale.lang === 'ZH';
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      {history.records.length > 0 && (
        <>
          <Heading>{locale.city_list_history}</Heading>
          <Places places={history.records} isChinese={isChinese} onPick={onPick} />
        </>
      )}
      <Heading>{locale.city_list_hot}</Heading>
      {type === 'train' ? (
        <HotPlaces list={domestic} isChinese onPick={onPick} />
      ) : (
        <>
          <Areas store={store} isChinese={isChinese} onPick={onPick} />
          <SearchHelp />
        </>
      )}
    </ScrollView>
  );
});

const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.heading}>
    {children}
  </Text>
);

function Areas({ store, ...places }: ListProps & { isChinese: boolean }) {
  // 0 is domestic, 1 international. The choice lives as long as the lists do: typing takes them
  // off the page, so the first tab is chosen again afterwards.
  const [chosen, setChosen] = useState(0);
  return (
    <View style={styles.areas}>
      <TabStrip
        titles={[locale.city_list_domestic, locale.city_list_international]}
        chosen={chosen}
        onChoose={setChosen}
        color={COLORS.secondary}
      />
      <HotPlaces list={chosen ? store.intl : store.domestic} {...places} />
    </View>
  );
}

interface HotProps extends Omit<PlacesProps, 'places'> {
  list: Loading<CityPickResult[]>;
}

/**
 * A result wins over a failure, and without either the list counts as loading. The reload function
 * is called apart from its list here, so it must not depend on being called as a method.
 */
const HotPlaces = observer(({ list: { result, failure, reload }, ...places }: HotProps) => {
  if (result) return <Places places={result} {...places} />;
  if (failure) return <RetryLine message={failure} onRetry={() => void reload()} />;
  return <ActivityIndicator text={locale.loading} />;
});

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: SPACE.m - 3, backgroundColor: '#fff' }, // cells have an edge
  heading: { ...TEXT.body, paddingHorizontal: 3, lineHeight: 40, fontWeight: 'bold' },
  // What lies below keeps its place while the places come.
  areas: { minHeight: 300, gap: SPACE.xs },
});

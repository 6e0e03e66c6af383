/*
 * Draws the picker page: a bar, a search field and below them the tabbed lists or what was found,
 * with one store behind it all. Work is put off in steps: the store starts its first lists during
 * the first drawing, the domestic pane follows in a transition, and the rest is loaded once the
 * app is idle. The international pane waits until its tab is chosen. Lists, search results and the
 * hotel sheet share one pick function, which answers the page.
 */
import { observer } from 'mobx-react-lite';
import { startTransition, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePage } from '@/navigation';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { whenIdle } from '@/platform/whenIdle';
import { TabStrip } from '../bars/TabStrip';
import { NavBar } from '../NavBar';
import { Pane } from '../Pane';
import { FoundPlace, FoundPlaces } from '../places/FoundPlaces';
import { PlaceSearchBar } from '../places/PlaceSearchBar';
import { COLORS, FLEXBOX, TEXT } from '../theme';
import { pictures } from './Block';
import { cityComponentsLocale, stateTexts } from './cityComponentsLocale';
import { CityListStore } from './CityListStore';
import { cityTheme } from './cityTheme';
import { DomesticPane } from './DomesticPane';
import { HotSearchSheet } from './HotSearchSheet';
import { InternationalPane } from './InternationalPane';
import type { CityListType, Place } from './types';

const texts = cityComponentsLocale;

/**
 * In the order of the tabs: index 0 belongs to the domestic pane, 1 to the international one.
 */
const titles = {
  flight: [texts.city_list_domestic, texts.city_list_international],
  hotel: ['国内', '国际/港澳台'],
};
const hints = { flight: texts.city_list_inputpl, hotel: texts.city_list_inputpl1 };

/**
 * Goes by which keys are there, not by their values. HotelCode is looked for first, so a place
 * with both codes is a Hotel, and one with neither, such as a plain city, is a District.
 */
function typeOf(place: Place) {
  if ('HotelCode' in place) return 'Hotel';
  return 'LocationCode' in place ? 'Location' : 'District';
}

/** Its lists are on their way while the page is drawn and slides in. */
function openStore(type: CityListType) {
  const store = new CityListStore(type);
  store.load();
  return store;
}

interface Props {
  type: CityListType;
  callback?: (place: Place) => void;
  /** In place of the picker's own bar. */
  navBar?: ReactNode;
}

/** Finds a place to fly to or to sleep in. */
export const CityListNew = observer(({ type, callback, navBar }: Props) => {
  const page = usePage()!;
  const [store] = useState(() => openStore(type));
  // False for the first drawing, which therefore has the bar and the tabs but no cities.
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    // The page slides in at once, and the lists are drawn bit by bit meanwhile.
    startTransition(() => setIsDrawn(true));
    return () => store.search.type('');
  }, [store]);
  useEffect(() => {
    // A page that was closed in the meantime loads nothing more, so the phone is not asked for its
    // position in vain.
    if (isDrawn) void whenIdle().then(() => page.closed || store.loadRest());
  }, [store, page, isDrawn]);

  // Kept in state so that it stays the same function at each drawing and memoized cells are not
  // redrawn because of it. It therefore holds the callback of the first drawing.
  const [pick] = useState(
    () => (place: Place) =>
      page.answer(() => {
        // The kind is worked out anew and replaces any type that the place came with. The history
        // and the caller get the same object.
        const picked = { ...place, type: typeOf(place) } as Place;
        void store.history.add(picked);
        callback?.(picked);
      }),
  );
  return (
    <View style={styles.page}>
      {navBar ?? (
        <View style={{ backgroundColor: cityTheme.COLORS.navBarBg }}>
          <NavBar transparent title={texts.city_list_title} onLeftClick={() => page.pop()} />
        </View>
      )}
      <PlaceSearchBar
        value={store.search.typed}
        placeholder={hints[type]}
        cancel={texts.city_list_cancel}
        onChange={store.search.type}
      />
      <View style={styles.content}>
        <Pane isShown={!store.search.typed}>
          <Lists store={store} isDrawn={isDrawn} onPick={pick} />
        </Pane>
        {store.search.typed !== '' && <Found store={store} onPick={pick} />}
      </View>
      {type === 'hotel' && <HotSearchSheet store={store} onPick={pick} />}
    </View>
  );
});

interface ListProps {
  store: CityListStore;
  onPick: (place: Place) => void;
}

function Lists({ store, isDrawn, onPick }: ListProps & { isDrawn: boolean }) {
  const [chosen, setChosen] = useState(0);
  // Turns true when the second tab is first chosen and never goes back, so the international pane
  // is not made before it is wanted, and a return to the first tab does not undo that.
  const [opened, setOpened] = useState(false);
  const choose = (tab: number) => {
    setChosen(tab);
    setOpened((before) => before || tab === 1);
  };
  return (
    <View style={styles.fill}>
      <TabStrip
        titles={titles[store.type]}
        chosen={chosen}
        onChoose={choose}
        tabWidth={FLEXBOX.width / 2}
        color={cityTheme.COLORS.primary}
      />
      <View style={styles.content}>
        <Pane isShown={chosen === 0}>
          {isDrawn && <DomesticPane store={store} onPick={onPick} />}
        </Pane>
        <Pane isShown={chosen === 1}>
          {opened && <InternationalPane store={store} onPick={onPick} />}
        </Pane>
      </View>
    </View>
  );
}

/**
 * What stands behind a found place in the hotel search. A hotel gets an empty text and is told
 * apart by its picture; a place without a type gets no word either.
 */
const kinds = { Hotel: '', District: '城市', Location: '地标' };

const Found = observer(({ store: { type, search }, onPick }: ListProps) => {
  // The store trims what it searches for as well, so both work with the same text.
  const typed = search.typed.trim();
  return (
    <FoundPlaces
      search={search}
      texts={stateTexts}
      renderPlace={(place) => (
        <FoundPlace
          row1={place.row1}
          row2={place.row2}
          typed={typed}
          onPress={() => onPick(place)}
          start={
            type === 'hotel' ? (
              <Picture
                own={place.type === 'Hotel' ? pictures.hotel : pictures.search}
                style={styles.kind}
              />
            ) : undefined
          }
          end={type === 'hotel' && <Text style={TEXT.note}>{kinds[place.type!]}</Text>}
        />
      )}
    />
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  fill: { flex: 1 },
  content: {
    flex: 1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  kind: { width: 22, height: 22 },
});
